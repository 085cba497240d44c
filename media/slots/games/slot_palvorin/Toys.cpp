#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Faces.h"
#include "media/parts/Fur.h"
#include "media/parts/Labels.h"
#include "media/parts/Limbs.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_palvorin/Symbols.h"

namespace art::slot_palvorin {

// A doll of glazed porcelain, with the key in her back.
void ballerina(Figure& figure, double phase) {
    const Face doll{.centre = {75, 27}, .size = 13.5, .skin = 0xffe4d4, .blush = 0xff6080, .lips = 0xc82040, .iris = 0x20a8c8, .lidColour = 0xffb8c8,
                    .eyeSize = .9, .closed = moment(phase, .5, .2), .smile = .9, .skull = Skull::slender, .nose = Nose::straight,
                    .eyes = EyeCut::almond, .chin = .1, .turn = glance(.16, phase), .nod = .02};
    const double sway = 2 * swing(phase), turn = .65 + .35 * std::cos(2 * fullTurn * phase);
    const auto limb = [&](const Line& bones, double from, double to) { figure.add(matter::porcelain, strand(bones, from, to),
            along({bones[0].x - 6, 0}, {bones[0].x + 6, 0}, {0xffffff, 0xf0f4ff, 0xa8b0d8})); };
    figure.add(matter::cast(metal::gold), together({wire("76,46 99,46", 5), oval({90, 46}, 3, 7)}));
    figure.add(matter::cast(metal::gold), scaled(together({ring({104, 40}, 7, 3.4), ring({104, 52}, 7, 3.4)}), {98, 46}, 1, turn));
    limb({{79, 78}, {101, 91}, {105, 95}}, 10, 7);  // one foot at the other knee
    limb({{104, 94}, {90, 100}, {79, 105}}, 7, 4);
    limb({{72, 78}, {74, 102}, {75, 124}}, 10, 5);
    for (const auto& [ankle, toe] : {std::pair{Point{75, 119}, Point{75, 133}}, {{86, 102}, {76, 108}}}) {
        figure.add(matter::silk, strand({ankle, toe}, 7, 4), 0xf85898);
        figure.add(matter::silk, drawn(together({curve({ankle + Point{-4, -8}, ankle + Point{4, -4}}), curve({ankle + Point{4, -8}, ankle + Point{-4, -4}})}),
                                       0xf85898, 1.6));
    }
    for (const double side : {-1., 1.}) {  // a round frame over her head
        const Point wrist{75 + side * 15 + sway, 4}, elbow{75 + side * 30 + sway * .6, 24};
        limb({{75 + side * 10, 48}, elbow, {75 + side * 26 + sway, 13}, wrist}, 7, 4);
        figure.add(matter::porcelain, openHand({wrist, -pi / 2 - side * 1.3, 10, doll.skin, side, .08}));
    }
    figure.add(matter::silk, blob("66,72 | 84,72 | 110,86 114,112 | 75,120 38,112 | 44,86"), down(72, 118, {0x58e0c8, 0xe8fff8}),
               folds({75, 50}, 1, 80, 11, {0x108878, .3}, {0xffffff, .4}));
    for (int layer = 0; layer < 4; layer++) {  // net that the light comes through
        const Point waist{75, 80. - layer * 2.6};
        figure.smudge(scaled(star(waist, 22, 50 - layer * 8, 45 - layer * 8, fullTurn / 11 * phase + layer), waist, 1, .3),
                      around(waist, 50, {{0, {0xffffff, .95}}, {.6, alpha(layer % 2 ? Colour(0xffffff) : Colour(0x7ff0d0), .8)},
                                         {1, alpha(layer % 2 ? Colour(0xffd0e8) : Colour(0xa8fff0), .5)}}), .3);
    }
    figure.add(matter::porcelain, blob("71,36 | 79,36 | 80,43 90,47 84,54 | 66,54 | 60,47 70,43"), 0x58e0c8);
    figure.add(matter::silk, blob("64,50 | 75,55 86,50 | 85,60 81,74 | 69,74 | 65,60"), along({64, 0}, {86, 0}, {0x80fff0, 0x20b8a8, 0x086858}),
               all({drawn(curve("64,51 75,56 86,51"), white, 3), drawn(together({curve("72,60 78,63"), curve("78,60 72,63"), curve("72,66 78,69"),
                       curve("78,66 72,69")}), 0xfff0f8, 1)}));
    zoomed(figure, {75, 43}, {75, 44}, .8, [&](Figure& figure) {
        figure.add(matter::lacquered, together({disc({75, 8}, 7), oval({75, 24}, 16, 16)}), 0xb85820);
        face(figure, doll);
        figure.twins(matter::lacquered, blob("75,9 | 75,15 | 66,18 59,30 | 57,20 64,10"), 0xc86428);
        figure.add(matter::forged(metal::gold, 1), facet("67,13 66,6 71,9 75,3 79,9 84,6 83,13 75,11"));
    });
}

void windUpBallerina(Figure& figure, double phase) {
    figure.view({33, -1}, 84);  // from the waist up
    ballerina(figure, phase);
    figure.view();
    nameplate(figure, "WILD", wildGreen, metal::silver, {75, 120});
    figure.outline({0x280c28, .95});
    figure.halo({75, 60}, 68, {{0, {0xfff0f8, .8}}, {1, {0xffd0f0, 0}}});
}

void bonbon(Figure& figure, double) {
    const auto put = [](const Shape& shape) { return moved(turned(shape, {0, 0}, -.5), {75, 67}); };
    const Shape twist = facet("32,-6 60,-28 66,-19 63,-12 70,-5 66,2 70,9 63,15 64,26 32,6");
    for (const double side : {-1., 1.})
        figure.add(matter::silk, put(scaled(twist, {0, 0}, side, 1)), 0x58e8f8,
                   drawn(put(scaled(together({curve("34,-2 63,-12"), curve("34,0 66,2"), curve("34,3 63,15")}), {0, 0}, side, 1)), {0x1868a8, .6}, 1.6));
    figure.add(matter::gem, put(oval({0, 0}, 40, 32)), 0xfffaf0, [&](cairo_t* c) {
        int stripe = 0;
        for (double x = -44; x < 44; x += 19) drawn(put(curve({{x, -34}, {x + 12, 0}, {x + 8, 34}})), stripe++ % 2 ? 0xffb818 : 0x18b0e8, 10)(c);
    });
    for (const double x : {-39., 39.}) figure.add(matter::cast(metal::gold), put(plate(x - 3.5, -10, 7, 20, 3)));
    figure.outline({0x0c2040, .95});
    figure.mark(star({58, 48}, 4, 12, 2.4), white);
}

void rockingHorse(Figure& figure, double) {
    const Paint coat = down(10, 110, {0xffffff, 0xdce4f8});
    for (int i = 0; i < 3; i++) lock(figure, {{110, 62}, {140. - i * 6, 76. + i * 10}, 6, -7, 0xe89010, 0xffe060});
    for (int i = 0; i < 5; i++) lock(figure, {{50. + i * 3, 14. + i * 8}, {70. + i * 3, 14. + i * 10}, 7, -3, 0xe89010, 0xffe060});
    figure.add(matter::lacquered, together({strand("62,78 52,116", 12, 8), strand("94,78 98,116", 12, 8)}), 0xb0b8d8);
    figure.add(matter::lacquered, together({blob("44,12 58,20 66,52 96,54 114,62 112,82 80,88 50,82 42,62 42,44 | 26,50 14,42 26,24"),
                                            leaf({46, 18}, {50, 1}, 5), strand("52,74 32,112", 16, 9), strand("104,74 120,110", 18, 9)}),
               coat, painted(together({disc({104, 68}, 4), disc({98, 78}, 3), disc({110, 79}, 2.6), disc({52, 70}, 3.4), disc({16, 44}, 9)}), 0x98b0e8));
    figure.add(matter::lacquered, wire("10,100 36,117 75,124 114,117 140,100", 10), 0x28c0f0);
    figure.add(matter::lacquer(2), blob("64,48 | 78,54 94,48 | 94,68 79,76 64,68"), 0xf02838, drawn(curve("64,66 79,73 94,66"), 0xffd848, 3));
    figure.mark(drawn(together({curve("22,30 31,48"), curve("27,40 46,26"), curve("31,46 48,56 66,52")}), 0xe82038, 2.6));
    figure.add(matter::gem, disc({37, 26}, 3.6), 0x201830);
    figure.outline({0x181838, .95});
}

void block(Figure& figure, Point middle, double side, Colour colour, double turn) {
    const auto put = [&](const Shape& shape) { return turned(shape, middle, turn); };
    const Area area{middle.x - side / 2, middle.y - side / 2, side, side};
    figure.add(matter::lacquer(side * .12), put(plate(area, side * .14)), colour, painted(put(plate(area.grown(-side * .16), side * .08)), 0xfff4dc));
    figure.mark(put(int(middle.x) % 2 ? heart(middle, side * .25) : star(middle, 5, side * .3, side * .14)), colour);
}

}  // namespace art::slot_palvorin

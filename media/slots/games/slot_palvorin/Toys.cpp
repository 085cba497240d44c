#include "media/parts/Faces.h"
#include "media/parts/Fur.h"
#include "media/parts/Labels.h"
#include "media/parts/Limbs.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_palvorin/Symbols.h"

namespace art::slot_palvorin {

// A doll of painted wood, with the key in her back.
void ballerina(Figure& figure, double phase) {
    const Face doll{.centre = {75, 39}, .size = 18, .skin = 0xffdcc0, .iris = 0x28b0a0, .lidColour = 0x60b8e0, .eyeSize = 1.2,
                    .closed = moment(phase, .5, .2), .smile = .7, .turn = glance(.2, phase)};
    const double sway = 4 * swing(phase), turn = .65 + .35 * std::cos(2 * fullTurn * phase);
    figure.add(matter::cast(metal::gold), scaled(together({wire("84,72 116,72", 5), ring({123, 62}, 11, 5), ring({123, 82}, 11, 5)}), {120, 72}, 1, turn));
    figure.add(matter::porcelain, together({strand("72,94 73,116 75,131", 10, 5), wire("82,96 98,108 | 79,116", 6)}), 0xfff0f4,
               painted(together({disc({75, 130}, 6), disc({79, 116}, 4)}), 0xf85898));
    for (const double side : {-1., 1.}) {
        const Point wrist{75 + side * 27 + sway, 17};
        figure.add(matter::porcelain, all({arm({{75 + side * 9, 66}, {75 + side * 34 + sway * .6, 46}, wrist}, 10, doll.skin),
                                           openHand({wrist, -pi / 2 - side * 1.1, 17, doll.skin, side, .07})}));
    }
    for (int layer = 0; layer < 2; layer++)
        figure.add(matter::petal, scaled(star({75, 92. - layer * 4}, 16, 52 - layer * 11, 44 - layer * 10, fullTurn / 8 * phase),
                                         {75, 92. - layer * 4}, 1, .32), layer ? white : Colour(0x7ff0d0));
    figure.add(matter::silk, blob("63,62 | 87,62 | 85,74 82,87 | 68,87 | 65,74"), 0x28c8b0, painted(heart({75, 73}, 4.6), 0xff6098));
    figure.add(matter::lacquered, together({disc({75, 12}, 9), oval({75, 35}, 21, 20)}), 0x8a4020);
    face(figure, doll);
    figure.twins(matter::lacquered, blob("75,16 | 75,23 | 64,28 56,40 | 55,27 63,18"), 0x9a4824);
    figure.add(matter::forged(metal::gold, 1.4), facet("64,19 63,10 70,14 75,7 80,14 87,10 86,19 75,17"));
}

void windUpBallerina(Figure& figure, double phase) {
    figure.view({17, 0}, 116);  // from the waist up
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

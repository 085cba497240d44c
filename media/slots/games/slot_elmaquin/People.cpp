#include "media/parts/Fittings.h"
#include "media/parts/Folk.h"
#include "media/parts/Gems.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_elmaquin/Symbols.h"

#include <tuple>

namespace art::slot_elmaquin {

void lampMaker(Figure& figure, double phase) {
    const Face her{.centre = {70, 60}, .size = 23, .skin = 0xe8a878, .iris = 0xc07818, .lidColour = 0xe08020, .eyeSize = 1.2,
                   .closed = moment(phase, .5, .22), .smile = 1, .turn = glance(.28, phase), .wry = .5};
    const Paint hair = down(10, 100, {0x6c3020, 0x28100c});
    figure.view({22, 12}, 122);
    for (const Point at : Line("70,22 52,26 88,26 40,42 100,42 37,60 103,60 42,78 98,78"))
        figure.add(matter::fur, disc(at, 14), hair, drawn(together({arc(at, 9, 2.6, 6), arc(at, 4.6, 2, 6.4)}), {0xc07048, .6}, 1.1));
    neck(figure, her, 104, 9);
    figure.add(matter::cloth, blob("24,114 | 32,98 56,91 | 70,100 84,91 | 108,98 116,114 |"), down(90, 114, {0x28d0c8, 0x087890}));
    figure.add(matter::silk, strand("52,90 70,99 88,90", 10, 10), 0xffa818);
    face(figure, her);
    hairBefore(figure, her, {{0xc88058, 0x6c3020, 0x28100c}, Cut::bun, .2});
    figure.add(matter::hide, strand("43,40 70,33 97,40", 8, 8), 0x9c5824);
    for (const double x : {57., 83.}) {
        figure.add(matter::cast(metal::gold), disc({x, 32}, 12.5));
        figure.add(matter::glass, disc({x, 32}, 8.6), along({x - 8, 24}, {x + 8, 40}, {0xd8ffff, 0x38c8f0, 0x1860b8}));
    }
    const auto raised = [&](const Shape& shape) { return turned(shape, {122, 104}, .1 - .3 * pulse(phase, 3)); };
    figure.add(matter::wood, raised(wire("122,108 126,60", 5)), 0xb87030);
    figure.add(matter::forged(metal::silver, 3), raised(blob("110,50 | 134,51 144,58 | 134,62 110,62 |")));
    const Point wrist = polar({122, 104}, 2.7 - .3 * pulse(phase, 3), 13);
    figure.add(matter::skin, all({arm({{92, 112}, {98, 124}, wrist}, 13, her.skin), fist({wrist, -.5, 24, her.skin, -1})}));
    figure.view();
    fade(figure.canvas, painted(plate(0, 0, 150, 116), white));
    nameplate(figure, "WILD", wildGreen, metal::gold, {75, 118});
    figure.outline({0x240c08, .95});
}

void princess(Figure& figure, double phase) {
    const Face her{.centre = {66, 58}, .size = 22, .skin = 0xf4bc90, .iris = 0x7c48e0, .lidColour = 0x3058e0, .eyeSize = 1.2,
                   .closed = moment(phase, .5, .25), .smile = .5, .turn = glance(-.36, phase), .nod = -.1,
                       .gaze = {.3 * (1 - pulse(phase)), -.4 * (1 - pulse(phase))}, .wing = 1.5};
    figure.view({15, 8}, 122);  // her eyes are on the stars
    figure.add(matter::silk, blob("66,14 98,28 110,76 122,128 | 10,128 | 22,76 34,28"), down(14, 128, {0xff78c8, 0xc02898, 0x701878}), [](cairo_t* c) {
        for (const Point at : Line("30,70 22,100 34,40 102,64 112,104")) painted(star(at, 4, 4.4, 1.4), 0xffe890)(c);
    });
    const Hair hair{{0x8c80d8, 0x2c2460, 0x0c0820}, Cut::waves, 0};
    hairBehind(figure, her, hair);
    neck(figure, her, 106, 9);
    figure.add(matter::silk, blob("24,129 | 30,106 54,95 | 66,108 78,95 | 102,106 108,129 |"), down(94, 130, {0x38e0d8, 0x0870a0}),
               drawn(curve("53,95 66,109 79,95"), 0xffd050, 6));
    face(figure, her);
    hairBefore(figure, her, hair);
    for (const double side : {-1., 1.}) figure.add(matter::cast(metal::gold), crescent({66 + side * 24, 78}, 6, pi / 2, .5));
    beadString(figure, "42,44 52,36 66,33 80,36 90,44", 2.3, {0xffd050});
    figure.add(matter::chased(metal::gold, 3), star({66, 21}, 8, 13, 7));
    cabochon(figure, {66, 39}, 3.4, 4.6, 0x18c8d8, metal::gold);
    const double lift = .1 * swing(phase, 2);
    for (int tube = 0; tube < 3; tube++)
        figure.add(matter::cast(tube == 1 ? metal::copper : metal::gold),
                   turned(plate(104 + tube * 17, 104 - (4.4 + tube * 1.7), 19, 8.8 + tube * 3.4, 2), {104, 104}, -1.22 + lift));
    figure.add(matter::skin, all({arm({{98, 112}, {116, 123}, {117, 104}}, 13, her.skin), fist({{117, 104}, -1.9, 21, her.skin, -1})}));
    figure.mark(star({121, 28}, 5, 11 + 3 * pulse(phase, 3), 4.6), 0xffe060);
    figure.view();
    figure.outline({0x1c0830, .95});
}

void genie(Figure& figure, double phase) {
    const Face him{.centre = {75, 45}, .size = 22, .skin = 0xa878f8, .blush = 0xe058e0, .lips = 0x6828b0, .iris = 0xffc828,
                   .lashes = 0x281050, .eyeSize = 1.08, .closed = moment(phase, .5, .2), .smile = 1, .man = true,
                   .turn = glance(.26, phase), .frown = .8, .wry = 1};
    const double curl = 5 * swing(phase, 2), breath = pulse(phase, 2);
    figure.view({14, -1}, 122);
    figure.add(matter::skin, strand({{75, 92}, {82, 112}, {66 + curl, 126}, {42 + curl, 125}, {28, 114}, {16 - curl, 121}}, 48, 2),
               down(90, 130, {0xa878f8, 0x7038d8, 0xd050d8}));
    figure.add(matter::skin, blob({{75, 66}, {106 + breath, 70}, {114 + breath, 84}, {100, 108}, {50, 108}, {36 - breath, 84},
                                   {44 - breath, 70}}), down(64, 108, {0xb890ff, 0x7c48e0}));
    figure.add(matter::silk, strand("50,105 75,111 100,105", 10, 10), 0xffa818);
    neck(figure, him, 76, 16);
    // Folded arms: each hand lies on the other's upper arm.
    const auto folded = [&](double side, double lower) {
        const auto at = [&](double x, double y) { return Point{75 + side * x, y}; };
        const Point wrist = at(-6, 90 + lower);
        figure.add(matter::skin, all({arm({at(37, 77), at(47, 97), wrist}, 24, him.skin),
                                      openHand({wrist, side > 0 ? pi + .24 : -.24, 22, him.skin, side, .05})}));
        figure.add(matter::forged(metal::gold, 2), turned(plate(at(8, 0).x - 5, 83 + lower, 10, 17, 3), at(8, 92 + lower), side * .1));
    };
    folded(-1, 4);
    folded(1, -2);
    for (const double side : {-1., 1.}) {
        figure.add(matter::skin, blob({{75 + side * 19, 40}, {75 + side * 38, 28, corner}, {75 + side * 33, 46}, {75 + side * 21, 55}}),
                   him.skin, painted(leaf({75 + side * 21, 47}, {75 + side * 34, 33}, 3), {0x5020a0, .6}));
        figure.add(matter::cast(metal::gold), ring({75 + side * 25, 57}, 5, 3));
    }
    face(figure, him);
    const Point chin = him.centre + Point{him.turn * 16, 28};
    figure.add(matter::fur, strand({chin, chin + Point{1, 8}, chin + Point{7, 11}, chin + Point{9, 6}}, 9, 1.5), 0x1c1038);
    for (const double turn : {.26, -.26})
        figure.add(matter::silk, oval({75, 19}, 29, 13, turn), down(4, 36, {0xffe070, 0xf08c10}), drawn(oval({75, 14}, 29, 11, turn), {0xa04808, .6}, 1.2));
    feather(figure, {{76, 19}, {90 + curl / 2, -2}, 5.4, 0x18a8c8, 0xb8ffff, 3});
    cabochon(figure, {76, 21}, 5.6, 6.4, 0xf02040, metal::gold);
    // He rises out of his own smoke.
    for (const auto& [x, y, size] : {std::tuple{22., 119., 19.}, {126., 121., 21.}, {96., 128., 23.}, {52., 126., 24.}, {76., 130., 22.}})
        figure.add(matter::pearl, disc({x + curl * .4, y - breath}, size), around({x - 4, y - 5}, size * 1.5, {0xf0b0ff, 0xb058e8, 0x6828b8}));
    figure.view();
    figure.outline({0x20084c, .95});
}

void monkey(Figure& figure, double phase) {
    const Paint fur = down(20, 128, {0xc07838, 0x7c4018}), bare = Paint(0xffd8a8);
    const double jingle = .25 * swing(phase, 3);
    figure.add(matter::fur, strand("50,118 22,116 12,96 20,82 30,88 24,96", 9, 4), fur);
    figure.add(matter::fur, blob("64,74 86,86 92,118 80,128 48,128 36,118 42,86"), fur, painted(oval({64, 108}, 13, 20), bare));
    for (const double side : {-1., 1.}) {
        figure.add(matter::silk, scaled(blob("46,80 | 58,82 | 55,100 48,114 | 37,110 | 39,92"), {64, 0}, side, 1), 0x8830d8);
        figure.add(matter::fur, disc({64 + side * 32, 52}, 12), fur, painted(disc({64 + side * 33, 52}, 7), 0xf8b090));
    }
    figure.add(matter::fur, strand("84,88 102,96 116,82", 12, 9), fur);
    const auto held = [&](const Shape& shape) { return turned(shape, {117, 80}, .12 + jingle); };
    figure.add(matter::cast(metal::gold),
               held(together({wire("117,46 117,116", 6), plate(117, 100, 15, 5.4, 1), plate(117, 110, 15, 5.4, 1), ring({117, 27}, 9, 4.4),
                                                        ring({108, 39}, 9, 4.4), ring({126, 39}, 9, 4.4)})));
    figure.add(matter::skin, oval({116, 80}, 8, 7), bare);
    figure.add(matter::fur, oval({64, 52}, 30, 29), fur);
    figure.add(matter::skin, together({oval({53, 48}, 13, 14), oval({75, 48}, 13, 14), oval({64, 65}, 21, 14)}), bare);
    for (const double x : {54., 74.})
        eyeIn(figure, {.centre = {x + 1.4, 48}, .radius = 4.8, .bright = 0xb06820, .dark = 0x301408, .lid = 0xf0c090,
                       .closed = moment(phase, .5, .25)}, oval({x, 48}, 6.4, 7.4));
    figure.mark(together({disc({61.5, 59}, 1.3), disc({66.5, 59}, 1.3)}), 0x5c2810);
    figure.mark(painted(blob("51,64 | 64,67 77,64 | 71,73 64,75 57,73"), 0x6a1018, painted(plate(52, 63, 24, 6), white)));
    figure.add(matter::cloth, blob("46,29 | 48,9 | 70,5 | 77,25 | 62,29"), down(5, 30, {0xff4840, 0xb00c20}));
    figure.add(matter::silk, strand({{59, 7}, {45, 9}, {39 + jingle * 12, 25}}, 1.6, 5), 0xffd048);
    figure.outline({0x280e04, .95});
}

}  // namespace art::slot_elmaquin

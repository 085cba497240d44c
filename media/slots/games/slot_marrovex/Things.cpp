#include "media/paint/Noise.h"
#include "media/parts/Architecture.h"
#include "media/parts/Flames.h"
#include "media/parts/Labels.h"
#include "media/parts/Lamplighters.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_marrovex/Symbols.h"

namespace art::slot_marrovex {

constexpr std::uint32_t night = 0x180c20;

void cloudPuffs(Figure& figure, Point middle, double width, Colour light, Colour shade, int seed) {
    Dice random(seed);
    figure.mark(oval(middle, width / 2, width * .1), shade);
    for (int i = 0; i < 9; i++) {  // from both ends to the middle
        const double place = (i % 2 ? 1 : -1) * (1 - i / 8.), radius = width * random.between(.1, .14) * (1.3 - .6 * place * place);
        const Point at = middle + Point{place * width * .4, -width * .06 * (1.7 - 1.2 * place * place)};
        figure.smudge(disc(at, radius), around(at - Point{radius * .3, radius * .5}, radius * 1.5,
                                               {{0, light}, {.45, mix(light, shade, .25)}, {1, shade}}), width * .004);
    }
}

void eveningStar(Figure& figure, double phase) {
    const Point heart{75, 57};
    const double turn = .12 * swing(phase), grown = 1 + .07 * pulse(phase, 2);
    figure.add(matter::chased(metal::silver, 8), star(heart, 8, 56 * grown, 17, turn));
    figure.add(matter::chased(metal::gold, 9), star(heart, 4, 60 * grown, 15, turn));
    figure.add(matter::cast(metal::brass), disc(heart, 20));
    figure.add(matter::glass, disc(heart, 16), around(heart - Point{4, 5}, 22, {0xffffff, 0xb8f4ff, 0x3c9ce8}));
    figure.lamp(heart, 34 + 12 * pulse(phase, 2), {0xd8f8ff, .75});
    nameplate(figure, "SCATTER", scatterViolet, metal::brass, {75, 119});
    figure.outline(night);
    figure.halo(heart, 74, {{0, {0xa8e8ff, .8}}, {1, {0xa8e8ff, 0}}});
}

void wildMarrovex(Figure& figure, double phase) {
    bustOf(figure, marrovex, phase);
    nameplate(figure, "WILD", wildGreen, metal::brass, {75, 119});
    figure.outline(night);
}

void lampOnCloud(Figure& figure, double phase) {
    lampPost(figure, {75, 112}, 104, metal::brass, 0xffd860);
    figure.lamp({75, 22}, 26 + 12 * pulse(phase, 2), {0xffe890, .8});
    cloudPuffs(figure, {75, 114}, 128, 0xffffff, 0xa8b4e8, 4);
    for (const double side : {-1., 1.}) figure.mark(star({75 + side * 44, 40 - side * 10}, 4, 7 + 4 * pulse(phase + side * .2, 2), 2.4), 0xfff4b0);
    figure.outline({0x141c48, .95});
}

void silverMoth(Figure& figure, double phase) {
    const double beat = .72 + .28 * std::cos(fullTurn * 3 * phase);
    const auto sided = [&](const Shape& shape, double side) { return scaled(side < 0 ? shape : mirrored(shape), {75, 60}, beat, 1); };
    for (const double side : {-1., 1.}) {
        figure.add(matter::feather, sided(blob("72,70 50,78 30,96 34,116 52,118 68,100"), side), down(70, 118, {0xb8c4e8, 0x7888c0}),
                   all({drawn(sided(curve("34,112 48,112 64,98"), side), 0x4858a0, 5), painted(sided(disc({48, 98}, 7), side), 0x38e0f0)}));
        figure.add(matter::feather, sided(blob("72,52 | 52,26 24,12 6,18 | 8,44 22,70 46,82 72,74 |"), side),
                   along({6, 14}, {74, 74}, {0xffffff, 0xc4d0f4, 0x8494cc}),
                   all({drawn(sided(curve("10,24 14,46 28,66 48,77"), side), 0x5060a8, 7),
                        painted(sided(disc({36, 44}, 11), side), 0x2c3474), painted(sided(disc({36, 44}, 7), side), 0xffc83c),
                        painted(sided(disc({34, 41}, 2.4), side), white)}));
        figure.add(matter::feather, sided(strand("72,36 60,18 46,8", 4, 9), side), 0xe8ecff,
                   drawn(sided(rungs("72,36 60,18 46,8", 14, 22, 9), side), 0x5060a8, 1.4));
    }
    figure.add(matter::fur, blob("75,44 83,54 84,76 80,104 75,116 70,104 66,76 67,54"), down(44, 116, {0xffffff, 0xa0b0e0}),
               drawn(rungs("75,70 75,116", 30, 30, 7), 0x5868b0, 2.4));
    figure.add(matter::fur, disc({75, 42}, 13), white);
    for (const double side : {-1., 1.}) figure.add(matter::wax, disc({75 + side * 6.5, 41}, 5.4), 0x241848, painted(disc({73.4 + side * 6.5, 39}, 1.7), white));
    figure.outline({0x1c2050, .95});
}

void oilCan(Figure& figure, double phase) {
    const double tip = .14 * pulse(phase, 2);
    const auto put = [&](const Shape& shape) { return turned(shape, {60, 108}, tip); };
    figure.add(matter::cast(metal::copper), put(wire("34,62 12,58 9,90 32,98", 8)));
    figure.add(matter::cast(metal::copper), put(strand("72,56 100,46 134,16", 14, 5)));
    figure.add(matter::cast(metal::copper), put(blob("28,116 | 24,84 38,58 60,50 82,58 96,84 92,116 |")));
    figure.add(matter::enamel, put(blob("30,106 | 29,84 60,78 91,84 | 90,106 60,112")), 0xd83c34, painted(put(star({60, 95}, 5, 11, 5)), 0xffe8a0));
    figure.add(matter::forged(metal::brass, 3), put(plate(24, 112, 72, 10, 4)));
    figure.add(matter::cast(metal::brass), put(together({plate(50, 38, 20, 15, 4), disc({60, 36}, 8)})));
    const double fall = phase * 2 - std::floor(phase * 2);
    figure.add(matter::glass, blob({{137, 18 + 46 * fall, corner}, {143, 30 + 46 * fall}, {137, 37 + 46 * fall}, {131, 30 + 46 * fall}}), 0xffb428);
    figure.outline({0x30100c, .95});
}

void matchbox(Figure& figure, double phase) {
    const double out = 10 * pulse(phase);
    figure.add(matter::paper, facet({{34, 84}, {98 + out, 62}, {126 + out, 78}, {62, 102}}), 0xe8d0a0);
    for (int i = 0; i < 5; i++) {
        const Point foot{76. + i * 9, 90. - i * 3.4}, head = foot + Point{24 + out, -24. - i % 2 * 5};
        figure.add(matter::wood, wire({foot, head}, 5), 0xffe4b0);
        figure.add(matter::wax, oval(head, 5.4, 4.6, -.8), 0xe83434);
    }
    figure.add(matter::paper, facet("10,74 78,50 104,68 36,94"), down(50, 94, {0x4cb4f0, 0x2468c8}),
               all({painted(star({58, 72}, 5, 15, 6.6, .3), 0xffe060), drawn(facet("17,75 77,54 97,68 37,88"), 0xffffff, 2)}));
    figure.add(matter::paper, facet("10,74 36,94 36,118 10,97"), 0xd84038);
    figure.add(matter::paper, facet("36,94 104,68 104,92 36,118"), 0x9c5430, spots(60, {36, 68}, {104, 118}, .8, 1.5, 0x54240c));
    const Point match{120, 52};
    figure.add(matter::wood, wire({{92, 34}, match}, 5), 0xffe4b0);
    flame(figure, {90, 36}, 34 + 5 * swing(phase, 3), .5 * swing(phase, 4));
    figure.outline({0x201020, .95});
}

void weatherBalloon(Figure& figure, double phase) {
    figure.view({-5 * swing(phase), 3 * swing(phase, 2)}, 150);
    const Shape skin = blob("75,4 106,14 118,42 104,70 | 84,88 66,88 | 46,70 32,42 44,14");
    figure.add(matter::silk, skin, white, [](cairo_t* c) {
        constexpr std::uint32_t stripes[] = {0xe84838, 0xfff0d0, 0x28a8c8, 0xfff0d0, 0xffc038, 0xfff0d0, 0xe84838};
        for (int i = 0; i < 7; i++) {
            const double left = -1 + i * 2 / 7., right = left + 2 / 7.;
            painted(blob({{75, 2, corner}, {75 + left * 46, 40}, {75 + left * 12, 92, corner}, {75 + right * 12, 92, corner},
                          {75 + right * 46, 40}}), stripes[i])(c);
        }
    });
    for (const double x : {66., 84.}) figure.mark(drawn(curve({{x, 87}, {lerp(x, 75, -.2), 104}}), 0x5c3414, 2));
    figure.add(matter::wood, blob("60,102 | 90,102 | 87,126 75,129 63,126 |"), 0xb87030,
               drawn(together({rungs("75,102 75,130", 40, 40, 5, 0), curve("68,102 70,130"), curve("82,102 80,130")}), 0x5c2c0c, 1.5));
    const double spin = 9 * std::cos(fullTurn * 2 * phase);
    figure.mark(wire({{96, 108}, {108, 100}}, 3), 0x38302c);
    for (const double side : {-1., 1.}) figure.add(matter::cast(metal::silver), disc({108 + side * spin, 99}, 5));
    figure.outline({0x201838, .95});
}

}  // namespace art::slot_marrovex

#include "media/parts/Eyes.h"
#include "media/parts/Faces.h"
#include "media/parts/Gems.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_istrevan/Symbols.h"

namespace art::slot_istrevan {

constexpr Colour lapis = 0x2450d8, turquoise = 0x20d0c0, carnelian = 0xe83828;

void wingedScarab(Figure& figure, double phase) {
    const Matter gold = matter::cast(metal::gold);
    const double lift = .16 * pulse(phase, 2);
    for (const auto& [reach, colour] : {std::pair{62., lapis}, {45., turquoise}, {29., carnelian}})
        for (int i = 0; i < 7; i++) {
            const Shape quill = leaf({66, 72}, Point{66, 72} + dial(-1.98 + i * .2 + lift, reach), reach * .115);
            figure.twins(matter::enamel, quill, colour, drawn(quill, 0xffd060, 2.2));
        }
    figure.twins(gold, together({wire("66,58 54,44 | 60,30", 4), wire("62,90 52,98 | 56,106", 4)}));
    figure.add(gold, disc({75, 21}, 19));
    figure.add(matter::gem, disc({75, 21}, 15.5), around({75, 24}, 17, {{0, 0xfff0a0}, {.6, mix(0xff8020, 0xffd040, pulse(phase, 2))}, {1, 0xe02818}}));
    figure.add(gold, together({oval({75, 78}, 22, 28), star({75, 49}, 9, 12, 9)}));
    figure.twins(matter::gem, blob("74,71 | 74,102 | 62,96 56,82 57,70 |"), down(70, 102, {0x48f0d8, 0x0c78b0}));
    figure.add(matter::gem, blob("58,67 | 63,56 75,53 87,56 92,67 | 75,69"), lapis);
}

void scatterScarab(Figure& figure, double phase) {
    wingedScarab(figure, phase);
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 118});
    figure.outline({0x1c1004, .95});
}

void riverQueen(Figure& figure, double phase) {
    const Face her{.centre = {75, 57}, .size = 24, .skin = 0xe0a068, .iris = 0x6a3810, .lidColour = 0x18b8c0, .eyeSize = 1.14,
                   .closed = moment(phase, .5, .24), .smile = .6, .jaw = .86, .chin = .06, .slant = .08, .brows = .5, .mouth = 1.1,
                   .turn = glance(-.3, phase), .wing = 2.2};
    const Matter gold = matter::cast(metal::gold);
    figure.view({15, -1}, 120);
    figure.add(matter::silk, blob("40,96 | 38,50 50,22 75,14 100,22 112,50 110,96 |"), 0x1c1c48);
    figure.add(matter::skin, blob("22,120 | 30,100 60,92 90,92 120,100 128,120 |"), her.skin);
    neck(figure, her, 96, 17);
    const Colour rows[] = {0xffc840, lapis, turquoise, carnelian};
    for (int row = 0; row < 4; row++) {
        const double out = 44. - row * 7;
        figure.add(matter::enamel, wire({{75 - out, 100 - row * 2.}, {75 - out * .6, 113. - row * 5}, {75, 118. - row * 6},
                                         {75 + out * .6, 113. - row * 5}, {75 + out, 100 - row * 2.}}, 6.4), rows[row]);
    }
    face(figure, her);
    for (int braid = 0; braid < 3; braid++)
        for (double side : {-1., 1.}) {
            const double x = 75 + side * (26 + braid * 6), end = x + 2 * swing(phase, 2);
            figure.add(matter::silk, wire({{x - side * 4, 36}, {x, 60}, {end, 90. - braid * 3}}, 6.4), 0x28285c);
            figure.add(gold, plate(end - 3.4, 85. - braid * 3, 6.8, 10, 2));
        }
    figure.add(matter::silk, blob("47,42 | 52,22 75,15 98,22 103,42 | 75,39"), 0x242454);
    figure.add(gold, wire("45,37 75,29 105,37", 8));
    for (double x : {54., 64., 86., 96.}) bead(figure, {x, 29.4 + std::abs(x - 75) * .2}, 2.4, turquoise);
    figure.add(gold, together({leaf({75, 30}, {56, 8}, 5), leaf({75, 30}, {94, 8}, 5), leaf({75, 30}, {75, 1}, 7)}));
    cabochon(figure, {75, 27}, 5, 6, carnelian, metal::gold);
    figure.view();
    fade(figure.canvas, painted(plate(0, -4, 150, 120), white));
    nameplate(figure, "WILD", wildGreen, metal::gold, {75, 119});
    figure.outline({0x140c1c, .95});
}

void catStatue(Figure& figure, double phase) {
    const Matter gold = matter::cast(metal::gold);
    const Paint basalt = down(0, 120, {0x7878a8, 0x30304c});
    figure.add(matter::lacquer(3), plate(30, 116, 92, 14, 3), lapis, drawn(rungs("34,123 118,123", 8, 8, 11, 0), 0xffd060, 2.4));
    figure.add(matter::lacquered, wire({{100, 112}, {120, 104}, {122, 84}, {128 + 6 * swing(phase, 2), 68}}, 8), basalt);
    figure.add(matter::lacquered, blob("56,54 | 86,54 96,76 110,98 106,117 | 52,117 | 48,84"), basalt);
    figure.add(matter::lacquered, together({wire("60,84 60,112 55,114", 10), wire("76,84 75,112 71,114", 10)}), basalt);
    figure.add(gold, blob("53,54 | 70,60 88,54 | 92,66 70,80 49,66"));
    beadString(figure, "55,64 70,71 86,64", 2.8, {turquoise, carnelian});
    const auto twin = [](const Shape& shape) { return together({shape, mirrored(shape, 70)}); };
    figure.add(matter::lacquered, twin(blob("47,34 | 44,3 | 66,20 |")), basalt, painted(twin(facet("50,26 48,11 59,21")), 0xffc840));
    figure.add(matter::lacquered, blob("70,17 90,23 95,39 84,54 70,60 56,54 45,39 50,23"), basalt);
    for (double side : {-1., 1.})
        eyeIn(figure, {.centre = {70 + side * 11.5, 36}, .radius = 6, .bright = 0xd8ff78, .dark = 0x18b060, .lid = 0x585880,
                       .white = 0x78e070, .rim = 0xffc840, .slit = .4, .closed = moment(phase, .5, .24)},
              almond({70 + side * 4, 39}, {70 + side * 20, 33}, 6, 5));
    figure.add(gold, together({facet("66,45 74,45 70,50"), ring({43, 32}, 6, 3.8)}));
    figure.mark(drawn(twin(curve("70,50 67,53 63,52")), 0xffc840, 1.2));
    figure.outline({0x0c0818, .95});
}

}  // namespace art::slot_istrevan

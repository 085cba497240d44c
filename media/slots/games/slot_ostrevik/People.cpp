#include "media/parts/Dolls.h"
#include "media/parts/Folk.h"
#include "media/parts/Fur.h"
#include "media/parts/Gems.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Treasure.h"
#include "media/slots/games/slot_ostrevik/Symbols.h"

namespace art::slot_ostrevik {

constexpr Hue inkBlack{0x706890, 0x241c34, 0x0c0814};
const Hue bonusRed{0xff6858, 0xc01c34, 0x600c20};

// Its collar is crossed from the left.
static void robe(Figure& figure, const Face& person, Colour silk, Colour trim) {
    const auto put = [&](const Shape& shape) { return moved(shape, {person.centre.x - 75, 0}); };
    figure.add(matter::silk, put(blob("24,126 | 30,104 58,92 92,92 120,104 126,126 |")), down(92, 126, {{0, mix(silk, white, .25)}, {1, silk * .7}}));
    neck(figure, person, 100, 15);
    figure.add(matter::lacquer(1.5), put(facet("56,92 65,88 80,106 73,113")), trim);
    figure.add(matter::lacquer(1.5), put(facet("85,88 94,92 66,126 55,126")), trim);
}

void hobrenn(Figure& figure, double phase) {
    const Face he{.centre = {75, 60}, .size = 24, .skin = 0xf4c498, .blush = 0xff7878, .iris = 0x5c3818, .lashes = 0x20141c, .eyeSize = 1.3,
                  .closed = moment(phase, .5, .22), .smile = 1.35,
                  .man = true, .skull = Skull::slender, .nose = Nose::straight, .eyes = EyeCut::round, .brows = 1.7, .turn = glance(.3, phase),
                  .gaze = {.2, -.1}};
    const double nod = 4 * swing(phase, 2);
    for (double side : {-1., 1.}) figure.add(matter::lacquered, leaf({75 + side * 20, 32}, {75 + side * 68, 26 + side * nod}, 8), 0x3848a0);
    mantle(figure, oval({75, 54}, 27, 25), {48, 29, 54, 50}, inkBlack);
    robe(figure, he, 0x2870d8, 0xffc850);
    for (const double x : {44., 106.}) blossom(figure, {x, 108}, 7, 0xffb0d0);
    {
        const LargeHead head(figure, he, 1.12, .4);
        face(figure, he);
        for (const double side : {-1., 1.}) lock(figure, {onHead(he, side * .86, -.8), onHead(he, side * 1.04, .2), 5, side * 2, 0x0c0814, 0x484068});
        figure.shine({104, 62}, 26, {0xff80c0, .5});
        figure.add(matter::lacquered, plate(58, 3, 34, 28, 12), 0x303c90);
        figure.add(matter::lacquered, blob("49,42 | 53,25 75,18 97,25 101,42 | 75,38"), 0x3848a0);
        figure.add(matter::cast(metal::gold), together({wire("50,41 75,36 100,41", 3), wire("54,27 75,20 96,27", 2)}));
        cabochon(figure, {75, 29}, 6, 5, 0x38e0a0, metal::gold);
    }
    const Point hand{128, 88 - nod * .6};  // a verse has come to him
    figure.add(matter::lacquered, wire({hand + Point{-3, 14}, hand + Point{7, -36}}, 5), 0xc83020);
    figure.add(matter::fur, blob({{hand + Point{3, -34}}, {hand + Point{13, -36}}, {{hand + Point{11, -56}}, corner}}), 0x28203c);
    figure.add(matter::silk, wire({{112, 112}, {132, 116}, hand + Point{2, 12}}, 17), 0x2870d8);
    figure.add(matter::skin, fist({hand + Point{1, 9}, -1.5, 19, he.skin, -1}));
    nameplate(figure, "SCATTER", scatterViolet, metal::silver, {75, 118});
    figure.outline({0x100c24, .95});
}

void herself(Figure& figure, double phase) {
    const Face her{.centre = {75, 62}, .size = 23, .skin = 0xfff0e8, .blush = 0xf04070, .iris = 0x503020, .lidColour = 0xe83868,
                   .eyeSize = 1.12, .closed = moment(phase, .5, .24), .smile = .6, .jaw = .92, .slant = .04, .mouth = .9,
                   .turn = glance(.28, phase), .wing = 1.4, .rouge = .55};
    figure.add(matter::cast(metal::gold), together({wire("34,20 116,30", 3), wire("116,20 34,30", 3)}));
    mantle(figure, blob("44,96 | 43,50 56,30 94,30 107,50 106,96 |"), {43, 30, 64, 66}, inkBlack);
    knot(figure, {75, 18}, 20, 15, inkBlack);
    robe(figure, her, 0x18b080, 0xe83858);
    {
        const LargeHead head(figure, her, 1.14, .45);
        face(figure, her);
        partedHair(figure, her, inkBlack);
        for (double x : {34., 116.}) silkTassel(figure, {x, 30}, 34, 0xf02848, swing(phase, 2));
        figure.add(matter::chased(metal::gold, 2), blob("58,32 | 56,20 | 67,24 | 75,10 | 83,24 | 94,20 | 92,32 | 75,29"));
        pearl(figure, {75, 24}, 4);
        blossom(figure, {99, 40}, 11, 0xff88b0);
    }
}

void undravel(Figure& figure, double phase) {
    herself(figure, phase);
    nameplate(figure, "BONUS", bonusRed, metal::silver, {75, 118});
    figure.outline({0x140c1c, .95});
}

// Around the middle of its belly, 126 long at size 1.
static void pearLute(Figure& figure, Point belly, double turn, double size, double shiver) {
    const auto put = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, size, size), {0, 0}, turn), belly); };
    figure.add(matter::horn, put(together({wire("-15,-82 15,-78", 4.4), wire("-15,-71 15,-75", 4.4)})), 0xfff4dc);
    figure.add(matter::lacquered, put(together({plate(-6, -88, 12, 44, 3), disc({0, -90}, 8)})), 0x8a2c18);
    const Shape body = put(blob("-6,-62 | 6,-62 | 14,-36 32,-4 28,24 0,35 -28,24 -32,-4 -14,-36"));
    figure.add(matter::lacquer(4), body, around(belly, 56 * size, {0xffe8b0, 0xe8a048}),
               all({drawn(body, 0x8a2c18, 5 * size), drawn(put(rungs("0,-62 0,-14", 13, 28, 8, 0)), 0x6a2810, 1.8 * size),
                    painted(put(together({crescent({-17, 2}, 7, pi, .5), crescent({17, 2}, 7, 0, .5)})), 0x501808)}));
    figure.add(matter::lacquered, put(plate(-13, 16, 26, 7, 3)), 0x8a2c18);
    for (double x : {-4.5, -1.5, 1.5, 4.5}) figure.mark(drawn(put(curve({{x * .7, -70}, {x + shiver, -20}, {x * 1.6, 18}})), 0xfffcf0, .9));
}

void lute(Figure& figure, double phase) {
    pearLute(figure, {60, 91}, .62 + .05 * swing(phase, 2), 1.04, 1.6 * swing(phase, 3));
    butterfly(figure, {34, 30 - 4 * swing(phase)}, 22, pulse(phase, 3));
    figure.outline({0x240c04, .95});
}

void lutePlayer(Figure& figure, double phase) {
    const Face her{.centre = {60, 58}, .size = 22, .skin = 0xffd4b0, .iris = 0x4a2810, .lidColour = 0x9858d0, .eyeSize = 1.2,
                   .closed = moment(phase, .5, .6), .smile = .9, .jaw = 1.3, .chin = -.14, .slant = -.1, .brows = 1.2, .mouth = .85,
                   .turn = glance(.3, phase), .nod = .08, .gaze = {.4, .3}};
    mantle(figure, oval({60, 54}, 27, 27), {33, 27, 54, 54}, inkBlack);
    for (const double x : {38., 82.}) knot(figure, {x, 27}, 14, 14, inkBlack);
    robe(figure, her, 0xff78a8, 0x9848d8);
    {
        const LargeHead head(figure, her, 1.2, .4);
        face(figure, her);
        partedHair(figure, her, inkBlack);
        for (double x : {40., 80.}) blossom(figure, {x, 34}, 8, 0xffe060);
    }
    figure.add(matter::silk, wire("88,104 137,96 133,70", 14), 0xff78a8);
    pearLute(figure, {106, 92}, .3, .84, swing(phase, 3));
    figure.add(matter::skin, fist({{133, 62}, -2.1, 19, her.skin}));
    figure.add(matter::skin, openHand({{80, 106 + 4 * swing(phase, 3)}, -.45, 26, her.skin, -1}));
    nameplate(figure, "BONUS", bonusRed, metal::silver, {75, 118});
    figure.outline({0x1c0c14, .95});
}

void moonPearl(Figure& figure, double phase) {
    const Point centre{75, 50 - 4 * pulse(phase)};
    figure.add(matter::chased(metal::gold, 4), turned(crescent({75, 54}, 52, 0, .3), {75, 54}, pi / 2));
    figure.add(matter::pearl, disc(centre, 36), around(centre - Point{10, 12}, 52, {0xffffff, 0xe0f0ff, 0xc0a8f0, 0xffb8d8}));
    for (double side : {-1., 1.})
        for (int i = 2; i >= 0; i--) {
            const Point puff{75 + side * (12 + i * 20), 96. - i * 5};
            figure.add(matter::porcelain, disc(puff, 15. - i * 2), 0x88d8f0, drawn(arc(puff, 7. - i, 0, 4.6), white, 2));
        }
    for (Point at : Line("22,18 128,22")) figure.mark(star(at, 4, 9 + 4 * pulse(phase, 2), 2.4), 0xfff8d0);
    nameplate(figure, "BONUS", bonusRed, metal::silver, {75, 118});
    figure.outline({0x1c1030, .95});
}

}  // namespace art::slot_ostrevik

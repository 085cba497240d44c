#include "media/parts/Cheering.h"
#include "media/parts/Eyes.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Scales.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"
#include "media/parts/Water.h"
#include "media/slots/SlotLook.h"
#include "media/slots/games/slot_lamberosk/Symbols.h"

namespace art::slot_lamberosk {

void frond(Figure& figure, const Line& stem, double width, Colour colour) {
    const Line places = placesAlong(stem, width * .42);
    std::vector<Shape> leaflets;
    for (std::size_t i = 2; i < places.size(); i++) {
        const double share = double(i) / double(places.size()), angle = angleOf(places[i - 1], places[i]);
        for (const double side : {-1., 1.}) leaflets.push_back(leaf(places[i], polar(places[i], angle + side * 1.1, width * (1.35 - share)), width * .19));
    }
    leaflets.push_back(strand(stem, width * .2, width * .08));
    figure.add(matter::leaf, together(leaflets), along(stem.front(), stem.back(), {{0, colour * .6}, {1, mix(colour, 0xf0ff90, .4)}}));
}

void bone(Figure& figure, Point from, Point to, double width) {
    std::vector<Shape> parts{wire({from, to}, width)};
    for (const Point end : {from, to})
        for (const double side : {-1., 1.}) parts.push_back(disc(polar(end, angleOf(from, to) + pi / 2, side * width * .5), width * .62));
    figure.add(matter::horn, together(parts), 0xfff4dc);
}

void giantFern(Figure& figure, double phase) {
    const double sway = 4 * swing(phase, 2);
    figure.add(matter::enamel, disc({75, 62}, 52), down(10, 114, {0xe8fcff, 0x48b0f0}));
    figure.add(matter::wood, strand("70,126 70,100 75,70", 19, 12), 0x985828,
        scales({60, 66}, {90, 128}, 5, -pi / 2, [](Point) { return Colour(0xa86430); }));
    for (const Line& stem : {Line("75,74 60,36 40,12"), Line("75,74 42,46 8,48"), Line("75,74 38,72 12,100")})
        for (Line each : {stem, mirrored(stem, 75)}) {
            each.back().y += sway;
            frond(figure, each, 17, 0x28b848);
        }
    figure.add(matter::wax, strand("75,76 72,40 76,20 88,16 94,26 86,33 82,26", 7, 4), 0xa8f058);
    figure.add(matter::stone, blob("42,129 | 56,119 94,119 108,129 |"), 0x885830);
    figure.outline({0x06240c, .95});
}

void volcano(Figure& figure, double phase) {
    const double puff = pulse(phase, 2);
    for (const Point at : Line("112,20 92,24 76,36"))
        figure.add(matter::cloth, together({disc(at, 10 + (at.x - 76) * .12 + 2 * puff), disc(at + Point{-9, 5}, 8), disc(at + Point{10, 5}, 8)}), 0xf0e8f0);
    figure.add(matter::hide, blob("54,54 | 96,54 | 110,88 140,124 | 75,129 10,124 | 40,88"),
               along({30, 60}, {124, 110}, {0xd8a078, 0x986048, 0x583038}), leather({10, 50}, {140, 130}, 15, 0x381818, .5));
    figure.add(matter::wax, together({oval({75, 54}, 24, 8), wire("57,56 53,74", 10), wire({{70, 58}, {69, 90 + 8 * puff}}, 11),
                                      wire("82,58 83,70", 10), wire("93,56 99,84", 10)}), down(46, 100, {0xfff078, 0xff8818, 0xf03810}));
    for (const Point at : Line("46,36 34,52 114,50")) drop(figure, at - Point{0, 8 * puff}, 13, 0xff8020);
    for (const Line& stem : {Line("34,126 18,112 6,108"), Line("34,126 30,106 22,92"), Line("34,126 44,112 58,108")})
        for (const Line& each : {stem, mirrored(stem, 75)}) frond(figure, each, 9, 0x48d058);
    figure.outline({0x240c08, .95});
}

// A long-necked dinosaur has raised her head out of the ferns, and chews. Folds show where her neck bends.
static void longNeck(Figure& valley) {
    const Line neckLine{{46, 540}, {48, 440}, {34, 340}, {26, 250}, {38, 168}};
    const Tones hide{0xd0f4ff, 0x58a8f8, 0x2858c0, 0x142c78};
    valley.add(matter::hide, strand(neckLine, 62, 25), along({4, 0}, {76, 0}, hide), all({
        drawn(rungs(neckLine, 54, 22, 17, .4), {0x1c3880, .45}, 2), painted(strand({{60, 480}, {46, 350}, {36, 250}, {44, 184}}, 15, 7), {0xe8fbff, .6})}));
    for (const auto& [x, y] : {std::pair{20., 200.}, {15., 230.}, {14., 262.}, {16., 296.}, {19., 332.}})
        valley.add(matter::horn, leaf({x, y + 8}, {x - 14, y - 5}, 6), 0xffb040);
    const auto head = [](const Shape& shape) { return moved(shape, {-18, 0}); };
    valley.add(matter::hide, head(blob("34,150 44,134 62,134 78,146 92,156 92,172 76,180 54,180 38,170")), down(134, 180, hide),
               drawn(head(curve("60,170 78,170 91,163")), 0x182c70, 2.4));
    valley.mark(head(oval({84, 154}, 2.4, 1.8)), 0x182c70);
    eyeIn(valley, {.centre = {41, 150}, .radius = 5, .bright = 0xc07828, .dark = 0x301008, .lid = 0x68a8f0}, oval({41, 150}, 7.4, 7.4));
    for (const double turn : {1.5, 2., 2.6}) greenLeaf(valley, {70, 170}, Point{70, 170} + dial(turn, 17), 5);
}

// Ridges that run down from a glowing crater.
static void smokingMountain(Layer& scene, bool erupts) {
    const Point crater{916, 182};
    plume(scene, {.foot = crater - Point{0, 4}, .height = 150, .width = 150, .drift = 40, .lit = erupts ? 0xff9050u : 0xfff8f4u,
                  .shaded = erupts ? 0x40141cu : 0xa8a0b8u, .strength = .9});
    Layer rock = scene.blank();
    painted(blob("888,178 | 944,178 | 966,250 1020,340 1080,420 | 760,420 | 830,340 872,250"),
            along({830, 180}, {980, 400}, erupts ? Tones{0x8c3c30, 0x2c1018} : Tones{0xe09878, 0x98586c, 0x583858}))(rock);
    carve(rock, {.width = 20, .ledge = 60, .light = erupts ? 0xff8848u : 0xffd8b0u, .shade = 0x301828, .strength = .5});
    place(scene, rock, 3);
    Figure lava(scene);
    for (const auto& path : {Line{{896, 182}, {886, 230}, {864, 286}, {846, 340}}, Line{{916, 184}, {922, 240}, {912, 300}, {926, 360}},
                             Line{{936, 182}, {950, 232}, {960, 280}}})
        lava.add(matter::wax, strand(path, erupts ? 15 : 9, erupts ? 7 : 2), down(180, 360, {0xfff078, 0xff8818, 0xf03810}));
    lava.add(matter::wax, oval(crater, 30, 8), around(crater, 30, {0xfffbc0, 0xffb020, 0xf04010}));
    if (erupts)
        for (int i = 0; i < 9; i++) lava.add(matter::wax, leaf(crater, crater + dial(-.9 + i * .22, 50. + i * 37 % 46), 5),
                                             down(90, 182, {0xff8818, 0xffe060}));
    lava.lamp(crater, erupts ? 150 : 70, {0xff7020, .9});
    lava.canvas.put(scene);
    glowSpot(scene, crater, erupts ? 220 : 90, {0xff6c20, .6});
}

// A flying lizard that watches the nests from above.
static void wingedLizard(Figure& sky, Point at, double size) {
    const auto placed = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), at); };
    for (const double side : {-1., 1.}) {
        const auto wing = [&](const Shape& shape) { return placed(scaled(shape, {0, 0}, side, 1)); };
        sky.add(matter::wax, wing(blob("4,-6 | 22,-30 44,-34 | 74,-14 | 56,-12 46,-2 | 36,-4 26,8 | 16,2 4,12 |")),
                down(at.y - 34 * size, at.y + 12 * size, {0xffe890, 0xff9850, 0xe84868}));
        sky.add(matter::wax, wing(wire("4,-4 24,-28 46,-33 74,-14", 5)), 0xff7040);
    }
    sky.add(matter::wax, placed(blob("-9,-8 0,-14 9,-8 8,12 0,28 -8,12")), 0xff9850, painted(placed(oval({0, 4}, 5, 12)), 0xffe8b0));
    sky.add(matter::wax, placed(blob("-2,-29 10,-27 32,-38 | 15,-16 2,-10 -14,-9 -34,0 | -17,-19")), 0xff8848,
            painted(placed(blob("-34,0 | -17,-19 -10,-16 -12,-6")), 0xffd860));
    sky.mark(all({painted(placed(disc({-2, -20}, 5)), white), painted(placed(disc({-3, -20}, 2.6)), 0x281020)}));
}

void scene(cairo_t* under, bool volcanoGlow) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, volcanoGlow ? Tones{0x300820, 0xb02818, 0xff9030} : Tones{0x1488e8, 0x90e4f8, 0xffe890}, {{890, 80}, volcanoGlow ? 0xff7020u : 0xfff8d0u, .7},
        {.colour = volcanoGlow ? 0x401018u : 0xffffffu, .amount = .4, .lowest = 200});
    ridge(scene, {.y = 260, .height = 30, .crest = volcanoGlow ? 0x582018u : 0x28a868u, .foot = volcanoGlow ? 0x903818u : 0x98e868u, .fade = 110});
    smokingMountain(scene, volcanoGlow);
    mist(scene, 230, 340, volcanoGlow ? 0xff7030 : 0xfff0b0, volcanoGlow ? .4 : .24);
    ridge(scene, {.y = 350, .height = 18, .crest = volcanoGlow ? 0x303010u : 0x70c820u, .foot = 0x0c200c, .fade = 220, .seed = 5});
    Figure near(scene);
    longNeck(near);
    for (const Line& stem : {Line("-20,-10 40,20 120,16"), Line("-20,-10 20,60 70,100"), Line("-20,540 20,470 78,440"), Line("-20,540 60,510 150,540")}) {
        frond(near, stem, 32, 0x30a83c);
        if (stem.front().y > 0) frond(near, mirrored(stem, 480), 32, 0x30a83c);
    }
    for (const Point at : Line("62,474 900,476")) speckledEgg(near, at, .5, (480 - at.x) * .0004);
    wingedLizard(near, {896, 66}, .8);
    for (const double x : {30., 926.}) zoomed(near, {75, 100}, {x, 452}, .5, [](Figure& figure) { hatching(figure, 1); });
    if (volcanoGlow) tint(near.canvas, filled({0x801808, .35}));
    place(scene, near.canvas, 3);
    motes(scene, volcanoGlow ? 140 : 40, {0, 0}, {960, 500}, {0xff9030, 0xfff090}, 3);
    grade(scene, .15, 1.06, .08);
    scene.put(under);
}

}  // namespace art::slot_lamberosk

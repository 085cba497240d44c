/*
 * Paints a night market street with a cook's stall, its smoke and a sleeping cat. flamingWok()
 * lays down sky, towers, lights and wet ground for each scene from the lobby on, and Scene::lobby
 * stops there; the others go on to the cat and the stall. The stall is built as two figures, the
 * back wall first and then awning and counter, and the cook is put over both. Parts of the stall
 * are placed in fixed picture coordinates that must agree with each other, such as the counter's
 * top and the cook's seat.
 */
#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/HallLight.h"
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/NightTowers.h"
#include "media/lobby/places/places.h"
#include "media/parts/Faces.h"
#include "media/parts/Ground.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"
#include "media/parts/Water.h"

namespace art::hall {

namespace street {

// A stall's roof of striped cloth.
void awning(Figure& p, const Area& at) {
    const int stripes = 9;
    const double wide = at.w / stripes;
    for (int i = 0; i < stripes; ++i) {
        // The cloth's upper edge is drawn in towards x = 480 by a tenth of the distance. next is
        // the same shift for the following stripe, so the two share an edge: with stripes 36 wide
        // from 318, the first ends at 354 + 12.6 = 366.6, where the second starts.
        const double x = at.x + i * wide, in = (480 - x) * .1, next = (480 - x - wide) * .1;
        p.add(matter::cloth, blob({{x + in, at.y, corner}, {x + wide + next, at.y, corner}, {x + wide, at.y + at.h - 12, corner}, {x + wide / 2,
                at.y + at.h + 8},
                                   {x, at.y + at.h - 12, corner}}), down(at.y, at.y + at.h, i % 2 ? Tones{0xfff4dc, 0xe8c8a0} : Tones{0x8a1420, 0xf0382c}));
    }
    p.add(matter::wood, plate(at.x + 20, at.y - 8, at.w - 40, 12, 4), 0x7a3a18);
}

// A cat that has eaten, and sleeps on a cushion in a place that no button covers.
void sleepingCat(Layer& picture, Point at) {
    constexpr Hue coat{0xd8dcec, 0x7c829c, 0x2c3048};
    // This is handed to the body's finish together with the coat's colour, so the stripes are part
    // of the fur and not a separate shape on top.
    const auto stripes = [&](cairo_t* c) {
        for (int i = -4; i <= 4; ++i) drawn(curve({at + Point{i * 15. + 6, -50}, at + Point{i * 15. + 12, -24}, at + Point{i * 15. + 4, 4}}), {0x2c3048, .7},
                5)(c);
    };
    contactShade(at + Point{0, 52}, 126, 13, {0x02030c, .8})(picture);
    // An area without size, grown by 130 on each side, gives the figure room around the cat
    // wherever it is put. Parts drawn further out than that need a larger number.
    Figure p(picture, Area{at.x, at.y, 0, 0}.grown(130));
    p.add(matter::silk, moved(blob("-112,18 0,10 112,18 | 104,36 112,56 | 0,60 -112,56 | -104,36"), at),
          down(at.y + 10, at.y + 60, {0xff8a7a, 0xe0284a, 0x7a0c34}));
    for (const double side : {-1., 1.})
        for (const double y : {18., 56.}) p.add(matter::cast(metal::gold), disc(at + Point{side * 112, y}, 7));
    Clay(p).mass(oval(at, 78, 40), .8).mass(oval(at + Point{38, 4}, 44, 34), .8).finish(matter::fur, all({filled(lit(at - Point{10, 10}, 90, coat)), stripes}));
    // The tail curls from the rump round the front and thins from 23 to 15. It comes before the
    // head, which covers its end.
    p.add(matter::fur, strand({at + Point{74, 10}, at + Point{48, 34}, at + Point{4, 36}, at + Point{-34, 30}}, 23, 15), lit(at + Point{30, 30}, 60, coat));
    const Point head = at + Point{-56, 10};
    // The ears go in before the head, whose oval then hides their lower corners.
    for (const double side : {-1., 1.}) {
        p.add(matter::fur, facet({head + Point{side * 8, -20}, head + Point{side * 28, -41}, head + Point{side * 31, -8}}), coat.body);
        p.mark(facet({head + Point{side * 15, -21}, head + Point{side * 26, -33}, head + Point{side * 27, -14}}), 0xe89aa8);
    }
    Clay(p).mass(oval(head, 35, 28), .85).finish(matter::fur, all({filled(lit(head, 38, coat)), dab(head + Point{0, 12}, 24, 14, white)}));
    for (const double side : {-1., 1.}) {
        p.mark(drawn(curve({head + Point{side * 8, -1}, head + Point{side * 15, 4}, head + Point{side * 22, -2}}), 0x1c2034, 2.6));
        for (const double y : {8., 12.}) p.mark(drawn(curve({head + Point{side * 12, y}, head + Point{side * 44, y - 3}}), {0xffffff, .8}, 1.1));
    }
    p.mark(facet({head + Point{-4, 6}, head + Point{4, 6}, head + Point{0, 11}}), 0xe87890);
    p.outline({0x0a0c1c, .95}, 1.2);
    place(picture, p.canvas, 4);
}

// The stall's back wall, with what the cook needs, and lanterns over it.
void shelves(Figure& p) {
    p.add(matter::wood, plate(346, 130, 268, 290), down(130, 420, {0x5a2414, 0x7a3418, 0x3a160e}), [](cairo_t* c) {
        for (double x = 368; x < 614; x += 22) drawn(curve({{x, 130}, {x, 420}}), {0x1c0a08, .6}, 1.8)(c);
    });
    constexpr std::uint32_t glazes[] = {0x2a8ab0, 0xe8b050, 0xc8382c, 0xe8e0d0};
    for (int row = 0; const double y : {254., 320., 386.}) {
        for (int i = 0; i < 9; ++i) {
            // The remainder is taken before the last factor, so the jars are 22, 27, 32 or 37
            // high. The shelves are 66 apart, which leaves room above the tallest.
            const double x = 366 + i * 28.5, high = 22 + (i * 5 + row * 3) % 4 * 5;
            p.add(matter::porcelain, blob({{x - 7, y - high, corner}, {x + 7, y - high, corner}, {x + 11, y - high * .6}, {x + 8, y, corner}, {x - 8, y, corner},
                    {x - 11, y - high * .6}}), glazes[(i + row) % 4]);
        }
        p.add(matter::wood, plate(350, y, 260, 8, 2), 0xb86a34);
        ++row;
    }
    for (const double x : {378., 582.}) motif::silkLantern(p, {x, 196}, 19, 0xff3a2a);
}

void counter(Figure& p) {
    // The lines between the planks start at 410, above the front's edge at 416; the counter's top,
    // added next, covers their ends.
    p.add(matter::wood, plate(330, 416, 300, 104), down(416, 520, {{0, 0xd87838}, {.3, 0x8a3c1c}, {1, 0x2c1018}}), [](cairo_t* c) {
        for (double x = 330; x < 640; x += 30) drawn(curve({{x, 410}, {x, 520}}), {0x2a0c08, .8}, 2.4)(c);
    });
    p.add(matter::wood, plate(320, 402, 320, 22, 5), down(402, 424, {0xffd090, 0xb8602c}));
    for (const double x : {352., 384., 416.}) {  // empty bowls
        p.add(matter::porcelain, blob({{x - 17, 386, corner}, {x + 17, 386, corner}, {x + 8, 404}, {x - 8, 404}}), 0xf8f4ff);
        p.mark(strand({{x - 16, 392}, {x + 16, 392}}, 3, 3), 0xe0283c);
    }
}

}  // namespace street

void flamingWok(Layer& picture, Scene scene) {
    using namespace street;
    if (beforeLobby(scene)) return nightMarket(picture, scene);
    filled(down(0, 460, {{0, 0x1c1468}, {.6, 0x6a30a8}, {1, 0xff7a9a}}))(picture);
    stars(picture, 60, 200);
    nightTowers(picture, 436);
    painted(plate(0, 436, 960, 210), down(436, 640, {0x6a4aa8, 0x201850}))(picture);
    // Bulbs and the glow of the home scene must be in the picture before reflect(), or the ground
    // wouldn't mirror them.
    for (const double y : {24., 70.}) motif::bulbString(picture, motif::sagging({-10, y}, {970, y}, 34), 40, 4.4);
    if (scene == Scene::home) glowSpot(picture, {540, 250}, 420, {0xff7a24, .5});
    reflect(picture, 436, .6, 3);
    clipped(plate(0, 436, 960, 210), cobbles({.horizon = 430, .bottom = 640, .light = {0xc8a8ff, .4}, .shade = {0x0c0630, .55}, .size = 1.2}))(picture);
    shadeEdges(picture, 0x0c0828, .5);
    // The lobby gets only the street. It also leaves before grade(), so a change to the grading
    // there doesn't reach it.
    if (scene == Scene::lobby) return;
    sleepingCat(picture, {796, 566});
    // The smoke's foot is at y 190, inside the stall's back wall. The wall is painted later and
    // hides that part, so the smoke shows above the stall.
    plume(picture, {.foot = {556, 190}, .height = 190, .width = 150, .drift = -60, .lit = 0xffb070, .shaded = 0x3a3058, .strength = .5, .seed = 4});
    Figure back(picture, {300, 60, 360, 600});
    shelves(back);
    for (const double x : {346., 614.}) back.add(matter::wood, plate(x - 6, 130, 12, 290), 0x6a3018);
    place(picture, back.canvas, 3);
    Figure front(picture, {290, 60, 380, 600});
    awning(front, {318, 116, 324, 44});
    counter(front);
    front.outline({0x14060a, .9}, 1.1);
    place(picture, front.canvas, 6);
    // The grading comes before the cook and his glow, so both keep their own colours.
    grade(picture, .06, 1.08, 0);
    // The seat's y lies within the counter's top, which runs from 402 to 424. If the counter
    // moves, this point has to move with it.
    const Point seat{486, 416};
    putHero(picture, greeter::wokCook, seat, .8, 0x1c0a10, {0xff9a3a, .9});
    glowSpot(picture, seat + Point{58, -290}, 140, {0xff9a30, .4});
}

}  // namespace art::hall

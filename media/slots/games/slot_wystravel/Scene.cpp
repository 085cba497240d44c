// The pine valley with its sluices; free games play in the glittering mine.
#include "media/paint/Noise.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_wystravel/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_wystravel {

static void pine(Figure& figure, Point foot, double height, Colour green) {
    figure.mark(plate(foot.x - height * .025, foot.y - height * .2, height * .05, height * .2), 0x482814);
    for (int tier = 0; tier < 5; tier++) {
        const double y = foot.y - height * (.12 + tier * .16), half = height * (.24 - tier * .04);
        figure.add(matter::leaf, facet({{foot.x, y - height * .28}, {foot.x + half, y}, {foot.x + half * .4, y - 4}, {foot.x, y + 4},
                                        {foot.x - half * .4, y - 4}, {foot.x - half, y}}), green * (.8 + tier * .08));
    }
}

static void valley(Layer& scene) {
    sky(scene, {0x3880e0, 0xa8d8f8, 0xfff0c8}, {{180, 20}, 0xfff4d0, .7}, {.colour = white, .amount = .4, .lowest = 140});
    ridge(scene, {.y = 100, .height = 80, .width = 130, .crest = 0xffffff, .foot = 0x7888c0, .fade = 110, .roughness = .6, .seed = 3});
    ridge(scene, {.y = 220, .height = 40, .crest = 0x508878, .foot = 0x98c098, .fade = 120, .roughness = .4, .seed = 7});
    ridge(scene, {.y = 330, .height = 14, .crest = 0x98b850, .foot = 0x585828, .fade = 200});
    sea(scene, {.horizon = 460, .bottom = 570, .far = 0x68d0e8, .near = 0x185888, .lamp = {180, 20}, .light = 0xfff4d0});
    Figure near(scene);
    for (const double side : {-1., 1.}) {
        const auto sided = [&](const Shape& shape) { return scaled(shape, {480, 0}, side, 1); };
        for (const Point at : Line("90,300 50,320 8,350")) pine(near, {480 + side * (at.x - 480), at.y}, 290 - at.x * 1.1, 0x207848);
        near.add(matter::wood, sided(together({wire("12,390 8,490", 8), wire("60,410 64,490", 8), wire("10,470 60,420", 5)})), 0x784820);
        near.add(matter::glass, sided(strand("-10,366 76,398 92,420 96,480", 16, 12)), 0x98e8ff);
        plank(near, sided(facet("-10,368 78,400 78,422 -10,392")), 0xc08848);
        nugget(near, {480 + side * 448, 478}, 14);
    }
    place(scene, near.canvas, 3);
}

static void rockWall(Layer& scene, Dice& random) {
    filled(0x1c1424)(scene);
    Figure wall(scene);
    for (double y = 20; y < 330; y += 52)
        for (double x = random.between(-60, 0); x < 1000; x += 84) {
            Line edge;
            for (int i = 0; i < 6; i++)
                edge.push_back(Point{x, y} + Point{std::cos(i * pi / 3 + y) * random.between(48, 62), std::sin(i * pi / 3 + y) * random.between(32, 44)});
            wall.add({.relief = Relief::chiselled, .edge = 14, .depth = .7, .gloss = .05}, facet(edge), mix(0x403458, 0x78585c, random.between(0, 1)));
        }
    wall.canvas.put(scene);
    painted(blob("390,310 | 396,170 480,110 564,170 570,310 |"), around({480, 280}, 150, {0xffc850, 0x683014, 0x100810}))(scene);
}

static void gallery(Layer& scene) {
    Dice random(9);
    rockWall(scene, random);
    painted(plate(0, 300, 960, 270), down(300, 570, {0x382428, 0x886040, 0x503424}), spots(300, {0, 300}, {960, 570}, 1, 4, {0x201418, .4}))(scene);
    // The floor lies in the wall's shade, and rubble hides where they meet.
    painted(plate(0, 292, 960, 120), down(292, 412, {{0, {0x0c0610, .85}}, {1, {0x0c0610, 0}}}))(scene);
    glowSpot(scene, {480, 330}, 230, {0xff9c38, .5});
    Figure rubble(scene);
    for (const double depth : {0., 1.})
        for (double x = -10 + depth * 17; x < 980; x += random.between(22, 40)) {
            const double size = random.between(10, 22) * (1 + depth * .4);
            if (std::abs(x - 480) < 96 + 20 * depth) continue;
            Line edge;
            for (int i = 0; i < 6; i++) edge.push_back(Point{x, 306 + depth * 14} + dial(i * pi / 3, size * random.between(.7, 1.1)));
            rubble.add({.relief = Relief::chiselled, .edge = 8, .depth = .8, .gloss = .05}, facet(edge), mix(0x4c3c5c, 0x9c7468, random.between(0, 1)));
        }
    place(scene, rubble.canvas, 4);
    Figure works(scene);
    for (const Line& vein : {Line("-10,180 90,230 200,170 350,200"), Line("970,150 860,220 740,150 610,190"), Line("-10,400 30,380 70,420"),
                             Line("970,380 930,410 890,390")})
        for (const Point at : placesAlong(vein, 30)) nugget(works, at + Point{0, random.between(-16, 16)}, random.between(6, 15), random.between(0, 6));
    for (double t = 0; t < 1; t += .04 + t * .16) works.add(matter::wood, plate(430 - 150 * t, 302 + 268 * t, 100 + 300 * t, 5 + 20 * t), 0x784828);
    for (const double side : {-1., 1.}) works.add(matter::cast(metal::steel), strand({{480 + side * 34, 300}, {480 + side * 150, 580}}, 4, 13));
    works.add(matter::wood, together({plate(376, 118, 18, 190), plate(566, 118, 18, 190), plate(362, 102, 236, 22)}), 0x985c2c);
    for (const double x : {-4., 938.})
        works.add(matter::wood, together({plate(x, 0, 26, 500), wire({{x + 13, 110}, {x < 480 ? 110. : 850., 14}}, 18)}), 0x985c2c);
    plank(works, plate(-10, -4, 980, 30), 0xa86834);
    for (const double x : {56., 904.}) works.stamp(placed([](cairo_t* c) { drawnSymbol(c, minersLamp).put(c); }, {x - 37, 66}, .5));
    works.canvas.put(scene);
    for (const double x : {56., 904.}) glowSpot(scene, {x, 104}, 190, {0xffb040, .5});
    motes(scene, 120, {0, 30}, {960, 490}, {0xffca3a, 0xffffff}, 3);
}

void scene(cairo_t* under, bool mine) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    mine ? gallery(scene) : valley(scene);
    grade(scene, .15, 1.06, .25);
    scene.put(under);
}

}  // namespace art::slot_wystravel

// The square before the gate, the heroes' homes, and the wall of ports behind the gate.
#include "media/parts/Architecture.h"
#include "media/parts/Fittings.h"
#include "media/parts/Ground.h"
#include "media/parts/Lamplighters.h"
#include "media/parts/Masonry.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_galdrift/Symbols.h"
#include "media/slots/games/slot_ivrendal/Symbols.h"
#include "media/slots/games/slot_jorrelin/Symbols.h"
#include "media/slots/games/slot_marrovex/Symbols.h"

namespace art::slot_galdrift {

// Gabled houses along the quay, some with a light.
static void quay(Layer& scene, double foot, double size, Colour wall, int seed) {
    Dice random(seed);
    Figure houses(scene);
    for (double x = -20; x < sceneWidth; x += size * .8) {
        const double wide = size * random.between(.7, .95), high = size * random.between(1, 1.7);
        const Colour own = mix(wall, random.between(0, 1) < .5 ? 0xc8643a : 0x0c5a6a, random.between(.1, .35));
        houses.add(matter::stone, plate(x, foot - high, wide, high + 10), down(foot - high, foot, {{0, own}, {1, own * .6}}), [&](cairo_t* c) {
            weathered({x, foot - high, wide, high + 10}, size * .1, seed + int(x))(c);
            for (double y = foot - high + size * .2; y < foot - size * .2; y += size * .34)
                for (const double at : {.2, .6})
                    painted(plate(x + wide * at, y, size * .14, size * .2, 2), random.between(0, 1) < .55 ? Paint(0xffe9b8) : Paint(own * .35))(c);
        });
        houses.add(matter::stone, facet({{x - 4, foot - high}, {x + wide / 2, foot - high - size * .5}, {x + wide + 4, foot - high}}), own * .55);
    }
    houses.canvas.put(scene);
}

void square(cairo_t* under, bool) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    const Lamp sun{{480, 120}, 0xffe9b8};
    sky(scene, {0x043044, 0x0c5a6a, 0x78b8ac, 0xffe9b8}, sun, {.colour = 0x1c6c78, .amount = .6, .lowest = 300});
    rays(scene, sun.at, 0xffe9b8, .5, 620);
    quay(scene, 250, 54, 0x3c7c84, 3);
    mist(scene, 150, 330, 0xd8ece0, .8, 4);
    quay(scene, 420, 104, 0x1c5460, 8);
    painted(plate(0, 424, sceneWidth, 150), down(424, 570, {0x9cc0b8, 0x3c6468}))(scene);
    reflect(scene, 424, .45, 3);  // after the rain
    clipped(plate(0, 424, sceneWidth, 150), cobbles({.horizon = 414, .bottom = sceneHeight, .light = 0xfff0cc, .shade = 0x0c2c34}))(scene);
    mist(scene, 300, 500, 0xbcdcd4, .6);
    Figure lamps(scene);
    for (const double x : {30., 930.}) lampPost(lamps, {x, 520}, 330, metal::copper, 0xffe9b8);
    lamps.canvas.put(scene);
    grade(scene, .2, 1.05, .3);
    scene.put(under);
}

static void stormyTerraces(Layer& scene) {
    sky(scene, {0x0c141c, 0x2c3c4c, 0x60746c, 0x8c9868}, {{700, 60}, 0xfff04c, .4}, {.colour = 0x141c28, .amount = .95, .stretch = 4, .lowest = 320});
    for (const double x : {40., 905.}) {
        const Line bolt{{x, 0}, {x + 22, 90}, {x - 14, 170}, {x + 16, 260}};
        drawn(facet(bolt), {0xfff04c, .35}, 22)(scene);
        drawn(curve({{x, 0, true}, {x + 22, 90, true}, {x - 14, 170, true}, {x + 16, 260, true}}), 0xffffd8, 5)(scene);
    }
    for (int row = 0; row < 6; row++)
        ridge(scene, {.y = 280. + row * 52, .height = 26, .width = 260, .crest = mix(0xb0c860, 0x4c7838, row * .18),
                      .foot = mix(0x3c5c3c, 0x14281c, row * .18), .fade = 40, .roughness = .08, .seed = 40 + row});
}

// That of his own game, or one like it.
void homeOf(cairo_t* under, Hero hero) {
    if (hero == Hero::solmere) return slot_jorrelin::scene(under, false);
    if (hero == Hero::marrovex) return slot_marrovex::scene(under, marrovex.coat);
    if (hero == Hero::ivrendal) return slot_ivrendal::scene(under, false);
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    stormyTerraces(scene);
    grade(scene, .2, 1.08, .3);
    scene.put(under);
}

// Bands of water with a light edge, which grow towards the viewer.
static void swell(Figure& water, double horizon, double bottom, Colour far, Colour near, Colour crest) {
    for (int band = 0; band < 9; band++) {
        const double share = band / 9., y = lerp(horizon, bottom, share * (.4 + .6 * share)), high = 2 + 9 * share, length = 60 + 110 * share;
        Line edge;
        for (double x = -40; x <= 1000; x += length / 4) edge.push_back({x, y + high * std::sin((x / length + band * .37) * 2 * pi)});
        Line body = edge;
        body.front().corner = body.back().corner = true;
        body.insert(body.end(), {{1000, bottom + 30, corner}, {-40, bottom + 30, corner}});
        const Colour own = mix(far, near, share);
        water.mark(blob(body), down(y - high, y + 60, {{0, mix(own, crest, .35)}, {.3, own}, {1, own * .8}}));
        water.mark(drawn(curve(edge), alpha(crest, .3 + .3 * share), 1 + 2.4 * share));
    }
}

// What lies out there: one view of the harbour, of which each port shows a piece.
static void harbourByNight(Layer& view) {
    constexpr Point moon{702, 97}, lamp{222, 92};
    constexpr double horizon = 366;
    sky(view, {{0, 0x0c1c5c}, {.3, 0x2c50a8}, {.64, 0x78b8d8}, {1, 0x78b8d8}}, {moon, 0xfff0c0, 1}, {.colour = 0x5c84c8, .amount = .25, .lowest = 300});
    stars(view, 60, 150);
    fullMoon(view, moon, 37);
    ridge(view, {.y = 352, .height = 22, .width = 150, .crest = 0x24407c, .foot = 0x3c68a0, .fade = 30, .seed = 4});
    Figure out(view);
    swell(out, horizon, 520, 0x4c90c8, 0x0c2c74, 0xb8ecff);
    for (int i = 0; i < 15; i++) {  // the moon's path
        const double share = i / 15., y = lerp(horizon + 4, 516, share);
        out.mark(oval({702 + 7 * std::sin(i * 2.4), y}, 9 + 30 * share + 6 * std::sin(i * 1.7), 1.6 + 2.4 * share), {0xfff4c0, .9});
    }
    out.mark(facet({lamp, {560, 20}, {560, 74}}), along(lamp, {560, 50}, {{0, {0xfff4b0, .8}}, {1, {0xfff4b0, 0}}}));
    // The lighthouse on its rock.
    out.add(matter::stone, blob("150,446 | 168,400 200,384 246,386 276,404 300,452 | 270,468 180,466"), down(384, 466, {0x8898b8, 0x283860}));
    out.add(matter::stone, facet("186,400 204,128 240,128 258,400"), along({186, 0}, {258, 0}, {0xffffff, 0xe8ecf8, 0x90a0c8}), [](cairo_t* c) {
        for (const double y : {176., 270., 364.}) painted(plate(170, y, 110, 46), along({186, 0}, {258, 0}, {0xff5850, 0x98203c}))(c);
        for (const double y : {154., 246., 340.}) painted(blob({{216, y + 16, corner}, {216, y + 4}, {222, y}, {228, y + 4}, {228, y + 16, corner}}),
                                                          0xffd870)(c);
    });
    out.add(matter::lacquer(3), together({plate(194, 120, 56, 10, 3), blob("198,72 | 222,42 246,72 |")}), 0x2c3c78);
    out.add(matter::glass, plate(205, 72, 34, 48, 3), 0xfff8b0);
    out.lamp(lamp, 74, {0xfff090, .9});
    // The ship that they all guard, as wide as three ports.
    const auto ship = [](cairo_t* c) {
        Figure under(c, Size{150, 124});
        slot_jorrelin::underSail(under, 0);
        under.canvas.put(c);
    };
    out.stamp(placed(ship, {304, 106}, 2.34));
    for (int i = 0; i < 3; i++) out.lamp({346. + i * 19, 300}, 26, {0xffd860, .8});
    out.mark(blob("330,388 | 420,378 540,380 600,388 | 540,396 400,396"), {0xe8f8ff, .7});
    out.outline({0x0c1440, .8}, .8);
    out.canvas.put(view);
    mist(view, 330, 470, 0xc8e4f0, .3, 5);
    filled({0x0c1c50, .26})(view);  // those who are found shall stand out
}

// A ship's side by night, with holes that the tiles close.
void wallOfPorts(cairo_t* under) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    Layer view = scene.blank();
    harbourByNight(view);
    filled(down(0, sceneHeight, {0x0c4450, 0x0a3844, 0x041c28}))(scene);
    Figure hull(scene);
    for (int plank = 0; plank < 15; plank++) {
        const double y = plank * 40 - 12;
        hull.add(matter::wood, plate(-20, y, 1000, 39, 3), down(y, y + 38, {0x14525c, 0x093a46}), [&](cairo_t* c) {
            Dice random(plank);
            for (int i = 0; i < 6; i++) {
                const double x = random.between(-40, 960), at = y + random.between(6, 34);
                drawn(curve({{x, at}, {x + 60, at + random.between(-3, 3)}, {x + 140, at}}), {0x042430, .5}, 1.4)(c);
            }
        });
    }
    for (int i = 0; i < 20; i++) {
        const Point hole{222.5 + 120 * (i % 5), 97.5 + 120 * (i / 5)};
        hull.smudge(disc(hole + Point{3, 6}, 60), {0x020a10, .55}, 5);
        hull.add(matter::cast(metal::copper), ring(hole, 55, 47));
        hull.mark(clipped(disc(hole, 48), [&](cairo_t* c) { view.put(c); }));
        hull.mark(disc(hole, 48), around(hole + Point{4, 8}, 52, {{0, {0, 0}}, {.7, {0, 0}}, {1, {0x020a18, .8}}}));
    }
    for (const double x : {78., 882.}) {
        chain(hull, {{x, -20}, {x, 150}}, 20, metal::copper);
        hull.lamp({x, 200}, 210, {0xffb860, .7});
        hull.stamp(placed([](cairo_t* c) { drawnSymbol(c, harbourLantern).put(c); }, {x - 60, 140}, .8));
    }
    hull.outline({0x02141c, 0}, 0);
    hull.canvas.put(scene);
    mist(scene, 470, 640, 0x9cc8c4, .4, 12);
    grade(scene, .2, 1.08, .4);
    scene.put(under);
}

}  // namespace art::slot_galdrift

// The scenery of the win celebrations: a royal barge on a river full of candles.
#include "media/parts/Flames.h"
#include "media/parts/CelebrationParts.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_korvellon/Symbols.h"

namespace art::slot_korvellon {

// Seven petals fan out from `foot`, outermost first, so the upright one is added last and lies
// over its neighbours. Length falls by 12% of `size` per radian of lean: at size 50 the outermost
// petal, at 1.35, is 41.9 long and the upright one 50.
static void lotusCandle(Figure& river, Point foot, double size) {
    for (const double angle : {-1.35, 1.35, -.95, .95, -.5, .5, 0.})
        river.add(matter::petal, leaf(foot, foot + dial(angle, size * (1 - .12 * std::abs(angle))), size * .22),
            around(foot, size, {{0, 0xfff0b0}, {.5, 0xff88c0}, {1, 0xe03c98}}));
    flame(river, foot - Point{0, size * .42}, size * .95, .2);
}

// A dragon looks ahead from the bow; its tail closes the stern.
static void royalBarge(Figure& barge) {
    const Matter gold = matter::forged(metal::gold, 6);
    // The prow is drawn in its own coordinates, then enlarged 1.9 times and shifted: the root of
    // the neck at 66,316 lands at 111.4,310.4. That is inside the bow, so the hull, added later,
    // covers the root.
    barge.stamp(placed([](cairo_t* c) {
        Figure prow(c, Area{0, 170, 130, 150});
        dragonProw(prow);
        prow.canvas.put(c);
    }, {-14, -290}, 1.9));
    const Line tail{{880, 340}, {930, 250}, {936, 160}, {894, 96}, {850, 104}, {852, 140}};
    // The fins go in before the tail, whose thick strand then hides their roots; the hull in turn
    // hides the tail's start at 880,340.
    for (const auto& [root, tip] : {std::pair{Point{942, 240}, Point{984, 212}}, {{946, 196}, {986, 160}}, {{936, 152}, {966, 106}}, {{912, 112}, {926, 62}},
        {{880, 94}, {874, 48}}})
        barge.add(matter::enamel, leaf(root, tip, 13, 5), 0xe82040, drawn(leaf(root, tip, 13, 5), 0xffd050, 4));
    barge.add(matter::cast(metal::gold), strand(tail, 56, 7));
    const Shape hull = blob("142,286 | 154,344 204,410 300,440 480,448 660,440 780,404 842,322 | 922,316 | 876,410 800,486 660,520 | "
                            "300,520 | 170,488 92,400 66,286 |");
    barge.add(gold, hull, white, [](cairo_t* c) {
        drawn(curve("80,330 150,440 290,472 480,480 670,472 810,440 886,330"), 0xc81c48, 17)(c);
        for (const Point at : placesAlong("104,386 170,444 300,474 480,480 670,474 792,444 860,386", 36)) painted(star(at, 4, 8, 4), 0xffe080)(c);
    });
    for (const auto& [from, to] : {std::pair{Point{64, 286}, Point{144, 286}}, {{836, 322}, {926, 316}}}) {
        barge.add(matter::cast(metal::gold), wire({from, to}, 15));
        for (const double along : {.15, .5, .85}) barge.add(matter::gem, disc(between(from, to, along), 5), 0xe82858);
    }
}

static void festiveScene(cairo_t* under) {
    // The glow in the sky and the lamp of the sea share this point, so the light on the water
    // stays in line with the glow if it is moved.
    constexpr Point heart{480, 336};
    constexpr double horizon = 380;
    Layer scene(under, {0, 0, 960, 640});
    sky(scene, {{0, 0x100838}, {.4, 0x501c88}, {.6, 0xd04c90}, {1, 0xff9858}}, {heart, 0xffb060, .9},
        {.colour = 0x70308c, .amount = .3, .stretch = 5, .lowest = 320});
    stars(scene, 120, 240);
    for (const auto& [at, size] : {std::pair{Point{46, 70}, 21.}, {{236, 64}, 15.}, {{318, 128}, 11.}, {{700, 92}, 17.}, {{796, 56}, 12.}, {{640, 150}, 9.},
        {{934, 70}, 22.}}) {
        glowSpot(scene, at, size * 3.2, {0xff9038, .7});  // sky lanterns
        painted(plate(at.x - size * .7, at.y - size, size * 1.4, size * 2, size * .5), down(at.y - size, at.y + size, {0xf86028, 0xffa840, 0xfff8c0}))(scene);
    }
    sea(scene, {.horizon = horizon, .bottom = 640, .far = 0xc04880, .near = 0x100c3c, .lamp = heart, .light = 0xffc070, .strength = 1});
    // The fixed seed puts the distant lights in the same places at every drawing of the scene.
    SeededRandom random(9);
    // The rows run from the horizon towards the viewer, so nearer lights cover farther ones. Size
    // grows with y: 3.2 in the first row at 388, 9.7 in the last at 466.2. Counting from 350 and
    // not from the horizon keeps the first row from shrinking to almost nothing.
    for (double y = horizon + 8; y < 470; y += 4.6) {
        const Point at{random.between(0, 960), y};
        const double size = (y - 350) / 12;
        glowSpot(scene, at, size * 4, {0xffa038, .6});
        painted(oval(at, size, size * .6), 0xfff4b0)(scene);
    }
    // The shift takes the enlargement into account, so that the hall's point 75,114 lands exactly
    // on 480,452. The outline is drawn at symbol size and grows 3.3 times along with the hall.
    placed([](cairo_t* c) {
        Figure hall(c, Size{150, 116});
        goldenHall(hall);
        hall.outline({0x301004, .8});
        hall.canvas.put(c);
    }, Point{480, 452} - Point{75, 114} * 3.3, 3.3)(scene);
    Figure barge(scene);
    royalBarge(barge);
    barge.outline({0x380c14, .85});
    place(scene, barge.canvas, 6);
    // The glows go straight onto the scene while the candles gather in a figure of their own,
    // placed after the loop. So no glow washes over a neighbouring candle.
    Figure lights(scene);
    for (const auto& [at, size] : {std::pair{Point{330, 556}, 30.}, {{620, 552}, 28.}, {{474, 594}, 42.}, {{230, 612}, 44.}, {{730, 616}, 46.},
        {{390, 534}, 18.}, {{552, 536}, 17.}}) {
        glowSpot(scene, at, size * 3, {0xff9838, .6});
        lotusCandle(lights, at, size);
    }
    place(scene, lights.canvas, 3);
    grade(scene, .14, 1.1, .08);
    scene.put(under);
}

// Odd numbers give a wide, slightly shorter petal, even ones a narrow, longer one. An even count
// of petals, such as the ten in `winScenery`, lets the two kinds alternate all the way round.
static void orchidPetal(cairo_t* c, int number) {
    const bool wide = number % 2;
    painted(leaf({10, 0}, {wide ? 92. : 97., 0}, wide ? 30 : 14),
        along({10, 0}, {97, 0}, {{0, {0xffe0ff, .6}}, {.6, {0xff88e0, .34}}, {1, {0xffc8f4, .2}}}))(c);
    for (const double lean : {-.1, 0., .1}) drawn(curve({polar({0, 0}, lean, 20), polar({0, 0}, lean * 1.6, 80)}), {0xffffff, .2}, 1.6)(c);
}

static void flyingOrchid(cairo_t* c) {
    flatFlower(5, 21, .44, {0x8c1090, 0xd850f0, 0xffd0ff}, 0xffd040)(c);
    painted(leaf({0, 0}, {0, 12}, 5), 0xff4898)(c);
}

static void teakBoard(cairo_t* c, const Area& field) {
    Figure board(c, field.grown(34));
    const Area rim = field.grown(16);
    board.add(matter::wood, plate(rim, 16), down(rim.y, rim.y + rim.h, {0xb8683c, 0x6c2c1c}));
    board.add(matter::cast(metal::gold), drawn(plate(field.grown(10), 12), white, 3.4));
    board.add(matter::wood, plate(field.grown(4), 8), around(field.middle(), field.w * .6, {0x4c1c3c, 0x2c0e28, 0x120614}));
    // The two signs mirror one corner into four. Subtracting the signed offsets points the leaves
    // inwards along the frame, and the product of the signs flips their bend so that the corners
    // stay mirror images. In each corner the flat leaves bend one way, the steep and diagonal ones
    // the other.
    for (const double sideX : {-1., 1.})
        for (const double sideY : {-1., 1.}) {  // leaves of gold, like flames
            const Point nook = field.middle() + Point{sideX * (field.w / 2 + 12), sideY * (field.h / 2 + 12)};
            for (const auto& [x, y, wide] : {std::tuple{78., 5., 7.}, {54., 15., 9.}, {5., 78., 7.}, {15., 54., 9.}, {40., 40., 12.}})
                board.add(matter::forged(metal::gold, 2), leaf(nook, nook - Point{sideX * x, sideY * y}, wide, sideX * sideY * (x > y ? 5 : -5)));
            board.add(matter::gem, disc(nook - Point{sideX * 7, sideY * 7}, 9), 0xe82868);
        }
    board.outline({0x1c0810, .95}, 1.4);
    place(c, board.canvas, 6);
}

static void floatingCandles(cairo_t* c) {
    Figure river(c, Area{-20, -60, 460, 160});
    river.add(matter::glass, blob("-20,56 | 90,60 220,72 330,80 430,91 | 430,120 -20,120 |"), down(54, 98, {0x8c58d0, 0x201454}));
    // Candles shrink from 50 to 17 while their feet sink only from 84 to 94, which makes the row
    // recede to the right.
    for (const auto& [foot, size] : {std::pair{Point{46, 84}, 50.}, {{136, 90}, 40.}, {{214, 92}, 31.}, {{280, 93}, 24.}, {{336, 94}, 17.}}) {
        lotusCandle(river, foot, size);
        river.lamp(foot - Point{0, size * .8}, size * 1.5, {0xffa838, .5});
    }
    river.outline({0x2c0c30, .85}, 1.2);
    place(c, river.canvas, 3);
}

WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(10, orchidPetal), .shower = tumbling(flyingOrchid), .board = teakBoard,
            .jackpotOrnament = {ornament::fan(15, ornament::tongue({0xfff8c0, 0xffc830, 0xc07810})), signs::pointed},
            .ground = floatingCandles};
}

}  // namespace art::slot_korvellon

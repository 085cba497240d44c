// The scenery of the win celebrations: a great stroke of lightning over flooded rice fields.
#include "media/paint/Noise.h"
#include "media/parts/Motion.h"
#include "media/parts/Panels.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_tavrenic/Symbols.h"

namespace art::slot_tavrenic {

// Sky, sea, glow and foliage all receive this point as the place of the light. The stroke in
// festiveScene is aimed separately and passes close by, at about x = 496 for y = 336 before the
// jitter; move both together.
constexpr Point strike{480, 336};

// Lightning between two points. It has `forks` branches, which end in the air.
static void lightningStroke(Layer& glow, Layer& bright, SeededRandom& random, Point from, Point to, double width,
                            int forks) {
    Line path{LinePoint(from, true)};
    // At least 2 steps, so there is always a bend between the ends. The main stroke of
    // festiveScene is 485 long and gets 18 + 2 = 20 steps, thus 21 points, with each inner one
    // shifted by up to 34 sideways and 17 up or down.
    const int steps = int(distance(from, to) / 26) + 2;
    for (int i = 1; i < steps; i++)
        path.push_back({between(from, to, double(i) / steps) + Point{random.between(-1, 1), random.between(-.5, .5)} * (distance(from, to) * .07), true});
    path.push_back(LinePoint(to, true));
    drawn(curve(path), {0x6090ff, .6}, width * 3)(glow);
    drawn(curve(path), 0xf8fcff, width)(bright);
    for (int i = 0; i < forks; i++) {
        // The divisor forks + 2 keeps the branches away from the tip: with 21 points and 4 forks
        // they leave at the indices 3, 7, 10 and 14.
        const Point at = path[path.size() * std::size_t(i + 1) / std::size_t(forks + 2)];
        const double side = i % 2 ? 1 : -1;
        // Each level passes on a third of its forks in whole numbers, here 4, 1 and 0, and this
        // ends the recursion. The width falls with it from 11 to 4.6 and 1.9.
        lightningStroke(glow, bright, random, at, at + Point{side * random.between(.5, .95), random.between(.25, .6)} * (distance(from, to) * .8),
                        width * .42, forks / 3);
    }
}

static void festiveScene(cairo_t* under) {
    Layer scene(under, {0, 0, 960, 640});
    art::sky(scene, {{0, 0x203898}, {.3, 0x6858c8}, {.6, 0xf0a0b8}, {1, 0xffe0a8}}, {strike, 0xfff0c8, .95},
             {.colour = 0x3c4898, .amount = .5, .stretch = 2.2, .lowest = 430, .seed = 5});
    ridge(scene, {.y = 390, .height = 90, .width = 130, .crest = 0x38888c, .foot = 0xb8e0a8, .fade = 90, .roughness = .5, .seed = 3});
    mist(scene, 350, 430, 0xc0d8ff, .5);
    sea(scene, {.horizon = 424, .bottom = 640, .far = 0x98e0f0, .near = 0x1450a8, .lamp = strike, .light = white});
    painted(disc(strike, 260), fading(strike, 260, {0xe0ecff, .95}))(scene);
    Layer glow = scene.blank(), bright = scene.blank();
    // One generator serves the stroke, the foliage and the rain in turn. A change in the number of
    // bends or forks therefore also alters the trees and the rain.
    SeededRandom random(17);
    lightningStroke(glow, bright, random, {590, -30}, {470, 440}, 11, 4);
    // Only the wide stroke is blurred, hence the two layers. It is added to the light of the
    // scene, and the sharp core then lies on top.
    blur(glow, 12);
    glow.put(scene, 1, CAIRO_OPERATOR_ADD);
    bright.put(scene);
    for (const double side : {-1., 1.}) {
        Layer crag = scene.blank();
        // Mirrors x about the centre line at 480. The distance 520 lands at -40 and 1000, past
        // both edges of the picture.
        const auto at = [&](double x, double y) { return LinePoint{480 + side * x, y}; };
        painted(blob({at(520, 290), at(440, 302), at(330, 298), at(306, 318), at(322, 380), at(268, 452), at(250, 640), at(520, 640)}),
                down(290, 560, {0x589060, 0x1c3c58}))(crag);
        carve(crag, {.width = 44, .ledge = 50, .light = 0xe0ffb0, .shade = 0x0c2840, .strength = .6, .seed = int(4 + side)});
        crag.put(scene);
        // An old pine, bent by storms. Its layer is larger than the picture, since a layer's edges are lit as if the
        // tree ended there.
        Layer pine(scene, {-20, -20, 1000, 680});
        // The right pine is 26 lower, so the two sides are not plain mirror images. The root at y
        // = 312 does not move with it, as it must stay on the crag.
        const double low = side < 0 ? 0 : 26;
        for (const Line& bough : {Line{at(404, 312), at(370, 250 + low), at(408, 196 + low), at(388, 112 + low)}, Line{at(376, 244 + low), at(326, 214 + low)},
                                  Line{at(406, 200 + low), at(462, 176 + low)}, Line{at(400, 156 + low), at(346, 136 + low)}})
            painted(strand(bough, bough.size() > 2 ? 24 : 11, 4), 0x141c38)(pine);
        for (const Point pad : {at(318, 204 + low), at(468, 166 + low), at(338, 126 + low), at(394, 98 + low), at(436, 232 + low)})
            foliage(pine, random, pad, 56, 13, 420, 4.6, 0x0c5040, 0x88d868, strike);
        innerShadow(pine, {0xd8e8ff, 1}, {side * 1.4, 1}, 1.1, 1.5);
        pine.put(scene);
    }
    for (int i = 0; i < 120; i++) {
        const Point at{random.between(0, 1000), random.between(-20, 620)};
        drawn(curve({at, at + Point{-.22, 1} * random.between(18, 46)}), {0xd8ecff, random.between(.15, .5)}, 1.4)(scene);
    }
    grade(scene, .16, 1.08, .08);
    scene.put(under);
}

static void boltOfWheel(cairo_t* c, int number) {
    // Odd bolts are long and even ones short. The wheel gets 10 of them; an odd count would set
    // two short ones side by side.
    const double far = number % 2 ? 97 : 78;
    painted(facet({{8, -3},
                   {far * .42, -7},
                   {far * .38, -1},
                   {far * .74, -4},
                   {far * .7, 1},
                   {far, 3},
                   {far * .6, 7},
                   {far * .65, 2},
                   {far * .28, 6},
                   {far * .34, 0}}),
            along({0, 0}, {far, 0}, {{0, {0xffffff, .3}}, {.4, {0xf0f4ff, .7}}, {1, {0x78a8ff, .35}}}))(c);
}

static void brightRain(Figure& figure, double phase) {
    drop(figure, {24, 3 + 2 * pulse(phase)}, 40, 0x98d8ff);
    figure.mark(star({19, 27}, 4, 3 + 7 * pulse(phase), 1.6), white);
    figure.outline({0x0c2c78, .8}, 1);
}

// The board for the amount won: the side of a drum, with a studded hoop above and below, and taut cords at both ends.
static void lacedDrum(cairo_t* c, const Area& at) {
    Figure board(c, at.grown(36));
    const double left = at.x - 15, right = at.x + at.w + 15, top = at.y - 6, foot = at.y + at.h + 4;
    board.add(matter::lacquered, plate(left, top, right - left, foot - top, 4), along({left, 0}, {right, 0}, {0x2c74c8, 0x143c80, 0x143c80, 0x0c2458}));
    for (const double x : {left + 2, right - 24})
        for (double y = top + 4; y < foot - 10; y += 34)
            for (const bool back : {true, false})
                board.add(matter::cloth, wire({{x + (back ? 22 : 0), y}, {x + (back ? 0 : 22), y + 34}}, 7), back ? 0xc8a878 : 0xfff0d0);
    field(board.canvas, {at.x + 10, at.y + 2, at.w - 20, at.h - 8}, 6, {0x5080b8, 0x0c2040, 0x061024});
    for (const double y : {top - 6, foot + 4}) {
        board.add(matter::lacquered, plate(left - 7, y - 13, right - left + 14, 26, 11), down(y - 13, y + 13, {0xff8058, 0xd82820, 0x640810}));
        // This counts the gaps, and there is one stud more than gaps: a drum 400 wide has 10 gaps
        // of 38.4 and 11 studs. The width must be at least 40, as `studs` is a divisor below.
        const int studs = int((right - left) / 40);
        for (int i = 0; i <= studs; i++) board.add(matter::cast(metal::gold), disc({left + 8 + i * (right - left - 16) / studs, y}, 6.4));
    }
    board.outline({0x080818, .95}, 1.4);
    place(c, board.canvas, 6);
}

static void riverStone(Figure& heap, Point at, int number) {
    const Colour stones[] = {0x5c7890, 0x90a4a8, 0x40586c, 0xa89c90, 0x6c8888};
    // Size, tilt and colour derive from the number alone, so a stone looks the same whenever it is
    // drawn. The half width stays between 28 and 38, and the pale vein reaches 40 to each side, so
    // it runs off the edge of the stone.
    const double wide = 33 + 5 * std::sin(number * 2.3);
    heap.add(matter::wax, oval(at, wide, wide * .68, .3 * std::sin(number * 1.7)),
             around(at - Point{10, 14}, 52, {{0, mix(stones[number % 5], white, .4)}, {.5, stones[number % 5]}, {1, stones[number % 5] * .45}}),
             drawn(curve({at + Point{-40, -4 + number % 3 * 6.}, at + Point{0, 6.}, at + Point{40, -6.}}), {0xffffff, .28}, 2 + number % 2 * 2));
}

WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(10, boltOfWheel), .shower = brightRain, .board = lacedDrum,
            .jackpotOrnament = {ornament::fan(15, ornament::bolt({white, 0xfff080, 0xff9a10})), signs::cut},
            .ground = heapOf(60, 74, riverStone)};
}

}  // namespace art::slot_tavrenic

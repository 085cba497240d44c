// The background of the reels: golden roofs on the bank of a river and, in free games, floating lights by night.
#include "media/parts/Cheering.h"
#include "media/parts/Flames.h"
#include "media/parts/Jaws.h"
#include "media/parts/Plants.h"
#include "media/parts/Scales.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_korvellon/Symbols.h"

namespace art::slot_korvellon {

// The waterline ties the scene together: the halls stand on it, the bank is cut off at it, the sea
// begins there and the reflection turns about it.
static constexpr double bankLine = 370;

// Returns the bank as a separate layer because the scene needs it twice, upright and as a
// reflection. The fixed seed plants the same trees each time, by day and by night.
static Layer farBank(const Layer& scene, bool night) {
    Layer bank = scene.blank();
    SeededRandom random(5);
    const Colour trees = night ? 0x0c0c30 : 0x3c2c58;
    for (double x = 0; x < 980; x += 36) foliage(bank, random, {x, bankLine - random.between(10, 44)}, 40, 34, 260, 5, trees * .6, trees * 1.5, {480, 200});
    struct Hall { double x, size; };
    // The halls are placed by the middle of their foot, {75, 114} in their own grid. At size 1.6
    // the middle one starts at {360, 187.6}, and its foot lands on {480, 370}. The small halls
    // come first and the large ones stand in front.
    for (Hall hall : {Hall{270, .9}, {690, .9}, {480, 1.6}, {60, 1.3}, {900, 1.3}})
        placed([&](cairo_t* c) {
            Figure figure(c, Size{150, 116});
            goldenHall(figure);
            // The tint is laid on the hall's own canvas before it is put down, so it doesn't
            // darken the trees behind.
            tint(figure.canvas, filled(alpha(trees, night ? .45 : .14)));
            figure.canvas.put(c);
        }, Point{hall.x, bankLine} - Point{75, 114} * hall.size, hall.size)(bank);
    // The mask keeps what is above the waterline; without it trees and foundations would hang down
    // into the water.
    fade(bank, painted(plate(0, 0, sceneWidth, bankLine), white));
    return bank;
}

static void floatingLights(Layer& scene) {
    SeededRandom random(9);
    Figure figure(scene);
    // The lights go from far to near, so nearer ones overlap those behind. Their size grows with
    // y, from about 6 at 386 to 26 at 566.
    for (double y = bankLine + 16; y < 570; y += 5) {
        const Point at{random.between(0, 960), y};
        const double size = (y - 330) / 9;
        // Glows go straight onto the scene while the flowers gather in the figure, which is put
        // down after the loop. So no glow lies over a flower.
        glowSpot(scene, at, size * 3.4, {0xffa038, .5});
        for (double a : {-1.3, 1.3, -.7, .7}) figure.add(matter::petal, leaf(at, at + dial(a, size), size * .28), 0xff88c8);
        flame(figure, at, size * 1.1);
    }
    figure.canvas.put(scene);
    for (int i = 0; i < 60; i++) {
        const Point at{random.between(0, 960), random.between(20, 260)};
        const double size = random.between(3, 9);
        glowSpot(scene, at, size * 3, {0xff9a38, .4});
        painted(plate(at.x - size * .6, at.y - size, size * 1.2, size * 1.7, size * .4), down(at.y - size, at.y + size, {0xf87828, 0xfff4b0}))(scene);
    }
}

void dragonProw(Figure& barge) {
    const Line neck{{66, 316}, {52, 284}, {46, 252}, {58, 226}};
    // The spines come before the neck, which then covers their roots.
    for (const auto& [root, tip] : {std::pair{Point{42, 238}, Point{18, 220}}, {{38, 258}, {13, 246}}, {{42, 280}, {18, 276}}, {{52, 300}, {30, 304}}})
        barge.add(matter::enamel, leaf(root, tip, 8, 3), 0xe82040, drawn(leaf(root, tip, 8, 3), 0xffd050, 2.4));
    // The colour of the scales runs across the neck: pure light gold at x 30, pure brown gold at x
    // 80.
    barge.add(matter::cast(metal::gold), strand(neck, 32, 27), white,
              scales({14, 210}, {90, 330}, 8, 1.2, [](Point at) { return mix(0xffd860, 0xc87810, (at.x - 30) / 50); }));
    constexpr double zoom = .42;
    // The head is drawn in its own larger grid and shrunk so that its point {80, 108} lands on
    // {56, 222}, close to the upper end of the neck at {58, 226}.
    barge.stamp(placed([](cairo_t* c) {
        Figure head(c, Area{-10, -10, 230, 200});
        dragonHead(head, {0xfff0a0, 0xf0ac28, 0x8c4c0c});
        head.canvas.put(c);
    }, Point{56, 222} - Point{80, 108} * zoom, zoom));
}

// A gilded barge with a dragon as its prow glides in from one bank. On the other bank there are the steps of the
// temple.
static void bargeAndTemple(Layer& scene, bool night) {
    Figure near(scene);
    near.stamp(placed([](cairo_t* c) {
        Figure hall(c, Size{150, 116});
        goldenHall(hall);
        hall.outline({0x301004, .9});
        hall.canvas.put(c);
    }, Point{926, 352} - Point{75, 114} * .74, .74));
    // Each step lies 9 lower and 6 further left than the last. Being 10 high, it overlaps the next
    // by 1 and leaves no gap.
    for (int step = 0; step < 5; step++)
        near.add(matter::stone, plate(872. - step * 6, 350. + step * 9, 120, 10, 2), down(350 + step * 9, 360 + step * 9, {0xfff4dc, 0xc09880}));
    // The barge's hull and its prow.
    cairo_translate(near.canvas, -38, 0);
    // The canvas has just been shifted 38 to the left, so hull, prow and lamps are written in the
    // barge's own coordinates. Hall and steps had to be drawn before that shift, or they would
    // move too.
    near.add(matter::forged(metal::gold, 5), blob("-20,362 | 20,372 46,362 | 58,330 56,292 | 74,300 78,340 66,386 30,412 | -20,416 |"), white, [](cairo_t* c) {
        drawn(curve("-20,384 24,392 54,372"), 0xd81c40, 9)(c);
        for (double x = -12; x < 50; x += 13) painted(disc({x, 403 - x * .1}, 3.6), 0x20c890)(c);
    });
    dragonProw(near);
    for (const Point lamp : Line("34,302 8,298")) {
        near.mark(wire({lamp - Point{0, 26}, lamp}, 2), 0x402010);
        near.add(matter::paper, oval(lamp + Point{0, 10}, 10, 12), around(lamp + Point{0, 10}, 14, {0xfff8c0, 0xff9030, 0xe84020}));
        near.lamp(lamp + Point{0, 10}, night ? 70 : 36, {0xffb040, .8});
    }
    // One outline for temple and barge, drawn once both are complete and before the figure is
    // placed.
    near.outline({0x401008, .8});
    place(scene, near.canvas, 4);
    // The golden streaks are painted on the scene itself, without the shift of 38. They narrow
    // from 40 to 20 on the way down and waver by up to 9.
    for (int i = 0; i < 5; i++) painted(oval({34 + 9 * std::sin(i * 2.1), 420. + i * 8}, 40. - i * 5, 2), {0xffd060, .6})(scene);
}

// Orchids: large ones near the player, small ones and buds behind.
static void orchidSprays(Layer& scene) {
    Figure figure(scene);
    for (double side : {-1., 1.}) {
        // Mirrors a place about x 480, so one set of numbers serves both sides: an out of 488
        // gives x -8 and 968, just beyond the edges.
        const auto at = [&](double out, double y) { return Point{480 + side * out, y}; };
        for (int i = 0; i < 3; i++) greenLeaf(figure, at(476, 590), at(476, 590) + dial(-side * i * .4, 120), 17, summerGreen, side * 12);
        const Line high{at(488, 176), at(456, 108), at(376, 70), at(270, 66)};
        figure.add(matter::leaf, strand(high, 6, 3), 0x48983c);
        int number = 0;
        // Size and colour alternate by two, while every third flower, beginning with the first, is
        // half open, so the pattern repeats after six. The count goes up only after the flower is
        // drawn.
        for (Point place : placesAlong(high, 44)) orchid(figure, place, number % 2 ? 20 : 31, number % 3 ? 1 : .5, number % 2 ? 0xff58b0 : 0xc838e8), number++;
        orchid(figure, at(446, 480), 34, 1, 0xff58b0);
        orchid(figure, at(472, 442), 20, .45, 0xc838e8);
        for (const Point bud : {at(430, 440), at(440, 424)}) figure.add(matter::petal, leaf(bud, bud - Point{0, 17}, 6), 0xff90d0);
    }
    place(scene, figure.canvas, 3);
}

// Paints the whole background, by day or by night, from far to near. The bank must be finished
// before its reflection can be made, and the night lights then float over that reflection.
void scene(cairo_t* under, bool night) {
    const SunOrMoon light{{480, 250}, night ? 0x6a48d8u : 0xffc070u, night ? .5 : .8};
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, night ? Tones{0x06041c, 0x1c1050, 0x48207c, 0x48207c} : Tones{0x8038d0, 0xff68a8, 0xffd090, 0xffd090}, light,
        {.colour = night ? 0x140c38u : 0xffb8b0u, .amount = .4, .stretch = 5, .lowest = 300});
    sea(scene, {.horizon = bankLine, .bottom = sceneHeight, .far = night ? 0x301c64u : 0xff98b8u, .near = night ? 0x040c24u : 0x1c88a8u,
                .lamp = light.at, .light = light.halo});
    const Layer bank = farBank(scene, night);
    bank.put(scene);
    Layer mirror = scene.blank();
    // Flips the bank and presses it to .7 of its height. A height y goes to 629 - .7y, so the
    // waterline at 370 stays where it is and a roof at 200 appears at 489. The factor 1.7 is 1 +
    // .7; change both together.
    placed([&](cairo_t* c) { bank.put(c); }, {0, bankLine * 1.7}, 1, -.7)(mirror);
    // Blurred and then put down at .45, so the sea shows through the reflection.
    blur(mirror, 3);
    mirror.put(scene, .45);
    if (night) floatingLights(scene);
    bargeAndTemple(scene, night);
    orchidSprays(scene);
    grade(scene, night ? .2 : .1, 1.06, .34);
    // The dancer is placed after the grade, which therefore leaves her colours as they are.
    placed(cheering(dancerCheers, 0x2c0c10), {789, 276}, .66)(scene);
    scene.put(under);
}

}  // namespace art::slot_korvellon

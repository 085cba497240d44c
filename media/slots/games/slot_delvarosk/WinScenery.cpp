// The scenery of the win celebrations: a sunbeam breaks through the storm and falls on a boat, between the arms of a
// squid.
#include "media/parts/CelebrationParts.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_delvarosk/Symbols.h"
#include "media/slots/WinSceneryParts.h"

namespace art::slot_delvarosk {

// Everything gathers in one layer from back to front: sky, sea, beam, boat, arms, foam. That lets
// `grade` work on the finished picture before `put` hands it to `under`.
static void festiveScene(cairo_t* under) {
    constexpr Point rift{480, -20};
    Layer scene(under, winStage);
    sky(scene, {{0, 0x2860a8}, {.4, 0x68c0d0}, {.62, 0xffe8b0}, {1, 0xffe8b0}}, {rift, 0xffe8a8, .9},
        {.colour = 0x5870b0, .amount = .5, .stretch = 3, .lowest = 420, .seed = 6});
    sea(scene, {.horizon = 412, .bottom = 640, .far = 0x70c8c0, .near = 0x0c5878, .lamp = {480, 412}, .light = 0xfff0b8, .strength = 1});
    // Three wedges, each narrower than the one before, overlap and make the core of the beam
    // brightest. They need a layer of their own so that the blur leaves sky and sea sharp; merging
    // with the screen operator then only lightens what lies beneath.
    Layer beam = scene.blank();
    for (const auto& [near, far, strength] : {std::tuple{70., 300., .5}, {40., 190., .6}, {14., 90., .6}})
        painted(facet({{480 - near, -20}, {480 + near, -20}, {480 + far, 430}, {480 - far, 430}}),
                down(-20, 440, {{0, {0xfffae0, strength}}, {1, {0xffd880, strength * .5}}}))(beam);
    blur(beam, 12);
    scene.merge(beam, CAIRO_OPERATOR_SCREEN);
    backlit(scene, [](cairo_t* c) {
        Figure far(c, winStage);
        boat(far, {480, 424}, 1.1, -.12);
        far.canvas.put(c);
    }, {0x183448, .75}, {0xfffae0, .9}, {0, -1.4});
    // The returned drawing runs after this call has ended, so it holds copies of `line` and
    // `width`. Only the pointer of `line` is copied, which works because the paths below are
    // string literals.
    const auto arm = [](const char* line, double width) {
        return [=](cairo_t* c) {
            Figure reaching(c, winStage);
            tentacle(reaching, line, width);
            reaching.canvas.put(c);
        };
    };
    // The two narrower arms come first, so the wide pair stands in front of them. The first digit
    // of each path tells the side: '2' and '1' come below '5' and get the offset 2.4, '7' and '8'
    // get -2.4. A path that starts at x 50 would already count as right.
    for (const auto& [line, width] : {std::pair{"290,520 270,430 300,340 284,256 306,198 344,186 366,212 352,238", 40.},
                                      {"700,520 716,440 684,356 700,270 676,214 640,206 620,232 634,254", 36.},
                                      {"114,690 44,550 92,410 48,280 72,156 146,104 216,132 224,194 182,214 160,184", 104.},
                                      {"846,690 912,560 872,420 914,290 892,166 822,112 754,138 744,196 784,216 806,188", 96.}})
        backlit(scene, arm(line, width), around({480, 300}, 560, {{0, {0x301850, .05}}, {1, {0x281050, .34}}}), {0xfff4c8, .95},
                {line[0] < '5' ? 2.4 : -2.4, -1.4});
    Figure spray(scene);
    for (const auto& [line, size] : {std::pair{"240,520 290,512 340,520", 15.}, {"650,520 700,512 750,520", 15.}, {"20,600 120,570 240,604", 26.},
                                     {"720,604 840,570 950,600", 26.}})
        foam(spray, line, size, int(size));
    spray.canvas.put(scene);
    grade(scene, .16, 1.14, .08);
    scene.put(under);
}

// The two edges follow the same bent path and part by a sine that is zero at both ends, so they
// meet at the tips. With `far` 64, halfway out at radius 36, their angles are .55 and 1.01. `back`
// is filled from its front, which lets the joined outline run out along one edge and home along
// the other without crossing itself.
static void whirlingWave(cairo_t* c, int number) {
    const double far = number % 2 ? 48 : 64;
    Line out, back;
    for (int i = 0; i <= 8; i++) {
        const double t = i / 8., angle = 1.5 * t;
        out.push_back(polar({0, 0}, angle - .2 * std::sin(pi * t), 8 + (far - 8) * t));
        back.insert(back.begin(), LinePoint(polar({0, 0}, angle + .26 * std::sin(pi * t), 8 + (far - 8) * t)));
    }
    painted(blob(joined({out, back})), around({0, 0}, far, {{0, {0xffffff, .5}}, {.6, {0xb8f0f0, .45}}, {1, {0xf0ffff, .5}}}))(c);
}

static void silverFish(cairo_t* c) {
    painted(blob("-14,0 | -20,-8 | -17,0 | -20,8 |"), 0x7c98b0)(c);
    painted(blob("-15,0 | -4,-8 10,-6 20,1 | 10,7 -4,7"), down(-8, 8, {0x5c88a8, 0xf4fcff, 0xa8c4d4}))(c);
    painted(together({facet("-3,-7 6,-11 6,-6"), arc({9, 0}, 5, 2.2, 4)}), {0x48708c, .7})(c);
    painted(disc({13.4, -1}, 2), 0x101828)(c);
}

static void tarredPlanks(Figure& board, const Area& field) {
    board.add(matter::lacquer(4), plate(field.grown(9), 5), darkerAtEdges(field, 0x24485c), [&](cairo_t* c) {
        // Five seams part the field into six planks: at a height of 120 they lie 20 apart. They
        // run 12 past the field, beyond the 9 by which the board is larger, and so reach its rim.
        for (int plank = 1; plank < 6; plank++) {
            const double y = field.y + plank * field.h / 6;
            drawn(curve({{field.x - 12, y}, {field.x + field.w + 12, y}}), {0x020810, .7}, 3.4)(c);
        }
    });
    const Line edge = edgeOf(field.grown(11));
    for (std::size_t i = 1; i < edge.size(); i++) rope(board, {Point(edge[i - 1]), Point(edge[i])}, 11);
    const double right = field.x + field.w;
    for (const Point at : {Point{field.x, field.y}, {right, field.y + field.h}}) buoyRing(board, at, 31, .6);
    for (const Point at : {Point{right, field.y}, {field.x, field.y + field.h}})
        for (const double turn : {0., 1.}) rope(board, {at + dial(turn + .8, 17), at + dial(turn + .8 + pi, 17)}, 9);
}

static void breakers(cairo_t* c) {
    Figure water(c, Area{-20, -50, 460, 150});
    // The crest falls from `high` above y 90 at the left to y 89 at `far`; for 84 it starts at y
    // 6. The body reaches down to 110, below the drawing area, which ends at 100, so its lower
    // edge stays out of sight.
    const auto breaker = [&](double high, double far, const Tones& tones, int seed) {
        const Line crest{{-20, 90 - high}, {far * .2, 90 - high * .8}, {far * .42, 90 - high * .72}, {far * .7, 90 - high * .3}, {far, 89, corner}};
        water.add(matter::glass, blob(joined({crest, {{far, 110}, {-20, 110}}})), down(90 - high, 92, tones));
        for (const double share : {.16, .42, .64}) foamClaw(water, {far * share, 94 - high * (1.02 - share * .74)}, -1.1, high * .46);
        foam(water, crest, high * .13, seed);
    };
    breaker(84, 430, {0x88d8d0, 0x1c6c80, 0x0c2c44}, 4);
    breaker(48, 320, {0xc0f4e8, 0x2c90a0, 0x0c4058}, 7);
    place(c, water.canvas, 2);
}

WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(8, whirlingWave), .shower = tumbling(silverFish), .board = boardOf(tarredPlanks, 0x040c14),
            .jackpotOrnament = {ornament::fan(13, ornament::arm(hue::violet)), signs::arched},
            .ground = breakers};
}

}  // namespace art::slot_delvarosk

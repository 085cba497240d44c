// The scenery of the win celebrations: a street between corals by night, lit by jellyfish.
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/parts/Reef.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_dormelin/Symbols.h"
#include "media/slots/WinSceneryParts.h"

namespace art::slot_dormelin {

// The glow goes straight onto the scene, but the jellyfish is built on a figure of its own, which
// covers the glow only when its canvas is put at the end.
static void jellyfishLamp(Layer& scene, Point middle, double size, Colour colour) {
    glowSpot(scene, middle, size * 3.6, alpha(colour, .7));
    Figure jelly(scene);
    // Tentacles, bell and ribs are given in units of the size around the origin, so they are
    // scaled first and moved afterwards. The other order would scale the position too.
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), middle); };
    const Matter clear{.depth = .6, .ambient = .95, .diffuse = .3, .gloss = .5, .focus = 20, .rim = .8};
    for (int i = -3; i <= 3; i++) {
        // The sway depends on the lamp's x as well as on the tentacle, so lamps in different
        // places differ, yet each looks the same whenever it is drawn.
        const double x = i * .24, sway = .16 * std::sin(i * 2.4 + middle.x);
        // Odd tentacles are thinner, also for negative i, since -3 % 2 is -1 and counts as true.
        // The middle one reaches down to 2, the outermost to 1.4.
        jelly.mark(laid(strand({{x, .2}, {x + sway, .8}, {x - sway, 1.4 + .2 * (i & 1)}, {x + sway * 1.4, 2 - .2 * std::abs(i)}}, i % 2 ? .1 : .2, .02)),
                   alpha(mix(colour, white, .4), .7));
    }
    jelly.add(clear, laid(blob("-1,.3 | -.98,-.4 -.6,-.9 0,-1.04 .6,-.9 .98,-.4 1,.3 | .74,.2 .5,.36 .25,.2 0,.36 -.25,.2 -.5,.36 -.74,.2")),
              around(middle - Point{0, size * .1}, size * 1.2, {{0, 0xffffff}, {.3, mix(colour, white, .6)}, {1, alpha(colour, .85)}}),
              drawn(laid(together({curve("0,-1 -.5,-.3 -.5,.3"), curve("0,-1 0,.3"), curve("0,-1 .5,-.3 .5,.3")})), {0xffffff, .4}, size * .05));
    jelly.canvas.put(scene);
}

static void festiveScene(cairo_t* under) {
    constexpr Colour corals[] = {0xff5c88, 0x8860ff, 0xd050f0, 0xff70b8};
    Layer scene(under, winStage);
    sky(scene, {0x0c1c68, 0x0c4898, 0x1c98b8, 0x1468a0}, {winLight, 0x90fff0, .9}, {});
    rays(scene, {480, -60}, 0x80e0ff, .4, 560);
    painted(blob("440,400 | 520,400 | 640,470 900,650 | 60,650 | 320,470"),
            down(400, 640, {{0, {0xd8fff8, 0}}, {.2, {0xc8f8f0, .8}}, {.5, 0x70b8c8}, {1, 0x2c5890}}))(scene);
    for (int row = 0; row < 5; row++) {
        // Rows run from the back to the front, so nearer corals cover farther ones. Squaring near
        // keeps the far rows small: row 2 has near .5, which gives a size of 160 and a foot at y
        // 530.
        const double near = row / 4., size = lerp(70, 430, near * near), foot = lerp(420, 640, near), out = lerp(100, 430, std::pow(near, .8));
        Figure houses(scene);
        for (const double side : {-1., 1.}) {
            const Point root{480 + side * out, foot};
            // Runs from 0 to 9 over the rows and sides. The three growths of a group take colours
            // at offsets 0, 1 and 2 modulo 4, so they always differ from each other.
            const int kind = row * 2 + (side > 0);
            seaFan(houses, root + Point{side * size * .2, 0}, size, corals[(kind + 1) % 4], kind);
            tubeSponge(houses, root + Point{-side * size * .16, 0}, size * .5, corals[(kind + 2) % 4]);
            coral(houses, root + Point{side * size * .5, 0}, size * .9, corals[kind % 4], kind + 2);
        }
        // Tinted on the row's own canvas, before it joins the scene, so that each row gets its own
        // strength: .45 at the back, .2 at the front.
        tint(houses.canvas, filled({0x0c3484, lerp(.45, .2, near)}));
        shadow(scene, houses.canvas, {0x90fff0, .6}, {0, -1.4}, 1.6);
        houses.canvas.put(scene);
    }
    // Ordered from small to large, so that the near lamps are put over the far ones.
    for (const auto& [x, y, size, colour] : {std::tuple{352., 232., 20., 0x70f0ffu}, {612., 226., 21., 0xff90d0u}, {262., 164., 34., 0xff90d0u},
                                             {708., 160., 35., 0x70f0ffu},
                                             {106., 170., 64., 0x60e8ffu}, {856., 166., 68., 0xff80d0u}})
        jellyfishLamp(scene, {x, y}, size, colour);
    motes(scene, 130, {0, 40}, {960, 600}, {0xa0fff0, 0xffc0e8}, 4);
    grade(scene, .14, 1.14, .08);
    scene.put(under);
}

static void spiralShell(cairo_t* c) {
    Line whorl;
    std::vector<Shape> walls;
    for (int i = 0; i <= 60; i++) {
        // The radius grows by a factor of about 2.87 with each full turn, from 4.5 at the start to
        // about 62 at the last point.
        const double turn = i * .26, away = 4.5 * std::exp(turn * .168);
        whorl.push_back(polar({0, 0}, turn, away));
        // A wall runs from the whorl in to .36 of its radius, close to where the winding before it
        // lies. Walls begin at i 25, a turn of 6.5, just past one full turn, because further in
        // there is no earlier winding to meet.
        if (i > 24 && i % 2) walls.push_back(curve({polar({0, 0}, turn - .1, away), polar({0, 0}, turn + .12, away * .68), polar({0, 0}, turn, away * .36)}));
    }
    drawn(together(walls), {0xffe8f4, .45}, 1.7)(c);
    painted(strand(whorl, 1.4, 6), {0xfff4e8, .6})(c);
}

static void threeBubbles(Figure& figure, double phase) {
    bubble(figure, {19, 29 + swing(phase)}, 15, 0xff9ccc);
    bubble(figure, {37, 17 - swing(phase)}, 9);
    bubble(figure, {20, 7 + 2 * swing(phase)}, 5, 0xffe090);
}

static void shellsRim(Figure& board, const Area& field) {
    std::vector<Shape> flutes{plate(field.grown(12), 20)}, grooves;
    const Point middle = field.middle();
    // The discs reach 7 inside the field and 23 outside it. The dark plate added later covers
    // their inner parts and leaves a scalloped rim.
    for (const Point at : placesAlong(edgeOf(field.grown(8)), 29)) {
        flutes.push_back(disc(at, 15));
        // Each groove starts 4 nearer the middle of the field in both x and y, so it points
        // outwards on all sides.
        grooves.push_back(curve({at + Point{at.x < middle.x ? 1. : -1., at.y < middle.y ? 1. : -1.} * 4, at}));
    }
    board.add(matter::pearl, together(flutes), down(field.y - 20, field.y + field.h + 20, {0xffe0e8, 0xff98b0, 0xd05c90}),
              drawn(together(grooves), {0xa02c60, .5}, 3));
    board.add(matter::lacquer(4), plate(field.grown(1), 18), darkerAtEdges(field, 0x124c84));
    for (const Point at : edgeOf(field.grown(6))) pearl(board, at, 13);
}

static void reefsEdge(cairo_t* c) {
    // The area begins above zero because the tallest coral, 118 high on a foot at y 96, reaches up
    // to about -22.
    Figure reef(c, Area{-20, -50, 460, 150});
    for (const auto& [x, high, colour] : {std::tuple{10., 118., 0xff6078u}, {96., 92., 0xffa838u}, {190., 78., 0xf060b8u}, {276., 56., 0xa870f0u},
                                          {340., 40., 0xff6078u}})
        coral(reef, {x, 96}, high, colour, int(x));
    for (const auto& [x, high, colour] : {std::tuple{50., 56., 0xc060e8u}, {146., 48., 0x30c8c0u}, {236., 36., 0xff8840u}}) tubeSponge(reef, {x, 98}, high,
                                                                                                                                       colour);
    // The ground goes on after corals and sponges to cover their feet, and before the starfish,
    // which lie on it.
    reef.add(matter::hide, slope(26), down(60, 92, {0xf0e0c0, 0x8898b0}));
    // Each star is pressed to .66 of its height about its own centre, as if seen lying flat.
    for (const auto& [x, size, colour] : {std::tuple{40., 24., 0xff7030u}, {128., 19., 0xffc040u}, {210., 21., 0xf04870u}, {300., 15., 0xffa030u},
                                          {368., 11., 0xff7030u}})
        reef.add(matter::hide, scaled(star({x, 78}, 5, size, size * .44, x), {x, 78}, 1, .66), colour);
    reef.outline({0x0c1440, .9}, 1);
    place(c, reef.canvas, 3);
}

WinScenery winScenery() { return {.scene = festiveScene, .halo = spiralShell, .shower = threeBubbles, .board = boardOf(shellsRim, 0x0c1440),
                                  .jackpotOrnament = {ornament::fan(17, ornament::coral({hue::pink, hue::amber})), signs::rounded},
                                  .ground = reefsEdge}; }

}  // namespace art::slot_dormelin

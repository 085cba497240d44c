/*
 * Paints four seals in different poses out of one shared head, a flipper and a set of nails. Each
 * pose has its own coordinates, with the ground near y 0 and negative y upwards, and stacks its
 * parts from back to front, so a later call lies over an earlier one. Bodies are outlines of fixed
 * numbers, while the head is built in units of its own size and can be turned and scaled. A body,
 * its nails and its head therefore agree only through the numbers written in each pose.
 */
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/critters.h"
#include "media/parts/Faces.h"
#include "media/parts/Scales.h"
#include "media/parts/Water.h"

namespace art::greeter {

namespace {

constexpr Matter wet{.depth = .8, .ambient = .68, .gloss = .55, .focus = 14, .rim = 1};

// A seal's head. `lean` is the direction in which it looks; 0 is upright.
void sealHead(Figure& p, Point at, double size, double lean, const Hue& coat, bool blissful, double open) {
    // Turns head units into figure points: x runs along the lean and y a quarter turn further,
    // which is down when lean is 0. With size 56 and lean -.2, on(0, .4) lies 22.4 from the
    // centre, about 4 to the right and 22 below.
    const auto on = [&](double x, double y) { return at + polar({0, 0}, lean, x * size) + polar({0, 0}, lean + pi / 2, y * size); };
    // The same mapping for whole shapes. Scaling and turning about the origin must come before the
    // move, or the place of the head would be scaled and turned too.
    const auto laid = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, size, size), {0, 0}, lean), at); };
    Clay(p).mass(laid(oval({0, -.1}, 1, .92)), .8).mass(laid(oval({-.3, .34}, .44, .34)), .8).mass(laid(oval({.3, .34}, .44, .34)), .8)
        .finish(wet, all({filled(lit(at, size * 1.2, coat)), dab(on(0, .4), size * .9, size * .5, mix(coat.light, white, .5))}));
    // An open of 0 takes the closed line below, as for the dozing pup. Otherwise the depth grows
    // with the head: .42 at size 56 gives 23.5.
    if (open > 0) laugh(p, {.lip = {on(-.5, .4), on(-.24, .56), on(0, .46), on(.24, .56), on(.5, .4)}, .depth = size * open, .teeth = .12});
    else p.mark(drawn(curve({on(-.34, .44), on(-.16, .52), {on(0, .42), corner}, on(.16, .52), on(.34, .44)}), 0x2a1c30, size * .05));
    p.add(matter::wax, laid(blob("-.2,.1 | 0,.04 .2,.1 | 0,.32")), lit(at, size * .3, {0x8a8aa8, 0x2a2438, 0x0a0812}));
    for (const double side : {-1., 1.})
        merryEye(p, {.at = on(side * .46, -.14), .size = size * .25, .iris = 0x3a2418, .lid = coat.body, .hooded = blissful ? 1. : .04});
    for (const double side : {-1., 1.}) p.smudge(laid(oval({side * .74, .2}, .16, .1)), {0xff7a8a, .5}, size * .05);
    // Three whiskers a side leave from one point. The end moves by the whole of fall and the
    // middle by half of it, which fans them out.
    for (const double side : {-1., 1.})
        for (const double fall : {-.1, .06, .22})
            p.mark(drawn(curve({on(side * .34, .34), on(side * .8, .3 + fall * .5), on(side * 1.24, .34 + fall)}), {0xffffff, .85}, size * .028));
    p.smudge(laid(oval({-.34, -.66}, .34, .14, -.4)), {0xffffff, .85}, size * .05);
}

void flipper(Figure& p, const Line& spine, double width, const Hue& coat) {
    // The light sits on the last point, so the spine must not be empty. A width of 24 narrows to
    // 14.4 at the end.
    p.add(wet, strand(spine, width, width * .6), lit(spine.back(), width * 1.4, coat));
}

// Nails at the end of a flipper.
void nails(Figure& p, Point tip, double angle) {
    // Negative distances go backwards, so each nail runs from 16 behind the tip to 5 behind it and
    // stays on the flipper.
    for (const double off : {-.5, 0., .5}) p.mark(leaf(polar(tip, angle + off, -16), polar(tip, angle + off * .6, -5), 2), 0x28385c);
}

}  // namespace

// A seal that leaps out of the water and claps, with a ball of northern light on its nose.
void jugglingSeal(Figure& p) {
    constexpr Hue coat{0xe0f0ff, 0x6a90b8, 0x20365c};
    for (int i = -5; i <= 5; ++i) {  // water that rises with the seal
        const double angle = i * .21;
        // Odd jets are long and even ones 70. The test holds for negative i too, as -3 % 2 is -1
        // and not 0. For i of 1, 3 and 5 the lengths are 95, 77 and 59.
        const Point root{30 + i * 11., 8}, tip = root + dial(angle, i % 2 ? 104 - 9. * std::abs(i) : 70);
        p.add(matter::glass, leaf(root, tip, 9, i * 3.6), down(-96, 10, {0xf4ffff, 0x5ac8e8}));
        p.add(matter::glass, disc(tip + dial(angle * 1.4, 9), i % 2 ? 5 : 3.4), 0xe8fcff);
    }
    Clay(p).mass(blob("-46,-262 42,-262 62,-212 82,-150 84,-90 62,-30 50,8 8,8 10,-40 4,-92 -28,-140 -52,-196"), .85).mass(blob("30,-206 64,-208 88,-236 104,-288 115,-282 122,-232 110,-184 84,-152 34,-140"), .7)
        .mass(blob("-20,-212 -56,-206 -80,-232 -98,-274 -108,-266 -112,-218 -98,-174 -68,-148 -16,-148"), .7)
        .finish(wet, all({filled(lit({0, -150}, 140, coat)), dab({0, -150}, 34, 84, {0xffffff, .8}, -.36), spots(46, {0, -250}, {90, -10}, 2, 5, {0x1c3050, .45})}));
    nails(p, {110, -282}, -1.3);
    nails(p, {-103, -267}, -1.9);
    sealHead(p, {-8, -274}, 56, -.2, coat, false, .42);
    // Matched by hand to the head below: size 56 and lean -.2 put the crown near {-19, -330}, and
    // a radius of 41 ends the ball at -333. Move both together.
    const Point ball{-22, -374};
    p.lamp(ball, 82, {0x5affc0, .7});
    p.add(matter::gem, disc(ball, 41), around(ball - Point{12, 14}, 58, {0xffffff, 0x8affd0, 0x2a9af0, 0x8a4af0}), [&](cairo_t* c) {
        for (const double y : {-16., 2., 20.})
            drawn(curve({ball + Point{-44, y}, ball + Point{-10, y - 12}, ball + Point{14, y + 8}, ball + Point{44, y - 4}}), {0xffffff, .6}, 4)(c);
    });
    foam(p, {{-44, 4}, {30, 12}, {106, 4}}, 13, 5);
    for (const auto& [x, y, size] : {std::tuple{-50., -60., 6.}, {-66., -92., 4.}, {112., -70., 6.}, {124., -104., 4.}, {-30., -100., 4.}, {100., -124., 3.5}})
        p.add(matter::glass, disc({x, y}, size), 0xd0f4ff);
}

// A seal on its back, clapping; 240 wide and 170 high.
void clappingSeal(Figure& p) {
    constexpr Hue coat{0xe0f0ff, 0x6a90b8, 0x20365c};
    for (const double angle : {1.1, 1.9}) p.add(wet, leaf({96, -36}, Point{96, -36} + dial(angle, 54), 18, 8), lit({120, -30}, 40, coat));
    // The second and third outlines are the flippers, which meet near {-4, -155}. The nails and
    // the four strokes of the clap are set around that spot by hand.
    Clay(p).mass(blob("-70,-96 -10,-112 60,-90 110,-40 100,-10 40,0 -60,0 -96,-30"), .8).mass(blob("-48,-72 -52,-112 -38,-140 -12,-158 -4,-150 -14,-128 -16,-100 -10,-68"), .75)
        .mass(blob("38,-66 34,-108 24,-136 4,-158 -5,-152 4,-130 2,-100 -2,-68"), .75)
        .finish(wet, all({filled(lit({0, -60}, 115, coat)), dab({10, -76}, 84, 30, {0xffffff, .7}), spots(34, {-90, -50}, {110, 0}, 2, 5, {0x1c3050, .45})}));
    nails(p, {-8, -154}, -.8);
    nails(p, {0, -155}, -2.3);
    for (const double angle : {-.9, -.3, .3, .9}) p.mark(drawn(curve({Point{-4, -160} + dial(angle, 10), Point{-4, -160} + dial(angle, 26)}), white, 4));
    sealHead(p, {-86, -74}, 50, -.5, coat, true, .62);
}

// A pup that slides down a rock to the left.
void sealPup(Figure& p) {
    constexpr Hue coat{0xf4f8ff, 0xb4c4dc, 0x58688c};
    for (const double angle : {.7, 1.4}) p.add(wet, leaf({64, -44}, Point{64, -44} + dial(angle, 36), 12, 5), lit({84, -50}, 26, coat));
    Clay(p).mass(blob("-50,-50 0,-76 60,-60 74,-34 30,-6 -40,0 -62,-24"), .85).finish(wet, filled(lit({0, -40}, 70, coat)));
    flipper(p, {{-20, -40}, {-6, -14}, {14, 2}}, 24, coat);
    sealHead(p, {-44, -66}, 37, -.14, coat, false, .5);
}

// A pup fast asleep on its flippers.
void dozingPup(Figure& p) {
    constexpr Hue coat{0xffffff, 0xf0f0fa, 0xa0a8c8};
    for (const double angle : {1.3, 1.8}) p.add(wet, leaf({56, -16}, Point{56, -16} + dial(angle, 34), 10, 4), lit({74, -20}, 24, coat));
    Clay(p).mass(blob("-40,-30 -6,-50 40,-42 66,-18 50,-2 -20,0 -46,-10"), .85).finish(wet, filled(lit({4, -30}, 66, coat)));
    sealHead(p, {-46, -32}, 33, -.34, coat, true, 0);
    // Comes after the head, unlike in sealPup, so that it lies in front of the chin.
    flipper(p, {{-10, -26}, {-26, -8}, {-52, -2}}, 21, coat);
}

}  // namespace art::greeter

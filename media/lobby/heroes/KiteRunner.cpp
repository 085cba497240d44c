/*
 * Paints an orangutan part by part in fixed coordinates, with y growing downward. Later parts
 * cover earlier ones, so kiteRunner() sets the order: body, raised arm, string and paw, then the
 * head, the reel, and last the arm and paw that hold it. The string, wrists and paws are placed
 * from `grip` and `reel`, while shoulders and elbows are plain numbers that must be changed along
 * with them. The helpers share one set of hues, which keeps fur and skin alike from part to part.
 */
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/Paws.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Faces.h"
#include "media/parts/Fur.h"
#include "media/parts/Sleeves.h"

namespace art::greeter {

namespace dike {

constexpr Hue coat{0xffb060, 0xd85c18, 0x6a1c0c}, skin{0xe8b088, 0xa8683c, 0x4c2014}, straw{0xfff4c0, 0xf0c460, 0xa0641c}, batik{0x7ab8ff, 0x2458c0, 0x0c1c5c};

// An arm with shaggy fur on its underside.
void arm(Figure& p, const Joints& joints, const Line& fringe) {
    // The middle lock of the three is the longest: with off = 0 it runs from 6 above the root to
    // 34 below it, with off = ±11 to 23 below.
    for (const Point root : fringe)
        for (const double off : {-11., 0., 11.}) lock(p, {.root = root + Point{off, -6}, .tip = root + Point{off * 1.3 + 3, 34 - std::abs(off)},
              .halfWidth = 9, .rootColour = coat.body, .tipColour = coat.light * .9});
    // The hand painter is empty because kiteRunner() adds the paw itself, after the thing that the
    // paw has to close over.
    dressedArm(p, {.joints = joints, .width = 38, .skin = skin.body, .hand = [](cairo_t*) {}, .cloth = sleeveOf(joints, coat), .covered = .94, .cuff = {0, 0},
                   .flare = 1.1, .weave = matter::fur});
}

void body(Figure& p) {
    // These locks come before the body so that it hides their roots at y -44. The outermost ones
    // flare from x ±80 at the root to ±105 at the tip.
    for (int i = -5; i <= 5; ++i) lock(p, {.root = {i * 16., -44}, .tip = {i * 21., -2 - std::abs(i) * 1.6}, .halfWidth = 13, .rootColour = coat.deep,
          .tipColour = coat.body});
    Clay(p).mass(blob("-52,-216 52,-216 | 78,-150 94,-70 | 70,-14 0,-6 -70,-14 | -94,-70 -78,-150"), .75)
        .finish(matter::fur, all({filled(lit({-20, -130}, 120, coat)),
              hairs(1600, {-100, -220}, {100, 0}, {.colours = {{0, coat.deep}, {1, coat.light}}, .length = 17, .thickness = .6, .strength = .5,
              .direction = awayFrom({0, -260})}), dab({0, -110}, 40, 44, alpha(coat.light, .5))}));
    // A batik cloth round the hips.
    p.add(matter::cloth, blob("-95,-78 | 0,-62 95,-78 | 96,-40 74,-12 | 0,0 -74,-12 | -96,-40"), across({-90, -80}, {80, 0}, batik), [](cairo_t* c) {
        // Odd rows shift by 10, half the step of 20, so their stars stand between those of the row
        // above.
        for (int row = 0; row < 5; ++row)
            for (int i = 0; i < 11; ++i) drawn(star({-104. + i * 20 + row % 2 * 10, -76. + row * 17}, 4, 6, 2.4), {0xffd880, .8}, 1.8)(c);
    });
    p.add(matter::cloth, strand("-96,-78 0,-61 96,-78", 12, 12), 0xffc83a);
    for (const double side : {-1., 1.}) frontPaw(p, {side * 44, -10}, 30, skin);
}

void head(Figure& p) {
    const auto at = [](double x, double y) { return Point{x, y - 246}; };
    for (const double length : {1., .86})  // hair all around the orangutan's face, and a beard
        for (int i = 0; i < 22; ++i) {
            // The division is between integers and happens before the .2: i = 0, 1, 2, 3, 4 gives
            // 0, 1, -1, 2, -2. So the locks spread to both sides of pi, from pi - 2.0 to pi + 2.2,
            // and leave about 2.08 radians open near angle 0. The shorter ring turns by .1, half a
            // step, to fill the spaces in the longer one.
            const Point direction = dial(pi + (i % 2 ? 1 : -1) * (i + 1) / 2 * .2 + (length < 1 ? .1 : 0), 1);
            lock(p, {.root = at(direction.x * 44, direction.y * 26), .tip = at(direction.x * 96 * length, direction.y * 80 * length), .halfWidth = 14, .rootColour = coat.deep,
                     .tipColour = length < 1 ? coat.light : coat.body});
        }
    Clay(p).mass(oval(at(0, -10), 58, 56), .8).finish(matter::fur, filled(lit(at(-14, -20), 70, coat)));
    // Broad cheeks, as old orangutans have.
    Clay(p).mass(blob({at(0, -44), at(30, -44), at(54, -26), at(58, 10), at(42, 34), at(0, 46), at(-42, 34), at(-58, 10), at(-54, -26), at(-30, -44)}), .6)
        .finish(matter::hide, filled(lit(at(-16, -10), 84, skin)));
    Clay(p).mass(oval(at(0, 26), 42, 30), .85).finish(matter::hide, filled(lit(at(-8, 12), 52, {0xffe8d0, 0xe0ac8c, 0x8a5450})));
    laugh(p, {.lip = {at(-28, 26), at(0, 34), at(28, 26)}, .depth = 19, .teeth = .34});
    for (const double side : {-1., 1.}) {
        p.mark(oval(at(side * 6, 8), 3.6, 2.6, side * .5), 0x3a1820);
        p.smudge(oval(at(side * 21, -16), 19, 17), {0xf0c8b0, .8}, 3);
        merryEye(p, {.at = at(side * 21, -16), .size = 14, .iris = 0xa8581c, .lid = skin.body, .gaze = {.2, -.2}, .hooded = .1, .lean = side * -.08});
        p.add(matter::fur, strand({at(side * 8, -38), at(side * 24, -42), at(side * 38, -34)}, 8, 5), coat.deep);
    }
    // A straw hat, as farmers wear in paddies.
    p.add(matter::cloth, blob({{at(-86, -34), corner}, {at(0, -112), corner}, {at(86, -34), corner}, at(44, -42), at(0, -45), at(-44, -42)}), lit(at(-24,
          -66), 84, straw), [&](cairo_t* c) {
        // The ends of a band drop faster than its middle, which bends it round the cone: r = 50
        // puts the ends at (±53, -66) and the middle at y -75.
        for (double r = 14; r < 100; r += 12) drawn(curve({at(-r * 1.06, -112 + r * .92), at(0, -112 + r * .74), at(r * 1.06, -112 + r * .92)}),
              {0x8a5418, .5}, 1.8)(c);
        for (double x = -80; x <= 80; x += 20) drawn(curve({at(0, -112), at(x, -34)}), {0x8a5418, .3}, 1.4)(c);
    });
}

}  // namespace dike

// An orangutan who sits at the edge of a field and lets his kite climb.
void kiteRunner(Figure& p) {
    using namespace dike;
    const Point grip{92, -322}, reel{-74, -110};
    body(p);
    arm(p, {{52, -186}, {108, -214}, grip + Point{0, 10}}, {{72, -178}, {98, -192}});
    // The string starts 20 above the reel's centre, within the 24 that the wound cloth covers
    // later, and ends under the paw.
    p.mark(drawn(curve({reel - Point{0, 20}, {-6, -186}, {60, -262}, grip}), 0xfff8e0, 2.4));
    closedPaw(p, grip, 20, 0, skin);
    head(p);
    p.add(matter::wood, wire({reel - Point{0, 40}, reel + Point{0, 40}}, 9), 0xc88a48);
    p.add(matter::cloth, strand({reel - Point{0, 24}, reel + Point{0, 24}}, 34, 34), 0xfff0d0, [&](cairo_t* c) {
        for (double y = -26; y < 26; y += 4.4) drawn(curve({reel + Point{-20, y + 3}, reel + Point{20, y - 3}}), {0xb07a3c, .7}, 1.4)(c);
    });
    arm(p, {{-54, -186}, {-110, -118}, reel + Point{-8, 34}}, {{-96, -128}, {-104, -100}});
    // The axle reaches 40 below the reel's centre and the winding 24, so a paw at 32 sits midway
    // on the bare wood.
    closedPaw(p, reel + Point{0, 32}, 20, 0, skin);
}

}  // namespace art::greeter

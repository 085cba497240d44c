/*
 * Paints a peacock that walks to the left in front of its open wheel. The wheel comes first, then
 * the legs, then breast, neck and head, and last the folded wing on the back, each hiding the
 * roots of what lies behind it. Feathers are set by loops that turn an index into an angle, a
 * length or a place on a curve, while the body uses fixed outlines. The head's parts are offsets
 * from a single point.
 */
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/places/Motifs.h"
#include "media/parts/Wings.h"

namespace art::greeter {

static constexpr Hue breast{0x8af0ff, 0x1460e0, 0x100c7a};

// Breast, neck and head of a peacock who looks to the left.
static void proudNeck(Figure& p) {
    const Point head{-2, -286};
    // Chooses a colour by place: light blue at the left turns to deep blue between x -60 and 40,
    // and from y -150 down to -70 up to 80% green is mixed in.
    const auto blue = [](Point at) { return mix(mix(0x6ae8ff, 0x1450e0, smooth(-60, 40, at.x)), 0x0ca08a, smooth(-150, -70, at.y) * .8); };
    Clay(p).mass(blob("-66,-118 -58,-156 -20,-172 34,-152 92,-112 104,-92 62,-70 8,-58 -40,-76"), .9)
        .mass(strand({{-4, -104}, {-40, -142}, {-36, -186}, {-6, -216}, {8, -250}, head + Point{2, 4}}, 84, 25), .9).finish(matter::feather, all({
            filled(lit({-24, -160}, 120, breast)), plumage({-90, -300}, {110, -50}, 8, 6, blue)}));
    for (int i = 0; i < 30; ++i) {  // short feathers catch the light
        const double t = i / 29.;
        // Nested between calls trace a smooth curve up the throat, from {-62, -104} at t 0 to {-6,
        // -256} at t 1; halfway it passes {-50, -185}. The remainder of i by 3 shifts neighbours
        // by 0, 7 or 14, so they don't stand in a single line.
        const Point at = between(between({-62, -104}, {-66, -190}, t), between({-66, -190}, {-6, -256}, t), t) + Point{i % 3 * 7., 0};
        p.mark(leaf(at, at + dial(pi + .25, 12), 2.6), {0xb0fff8, .75});
    }
    // The crest is drawn before the head, whose oval then hides the lower ends of the stems.
    for (int i = -2; i <= 2; ++i) {
        p.mark(drawn(curve({head + Point{4, -14}, head + Point{8 + i * 10., -46}}), 0x2ac8e0, 2));
        p.add(matter::silk, disc(head + Point{8 + i * 11., -50 + std::abs(i) * 3.}, 6), 0x28f0d8);
    }
    Clay(p).mass(oval(head, 25, 21), .9).finish(matter::feather, filled(lit(head, 26, breast)));
    p.add(matter::horn, blob({{head + Point{-18, -7}, corner}, head + Point{-34, -6}, {head + Point{-47, 5}, corner}, head + Point{-32, 5},
                              {head + Point{-15, 3}, corner}}), lit(head + Point{-30, 0}, 16, {0xfff4d0, 0xffc050, 0x9a5a14}));
    p.add(matter::horn, blob({{head + Point{-15, 5}, corner}, head + Point{-30, 9}, {head + Point{-39, 11}, corner}, head + Point{-26, 16},
                              {head + Point{-13, 12}, corner}}), 0xc87a24);
    // The beak's smile.
    p.mark(drawn(curve({head + Point{-18, 5}, head + Point{-12, 3}, head + Point{-8, -2}}), 0x2a1450, 2.2));
    p.mark(oval(head + Point{-2, -4}, 16, 12), white);
    merryEye(p, {.at = head + Point{-3, -5}, .size = 10, .iris = 0xb8580c, .lid = breast.body, .gaze = {-.1, 0}, .hooded = .05, .lean = -.1});
}

// A peacock who looks to the left, with a wheel 400 wide.
void stridingPeacock(Figure& p) {
    constexpr Hue shank{0xe8e4e0, 0x9a949c, 0x4a4450};
    const Point root{10, -124};
    // Rows go from the longest to the shortest, so the inner eyes lie over the outer feathers. A
    // row needs at least two feathers, since count - 1 is a divisor.
    for (const auto& [reach, count, eye] : {std::tuple{214., 19, 19.}, {178., 17, 17.}, {138., 15, 15.}, {100., 11, 13.}})
        for (int i = 0; i < count; ++i) {
            const double t = i / (count - 1.) * 2 - 1, angle = t * 1.75 + .06;
            // Every other feather is 6% shorter, and those at the edges lose another 7%: in the
            // first row i of 9 reaches 201 and i of 0 reaches 199.
            motif::eyedFeather(p, root, angle, reach * (1 - .06 * (i % 2) - .07 * t * t), eye);
        }
    const auto limb = [&](Point hip, Point heel, Point foot, double angle) {
        // Starts 60% of the way down from the hip, because the feathered thigh drawn last covers
        // the rest.
        p.add(matter::horn, strand({between(hip, heel, .6), heel, foot}, 10, 7), lit(heel, 24, shank));
        for (const double off : {-.7, 0., .7}) p.add(matter::horn, strand({foot, polar(foot, angle + off, 11), polar(foot, angle + off * .7, 23)}, 7, 2.6), shank.body);
        p.add(matter::feather, leaf(hip - (heel - hip) * .3, heel, 21), lit(hip, 34, {0xffd8a0, 0xc8803a, 0x5a2c14}));
    };
    limb({42, -82}, {52, -42}, {34, -3}, pi);
    limb({-8, -78}, {-2, -42}, {-22, 1}, pi);
    proudNeck(p);
    // A folded wing runs along his back.
    for (int row = 0; row < 4; ++row)
        for (int i = 5 - row / 2; i >= 0; --i) {
            const Point quill{-16. + i * 5, -136. + i * 8};
            feather(p, {quill, polar(quill, .18 + i * .075, 122. - row * 29 - i * 6), 10, row > 1 ? 0x0c5a8au : 0x5a2c0cu,
                        row > 2 ? 0x8af0ffu : row == 2 ? 0x2ab8e0u : row ? 0xffd890u : 0xe09a4au, 5});
        }
}

}  // namespace art::greeter

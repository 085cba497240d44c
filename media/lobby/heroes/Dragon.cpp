/*
 * Draws a dragon from back to front: wings, tail, spines, trunk, belly, feet, arms and at last the
 * head. The helpers in `drake` share one palette, and most hide surfaces are overlaid with
 * `plated`. That painter works in figure coordinates, so the scales and their shading run on from
 * one part to the next. Spines go in before the trunk and claws before their fingers, so that the
 * later shape hides the root of the earlier one.
 */
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/places/Motifs.h"
#include "media/parts/Scales.h"

namespace art::greeter {

namespace drake {

constexpr Hue hide{0xffc0f8, 0xd048d8, 0x54188a}, belly{0xfff8d8, 0xffd880, 0xb8702a}, skin{0xfff0a0, 0xff8a3c, 0xa82c5a},
      horn{0xfff4c8, 0xffc850, 0xa86018};

// The tone depends on x + .2y + 40, so the scales darken toward the right and a little toward the
// ground. At {100, -50} this gives 130, the end of the range, and the scale is wholly the deep
// tone.
void plated(cairo_t* c) {
    scales({-140, -420}, {140, 10}, 11, pi / 2, [](Point at) { return mix(mix(hide.light, hide.body, .6), hide.deep,
          smooth(-60, 130, at.x + at.y * .2 + 40)); })(c);
}

// A dragon's wing; light shines through it.
void wing(Figure& p, Point shoulder, const Line& outline, std::initializer_list<Point> tips) {
    // Full ambient and little diffuse light keep the skin bright whichever way it faces. The
    // gradient is dark at the shoulder and light toward the rim. `tips` repeats corners of the
    // outline, so when a corner moves its tip must move too, or the bone misses it.
    p.add({.depth = .3, .ambient = 1, .diffuse = .25, .gloss = .3, .rim = .6}, blob(outline),
          around(shoulder, 180, {{0, skin.deep}, {.4, skin.body}, {1, skin.light}}));
    for (const Point tip : tips) p.add(matter::hide, strand({shoulder, between(shoulder, tip, .5) + Point{0, -10}, tip}, 12, 3), hide.body);
}

void arm(Figure& p, Point shoulder, Point elbow, Point wrist) {
    // The discs round off the joints: their radii 21, 13.5 and 9 are half the strand widths 42, 27
    // and 18 that end there.
    p.add(matter::hide, together({disc(shoulder, 21), strand({shoulder, between(shoulder, elbow, .5), elbow}, 42, 27), disc(elbow, 13.5),
                                  strand({elbow, between(elbow, wrist, .4), wrist}, 30, 18), disc(wrist, 9)}),
                                        across(shoulder - Point{30, 20}, wrist + Point{20, 20}, hide), plated);
    // The spike points away from the middle between shoulder and wrist. For the arm on the hip
    // that middle is {56, -158}, and the elbow {98, -164} gets its tip at {131.6, -168.8}. The
    // straighter the arm, the shorter the spike.
    p.add(matter::horn, leaf(elbow, elbow + (elbow - between(shoulder, wrist, .5)) * .8, 8), lit(elbow, 20, skin));
}

// A dragon's fist around something. `angle` is the direction of its claws.
void fist(Figure& p, Point palm, double angle) {
    p.add(matter::hide, disc(palm, 15), lit(palm, 18, hide));
    for (const double off : {1., 0., -1.}) {
        const Point root = palm + dial(angle - pi / 2, off * 9) - dial(angle, 6), knuckle = root + dial(angle, 17);
        p.add(matter::horn, leaf(knuckle - dial(angle, 3), knuckle + dial(angle, 14), 4.4), lit(knuckle, 10, horn));
        p.add(matter::hide, wire({root, knuckle}, 11), lit(root, 14, hide));
    }
}

// The head has a long snout to the left, and heavy lids.
void dragonsHead(Figure& p, Point at, double zoom) {
    // This scales positions only, so radii and widths have to be multiplied by `zoom` where they
    // are used. With `at` {4, -338} and zoom .9, on(-90, 20) is {-77, -320}.
    const auto on = [&](double x, double y) { return at + Point{x, y} * zoom; };
    for (const double x : {-20., 24.})
        p.add(matter::horn, strand({on(x, -34), on(x * 1.1 + 26, -72), on(x * 1.2 + 66, -84)}, 19 * zoom, 2), lit(on(x + 20, -70), 30, horn));
    for (const double y : {-10., 12.}) p.add(matter::petal, blob({{on(34, y - 8), corner}, on(60, y - 22), {on(92, y - 16), corner}, on(74, y + 2),
          {on(44, y + 14), corner}}), lit(on(66, y), 30, skin));
    // The two swellings carry the nostrils that are marked later. Clipping the scales to an oval
    // on the skull leaves the snout smooth.
    Clay(p).mass(oval(on(8, -4), 50 * zoom, 44 * zoom), .8).mass(blob({on(-20, -26), on(-66, -16), on(-92, 0), on(-94, 20), on(-60, 30), on(-10, 32)}), .8)
        .mass(oval(on(10, 26),
            36 * zoom, 24 * zoom), .8).swell(oval(on(-84, -2), 10 * zoom, 8 * zoom), 6).swell(oval(on(-64, -10), 10 * zoom, 8 * zoom), 6)
        .finish(matter::hide, all({filled(lit(on(-10, 0), 74 * zoom, hide)), clipped(oval(on(30, -16), 40 * zoom, 36 * zoom), plated)}));
    laugh(p, {.lip = {on(-90, 20), on(-60, 28), on(-20, 28), on(14, 20), on(32, 2)}, .depth = 25 * zoom, .teeth = .24, .fangs = true});
    for (const Point nostril : {on(-86, 0), on(-66, -8)}) p.mark(oval(nostril, 4.4 * zoom, 3 * zoom, .3), 0x3a0c4a);
    // The eye nearer the snout is smaller and leans the other way. Each brow follows its eye, as
    // it must lie over the upper lid.
    for (const auto& [x, size] : {std::pair{-28., 12.5}, {10., 14.5}}) {
        merryEye(p, {.at = on(x, -24), .size = size * zoom, .iris = 0x14c8a0, .lid = hide.body * .9, .gaze = {-.24, 0}, .hooded = .28,
                     .lean = x < 0 ? .3 : -.2});
        p.add(matter::hide, strand({on(x - 18, -36), on(x, -44), on(x + 20, -36)}, 9 * zoom, 5 * zoom), hide.deep);
    }
    for (const double x : {-6., 12., 30.}) p.add(matter::horn, leaf(on(x, -38), on(x + 10, -66), 8 * zoom), lit(on(x, -50), 16, skin));
}

}  // namespace drake

// A dragon who struts over his gold, one fist on his hip, and holds a crystal up to light the cave.
void dragon(Figure& p) {
    using namespace drake;
    wing(p, {-10, -228}, {{-10, -228, corner}, {-52, -318}, {-92, -428, corner}, {-104, -366}, {-136, -340, corner}, {-108, -290}, {-112, -240, corner},
          {-56, -206}},
         {{-92, -428}, {-136, -340}, {-112, -240}});
    wing(p, {34, -228}, {{34, -228, corner}, {62, -330}, {104, -430, corner}, {108, -366}, {134, -330, corner}, {116, -286}, {132, -238, corner}, {104, -212},
          {112, -160, corner}, {50, -186}},
         {{104, -430}, {134, -330}, {132, -238}, {112, -160}});
    // Runs from the root to the tip, because the strand narrows from 50 to 9 in that direction.
    // The root is later covered by the trunk.
    const Line tail{{40, -40}, {-20, -14}, {-82, -10}, {-124, -40}, {-118, -88}, {-136, -120}};
    p.add(matter::hide, strand(tail, 50, 9), lit({-90, -40}, 90, hide), plated);
    p.add(matter::horn, blob({{-141, -112, corner}, {-160, -136}, {-142, -166, corner}, {-122, -142}, {-128, -112, corner}}), lit({-142, -138}, 24, skin));
    // Only the stretch along the ground gets spines. The root fails the test on x and the raised
    // end on y: {-82, -10} passes, {-118, -88} does not.
    for (const Point at : placesAlong(tail, 26))
        if (at.x < -30 && at.x > -122 && at.y > -60) p.add(matter::horn, leaf(at + Point{8, -6}, at + Point{-4, -32}, 8), lit(at, 20, skin));
    const Line back{{30, -20}, {34, -76}, {-4, -136}, {6, -196}, {22, -250}, {-2, -318}};
    for (const auto& [x, y, angle] : {std::tuple{52., -272., 1.1}, {56., -228., 1.3}, {44., -182., 1.6}, {50., -134., 1.4}, {84., -92., 1.2}})
        p.add(matter::horn, leaf({x - 18, y}, Point{x, y} + dial(angle, 20), 12), lit({x, y}, 20, skin));
    Clay(p).mass(strand(back, 126, 50), .75).mass(oval({2, -202}, 56, 42), .8).mass(oval({54, -56}, 42, 48), .85)
        .mass(oval({-40, -72}, 36, 46, .5), .85)
        .finish(matter::hide, all({filled(lit({0, -130}, 130, hide)), plated}));
    // The belly follows `back`, point for point, 8 to 26 further left; if one changes, the other
    // must as well. Seventeen bands cross it, from y -296 to -24.
    p.add(matter::wax, strand({{14, -14}, {8, -70}, {-28, -132}, {-19, -196}, {3, -250}, {-10, -306}}, 58, 27), lit({-14, -160}, 110, belly), [](cairo_t* c) {
        for (double y = -296; y < -10; y += 17) drawn(curve({{-80, y - 5}, {-20, y + 6}, {50, y - 6}}), {0xa8581c, .65}, 2.6)(c);
    });
    // The dragon stands on one foot and lifts the other.
    for (const auto& [x, y] : {std::pair{58., -10.}, {-70., -36.}}) {
        // A negative x marks the lifted foot, which is tilted, with toes stepping up by 5 from
        // left to right.
        p.add(matter::hide, oval({x, y}, 35, 17, x < 0 ? -.3 : 0), lit({x, y - 4}, 32, hide), plated);
        for (const int i : {-1, 0, 1}) {
            const Point toe{x - 4 + i * 19., y + (x < 0 ? 2 - i * 5. : 0)};
            p.add(matter::horn, leaf(toe, toe + Point{i * 4. - 4, 18}, 6.4), lit(toe, 11, horn));
        }
    }
    arm(p, {46, -204}, {98, -164}, {66, -112});
    fist(p, {60, -106}, -2.2);
    const Point torch{-98, -262};
    // Light, crystal, wrist and fist are all placed from `torch`, but the elbow is fixed. The
    // crystal begins 18 below the palm and comes before the fist, so that the claws close over it.
    p.lamp(torch - Point{0, 54}, 120, {0x8afff8, .75});
    motif::crystal(p, torch + Point{2, 18}, -.14, 118, 19, 0x4ff2ff);
    arm(p, {-34, -206}, {-86, -182}, torch + Point{0, 8});
    fist(p, torch, 1.3);
    dragonsHead(p, {4, -338}, .9);
}

}  // namespace art::greeter

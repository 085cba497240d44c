// A classic casino, with walnut and green cloth.
#include "media/lobby/tiles/GameTile.h"
#include "media/tables/roulette/Companions.h"
#include "media/tables/roulette/RouletteArt.h"
#include "media/tables/roulette/TiltedWheel.h"

namespace art::roulette_36 {

namespace {

// Paints a classic roulette theme in walnut, brass and green. look() gathers the table's painters
// and tile() the small picture; both are plain descriptions that name the functions to call. These
// tones colour the table's wood, while hero() has a local of the same name that describes a wheel
// instead. The cloth is painted in two steps, light first and ornament second.
const Tones walnut{0xb4602c, 0x74300f, 0x3a1206};

void laurel(cairo_t* c) {
    for (double side : {1., -1.})
        for (int i = 0; i < 5; i++) {
            // Climbs 15 with each leaf while the stalks spread outwards: on the right from {66,
            // 92} to {82.8, 32}. The factor side mirrors the same sums to the left.
            const Point stalk{60 + side * (6 + i * 4.2), 92 - i * 15.}, tip = stalk + Point{side * (15 - i), -13};
            painted(leaf(stalk, tip, 5), woven)(c);
        }
    painted(star({60, 30}, 4, 9, 3.4), woven)(c);
}

// The wheel's brass handle, seen from above: four arms with balls.
void turret(cairo_t* c) {
    painted(disc({}, 50), around({-8, -10}, {}, 52, {0xb4602c, 0x74300f, 0x3a1206}))(c);
    // Each wedge is .13 radians wide in a step of about .26, so dark and plain stripes are nearly
    // equal.
    for (int i = 0; i < 24; i++) painted(facet({{0, 0}, polar({}, i * pi / 12, 50), polar({}, i * pi / 12 + .13, 50)}), {0x1c0602, .22})(c);
    // Moves the bright spot up and left by .3 of the radius, so balls and hub rings of different
    // sizes seem lit from the same side.
    const auto brass = [](Point at, double radius) { return around(at - Point{radius * .3, radius * .3}, at, radius,
        {0xfffbe0, 0xffd86a, 0xb07418, 0x4a2604}); };
    for (int arm = 0; arm < 4; arm++) {
        const double angle = arm * pi / 2 + .4;
        const Point end = polar({}, angle, 40), root = polar({}, angle, 8);
        drawn(curve({root + Point{2, 3}, end + Point{2, 3}}), {0, .5}, 8)(c);
        // Strokes go from wide to narrow, which leaves a rounded bar. Naming the type of the first
        // pair lets the compiler work out the list's type.
        for (const auto& [width, tone] : {std::pair{8., .15}, {6.4, .5}, {3.4, .85}, {1.2, 1.}}) drawn(curve({root, end}), toneAt(metal::gold, tone), width)(c);
        painted(disc(end + Point{1.5, 2.5}, 7.6), {0, .5})(c);
        painted(disc(end, 7.4), brass(end, 7.4))(c);
    }
    // Largest first, so the smaller discs stack on top. The hub also hides the arms' inner ends,
    // which begin at radius 8.
    for (const double radius : {21., 15., 9.}) {
        painted(disc({1, 2}, radius + 1), {0, .5})(c);
        painted(disc({}, radius), brass({}, radius))(c);
    }
}

// A ginger cat that throws the ball.
void gingerCat(cairo_t* c) {
    roulette::croupierCat(c, {.middle = roulette::catsHead, .size = 32, .coat = {0xffe0a0, 0xf8a43c, 0xb85c14}, .leftEar = 0xf09a34, .rightEar = 0xc87020,
                              .markings = [](Point at, double u, cairo_t* c) {
                                  for (const double x : {-.26, 0., .26})
                                      painted(strand({at + Point{x, -.92} * u, at + Point{x * .6, -.5} * u}, u * .13, 1), {0xa04a10, .8})(c);
                              }}, {0xff8a84, 0xd8203c, 0x6c0818}, roulette::tossedBall);
}

// The light of a green lamp on woollen cloth.
void wool(Layer& cloth) { filled(around({480, 300}, 620, {{0, {0xf8ffb0, .2}}, {.45, {0xc8ff90, .05}}, {.6, {0, 0}}, {1, {0x000a04, .6}}}))(cloth); }

// Golden laurel with ruby berries, between the bets and the rail.
void goldenLaurel(Layer& cloth) {
    Figure branch(cloth, Area{90, 524, 800, 44});
    for (const double facing : {-1., 1.}) {  // from both ends to the middle
        for (double far = 374; far > 30; far -= 20)
            for (const double side : {-1., 1.}) {
                // Works inwards from 374 to 34 in steps of 20, which makes 18 pairs of leaves on
                // each half. The tips point to the middle because the offset is against facing.
                const Point stalk{480 + facing * far, 546};
                branch.add(matter::forged(metal::gold, 1.6), leaf(stalk, stalk + Point{-facing * 21, side * 9}, 4.6, side * facing * 2));
            }
        branch.add(matter::cast(metal::gold), wire({{480 + facing * 376, 546}, {480 + facing * 24, 546}}, 2.4));
        for (double far = 354; far > 40; far -= 60) branch.add(matter::gem, disc({480 + facing * far, 546}, 4.4), 0xe81c3c);
    }
    branch.add(matter::forged(metal::gold, 2), star({480, 546}, 4, 17, 7));
    branch.add(matter::gem, disc({480, 546}, 6), 0xe81c3c);
    branch.outline({0x0c2410, .9}, 1);
    place(cloth, branch.canvas, 3);
}

// The tile's picture: the whole wheel, with the ball on a red number.
void hero(Figure& p) {
    const TiltedWheelLook walnut{.pockets = 37,
                                 .metal = metal::gold,
                                 .rim = {0xe0904a, 0x9a4a1a, 0x4a1a08},
                                 .cone = {0xf0a860, 0xa85020, 0x5a2008},
                                 .red = 0xe01c34,
                                 .black = 0x1a1a26,
                                 .zero = 0x119a48};
    tiltedWheel(p, walnut, {90, 60}, 80, 21);
}

}  // namespace

TileLook tile() { return {"roulette_36", "Roulette", 0x24a566, 0xf4e6a0, metal::gold, hero, typeface::history, "轮盘", {}, {}, "รูเล็ต"}; }

roulette::Look look() {
    // The comma runs wool() before goldenLaurel(), so the light tints the cloth and not the gold.
    return {{"roulette_36", 0x24a566, 0x0a4a30, 0xffd75e, &metal::gold, wooden(walnut), laurel}, walnut, turret, gingerCat, {.printed = true}, [](Layer& cloth) { wool(cloth), goldenLaurel(cloth); }};
}

}  // namespace art::roulette_36

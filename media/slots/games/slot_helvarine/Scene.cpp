// The background of the reels: a meadow under mountains by day and, in free games, in the red of the evening.
#include "media/parts/Ground.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_helvarine/Symbols.h"

namespace art::slot_helvarine {

static void peak(Layer& scene, Point top, double half, bool evening) {
    const auto placed = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, half, half), top); };
    Layer rock = scene.blank();
    painted(placed(facet("0,0 .16,.14 .24,.13 .5,.5 .62,.52 1.3,1.5 -1.3,1.5 -.6,.56 -.44,.44 -.3,.24 -.2,.22")), evening ? 0x8a4878 : 0x6884b8,
        [&](cairo_t* c) {
        painted(placed(facet("-.6,-.1 .6,-.1 .5,.46 .34,.38 .26,.54 .12,.38 0,.58 -.12,.4 -.28,.54 -.34,.4 -.5,.48")), evening ? 0xffb098 : 0xffffff)(c);
        painted(placed(facet("0,0 .06,.24 -.04,.4 .14,.7 .06,1.5 1.4,1.5 1,0")), {0x283888, .3})(c);
    })(rock);
    carve(rock, {.width = 24, .ledge = 36, .light = evening ? 0xffc0a0u : 0xffffffu, .shade = 0x384880, .strength = .3});
    rock.put(scene);
}

// A fir whose boughs hang down, light at their tips, with snow on the highest.
void fir(Figure& meadow, Point foot, double height) {
    meadow.add(matter::wood, plate(foot.x - height * .035, foot.y - height * .12, height * .07, height * .14), 0x704020);
    constexpr int tiers = 6;
    // Tiers go from the lowest up, so each hangs over the one below. In a fir 100 high, the first
    // is 27 to each side with its top 38 above the foot, and the last under 8 to each side with
    // its top about 96 above.
    for (int tier = 0; tier < tiers; tier++) {
        const double up = double(tier) / tiers, half = height * .27 * (1 - up * .86), y = foot.y - height * (.08 + up * .76), rise = height * (.3 - .06 * up);
        Line outline{{foot.x, y - rise, corner}};
        constexpr int boughs = 5;
        // Runs from the right tip to the left, at 1, .6, .2, -.2, -.6 and -1 of the half width.
        // The outer tips sag most. A notch follows each tip but the last, where it would fall
        // outside the tier.
        for (int i = 0; i <= boughs; i++) {
            const double across = 1 - 2. * i / boughs, sag = std::abs(across);
            outline.push_back({foot.x + half * across * 1.04, y + height * .045 * sag, corner});
            if (i < boughs) outline.push_back({foot.x + half * (across - 1. / boughs), y - height * .03});
        }
        meadow.add(matter::leaf, blob(outline), down(y - rise, y + height * .05, {{0, 0x1c6848}, {.6, 0x2c8c50}, {1, 0xa0e870}}));
        if (tier > 2) meadow.mark(blob({{foot.x, y - rise, corner}, {foot.x - half * .5, y - rise * .34}, {foot.x - half * .2, y - rise * .44},
                                        {foot.x + half * .1, y - rise * .3}}), {0xffffff, .9});
    }
}

void chalet(Figure& meadow, Point foot, bool evening) {
    // Moves shapes only. Paints keep the meadow's coordinates, which is why the wall's gradient
    // below adds foot.y itself.
    const auto placed = [&](const Shape& shape) { return moved(shape, foot); };
    meadow.add(matter::stone, placed(plate(-46, -20, 92, 20)), 0xe8e4e0);
    meadow.add(matter::wood, placed(facet("-42,-20 -42,-66 0,-100 42,-66 42,-20")), down(foot.y - 100, foot.y, {0xd08848, 0x8c4c20}), [&](cairo_t* c) {
        for (double y = -92; y < -18; y += 9) drawn(placed(curve({{-50, y}, {50, y}})), {0x502008, .6}, 1.4)(c);
    });
    for (const double x : {-22., 20.}) {
        meadow.add(matter::glass, placed(plate(x - 9, -58, 18, 18, 1)), evening ? 0xffd870 : 0x88c8f0,
                   drawn(placed(together({curve({{x, -58}, {x, -40}}), curve({{x - 9, -49}, {x + 9, -49}})})), white, 2));
        for (const double side : {-1., 1.}) meadow.add(matter::lacquer(1), placed(plate(x + side * 13 - 4, -58, 8, 18)), 0x289048);
        // The remainder of -11 is -1, which counts as true just as that of 3 does, so the colours
        // alternate along the box.
        for (const double flower : {-11., -4., 3., 10.}) meadow.add(matter::petal, placed(disc({x + flower, -36}, 5)), int(flower) % 2 ? 0xff3858 : 0xff6878);
    }
    meadow.add(matter::wood, placed(together({wire("-56,-58 0,-106", 11), wire("0,-106 56,-58", 11)})), 0x7c3c18);
    meadow.mark(placed(wire("-54,-64 0,-111 54,-64", 4)), {0xffffff, .9});
}

static void cowAtFence(Figure& meadow, Point foot) {
    // Must not be called placed, as in the chalet: that would hide the function of this name,
    // which sets the cow's portrait below.
    const auto atFoot = [&](const Shape& shape) { return moved(shape, foot); };
    for (const double x : {-14., 14.}) meadow.add(matter::fur, atFoot(wire({{x, -28}, {x, 0}}, 11)), 0x985020);
    meadow.add(matter::fur, atFoot(blob("-24,-70 0,-76 24,-70 33,-44 25,-20 0,-16 -25,-20 -33,-44")), 0xd07c38, painted(atFoot(oval({0, -30}, 14, 20)), 0xfffaf0));
    // The portrait becomes the head. At .48 the middle of its cell, 75, lies 36 from the left, so
    // the offset of -36 centres it over the foot. The fence comes after it and stands in front.
    meadow.stamp(placed([](cairo_t* c) { drawnSymbol(c, cow).put(c); }, foot + Point{-36, -112}, .48));
    for (const double x : {-36., 0., 36.}) meadow.add(matter::wood, atFoot(plate(x - 4, -42, 8, 50, 3)), 0xe0b070);
    for (const double y : {-30., -12.}) meadow.add(matter::wood, atFoot(wire({{-42, y}, {60, y - 2}}, 6)), 0xe8bc80);
}

// Works from far to near: sky, peaks, ridge, turf, then the meadow with everything that stands on
// it. The evening changes colours only, never places, so both pictures fit the same reels.
void scene(cairo_t* under, bool evening) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, evening ? Tones{0x582878, 0xf85850, 0xffb060, 0xffb060} : Tones{0x1c78e8, 0x90d0ff, 0xe0f4ff, 0xe0f4ff},
        {{240, 30}, evening ? 0xff9050u : 0xfff8d8u, .6},
        {.colour = evening ? 0xff9888u : 0xffffffu, .amount = .35, .lowest = 200});
    for (const auto& [top, half] : {std::pair{Point{290, 14}, 200.}, {{680, 6}, 210.}, {{480, 60}, 190.}, {{84, 16}, 190.}, {{880, 26}, 190.}})
        peak(scene, top, half, evening);
    ridge(scene, {.y = 260, .height = 26, .width = 260, .crest = evening ? 0x988838u : 0x98dc50u, .foot = evening ? 0x284828u : 0x289038u,
                  .fade = 280, .roughness = 0});
    clipped(plate(0, 280, sceneWidth, 300),
            turf({.horizon = 250, .bottom = sceneHeight, .light = evening ? 0xffd070u : 0xe8ff90u, .shade = evening ? 0x182c20u : 0x0c5c30u}))(scene);
    Figure meadow(scene);
    // A fixed seed puts the flowers in the same places at every drawing, by day and in the
    // evening.
    SeededRandom random(7);
    for (const auto& [foot, high] : {std::pair{Point{72, 276}, 130.}, {{8, 262}, 150.}, {{896, 270}, 120.}, {{950, 330}, 190.}}) fir(meadow, foot, high);
    chalet(meadow, {26, 350}, evening);
    for (int i = 0; i < 60; i++) {
        const double x = random.between(0, 140);
        // Odd numbers go to the left edge and even ones to the right, at most 140 inwards, which
        // keeps the middle free. The y grows with the number, from 350 to about 503, so nearer
        // flowers cover those behind.
        const Point at{i % 2 ? x : 960 - x, 350 + i * 2.6};
        i % 3 == 0 ? woollyStar(meadow, at, 13) : i % 3 == 1 ? gentian(meadow, at, -1.4, 15) : blossom(meadow, at, 8, i % 4 < 2 ? 0xff5a4c : 0xffe040);
    }
    cowAtFence(meadow, {918, 424});
    meadow.stamp(placed([](cairo_t* c) { drawnSymbol(c, marmot).put(c); }, {-1, 362}, .64));
    // Only the meadow is tinted, because sky, peaks, ridge and turf already chose their evening
    // colours. It has to happen before the meadow is placed on the scene.
    if (evening) tint(meadow.canvas, filled({0x701c30, .25}));
    place(scene, meadow.canvas, 2);
    grade(scene, .14, 1.06, .08);
    scene.put(under);
}

}  // namespace art::slot_helvarine

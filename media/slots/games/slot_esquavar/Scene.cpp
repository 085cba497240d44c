// The background of the reels: steps beside a misty waterfall and, in free games, among glow-worms.
#include "media/paint/Noise.h"
#include "media/parts/Cheering.h"
#include "media/parts/Gems.h"
#include "media/parts/Plants.h"
#include "media/parts/Rock.h"
#include "media/parts/Scales.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"
#include "media/parts/Water.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_esquavar/Symbols.h"

namespace art::slot_esquavar {

// Strands of water of every width, which break into spray at their foot.
static void waterfall(Layer& scene, bool night) {
    constexpr double left = 880, right = 972, top = -10, foot = 500;
    const Colour deep = night ? 0x185878 : 0x48a8c0, pale = night ? 0x78c8e0 : 0xe8fcff;
    // The water gets a layer of its own so that the blur below softens it and not the sky and
    // leaves already in the scene.
    Layer water = scene.blank();
    painted(plate(left, top, right - left, foot - top), along({left, 0}, {right, 0}, {{0, alpha(deep, .5)}, {.4, alpha(mix(deep, pale, .6), .95)},
                                                                                      {1, deep}}))(water);
    // The fixed seed draws the same strands each time, so the fall looks alike whenever the scene
    // is painted again.
    SeededRandom random(8);
    for (int i = 0; i < 240; i++) {
        // A strand may start at 440 and be 130 long, so some end at 570, 70 below the foot; the
        // vapour painted afterwards round 492 veils the foot.
        const double x = random.between(left, right), y = random.between(top - 20, foot - 60), length = random.between(30, 130), sway = random.between(-4, 4);
        painted(strand({{x, y}, {x + sway, y + length / 2}, {x + sway * 1.6, y + length}}, .4, random.between(.8, 4.6)),
                alpha(mix(deep, pale, random.between(0, 1)), random.between(.25, .85)))(water);
    }
    blur(water, .7);
    water.put(scene);
    vapour(scene, {.middle = {926, foot - 8}, .halfWidth = 86, .halfHeight = 44, .lit = pale, .shaded = mix(deep, pale, .4), .strength = .8});
}

// A carved king under his crown of feathers; his eyes are jade.
static void stoneKing(Figure& ruin, Point chin, bool night) {
    // Shapes of the king are given from his chin, with y negative upwards, and moved by this.
    // Helpers that take points, not shapes, need chin added by hand.
    const auto placed = [&](const Shape& shape) { return moved(shape, chin); };
    const Paint stone = along(chin - Point{34, 90}, chin + Point{34, 0}, {0xfff0c0, 0xd8b078, 0x946848});
    // The outer tips are lower, from -138 in the middle to -117 at i = 3. Colours alternate on
    // both sides because -3 % 2 is -1, which counts as true.
    for (int i = -3; i <= 3; i++)
        feather(ruin, {chin + Point{i * 5., -86}, chin + Point{i * 11., -138. + std::abs(i) * 7}, 8, i % 2 ? 0x0c7870 : 0xb01828, i % 2 ? 0x60f8d0 : 0xff9040});
    for (const double side : {-1., 1.}) cabochon(ruin, chin + Point{side * 31, -38}, 8, 10, 0x18c898, metal::gold);
    ruin.add(matter::stone, placed(blob("-31,-86 | 31,-86 | 32,-40 27,-8 | 16,0 -16,0 | -27,-8 -32,-40")), stone,
             brokenRock({chin.x - 34, chin.y - 90, 68, 92}, 12, .22, int(chin.y)));
    ruin.add(matter::forged(metal::gold, 2), placed(blob("-34,-92 | 34,-92 | 32,-76 0,-70 -32,-76 |")));
    for (const double x : {-20., 0., 20.}) cabochon(ruin, chin + Point{x, -83 + (x == 0 ? 2. : 0)}, 4.6, 4.6, x == 0 ? 0xf02840 : 0x18b8e0, metal::gold);
    for (const double side : {-1., 1.}) {
        ruin.add(matter::stone, placed(strand({{side * 4, -60}, {side * 14, -66}, {side * 27, -60}}, 7, 5)), 0xf0d8a0);
        ruin.mark(placed(oval({side * 14.5, -50}, 10.5, 8)), 0x4c2c1c);
        ruin.add(matter::gem, placed(disc({side * 14.5, -50}, 6.6)), night ? 0xc8ff60 : 0x30e8a0, painted(placed(disc({side * 13.5, -49.5}, 2.8)), 0x083c2c));
        ruin.mark(drawn(placed(curve({{side * 20, -34}, {side * 26, -28}, {side * 22, -20}})), 0xc83820, 3.4));
    }
    ruin.add(matter::stone, placed(blob("-4,-58 | 4,-58 | 6,-40 12,-30 0,-26 -12,-30 -6,-40")), 0xf0d0a0);
    ruin.add(matter::stone, placed(blob("-21,-21 0,-18 21,-21 16,-7 0,-3 -16,-7")), 0xa85838,
             painted(placed(blob("-16,-18 0,-15 16,-18 12,-10 0,-7 -12,-10")), 0x5c1c18));
    // Three teeth, at -10, -3 and 4: 6 wide with gaps of 1, they fill the mouth from -10 to 10.
    for (double x = -10; x < 10; x += 7) ruin.add(matter::porcelain, placed(plate(x, -17, 6, 6, 1.4)), 0xfff8e0);
}

void scene(cairo_t* under, bool night) {
    // Everything is built up on this layer and reaches under only with the last call.
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, night ? Tones{0x041028, 0x0c3848, 0x041820} : Tones{0xb0f0d8, 0x48a880, 0x145838},
        {{480, 0}, night ? 0x40a0c0u : 0xffffd8u, .7}, {.colour = white});
    SeededRandom random(2);
    for (double x = 0; x < 1000; x += 80)
        foliage(scene, random, {x, random.between(30, 110)}, 80, 70, 240, 12, night ? 0x041820 : 0x0c5030, night ? 0x185858 : 0x78d060, {480, -100});
    waterfall(scene, night);
    Figure ruin(scene);
    // From the bottom up, so each step covers the back of the one below. A riser ends at y + 44, 2
    // past the next tread's start at y + 42, which leaves no gap.
    for (int step = 10; step >= 0; step--) {
        const double y = 118 + step * 42., right = 50 + step * 6.;
        const Area tread{-10, y, right + 10, 15}, riser{-10, y + 14, right + 4, 30};
        ruin.add(matter::stone, plate(riser), down(riser.y, riser.y + 30, {0xa8ac8c, 0x5c6c50}), brokenRock(riser, 14, .35, step));
        ruin.add(matter::stone, plate(tread, 2), 0xd8d8b0, spots(12, {0, y}, {right, y + 8}, 2, 6, {0x489030, .8}, step));
    }
    for (const double y : {258., 412.}) stoneKing(ruin, {41, y}, night);
    // Rocks in the fall, and its spray.
    for (const auto& [at, size] : {std::pair{Point{896, 500}, 40.}, {{944, 470}, 46.}, {{968, 330}, 26.}}) {
        const Shape rock = moved(scaled(blob("-1,.7 | -.8,-.2 -.3,-.7 .3,-.6 .9,-.1 1,.7 |"), {0, 0}, size, size), at);
        ruin.add(matter::stone, rock, down(at.y - size, at.y + size, {0xc8d0c0, 0x587068}), brokenRock({at.x - size, at.y - size, 2 * size, 2 * size}, 13, .3,
                                                                                                       int(size)));
    }
    foam(ruin, "872,520 900,508 930,514 964,504", 11, 3);
    for (const Line& liana : {Line("14,-10 24,70 10,150"), Line("946,-10 934,80 950,190"), Line("330,-10 340,30 326,80"), Line("630,-10 620,30 634,80")})
        sprig(ruin, liana, 30, summerGreen);
    for (const double x : {0., 960.}) {
        // The leaves fan from -.2 to -2.96 radians, just short of a half turn above the ground.
        for (int i = 0; i < 7; i++) greenLeaf(ruin, {x, 510}, polar({x, 510}, -.2 - i * .46, 110), 15, summerGreen, 8);
        // x doubles as the turn, 0 or 960 radians, so the two flowers stand differently.
        hibiscusFlower(ruin, {x == 0 ? 30. : 930., 456}, 22, x);
    }
    ruin.add(matter::wood, strand("816,254 850,232 884,222 926,220", 11, 4), 0x805028);
    for (const Point tip : Line("858,206 880,240 876,204")) greenLeaf(ruin, {864, 227}, tip, 6, summerGreen);
    // The scene is a still picture, so the macaw is held at phase 0.
    pasted(ruin, {150, 134}, {914, 196}, -.5, [](Figure& guest) { macaw(guest, 0); });
    // Only the ruin is tinted. Sky, foliage and water have chosen night colours already and would
    // turn too dark; the tint must therefore come before place joins them.
    if (night) tint(ruin.canvas, filled({0x041838, .6}));
    place(scene, ruin.canvas, 3);
    night ? motes(scene, 220, {0, 0}, {960, 520}, {0xd8ff60, 0x60ffc8}, 7) : mist(scene, 400, 520, 0xe8fff4, .35);
    grade(scene, .14, 1.2, .08);
    // Painted after the tint and the grading, so the jaguar keeps its own colours by day and by
    // night.
    placed(cheering(roaringJaguar, 0x201004), {854, 330}, .5)(scene);
    scene.put(under);
}

}  // namespace art::slot_esquavar

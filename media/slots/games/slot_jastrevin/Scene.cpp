// The background of the reels: drifting ice floes by day and, in free games, under northern lights.
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_jastrevin/Symbols.h"

namespace art::slot_jastrevin {

// Each pixel measures its height above a wavy hem, positive upwards because y grows downwards. The
// light sets in around the hem and has faded out 190 above it, turning from green to violet on the
// way. The noise depends on x alone, which makes the streaks upright.
static void northernLights(Layer& scene) {
    Layer veil = scene.blank();
    perPixel(veil, [](double x, double y) {
        const double above = 120 + 70 * std::sin(x / 110) + 30 * std::sin(x / 47) - y;
        const double glow = smooth(-14, 6, above) * smooth(190, 0, above) * (.45 + .55 * noise(x / 9, 0));
        return alpha(mix(0x40ffa0, 0xc060ff, smooth(10, 130, above)), glow);
    });
    veil.put(scene);
}

using Placer = std::function<Shape(const Shape&)>;

// An iceberg: one side in the sun, one in the shade, and a crack between them.
static void berg(Figure& ice, const Placer& placed) {
    ice.add(matter::lacquer(4), placed(blob("-20,300 | -20,140 | -4,112 14,128 | 30,104 48,120 | 60,170 84,200 | 96,250 118,300 |")),
            along({0, 110}, {90, 300}, {0xffffff, 0xc8f0ff, 0x58a8e0}));
    ice.mark(placed(facet("30,106 48,120 60,170 84,200 96,250 118,300 40,300 52,236 34,190")), {0x2870c8, .55});
    ice.mark(placed(facet("-4,114 14,128 8,190 20,240 6,300 -20,300 -20,220")), {0xffffff, .5});
    ice.mark(drawn(placed(curve("30,106 | 34,190 | 52,236 | 40,300")), {0xe8fcff, .9}, 2.4));
    // Five ripples below the berg, each 5 lower and 9 narrower: half-widths go from 52 at y 306 to
    // 16 at y 326.
    for (int i = 0; i < 5; i++) ice.mark(placed(oval({40 + 7 * std::sin(i * 2.), 306. + i * 5}, 52. - i * 9, 1.8)), {0xd8f8ff, .6});
}

// A floe: snow above, thick turquoise ice beneath, and its light in the water.
static void floe(Figure& ice, const Placer& placed, Point at, double half) {
    // Shapes are written for a floe reaching from -1 to 1. They are scaled about the origin first,
    // then moved, and mirrored last, because the position is given for the left side.
    const auto on = [&](const Shape& shape) { return placed(moved(scaled(shape, {0, 0}, half, half), at)); };
    ice.smudge(on(oval({0, .46}, 1.05, .2)), {0x60f0f0, .5}, 5);
    // The gradient is in scene units and not passed through placed; being vertical, it suits both
    // sides.
    ice.add(matter::gem, on(blob("-1,0 | -.5,-.12 .5,-.12 1,0 | .94,.26 .7,.38 .4,.34 .1,.44 -.3,.36 -.7,.4 -.94,.24 |")),
            down(at.y, at.y + half * .44, {0x88fff4, 0x18a8d0, 0x0c68b0}));
    ice.add(matter::petal, on(blob("-1.02,.02 -.8,-.2 -.3,-.26 .3,-.24 .82,-.2 1.02,.02 .7,.1 .3,.05 -.2,.13 -.7,.06")),
            down(at.y - half * .26, at.y + half * .1, {0xffffff, 0xd0ecff}));
}

// The white bear stands on his floe and waves to the player.
static void bearOnFloe(cairo_t* c) {
    // The fixed phase holds the bear in one pose, as the background is a still picture.
    Figure bear(c, Area{-10, -10, 170, 420});
    whiteBear(bear, .25);
    bear.outline({0x142040, .9}, 2);
    bear.canvas.put(c);
}

void scene(cairo_t* under, bool night) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, night ? Tones{0x040828, 0x0c2858, 0x186878} : Tones{0x2c98f8, 0xa8e8ff, 0xffe0f0},
        {{340, 40}, night ? 0x2080a0u : 0xfffff0u, .6}, {.colour = white, .amount = night ? 0 : .3, .lowest = 240});
    // The comma keeps both calls under the if, with the stars first so that the lights lie over
    // them.
    if (night) stars(scene, 200, 280), northernLights(scene);
    sea(scene, {290, 570, night ? 0x186878u : 0x98f0ffu, night ? 0x041838u : 0x1c88e0u, {340, 40}, night ? 0x60ffb0u : 0xffffffu});
    // Ice and animals gather on a canvas of their own, so the night tint below colours them and
    // leaves sky and sea alone.
    Figure ice(scene);
    for (const double side : {0., 1.}) {
        // Mirroring about x 480 takes a floe at 24 to 936.
        const auto placed = [&](const Shape& shape) { return side > 0 ? mirrored(shape, 480) : shape; };
        berg(ice, placed);
        floe(ice, placed, {24, 330}, 46);
        floe(ice, placed, {34, 444}, 74);
    }
    // Stamped after the loop, so the animals stand on top of the floes and are not mirrored.
    ice.stamp(placed(bearOnFloe, {5, 278}, .4));
    ice.stamp(placed([](cairo_t* c) { drawnSymbol(c, penguin).put(c); }, {884, 356}, .62));
    if (night) tint(ice.canvas, filled({0x107080, .45}));
    place(scene, ice.canvas, 3);
    motes(scene, 90, {0, 0}, {960, 520}, {white}, 3.4);
    grade(scene, .12, 1.06, .08);
    scene.put(under);
}

}  // namespace art::slot_jastrevin

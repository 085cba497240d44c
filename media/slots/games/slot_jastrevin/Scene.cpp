// Drifting floes by day and, in free games, under the northern lights.
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_jastrevin/Symbols.h"

namespace art::slot_jastrevin {

static void northernLights(Layer& scene) {
    Layer veil = scene.blank();
    perPixel(veil, [](double x, double y) {
        const double above = 120 + 70 * std::sin(x / 110) + 30 * std::sin(x / 47) - y;
        const double glow = smooth(-14, 6, above) * smooth(190, 0, above) * (.45 + .55 * noise(x / 9, 0));
        return alpha(mix(0x40ffa0, 0xc060ff, smooth(10, 130, above)), glow);
    });
    veil.put(scene);
}

void scene(cairo_t* under, bool night) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, night ? Tones{0x040828, 0x0c2858, 0x186878} : Tones{0x3890e0, 0xb8e8ff, 0xffe8e0},
        {{340, 40}, night ? 0x2080a0u : 0xfffff0u, .6}, {.colour = white, .amount = night ? 0 : .3, .lowest = 240});
    if (night) stars(scene, 200, 280), northernLights(scene);
    sea(scene, {290, 570, night ? 0x186878u : 0x68c0e8u, night ? 0x041838u : 0x0c4890u, {340, 40}, night ? 0x60ffb0u : 0xffffffu});
    Figure ice(scene);
    for (const double side : {0., 1.}) {
        const auto put = [&](const Shape& shape) { return side > 0 ? mirrored(moved(shape, {-8, 16}), 480) : shape; };
        ice.add(matter::lacquer(3), put(facet("-10,310 -10,190 12,150 26,184 44,128 70,196 96,220 130,310")),
                down(130, 310, {0xffffff, 0x88d0f0}),
                painted(put(together({facet("44,128 40,220 64,310 130,310 96,220 70,196"), facet("12,150 8,240 22,310 30,230 26,184")})), {0x3880d0, .4}));
        for (const Point at : Line("20,344 62,380 10,420 50,470")) {
            const Shape floe = put(moved(scaled(facet("-1,0 -.6,-.24 .4,-.28 1,-.04 .7,.22 -.5,.26"), {0, 0}, at.y / 9, at.y / 9), at));
            ice.add(matter::lacquer(2), moved(floe, {0, 7}), 0x58b0e0);
            ice.add(matter::lacquer(2), floe, 0xf4fcff);
        }
    }
    if (night) tint(ice.canvas, filled({0x107080, .45}));
    place(scene, ice.canvas, 3);
    motes(scene, 90, {0, 0}, {960, 520}, {white}, 3.4);
    grade(scene, .12, 1.06, .2);
    scene.put(under);
}

}  // namespace art::slot_jastrevin

/*
 * Paints a cloth as a round glow of light and roughens it with threads. `felt` fills a layer with
 * the glow, `weave` multiplies each pixel by the brightness that `threads` works out for it, and
 * only then is the layer put on the canvas. `weave` also works alone on a finished print.
 */
#include "media/tables/Felt.h"

#include "media/paint/Noise.h"

namespace art {

// Fine fibres, blurred fibres and wide clouds. The values lie around 1.
static Plane threads(const Layer& cloth) {
    Plane fibres(cloth.columns(), cloth.rows());
    std::uint32_t chance = 7;
    for (float& value : fibres.values) {
        // Starts from a fixed number and wraps on overflow, so a cloth of the same size gets the
        // same fibres each time.
        chance = chance * 1664525 + 1013904223;
        value = float(chance >> 8) / 16777216.f - .5f;
    }
    Plane result = fibres;
    blur(result, .7 * cloth.scale());
    const double cloud = 60 * cloth.scale();
    for (int y = 0; y < result.rows; y++)
        for (int x = 0; x < result.columns; x++) {
            const float wide = float(fractalNoise(x / cloud, y / cloud, 3, 5) - .5);
            result.row(y)[x] = 1 + result.row(y)[x] * .85f + fibres.row(y)[x] * .07f + wide * .14f;
        }
    return result;
}

void weave(Layer& print) {
    const Plane brightness = threads(print);
    for (int y = 0; y < brightness.rows; y++) {
        std::uint32_t* pixels = print.row(y);
        for (int x = 0; x < brightness.columns; x++) {
            // Colours are stored multiplied by their opacity and mustn't exceed it. With an
            // opacity of 128, a channel of 120 brightened by 1.1 is held at 128, and empty pixels
            // stay empty.
            const float by = brightness.row(y)[x], most = float(pixels[x] >> 24);
            auto channel = [&](int shift) {
                return std::uint32_t(std::clamp(float(pixels[x] >> shift & 255) * by, 0.f, most)) << shift;
            };
            pixels[x] = (pixels[x] & 0xff000000) | channel(16) | channel(8) | channel(0);
        }
    }
    print.changed();
}

void felt(cairo_t* c, const Area& a, Colour light, Colour dark) {
    Layer cloth(c, a);
    const Point lamp{a.x + a.w * .56, a.y + a.h * .34}, middle{a.x + a.w / 2, a.y + a.h * .45};
    filled(around(lamp, middle, a.w * .68, {{0, light}, {.55, mix(light, dark, .6)}, {1, dark}}))(cloth);
    weave(cloth);
    cloth.put(c);
}

}  // namespace art

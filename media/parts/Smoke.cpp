/*
 * Paints clouds pixel by pixel from fractal noise. Both functions open a layer over the part of
 * the scene they need, work out a colour for each pixel and put the layer back on the scene. The
 * noise serves twice: its value tells how thick the cloud is, and its rise from a point a little
 * up and to the left tells how much of the `lit` colour shows.
 */
#include "media/parts/Smoke.h"

#include "media/paint/Noise.h"

namespace art {

void plume(Layer& scene, const Plume& p) {
    const double reach = p.width + std::abs(p.drift), billow = p.width * .42;
    Layer smoke(scene, Area{p.foot.x - reach, p.foot.y - p.height, 2 * reach, p.height + p.width * .1});
    const auto thickness = [&](double x, double y) { return fractalNoise(x / billow, y / billow, 5, p.seed); };
    perPixel(smoke, [&](double x, double y) {
        // The wind grows with the square of the height, so the plume leaves its foot upright and
        // bends more and more: half way up it has moved by a quarter of `drift`.
        const double rise = (p.foot.y - y) / p.height, wind = p.drift * rise * rise;
        const double sway = p.width * .5 * rise * (fractalNoise(y / (p.height * .3), 3, 2, p.seed) - .5);
        // Half the width grows from .06 to .5 of `width`. The layer reaches a little below the
        // foot, where `rise` is negative, and `std::pow` would give NaN for it without the `max`.
        const double half = p.width * (.06 + .44 * std::pow(std::max(0., rise), .8));
        const double off = std::abs(x - p.foot.x - wind - sway) / half;
        // Curls break off at the sides, and smoke gets thinner higher up.
        const double thick = thickness(x, y), body = smooth(.1, .5, thick * 1.3 - .55 * off * off - .22 * rise);
        if (body <= 0) return Colour{0, 0, 0, 0};
        const double facing = .5 + 3.2 * (thick - thickness(x - billow * .16, y - billow * .2));
        return alpha(mix(p.shaded, p.lit, std::clamp(facing, 0., 1.)),
                     p.strength * body * smooth(0, .05, rise) * smooth(1, .45, rise));
    });
    smoke.put(scene);
}

void vapour(Layer& scene, const Vapour& v) {
    Layer bank(scene, Area{v.middle.x, v.middle.y, 0, 0}.grown(std::max(v.halfWidth, v.halfHeight)));
    const double billow = .5 * std::sqrt(v.halfWidth * v.halfHeight);
    const auto thickness = [&](double x, double y) { return fractalNoise(x / billow, y / billow, 5, v.seed); };
    perPixel(bank, [&](double x, double y) {
        const double off = std::hypot((x - v.middle.x) / v.halfWidth, (y - v.middle.y) / v.halfHeight);
        if (off >= 1) return Colour{0, 0, 0, 0};
        // `off` is 0 in the middle and 1 on the ellipse. The second factor thins the bank towards
        // that edge, so the early return above leaves no visible line.
        const double thick = thickness(x, y), body = smooth(.05, .6, 1.25 * thick - .85 * off * off + .1) * smooth(1, .7, off);
        const double facing = .6 + 2.6 * (thick - thickness(x - billow * .16, y - billow * .2));
        return alpha(mix(v.shaded, v.lit, std::clamp(facing, 0., 1.)), v.strength * body);
    });
    bank.put(scene);
}

}  // namespace art

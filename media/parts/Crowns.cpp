/*
 * Models a crown as a turned metal band with spikes, a pearl on each spike and jewels between
 * them. Everything stands on the brim's joint and is placed by angle, distance and height, with
 * angle 0 at the front.
 */
#include "media/parts/Crowns.h"

namespace art {

void crown(Sculpture& sculpture, const Crown& crown) {
    constexpr Colour gold = 0xffc428;
    const double r = crown.radius, h = crown.height, step = 2 * pi / crown.points;
    const auto on = [&](double angle, double far, double up) { return Vec{std::sin(angle) * far, -up, std::cos(angle) * far}; };
    Mass& band = sculpture.mass(finish::metal, r * .05).on(crown.brim);
    band.turnery(facet({{r * .88, 0}, {r, 0}, {r * 1.06, -h * .46}, {r * .95, -h * .46}}), {}, gold);
    for (int i = 0; i < crown.points; i++) {
        const double angle = (i + .5) * step;
        band.limb(on(angle, r, h * .4), r * step * .27, on(angle, r * 1.16, h * .9), r * .05, gold);
        sculpture.mass(finish::lacquer).on(crown.brim).ball(on(angle, r * 1.18, h), r * .12, crown.pearl);
        // Jewels sit half a step past their spikes. With 8 points the last is at 337.5 + 22.5 =
        // 360 degrees, in the middle of the front, and has the crown's own jewel colour because 7
        // is odd.
        sculpture.mass({.gloss = 1.2, .focus = 90, .flesh = .4, .glow = .2}).on(crown.brim)
            .ball(on(angle + step / 2, r * 1.02, h * .23), {r * .14, h * .13, r * .14}, i % 2 ? crown.jewel : Colour(0x18b8f0));
    }
}

}  // namespace art

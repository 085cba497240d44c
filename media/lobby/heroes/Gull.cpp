/*
 * Sculpts a gull from one set of measures, written for a span of 100 and a bird that faces left,
 * then scales and mirrors them to suit the caller. Body, wings and beak share one joint that
 * carries the place and the lean.
 */
#include "media/lobby/heroes/critters.h"
#include "media/parts/Eyeballs.h"

namespace art::greeter {

// Drawn to the left; a span below 0 mirrors it.
void gull(Figure& p, Point breast, double span, double lean) {
    constexpr Colour snow = 0xfcfdff, grey = 0x9ab0d0, ink = 0x2c3454;
    const double u = std::abs(span) / 100, way = span > 0 ? 1 : -1;
    // A span of -50 gives u .5 and way -1, so (-20, -5, 3) becomes (10, -2.5, 1.5).
    const auto at = [=](double x, double y, double z) { return Vec{x * way, y, z} * u; };
    const Joint flight({breast.x, breast.y, 0}, {.tilt = lean});
    Sculpture bird;
    Mass& down = bird.mass(finish::silk, 4 * u).on(flight);
    down.limb(at(-8, 0, 0), 10 * u, at(20, 6, 0), 5 * u, snow).ball(at(-20, -5, 3), 10.5 * u, snow).limb(at(18, 6, 0), 5 * u, at(36, 9, 0), 3 * u, snow);
    for (const double side : {-1., 1.}) {
        Mass& wing = bird.mass(finish::silk, 2 * u).on(flight);
        const Vec tip = side < 0 ? at(-36, -44, 12) : at(54, -26, -12);
        const Vec wrist = side < 0 ? at(-14, -34, 10) : at(26, -32, -8);
        wing.chain({{at(2, -4, side * -4), 7 * u}, {wrist, 6.5 * u}, {tip, 1.6 * u}}, grey).chain({{at(10, -2, side * -4), 5 * u}, {wrist + at(6, 7, 0), 5 * u}, {tip + at(2, 4, 0), 1.2 * u}}, snow);
        // way enters twice, here and inside at, and cancels out, so the dye's width stays positive
        // in a mirrored bird.
        wing.dye(tip, at(1, 0, 0) * (way * 15) + Vec{0, 14, 20} * u, ink, .3);
    }
    bird.mass(finish::horn, u).on(flight).limb(at(-29, -3, 5), 3.6 * u, at(-41, 0, 6), 1.2 * u, 0xff9a14);
    const Joint skull = flight.at(at(-20, -5, 3), {.turn = way * -.5});
    eyes(bird, down, skull, {.at = Vec{5, -2, 7} * u, .radius = 4.4 * u, .iris = 0x2a2030, .lid = snow, .open = 1, .lower = .95, .size = .85});
    bird.put(p);
}

}  // namespace art::greeter

/*
 * Draws one person from behind, with the look worked out from the number `who` through remainders,
 * so the same number gives the same person. Arms come first, then body, neck, head, hair and hat,
 * each covering the joint of the one before.
 */
#include "media/lobby/places/Crowd.h"

#include "media/paint/Figure.h"

namespace art {

void guest(cairo_t* c, const Guest& guest, Colour dusk, Colour light) {
    constexpr Hue silks[] = {hue::pink, hue::teal, hue::amber, hue::violet, hue::green, hue::red, hue::blue};
    constexpr Colour skins[] = {0xe8b088, 0xa86a40, 0xd89868, 0x7a4a2c}, hairs[] = {0x4a2418, 0xa86a2c, 0x241820, 0x8a3820, 0x8a8498};
    const auto& [head, size, who, cheers] = guest;
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(head + Point{x, y} * size, sharp); };
    // Cloth, skin and hair repeat together only after 7 * 4 * 5 = 140 people. `who` must not be
    // negative, or the remainders would index before the arrays.
    const Colour silk = mix(silks[who % 7].body, dusk, .6), skin = mix(skins[who % 4], dusk, .3), hair = mix(hairs[who * 3 % 5], dusk, .45);
    // The people are lit from behind, so each part has a light line along its upper edge.
    const auto part = [&](const Shape& shape, Colour colour) {
        // Fills the shape with the light colour, then paints the same shape .2 of a head size
        // lower, clipped to the original. What stays uncovered is the lit edge.
        painted(shape, mix(colour, light, .75))(c);
        clipped(shape, painted(moved(shape, Point{0, .2} * size), colour))(c);
    };
    const bool woman = who % 2;
    for (const double side : {-1., 1.}) {
        // Person 3 raises both arms, person 4 only the right one and person 5 only the left one.
        if (!cheers || (who + int(side)) % 3 == 0) continue;
        const double sway = .3 * std::sin(who * 1.7 + side);
        const LinePoint elbow = at(side * 2.7, .9 + sway), wrist = at(side * (1.9 + sway), -1.9 - sway);
        part(strand({at(side * 1.6, 2.9), elbow, wrist}, size * 1.05, size * .56), who % 3 ? silk : skin);
        part(oval(at(side * (1.84 + sway), -2.5 - sway), size * .42, size * .62, side * .2), skin);
    }
    part(blob({at(-.5, 1), at(-.7, 1.7), at(-1.9, 2.2), at(-2.2, 3.2), at(-1.8, 5.4), at(-1.9, 9, true), at(1.9, 9, true), at(1.8, 5.4), at(2.2, 3.2),
               at(1.9, 2.2), at(.7, 1.7), at(.5, 1)}), silk);
    painted(strand({at(0, .8), at(0, 2)}, size * 1.05, size * 1.2), skin)(c);
    part(oval(head, size, size * 1.26), hair);
    if (woman && who % 3) part(blob({at(-1, -.4), at(0, -1.2), at(1, -.4), at(1.2, 1.6), at(.7, 2.7), at(-.7, 2.7), at(-1.2, 1.6)}), hair);
    if (woman && who % 3 == 0) part(disc(at(0, -1.5), size * .55), hair);
    // Only even numbers pass this test, so a hat never meets the long hair or the bun. Its silk is
    // three places on, so it differs from the clothes.
    if (who % 6 == 2) {
        part(oval(at(0, -.62), size * 1.7, size * .34), silks[(who + 3) % 7].deep);
        part(blob({at(-.92, -.66, true), at(-.8, -1.7), at(.8, -1.7), at(.92, -.66, true)}), silks[(who + 3) % 7].deep);
    }
}

}  // namespace art

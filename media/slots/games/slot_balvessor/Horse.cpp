// The lord's war horse, in red and gold.
#include "media/parts/Cheering.h"
#include "media/parts/GrazerHead.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_balvessor/Symbols.h"

namespace art::slot_balvessor {

// Head, neck, forelegs and collar share these colours, so the symbol and the cheering horse match.
static constexpr Colour coat = 0x6870b8, red = 0xf03020, gold = 0xffc838;

// It looks left; its chest is below the head, to the right.
static void horse(Sculpture& sculpture, const Joint& head, double u, double phase, double laugh) {
    // Positions are given in units of the head's size, and radii are multiplied by `u` as well.
    // One drawing thus serves the symbol at 30 and the cheering figure at 47.
    const auto at = [&](double x, double y, double z) { return Vec{x, y, z} * u; };
    Mass& hide = grazerHead(sculpture, {.joint = head, .size = u, .coat = coat, .muzzle = 0x8c90c8, .within = 0xf0a0b8, .length = 1.24, .broad = .92, .ear = .86, .prick = .86, .iris = 0x9c5010, .closed = moment(phase, .5, .2), .laugh = laugh});
    // The neck is chained onto the mass that `grazerHead` returns, so that head and neck blend
    // into one hide and the straps' pattern can colour it. It runs back and down, and thickens
    // from .74 to .98.
    hide.blend(.3 * u).chain({{at(0, .1, -.4), .74 * u}, {at(.3, .9, -1.1), .74 * u}, {at(.4, 1.9, -1.4), .98 * u}}, coat).dye(at(0, .2, .8), at(.17, 1, .8), white, .2);
    Mass& mane = sculpture.mass(finish::fur, .03 * u).on(head);
    // Eight locks follow the neck from y = -.84 to .96. The wind moves the middle and tip of a
    // lock, never its root, so the mane stays attached; odd locks end .2 lower.
    for (int i = 0; i < 8; i++) {
        const double t = i / 7., blow = .16 * swing(phase, 2);
        const Vec root = at(.06 + .5 * t, -.84 + 1.8 * t, -.1 - 1.2 * t);
        mane.chain({{root, .24 * u}, {root + at(.42, -.34 + blow, -.1), .19 * u}, {root + at(.9, -.3 + blow + i % 2 * .2, -.1), .03 * u}}, i % 2 ? 0xffffff : 0xb8c4f0);
    }
    mane.chain({{at(0, -.8, .3), .18 * u}, {at(-.1, -.5, .74), .16 * u}, {at(-.16, -.2, .84), .03 * u}}, white);
    // Straps lie on the hide; a gold disc where they cross.
    hide.pattern([u](Vec p, Colour before) {
        // Dividing by `u` makes the straps scale with the head. Two bands cross the face, and the
        // absolute value of x gives both cheeks a strap. Elsewhere `before` is returned, which
        // keeps the coat and its white patch.
        const double y = p.y / u, z = p.z / u;
        return z > -.3 && (std::abs(y - .62) < .08 || std::abs(y + .46 + z * .1) < .08 || (std::abs(std::abs(p.x / u) - .6) < .06 && y > -.4 && y < .62 && z < .9)) ? red : before;
    });
    // The discs repeat the heights of the two bands, so they must move along with them.
    sculpture.mass(finish::metal, 0).on(head).ball(hide.front({0, -.48 * u}), at(.15, .15, .1), gold).ball(hide.front({0, .62 * u}), at(.12, .12, .08), gold);
}

// Ten tufts form half a ring from left to right. In the middle it hangs .36 of `half` lower and
// stands .9 of it further forward than at the ends.
static void collar(Sculpture& sculpture, Vec middle, double half, double size) {
    Mass& silk = sculpture.mass(finish::silk, 2 * size);
    Mass& bells = sculpture.mass(finish::metal, 0);
    for (int i = 0; i <= 9; i++) {
        const double angle = pi * i / 9;
        const Vec place = middle + Vec{-std::cos(angle) * half, std::sin(angle) * half * .36, std::sin(angle) * half * .9};
        silk.ball(place, 6.4 * size, red).limb(place, 4 * size, place + Vec{0, 17 * size, 2}, 5 * size, i % 2 ? 0xff8828 : gold);
        bells.ball(place + Vec{0, 0, 5 * size}, 3 * size, 0xffe070);
    }
}

void warHorse(Figure& figure, double phase) {
    Sculpture sculpture;
    horse(sculpture, Joint({62, 50, 10}, {.turn = -.4, .nod = -.06 - .1 * pulse(phase, 2), .tilt = .06}), 30, phase, .4 + .4 * pulse(phase, 2));
    // The collar does not hang on the head's joint: its place is in the figure's coordinates and
    // has to be adjusted by hand if the horse moves.
    collar(sculpture, {88, 94, -14}, 30, .9);
    sculpture.put(figure);
    figure.outline({0x080414, .95});
}

void rearingUnderTheBanner(Figure& figure) {
    // The banner is drawn first, at phase 0, and so stands still behind the horse.
    zoomed(figure, {75, 67}, {236, 84}, 1.05, [](Figure& banner) { backBanner(banner, 0); });
    Sculpture sculpture;
    sculpture.mass(finish::fur, 14).ball({224, 296, -40}, {62, 74, 50}, coat);
    for (const auto& [knee, hoof] : {std::pair{Vec{150, 262, 30}, Vec{136, 304, 40}}, {{276, 252, 20}, {284, 300, 34}}}) {
        const Vec shoulder{knee.x < 200 ? 190. : 252, 272, -6};
        sculpture.mass(finish::fur, 6).chain({{shoulder, 24}, {knee, 15}, {hoof, 11}}, coat);
        sculpture.mass(finish::horn, 2).limb(hoof, 13, hoof + Vec{-2, 14, 4}, 16, 0x403850);
    }
    horse(sculpture, Joint({188, 140, 30}, {.turn = -.36, .nod = -.14, .tilt = .08}), 47, 0, 1);
    collar(sculpture, {220, 224, -8}, 50, 1.4);
    sculpture.put(figure);
}

}  // namespace art::slot_balvessor

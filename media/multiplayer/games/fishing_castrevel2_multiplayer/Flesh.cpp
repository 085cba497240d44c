/*
 * Shapes body parts that swimmers share, namely eyes, fins, rings and teeth, out of simple balls,
 * chains and limbs. Most are added to a mass the caller passes in, but the teeth get a mass of
 * their own with a harder gloss.
 */
#include "media/multiplayer/games/fishing_castrevel2_multiplayer/Flesh.h"

namespace art::fishing_castrevel2_multiplayer {

void sideEye(Sculpture& sculpture, Mass& body, const SideEye& side) {
    // Up to .6 the opening shrinks evenly, so .5 gives .46; beyond that it jumps to -.7.
    eye(sculpture, body, Joint(side.at, {.turn = .3}),
        {.at = {}, .radius = side.radius, .iris = side.iris, .lid = side.lid, .gaze = {.1, .1}, .open = side.closed > .6 ? -.7 : .92 * (1 - side.closed), .lower = .82, .stern = -side.stern, .wide = 1.04,
         .size = .78, .slit = side.slit}, 1);
    body.on({});
}

void paddle(Mass& mass, Vec root, Vec tip, double width, Colour colour) {
    const Vec way = tip - root;
    const double angle = std::atan2(way.y, way.x), far = std::hypot(way.x, way.y);
    mass.ball(between(root, tip, .38), {far * .5, width, 4}, colour, angle).ball(between(root, tip, .62) + unit(Vec{way.y, -way.x, 0}) * (width * .3), {far * .42, width * .6, 3}, colour, angle + .16);
}

void girdle(Mass& mass, Vec middle, double radius, double thickness, Colour colour) {
    std::vector<Mass::Bead> beads;
    // Nine beads from -90 to 90 degrees; the cosine keeps z at or above the middle's.
    for (int i = -4; i <= 4; i++) beads.push_back({middle + Vec{0, radius * std::sin(i * pi / 8), radius * std::cos(i * pi / 8)}, thickness});
    mass.chain(beads, colour);
}

void fangs(Sculpture& sculpture, const Mass& body, Point from, Point to, int count, double size) {
    Mass& teeth = sculpture.mass({.gloss = .6, .focus = 60, .flesh = .2, .glow = .5}, 0);
    for (int i = 0; i < count; i++) {
        // Four fangs stand at 0, 1/3, 2/3 and 1 of the way, so `count` must not be 1.
        const Point root = between(from, to, i / (count - 1.));
        const double z = body.front(root - Point{0, size * .2}).z - 2;
        teeth.limb({root.x, root.y, z}, std::abs(size) * .3, {root.x, root.y + size, z + 1}, .3, 0xfffaf0);
    }
}

}  // namespace art::fishing_castrevel2_multiplayer

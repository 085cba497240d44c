/*
 * Builds an ox's head from masses that all hang on the same joint: a long face with a brow blended
 * in, then horns, a tuft and, if asked for, a nose ring. Positions are written in half widths of
 * the head and scaled by `u`; y grows downwards.
 */
#include "media/parts/Oxen.h"

#include "media/parts/LongFace.h"

namespace art {

Mass& oxHead(Sculpture& sculpture, const Ox& ox) {
    const double u = ox.size;
    const auto at = [u](double x, double y, double z) { return Vec{x, y, z} * u; };
    Mass& coat = longFace(sculpture, {.joint = ox.joint, .size = u, .coat = ox.coat, .muzzle = ox.muzzle, .iris = ox.iris, .face = 1.02, .broad = 1.22, .ear = .92, .fall = 1.62, .closed = ox.closed, .stern = ox.stern,
                                      .gaze = ox.gaze, .laugh = ox.laugh, .teeth = false, .fur = {.gloss = .2, .focus = 12, .fuzz = .4, .flesh = .25}});
    coat.blend(.2 * u).ball(at(0, -.72, .06), at(.72, .32, .5), ox.coat);  // the brow that carries the horns
    const bool bull = ox.horns == Horns::raised;
    Mass& horns = sculpture.mass(finish::horn, 0).on(ox.joint);
    for (const double side : {-1., 1.}) {
        const auto bead = [&](double x, double y, double z, double radius) { return Mass::Bead{at(side * x, y, z), radius * u}; };
        // The raised horns turn up and end narrower than they reach; the sweeping ones run far out
        // first, then curve back in from 2.04 to 1.66.
        horns.chain(bull ? std::vector{bead(.5, -.84, 0, .27), bead(1.2, -.98, .04, .24), bead(1.62, -1.46, .16, .16), bead(1.5, -2.06, .3, .03)}
                         : std::vector{bead(.5, -.8, 0, .28), bead(1.36, -.84, -.1, .26), bead(2.02, -1.3, -.1, .18), bead(2.04, -1.92, 0, .1), bead(1.66, -2.36, .1, .02)}, ox.horn);
        horns.dye(bull ? at(side * 1.54, -2, .3) : at(side * 1.76, -2.3, .1), at(.46, .5, .6), ox.horn * .3, .7);
    }
    Mass& tuft = sculpture.mass(finish::hair, .12 * u).on(ox.joint);
    // The middle lock, with a lean of 0, comes last and hangs lowest, to -.56 against -.41 for the
    // outer ones.
    for (const double lean : {-.5, .5, -.26, .26, 0.}) tuft.chain({{at(lean * .5, -1.02, .1), .24 * u}, {at(lean * .9, -.86, .62), .2 * u}, {at(lean * 1.1, -.56 + std::abs(lean) * .3, .86), .03 * u}}, ox.tuft);
    if (ox.ring) {
        std::vector<Mass::Bead> ring;
        // Seven beads form the lower half of a ring: from x = .26 down to y = 1.38 at i = 3, and
        // up again to -.26.
        for (int i = 0; i <= 6; i++) ring.push_back({at(.26 * std::cos(i * pi / 6), .98 + .4 * std::sin(i * pi / 6), 1.16), .075 * u});
        sculpture.mass(finish::metal, 0).on(ox.joint).chain(ring, 0xffb01c);
    }
    return coat.on(ox.joint);
}

}  // namespace art

/*
 * Models a long dragon in two independent parts that share one look. The body walks once along the
 * spine, sets the comb and collects beads for the belly and a middle line, then chains hide and
 * belly and colours them with patterns. The head sets a fan of mane behind a ready-made dragon
 * head and adds whiskers on the same joint.
 */
#include "media/parts/RiverDragon.h"

#include "media/parts/Creatures.h"
#include "media/parts/DragonHead.h"

namespace art {

void riverBody(Sculpture& sculpture, const RiverDragon& look, const std::vector<Mass::Bead>& spine, double back) {
    std::vector<Mass::Bead> belly;
    std::vector<Vec> line;
    Mass& comb = sculpture.mass(finish::horn, 0);
    for (std::size_t i = 0; i < spine.size(); ++i) {
        const auto& [at, r] = spine[i];
        // Points from the next bead to the previous one; at the ends the bead itself stands in for
        // the missing neighbour. Neighbours must therefore lie apart, and the spine must not be
        // empty.
        const Vec way = unit(spine[i ? i - 1 : 0].at - spine[std::min(i + 1, spine.size() - 1)].at), out = Vec{-way.y, way.x, 0} * back;
        // The belly bead reaches .42 + .72 = 1.14 radii away from the comb, so it shows beyond the
        // hide.
        belly.push_back({at - out * (r * .42) + Vec{0, 0, r * .32}, r * .72});
        line.push_back(at);
        comb.limb(at + out * (r * .7), r * .34, at + out * (r * 1.6) - way * (r * .6), r * .06, i % 2 ? look.flame : look.ember);
    }
    const double thick = spine[spine.size() / 3].radius;
    sculpture.mass(look.skin, 1).chain(spine, look.hide).pattern([thick, edge = look.edge](Vec p, Colour before) {
        // Rows of scales, every second one shifted by half a scale. `rim` is zero on the curved
        // edge of a scale, where the edge colour is strongest at .7; it fades out .27 of a row
        // away.
        const double size = thick * .42, row = std::floor(p.y / size), x = p.x / size + .5 * std::fmod(std::abs(row), 2);
        const double aside = (x - std::floor(x) - .5) * 2, rim = p.y / size - row - (1 - aside * aside);
        return mix(before, edge, std::clamp(.7 - std::abs(rim) * 2.6, 0., .7));
    });
    sculpture.mass(look.skin, 1).chain(belly, look.belly).pattern(ringed(std::move(line), thick * .5, thick * 2, look.fold, .6));
}

void riverHead(Sculpture& sculpture, const RiverDragon& look, const Joint& head, double size, double gape, double closed) {
    Mass& mane = sculpture.mass(finish::hair, size * .04).on(head);
    for (int i = 0; i < 11; ++i) {
        // The tufts fan from .86 pi over the top, at 1.5 pi for the sixth, to 2.14 pi. Their
        // negative depths keep them behind the face.
        const double angle = pi * (.86 + i * .128), far = i % 2 ? 1.9 : 1.6;
        const Vec way{std::cos(angle), std::sin(angle), 0};
        mane.chain({{Vec{way.x * .6, way.y * .6, -.4} * size, .32 * size}, {Vec{way.x * 1.2, way.y * 1.1, -.8} * size, .26 * size}, {Vec{way.x * far, way.y * far - .2, -1} * size, .03 * size}},
                   i % 2 ? look.flame : look.ember);
    }
    dragonHead(sculpture, {.joint = head, .size = size, .hide = look.hide, .belly = look.belly, .horn = 0xffeec0, .spikes = look.flame, .muzzle = .8, .gape = gape, .iris = 0xffb010, .eye = 1.3, .closed = closed, .stern = .1, .skin = look.skin});
    Mass& whiskers = sculpture.mass(finish::horn, 0).on(head);
    for (const double side : {-1., 1.})
        whiskers.chain({{Vec{side * .4, .1, 1.6} * size, .07 * size}, {Vec{side * 1, .5, 1.7} * size, .06 * size}, {Vec{side * 1.1, 1.2, 1.4} * size, .05 * size}, {Vec{side * 1.5, 1.5, 1.2} * size, .02 * size}},
                       look.ember);
}

}  // namespace art

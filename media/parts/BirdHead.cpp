/*
 * Sets eyes into a ball of plumage and adds a beak of two tapering horn chains, then returns the
 * plumage for further shapes.
 */
#include "media/parts/BirdHead.h"

namespace art {

Mass& birdHead(Sculpture& sculpture, const BirdHead& bird) {
    const double u = bird.size, reach = .8 + bird.bill, low = .12 + bird.hook * .5, thick = bird.thick;
    const auto at = [u](double x, double y, double z) { return Vec{x, y, z} * u; };
    const Joint& joint = bird.joint;
    Mass& plumes = sculpture.mass(bird.plumes, .3 * u).on(joint);
    plumes.ball({}, at(.94, .92, 1), bird.coat);
    // A lid without alpha, the default, takes a slightly darkened coat colour.
    const Colour lid = bird.lid.a > 0 ? bird.lid : mix(bird.coat, black, .08);
    eyes(sculpture, plumes, joint, {.at = at(.47, -.14, .6), .radius = .34 * bird.eye * u, .iris = bird.iris, .lid = lid, .gaze = bird.gaze,
                                    .open = .86 * (1 - bird.closed) - .5 * bird.closed,
                                    .lower = .74, .stern = bird.stern, .wide = 1.04, .size = .86});
    // drop moves the tip by its full amount but the root by only a fifth, so the beak opens as if
    // on a hinge. With open at 1 the halves part by .18 at the root and .9 at the tip.
    const auto half = [&](double drop, double share, Colour colour) {
        sculpture.mass(finish::horn, .05 * u).on(joint)
            .chain({{at(0, .16 + drop * .2, .72), thick * share * u}, {at(0, .16 + drop * .6 + low * .2, .72 + bird.bill * .5 * share),
                                                                       thick * share * .72 * u},
                                                              {at(0, .16 + drop + low, reach * (share < 1 ? .92 : 1)), thick * .12 * u}}, colour);
    };
    half(.1 + .7 * bird.open, .8, bird.beak * .72);
    half(-.1 * bird.open, 1, bird.beak);
    // Sets the joint again, as eyes() has worked on this mass too.
    return plumes.on(joint);
}

}  // namespace art

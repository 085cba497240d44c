/*
 * Builds a head on two joints: skull, eyes, brows and upper teeth follow the head's joint, while
 * jaw, tongue and lower teeth follow a hinge that opens by `gape`. The skull's mass is returned
 * for further shapes, so references to a mass have to stay valid while the sculpture gains others.
 * Horns are added separately on any joint.
 */
#include "media/parts/SaurianHead.h"

namespace art {

void horn(Sculpture& sculpture, const Joint& joint, Vec root, Vec tip, double width, Colour colour, Vec bend) {
    // `bend` shifts only the middle bead, so root and tip stay where the caller put them.
    sculpture.mass(finish::horn).on(joint).chain({{root, width / 2}, {between(root, tip, .5) + bend, width * .34}, {tip, width * .05}}, colour)
        .dye(root, {width, width, width}, colour * .6, 1);
}

Mass& saurianHead(Sculpture& sculpture, const SaurianHead& beast) {
    const double u = beast.size, far = beast.snout, broad = beast.broad;
    const auto at = [u](double x, double y, double z) { return Vec{x, y, z} * u; };
    const Joint& joint = beast.joint;
    // A brow without opacity, as by default, means a darker shade of the hide.
    const Colour brow = beast.brow.a > 0 ? beast.brow : beast.hide * .7;

    const Joint hinge = joint.at(at(0, .34, .1), {.nod = beast.gape});
    Mass& jaw = sculpture.mass(beast.skin, .2 * u).on(hinge);
    // `at` already scales by the head's size, but the plain radii of a limb do not pass through it
    // and need their own `u`.
    jaw.ball(at(0, .2, .2), at(.72, .34, .6), beast.under).limb(at(0, .22, .4), .4 * broad * u, at(0, .16, far * .94), .27 * broad * u, beast.under);
    jaw.blend(.04 * u).hollow(at(0, -.16, .5 + far * .5), at(.46 * broad, .28, .3 + far * .56), 0x7c0c28);
    sculpture.mass(finish::wet, 0).on(hinge).ball(at(0, .06, far * .56), at(.24 * broad, .1, far * .42), 0xf45c78);

    Mass& skull = sculpture.mass(beast.skin, .24 * u).on(joint);
    skull.ball(at(0, -.06, 0), at(.92, .74, .86), beast.hide).limb(at(0, -.04, .4), .54 * broad * u, at(0, .04, far * .96), .36 * broad * u, beast.hide);
    for (const double side : {-1., 1.}) {
        skull.blend(.1 * u).ball(at(side * .2 * broad, -.26, far + .08), at(.14, .11, .16), beast.hide);
        skull.blend(.04 * u).hollow(at(side * .23 * broad, -.3, far + .24), at(.06, .05, .1), beast.hide * .3);
    }
    // `open` runs from .8 for an open eye through .15 at half to -.5 when closed; below zero the
    // lids have passed the middle.
    eyes(sculpture, skull, joint, {.at = at(.5, -.28, .56), .radius = .27 * beast.eye * u, .iris = beast.iris, .lid = mix(beast.hide, white, .12),
                                   .open = .8 * (1 - beast.closed) - .5 * beast.closed, .lower = .66,
                                   .stern = beast.stern, .wide = 1.06, .size = .8, .slit = beast.slit});
    // The skull was handed to `eyes`, so its joint and blend are set anew before the brows.
    skull.on(joint).blend(.08 * u);
    for (const double side : {-1., 1.}) skull.limb(at(side * .22, -.5, .86), .12 * u, at(side * .84, -.66, .34), .17 * u, brow);
    if (beast.teeth <= 0) return skull;
    // A snout of 1.5 gives a count of 5, hence six upper teeth on each side. The count is also a
    // divisor, so the snout must be long enough to make it at least 1.
    const int count = int(far * 3.4);
    for (const double side : {-1., 1.})
        for (int i = 0; i <= count; i++) {  // along both jaws, the longest in front
            // The rows draw together towards the front: x falls from .44 to .18 of the breadth,
            // with the sixth power bending them in near the tip.
            const double t = double(i) / count, z = .5 + t * (far - .32), x = side * broad * (.44 - .12 * t - .14 * std::pow(t, 6)),
                    tall = beast.teeth * (.6 + .4 * std::sin(t * 5 + .6));
            const auto tooth = [&](const Joint& on, double y, double way) {
                sculpture.mass({.gloss = .6, .focus = 40, .flesh = .2, .glow = .2}).on(on)
                    .limb(at(x * (way > 0 ? 1 : .8), y, z), .085 * u, at(x * (way > 0 ? 1.02 : .86), y + way * tall, z + .03), .012 * u, 0xfffbe8);
            };
            tooth(joint, .3 - .02 * t, 1);
            // Lower teeth stand at odd places only and further in, so they pass inside the upper
            // ones; they hang on the hinge and move with the jaw.
            if (i % 2) tooth(hinge, .06, -1);
        }
    return skull;
}

}  // namespace art

/*
 * Models a grazing animal's head around a joint between the eyes, with y downwards and z towards
 * the viewer. Skull, ears and muzzle melt into one coat, from which the ears' insides, nostrils
 * and mouth are hollowed; tongue and eyes are added after that. The coat is returned for further
 * work.
 */
#include "media/parts/GrazerHead.h"

namespace art {

Mass& grazerHead(Sculpture& sculpture, const GrazerHead& beast) {
    const double u = beast.size, low = beast.length, broad = beast.broad;
    const auto at = [&](double x, double y, double z) { return Vec{x, y, z} * u; };
    Mass& coat = sculpture.mass(beast.fur, .3 * u).on(beast.joint);
    coat.ball(at(0, -.1, 0), at(.84, .78, .8), beast.coat).ball(at(0, .34, .06), at(.72, .62, .7), beast.coat);
    coat.limb(at(0, -.1, .42), .46 * u, at(0, low * .8, .68), .42 * broad * u, beast.coat);
    for (const double side : {-1., 1.}) {
        // `side` enters both the tilt and `way`, so its effect on y cancels and both ears rise
        // alike. With `prick` 0 they droop by .12 radians; with 1 they point up by 1.13.
        const double up = beast.prick, e = beast.ear, tilt = side * (.12 - 1.25 * up);
        const Vec root = at(side * (.74 - .3 * up), -.5 - .22 * up, -.08), way{side * std::cos(tilt), side * std::sin(tilt), 0};
        coat.blend(.14 * u).ball(root + way * (.5 * e * u), at(.58 * e, .24 * e, .17), beast.coat, tilt);
        coat.blend(.05 * u).hollow(root + way * (.52 * e * u) + at(0, 0, .2), at(.4 * e, .13 * e, .16), beast.within, tilt);
    }
    coat.blend(.2 * u).ball(at(0, low + .04, .74), at(.6 * broad, .36, .46), beast.muzzle);
    coat.blend(.12 * u).ball(at(0, low + .34, .6), at(.42 * broad, .22, .38), beast.muzzle);
    for (const double side : {-1., 1.})
        coat.blend(.05 * u).hollow(at(side * .3 * broad, low - .06, 1.14), at(.13, .09, .16), mix(beast.muzzle, 0x200810, .82), side * -.5);
    const double y = low + .24, half = .5 * broad, open = .3 * beast.laugh;
    // Places a point of the mouth: x in half widths of the mouth, `deep` downwards from the line
    // at `y`. At `laugh` 0 no mouth is cut.
    const auto node = [&](double x, double deep, bool sharp = false) { return Node(x * half * u, (y + deep) * u, sharp); };
    if (beast.laugh > 0) {
        coat.blend(.03 * u).hollow(blob({node(-1.1, -.12, true), node(-.5, 0), node(0, .02), node(.5, 0), node(1.1, -.12, true), node(.66, open * .7), node(0, open), node(-.66, open * .7)}),
                                   2 * u, .62 * u, 0x6a1020);
        sculpture.mass({.gloss = .6, .focus = 40, .flesh = .5, .glow = .3}, 0).on(beast.joint).ball(at(0, y + open * .92, .8), at(half * .6, .1, .2), 0xf46e80);
    }
    // The lids' opening falls from .86 to -.4 as `closed` goes from 0 to 1; half closed gives .23.
    eyes(sculpture, coat, beast.joint,
         {.at = at(.42, -.12, .62), .radius = .31 * beast.eye * u, .iris = beast.iris, .lid = mix(beast.coat, black, .15), .gaze = beast.gaze,
          .open = .86 * (1 - beast.closed) - .4 * beast.closed, .lower = .56, .stern = .04, .wide = .98, .size = .78});
    // Puts the coat back on the head's joint, so that the caller's additions are measured from
    // there.
    return coat.on(beast.joint);
}

}  // namespace art

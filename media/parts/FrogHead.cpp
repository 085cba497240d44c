/*
 * Builds a frog's head as one skin mass whose balls melt into each other, then sets mouth and eyes
 * on the same joint.
 */
#include "media/parts/FrogHead.h"

#include "media/parts/Creatures.h"

namespace art {

void frogHead(Sculpture& sculpture, const FrogHead& frog) {
    const double u = frog.size;
    Mass& skin = sculpture.mass(finish::slime, .16 * u).on(frog.joint);
    skin.ball({}, Vec{1, .62, .8} * u, frog.skin).blend(.1 * u).ball(Vec{0, .24, .04} * u, Vec{.9, .5, .79} * u, frog.throat);
    for (const double side : {-1., 1.}) {
        skin.blend(.16 * u).ball(Vec{side * .5, -.54, .1} * u, Vec{.36, .36, .36} * u, frog.skin);
        // Cheeks exist only while puffed: their radius nears .24 for a tiny `puff` and reaches .36
        // at 1, where they are also pinker.
        if (frog.puff > 0) skin.blend(.1 * u).ball(Vec{side * .78, .16, .3} * u, Vec{.24, .24, .24} * ((1 + .5 * frog.puff) * u), mix(frog.skin, 0xffc0a0, .6 + .3 * frog.puff));
        skin.dye(Vec{side * .12, -.16, .8} * u, Vec{.04, .04, .2} * u, frog.skin * .3, .2);
    }
    grin(sculpture, skin, frog.joint, {.at = {0, .16 * u}, .half = .62 * u, .open = .5 * frog.laugh, .deep = .4});
    // The opening passes zero at `closed` .75 and ends at -.3.
    eyes(sculpture, skin, frog.joint, {.at = Vec{.5, -.58, .22} * u, .radius = .31 * u, .iris = frog.iris, .lid = frog.skin * .84, .open = .9 - 1.2 * frog.closed, .lower = .72, .size = .8, .slit = frog.slit});
}

}  // namespace art

#include "media/parts/ElephantHead.h"
#include "media/parts/HeavyBody.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_cadrivex/Palette.h"
#include "media/slots/games/slot_cadrivex/Symbols.h"

namespace art::slot_cadrivex {

static void beaded(Sculpture& sculpture, const ElephantHead& elephant) {
    const Mass& head = elephantHead(sculpture, elephant);
    const double u = elephant.size;
    for (const double side : {-1., 1.}) {
        strung(sculpture, head, elephant.joint, {{side * .72 * u, -.52 * u}, {side * .4 * u, -.42 * u}, {0, -.1 * u}}, .085 * u);
        strung(sculpture, head, elephant.joint, {{side * .5 * u, -.9 * u}, {side * .26 * u, -.66 * u}, {0, -.3 * u}}, .085 * u);
    }
    jewel(sculpture, head, elephant.joint, {0, -.24 * u}, .2 * u, coral);
}

void elephant(Figure& figure, double phase) {
    const double up = .3 * pulse(phase, 2);
    Sculpture sculpture;
    beaded(sculpture, {.joint = Joint({78, 54, 0}, {.turn = .2, .nod = -.04, .tilt = -.05 + .04 * swing(phase)}), .size = 33, .hide = 0x6c94f0, .within = 0xf088b0,
                    .trunk = {{.02, 1, 1}, {.1, 1.56, 1.1}, {.5, 1.8, 1.2}, {1.04, 1.66 - up * .6, 1.3}, {1.34, 1.24 - up, 1.34}, {1.16, .9 - up, 1.4}},
                    .flap = .7 * pulse(phase, 2), .closed = moment(phase, .5, .25)});
    sculpture.put(figure);
    figure.outline({0x100c2c, .95}, 1.1);
}

// He stands behind a drum, trumpets, and beats it with one foreleg.
void jubilantElephant(Figure& figure) {
    const Colour hide = 0x6c94f0;
    Sculpture sculpture;
    heavyBody(sculpture, {.neck = {94, 204, -20}, .hide = hide, .belly = 0xa8c4ff, .left = {-72, -22, 60}, .right = {90, 12, 80}});
    collar(sculpture, {94, 204, -14}, 47, 7);
    beaded(sculpture, {.joint = Joint({92, 142, 20}, {.turn = .16, .nod = -.1, .tilt = -.06}), .size = 40, .hide = hide, .within = 0xf088b0,
                       .trunk = {{.16, .86, 1.3}, {.54, .9, 1.7}, {.9, .4, 1.8}, {.94, -.4, 1.7}, {.7, -1.3, 1.6}, {.8, -2.1, 1.5}, {1.1, -2.4, 1.5}}, .flap = .5});
    sculpture.put(figure);
    standingDrum(figure, {150, 362}, 92);
}

}  // namespace art::slot_cadrivex

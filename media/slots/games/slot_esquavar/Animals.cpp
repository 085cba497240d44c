// The macaw and the tree frog.
#include "media/parts/FrogHead.h"
#include "media/parts/Macaws.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_esquavar/Symbols.h"

namespace art::slot_esquavar {

static Macaw scarlet(double lift, double call) { return {.coat = 0xf82818, .breast = 0xff5030, .near = 0xf82818, .middle = 0xffd020, .far = 0x2070ff, .lift = lift, .call = call}; }

void macaw(Figure& figure, double phase) {
    Sculpture sculpture;
    sculpture.mass(finish::wood, 2).limb({16, 118, 0}, 6, {132, 114, -4}, 5, 0xa06838);
    art::macaw(sculpture, Joint({72, 66, 0}, {.tilt = .04 * swing(phase)}), 1, scarlet(.12 + .4 * pulse(phase, 2), .2 + .5 * pulse(phase, 3)));
    sculpture.put(figure);
    figure.outline({0x280808, .95});
}

void cheeringMacaw(Figure& figure) {
    Sculpture sculpture;
    art::macaw(sculpture, Joint({200, 226, 0}), 1.42, scarlet(1, .8));
    sculpture.put(figure);
}

void treeFrog(Figure& figure, double phase) {
    const Colour green = 0x70e020, orange = 0xff8010;
    const double hop = 6 * pulse(phase);
    greenLeaf(figure, {4, 122}, {147, 108}, 17, {0x0c4830, 0x30a060});
    Sculpture sculpture;
    Mass& skin = sculpture.mass(finish::slime, 6).ball({75, 94 - hop, -4}, {31, 27, 24}, green).dye({75, 98 - hop, 18}, {20, 24, 16}, 0xfff8c8, .2);
    Mass& toes = sculpture.mass(finish::slime, 2);
    for (const double side : {-1., 1.}) {
        skin.ball({75 + side * 38, 96 - hop, -6}, {13, 23, 16}, green, side * .5).dye({75 + side * 32, 98 - hop, 10}, {9, 20, 8}, 0x2070f8, .2, side * .5);
        skin.blend(3).chain({{{75 + side * 24, 84 - hop, 10}, 8}, {{75 + side * 31, 100, 18}, 6}, {{75 + side * 21, 114, 22}, 5}}, green);
        for (const double toe : {-10., 0., 10.}) {
            toes.limb({75 + side * 21, 114, 22}, 4, {75 + side * 22 + toe, 121, 30}, 2.6, orange).ball({75 + side * 22 + toe * 1.1, 122, 31}, 4.4, orange);
            toes.limb({75 + side * 46, 114, 6}, 4, {75 + side * 54 + toe, 119, 12}, 2.4, orange).ball({75 + side * 54 + toe * 1.1, 120, 13}, 4.2, orange);
        }
    }
    frogHead(sculpture, {.joint = Joint({75, 56 - hop, 14}, {.turn = .14, .nod = -.03, .tilt = -.04 + .05 * swing(phase)}), .size = 45, .skin = green, .iris = 0xf82010, .closed = moment(phase, .5, .3), .laugh = .5 + .4 * pulse(phase, 2), .slit = .5});
    sculpture.put(figure);
    figure.outline({0x082008, .95});
}

}  // namespace art::slot_esquavar

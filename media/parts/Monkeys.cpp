/*
 * Turns the shared beast head into a monkey's by asking for it without ears and then adding round
 * ones and bare patches around the eyes to the mass it returns.
 */
#include "media/parts/Monkeys.h"

namespace art {

void monkeyHead(Sculpture& sculpture, const MonkeyHead& monkey) {
    const double u = monkey.size;
    Mass& face = beastHead(sculpture, {.joint = monkey.joint, .size = u, .coat = monkey.fur, .mask = monkey.bare, .nose = 0x8c4420, .iris = 0x8c4c14, .muzzle = .24,
                                       .broad = 1.3, .cheeks = 0, .ears = Ears::none, .eye = 1.2, .closed = monkey.closed, .laugh = .9}).on(monkey.joint);
    for (const double side : {-1., 1.}) {
        // The ear spans .72 to 1.44 from the middle, so its inner part is sunk in the head. The
        // hollow must follow the ball it is cut from.
        face.blend(.1 * u).ball(Vec{side * 1.08, .04, -.06} * u, Vec{.36, .4, .14} * u, monkey.fur)
            .blend(.04 * u).hollow(Vec{side * 1.1, .04, .12} * u, Vec{.22, .26, .14} * u, 0xffb090);
        // The two patches are .4 to either side of their middles at .4, and so just meet over the
        // nose.
        face.dye(Vec{side * .4, -.12, .8} * u, Vec{.4, .46, .5} * u, monkey.bare, .12);
    }
}

}  // namespace art

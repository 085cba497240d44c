/*
 * Models a perched macaw around a given joint, with all lengths multiplied by size. The parts are
 * tail, wings, body, claws and head, in that order. Lift swings and spreads the wings, while call
 * opens the beak and nods the head with it. Wings and head come from the shared fowl parts, and
 * the crest is added to the mass that the head returns.
 */
#include "media/parts/Macaws.h"

#include "media/parts/Fowl.h"

namespace art {

void macaw(Sculpture& sculpture, const Joint& place, double size, const Macaw& look) {
    const auto at = [&](double x, double y, double z) { return Vec{x, y, z} * size; };
    const double up = look.lift;
    Mass& tail = sculpture.mass(finish::feather, 2 * size).on(place);
    // The tail's feathers fan out: the first ends at (36, 66), the last at (63, 51).
    for (int i = 0; i < 4; i++) tail.limb(at(14 + i * 3, 26, -16), 8 * size, at(36 + i * 9, 66 - i * 5, -20), 4 * size, i % 2 ? look.far : look.coat);
    // The left wing is set back at z -12 and the right one forward at 6, so the body stands
    // between them. From lift 0 to 1 the angle goes from -1.15 to .95.
    for (const double side : {-1., 1.})
        fowlWing(sculpture, place, {.shoulder = at(4 + side * 19, -8, side < 0 ? -12 : 6), .length = (62 + 8 * up) * size, .side = side, .angle = -1.15 + 2.1 * up, .spread = .4 + .8 * up, .near = look.near, .middle = look.middle,
                                   .far = look.far, .feathers = 6});
    // The blend narrows from 10 to 3 before the breast is added, which keeps the edge of its
    // colour crisper than the body's joins.
    sculpture.mass(finish::feather, 10 * size).on(place).ball(at(2, 14, 0), Vec{25, 36, 24} * size, look.coat, .12).blend(3 * size).ball(at(-4, 8, 12), Vec{19, 28, 16} * size, look.breast);
    Mass& claws = sculpture.mass(finish::horn, size).on(place);
    for (const double x : {-8., 10.})
        for (const double toe : {-5., 0., 5.}) claws.limb(at(x + toe, 46, 10), 3.6 * size, at(x + toe, 53, 14), 3 * size, 0x686078);
    const Joint head = place.at(at(-6, -31, 10), {.turn = -.5, .nod = -.06 * look.call, .tilt = .05});
    Mass& plumes = fowlHead(sculpture, {.joint = head, .size = 27 * size, .plumage = look.coat, .face = 0xfffaf0, .beak = 0xffecc8, .length = .84, .deep = .42, .hook = .85, .open = look.call, .iris = 0xffb818, .eye = 1.05,
                                        .closed = look.closed});
    // Further plumes start farther back and end lower, so the crest slopes down behind the head.
    for (int i = 0; i < 3; i++) plumes.blend(2 * size).limb(at(0, -16, -2. - i * 5), 8 * size, at(0, -33. + i * 5, -12. - i * 8), 1.4 * size, i % 2 ? look.breast : look.coat);
}

}  // namespace art

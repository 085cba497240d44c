/*
 * Models the mule as a solid body of soft masses in three dimensions and then renders it into the
 * flat figure. Both poses gather body, scarf and head in one Sculpture, so that the parts are put
 * together as a single object. Outline and cart belong to the figure and therefore come after put.
 */
#include "media/parts/LongFace.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_wystravel/Symbols.h"

namespace art::slot_wystravel {

static constexpr Colour coat = 0xa87858, mane = 0x482c28, red = 0xe83020;

// Lengths are multiples of size, so one head serves at 33 and at 49. The value listen shifts the
// fall of the ears around .5.
static void head(Sculpture& mule, const Joint& joint, double size, double closed, double laugh, double listen) {
    const LongFace face{.joint = joint, .size = size, .coat = coat, .muzzle = 0xfff0dc, .iris = 0x9a5820, .face = .95, .broad = 1.05, .ear = 1.2,
                          .fall = .5 + listen, .eye = 1.12, .closed = closed, .stern = -.06, .laugh = laugh};
    // The reference is used again after more masses have been added, so it relies on the sculpture
    // keeping its masses in place.
    Mass& fur = longFace(mule, face);
    for (const double lean : {-.4, .4, 0.}) mule.mass(finish::hair, .06 * size).on(joint)
        .chain({{Vec{lean * .5, -.9, -.1} * size, .17 * size}, {Vec{lean, -.8, .56} * size, .16 * size},
                {Vec{lean * 1.5, -.42, .84} * size, .03 * size}}, mane);
    for (const double side : {-1., 1.}) fur.dye(Vec{side * .5, -.1, .7} * size, Vec{.46, .44, .5} * size, 0xf4d8b0, .5);
    halter(mule, face, red);
}

// He chews a daisy, and his hooves lie on whatever he looks out from.
void mule(Figure& figure, double phase) {
    Sculpture mule;
    mule.mass(finish::fur, 10).ball({75, 126, -14}, {42, 34, 26}, coat);
    mule.mass(finish::cloth, 4).chain({{{40, 104, 0}, 8}, {{58, 116, 18}, 10}, {{92, 116, 18}, 10}, {{110, 104, 0}, 8}}, 0x14b0b8);
    // The legs come forward from z -4 at the shoulder to 22 at the hoof, in front of the scarf at
    // 18.
    for (const double side : {-1., 1.}) foreleg(mule, {75 + side * 36, 112, -4}, {75 + side * 52, 106, 14}, {75 + side * 53, 118, 22}, 19, coat, mane);
    // With a pulse from 0 to 1 the turn goes from .28 to -.22, so he looks to one side and then to
    // the other.
    head(mule, Joint({74, 56, 16}, {.turn = .28 - .5 * pulse(phase), .nod = .02, .tilt = .05}), 33, moment(phase, .5, .25), .5 + .3 * pulse(phase, 4),
         .16 * swing(phase, 2));
    mule.put(figure);
    figure.outline({0x1c0c10, .95});
}

// In his Sunday hat, with room for his ears; he has drawn the cart home.
void muleCheers(Figure& figure) {
    Sculpture mule;
    mule.mass(finish::fur, 20).ball({204, 226, -10}, {40, 66, 34}, coat);
    mule.mass(finish::cloth, 6).chain({{{172, 196, 0}, 11}, {{192, 212, 30}, 14}, {{232, 212, 30}, 14}, {{254, 196, 0}, 11}}, 0x14b0b8);
    const Joint neck({212, 110, 34}, {.turn = -.32, .nod = -.04, .tilt = -.1});
    head(mule, neck, 49, -.1, 1, 0);
    // The hat hangs on a joint derived from the neck and so follows each change of the head's
    // pose. Its profile starts and ends at x 0, the axis round which it is turned. The red dye
    // reaches 6 above and below y -8 and makes the hatband.
    mule.mass(finish::cloth, 4).on(neck.at({0, -38, 4}, {.nod = -.1})).turnery(blob("0,-38 | 18,-36 26,-24 29,-5 | 54,-4 56,2 30,5 0,5 |"), {},
                                                                               0xffd868).dye({0, -8, 0}, {60, 6, 34}, red, .1);
    mule.put(figure);
    // The cart is flat and goes over the finished mule, so it must come after put.
    oreCart(figure);
}

}  // namespace art::slot_wystravel

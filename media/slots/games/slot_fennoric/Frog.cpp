// The bandmaster, a bullfrog in tails.
#include "media/parts/FrogHead.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_fennoric/Symbols.h"

namespace art::slot_fennoric {

// Models the frog and its tuba in three dimensions. Joints say where a part sits and how it is
// turned, a Sculpture gathers the masses of each finish, and put draws them into the flat Figure
// at the end. The tuba and the head are shared by the reel symbol and the large cheering figure,
// which add their own body, sleeves and hands. Name plate and outline are flat additions and
// follow put. The three colours here keep skin, coat and brass alike in all of them.
static constexpr Colour green = 0x68d028, pink = 0xff3c84, gold = 0xffc030;
// The head's centre is set 4 * size above the mouth, so callers can go on placing it by the mouth.
// The model's size is 40 * size, half of the promised 80 units of width.
void frogsHead(Figure& figure, Point mouth, double size, double puff, double blink) {
    Sculpture sculpture;
    frogHead(sculpture, {.joint = Joint({mouth.x, mouth.y - 4 * size, 0}, {.turn = .12}), .size = 40 * size, .skin = green, .puff = puff, .closed = blink, .laugh = .4});
    sculpture.put(figure);
}

// Its tubing winds around three valves; the bell opens above.
static void tuba(Sculpture& sculpture, const Joint& joint, double size, double blow) {
    // Scales positions only. A radius is a plain number and has to be multiplied by size where it
    // is written, or the tubes keep their thickness when the tuba grows.
    const auto at = [size](double x, double y, double z) { return Vec{x, y, z} * size; };
    Mass& brass = sculpture.mass(finish::metal, .6 * size).on(joint);
    // Each link carries its own radius, so the tube narrows from 8 at the bell to 3.4 at its inner
    // end. It goes down the right side, round the bottom at y 56, up the left and back into the
    // middle.
    brass.chain({{at(16, -14, 0), 8 * size}, {at(17, 14, 0), 7 * size}, {at(15, 42, 0), 6.4 * size}, {at(0, 56, 2), 6 * size}, {at(-15, 44, 4), 5.4 * size}, {at(-16, 16, 6), 4.4 * size}, {at(-8, 4, 8), 4 * size}, {at(0, 14, 8), 3.6 * size}, {at(1, 36, 8), 3.4 * size}}, gold);
    brass.chain({{at(-14, 24, 12), 2.4 * size}, {at(-26, 10, 16), 2.2 * size}, {at(-31, -4, 20), 2.4 * size}}, 0xffd860).ball(at(-32, -7, 20), at(5, 3, 5), 0xffe890);  // to his lips
    for (const double x : {-10., -1., 8.}) {
        sculpture.mass(finish::metal, 0).on(joint).limb(at(x, 20, 16), 3.8 * size, at(x, 40, 16), 3.8 * size, 0xfff0c0).limb(at(x, 11, 16), 1.4 * size, at(x, 20, 16), 1.4 * size, 0xe8e8f8);
        sculpture.mass(finish::lacquer, 0).on(joint).ball(at(x, 10, 16), at(3.6, 2, 3.6), 0xfff8f0);
    }
    const Joint bell = joint.at(at(16, -18, 0), {.nod = .5, .tilt = .12});
    // Left unscaled on purpose of rim, which multiplies both coordinates by size: at blow 1 and
    // size .92 the edge is 32 * .92 = 29.4 wide.
    const double wide = 30 + 2 * blow;
    const auto rim = [size](double x, double y, bool sharp = false) { return Node(Point{x, y} * size, sharp); };
    // The profile is spun round its axis, with x as the distance from it. It climbs the outside to
    // the rim and returns inside, past 17 and then 12 near the same height, which makes the bell
    // hollow. Both ends lie at x 0 and close it.
    sculpture.mass(finish::metal, size).on(bell).turnery(blob({rim(0, 14, true), rim(8, 13), rim(10, 0), rim(17, -12), rim(wide, -20, true), rim(wide + 2, -23), rim(wide - 2, -24, true), rim(12, -14), rim(6, 0), rim(0, 6, true)}), {}, gold)
        .dye(at(0, -8, 0), at(13, 16, 13), 0x6a3408, .5);
}

static void musician(Sculpture& sculpture, const Joint& body, double phase, double blow) {
    // The shirt is a colouring of the coat's front, where z is above 0, not a separate part. Its
    // half-width is 15 at y -26, 7.72 at y 0, and nothing from about y 27.6 down.
    sculpture.mass(finish::silk, 8).on(body).ball({0, 2, 0}, {37, 24, 28}, pink).ball({0, -14, 0}, {31, 20, 24}, pink)
        .pattern([](Vec p, Colour before) { return p.z > 0 && std::abs(p.x) < 15 - (p.y + 26) * .28 ? white : before; });
    Mass& bow = sculpture.mass(finish::silk, 1).on(body).ball({0, -20, 28}, {4, 4, 4}, 0x38285c);
    for (const double side : {-1., 1.}) bow.limb({side * 3, -20, 28}, 2.4, {side * 13, -20, 25}, 6, 0x483070);
    // The head hangs on the body's joint, so it follows when the body is moved, and it adds a
    // slight sway of its own.
    frogHead(sculpture, {.joint = body.at({0, -50, 10}, {.turn = .14, .nod = -.04, .tilt = -.04 + .04 * swing(phase)}), .size = 38, .skin = green, .puff = blow, .closed = moment(phase, .5, .3), .laugh = .5});
}

// Tuba and musician have separate joints, and the hands are given in figure coordinates. Moving
// the tuba's joint therefore means moving the hands and checking that the mouthpiece still meets
// the lips. One blow value feeds bell and cheeks.
void bullfrog(Figure& figure, double phase) {
    const double blow = pulse(phase, 2);
    Sculpture sculpture;
    tuba(sculpture, Joint({98, 64, 26}, {.tilt = .04}), .92, blow);
    musician(sculpture, Joint({50, 104, 0}), phase, blow);
    Mass& sleeves = sculpture.mass(finish::silk, 4);
    Mass& hands = sculpture.mass(finish::slime, 2);
    for (const double side : {-1., 1.}) {
        // One hand lies on the valves, the other around the tubing.
        const Vec hand = side < 0 ? Vec{88, 84, 54} : Vec{130, 94, 34}, elbow = side < 0 ? Vec{46, 120, 38} : Vec{118, 122, 12};
        // The sleeve runs .8 of the way from elbow to hand, while the green forearm starts at .7.
        // The overlap, and the sleeve's larger radius of 6.6 against 5, let the wrist come out of
        // the cuff without a gap.
        sleeves.limb({50 + side * 28, 92, 8}, 11, elbow, 9, pink).limb(elbow, 9, between(elbow, hand, .8), 6.6, pink);
        hands.limb(between(elbow, hand, .7), 5, hand, 5.4, green);
        // On the valves the tips lie 3, 10 and 17 to the right of the hand and above it; on the
        // tubing they reach 13 to the left, spread over y -7, 0 and 7.
        for (const double toe : {-1., 0., 1.}) {
            const Vec tip = hand + (side < 0 ? Vec{10 + toe * 7, -8 + std::abs(toe), 2} : Vec{-13, toe * 7, 10});
            hands.limb(hand, 4, tip, 2.8, green).ball(tip, 4, green);
        }
    }
    sculpture.put(figure);
}

void tubaPlayer(Figure& figure, double phase) {
    bullfrog(figure, phase);
    nameplate(figure, "WILD", wildGreen, metal::gold, {75, 119});
    figure.outline({0x102008, .95});
}

// He beats time with one hand and blows the last note.
void bandmaster(Figure& figure) {
    Sculpture sculpture;
    const double size = 2;
    tuba(sculpture, Joint({186, 178, 30}, {.tilt = .1}), 1.9, 1);
    Mass& coat = sculpture.mass(finish::silk, 14).ball({90, 296, -10}, {66, 84, 50}, pink).ball({90, 240, -6}, {60, 42, 46}, pink);
    // No joint is used here, so the pattern subtracts the coat's middle, x 90, itself. The shirt
    // is 30 wide to each side at y 206 and 16.48 at the upper button.
    coat.pattern([](Vec p, Colour before) { return p.z > 0 && std::abs(p.x - 90) < 30 - (p.y - 206) * .26 ? white : before; });
    // The buttons ask the coat for its surface at their place, so the body's two balls must
    // already be in.
    for (const double y : {258., 282.}) sculpture.mass(finish::lacquer, 0).ball(coat.front({90, y}), 4.4, 0x301828);
    Mass& bow = sculpture.mass(finish::silk, 1).ball({90, 216, 48}, {8, 8, 8}, 0x38285c);
    Mass& hands = sculpture.mass(finish::slime, 4);
    for (const double side : {-1., 1.}) {
        bow.limb({90 + side * 6, 216, 48}, 5, {90 + side * 27, 216, 42}, 12, 0x483070);
        const Vec hand = side < 0 ? Vec{30, 106, 34} : Vec{176, 222, 80};
        // The elbow is written twice, as a link and as the start of the forearm; both must stay
        // equal or the sleeve no longer points at the hand.
        coat.blend(6).chain({{{90 + side * 50, 236, 0}, 24}, {side < 0 ? Vec{16, 212, 16} : Vec{156, 290, 50}, 20}, {between(side < 0 ? Vec{16, 212, 16} : Vec{156, 290, 50}, hand, .7), 16}}, pink);
        for (const double toe : {-1., 0., 1.}) {
            const Vec tip = hand + (side < 0 ? Vec{toe * 18, -26 + std::abs(toe) * 5, 4} : Vec{-24 + std::abs(toe) * 4, toe * 15, 6});
            hands.limb(hand, 10, tip, 5, green).ball(tip, 8.4, green);
        }
    }
    // The local size enters only here, giving 74; the other measures are already final.
    frogHead(sculpture, {.joint = Joint({92, 158, 20}, {.turn = .14, .nod = -.06, .tilt = -.05}), .size = 37 * size, .skin = green, .puff = .8, .closed = 0, .laugh = 1});
    sculpture.put(figure);
}

}  // namespace art::slot_fennoric

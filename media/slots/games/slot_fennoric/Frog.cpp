// The bandmaster, a bullfrog in tails.
#include "media/parts/FrogHead.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_fennoric/Symbols.h"

namespace art::slot_fennoric {

static constexpr Colour green = 0x68d028, pink = 0xff3c84, gold = 0xffc030;
void frogsHead(Figure& figure, Point mouth, double size, double puff, double blink) {
    Sculpture sculpture;
    frogHead(sculpture, {.joint = Joint({mouth.x, mouth.y - 4 * size, 0}, {.turn = .12}), .size = 40 * size, .skin = green, .puff = puff, .closed = blink, .laugh = .4});
    sculpture.put(figure);
}

static void tuba(Sculpture& sculpture, const Joint& joint, double blow) {
    Mass& brass = sculpture.mass(finish::metal, 4).on(joint);
    brass.chain({{{-40, 62, 20}, 5}, {{-20, 78, 10}, 7}, {{6, 70, 0}, 9}, {{14, 40, 0}, 11}, {{10, 6, 0}, 13}}, gold);
    const Joint bell = joint.at({10, -8, 0}, {.nod = .5});
    sculpture.mass(finish::metal, 1).on(bell).turnery(blob({{0, 20, true}, {12, 18}, {15, 2}, {32 + 2 * blow, -16, true}, {34 + 2 * blow, -20}, {30 + 2 * blow, -21, true}, {11, 0}, {0, 8, true}}), {}, gold).dye({0, -6, 0}, {24, 20, 24}, 0x6a3408, .3);
}

static void musician(Sculpture& sculpture, const Joint& body, double phase, double blow) {
    sculpture.mass(finish::silk, 8).on(body).ball({0, 2, 0}, {37, 24, 28}, pink).ball({0, -14, 0}, {31, 20, 24}, pink)
        .pattern([](Vec p, Colour before) { return p.z > 0 && std::abs(p.x) < 15 - (p.y + 26) * .28 ? white : before; });
    Mass& bow = sculpture.mass(finish::silk, 1).on(body).ball({0, -20, 28}, {4, 4, 4}, 0x38285c);
    for (const double side : {-1., 1.}) bow.limb({side * 3, -20, 28}, 2.4, {side * 13, -20, 25}, 6, 0x483070);
    frogHead(sculpture, {.joint = body.at({0, -50, 10}, {.turn = .14, .nod = -.04, .tilt = -.04 + .04 * swing(phase)}), .size = 38, .skin = green, .puff = blow, .closed = moment(phase, .5, .3), .laugh = .5});
}

void bullfrog(Figure& figure, double phase) {
    const double blow = pulse(phase, 2);
    Sculpture sculpture;
    tuba(sculpture, Joint({105, 42, -10}, {.tilt = .08}), blow);
    musician(sculpture, Joint({56, 104, 0}), phase, blow);
    Mass& sleeves = sculpture.mass(finish::silk, 4);
    Mass& hands = sculpture.mass(finish::slime, 2);
    for (const double side : {-1., 1.}) {
        const Vec hand{side < 0 ? 84. : 104, side < 0 ? 108. : 88, 34};
        sleeves.chain({{{56 + side * 30, 92, 8}, 11}, {{side < 0 ? 42. : 98, 116, 26}, 9}, {hand, 7}}, pink);
        for (const double toe : {-7., 0., 7.}) hands.limb(hand, 5, hand + Vec{12, toe, 2}, 3, green).ball(hand + Vec{14, toe * 1.2, 2}, 4.4, green);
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
    tuba(sculpture, Joint({150, 190, -30}, {.tilt = .06}), 1);
    Mass& coat = sculpture.mass(finish::silk, 14).ball({90, 296, -10}, {66, 84, 50}, pink).ball({90, 240, -6}, {60, 42, 46}, pink);
    coat.pattern([](Vec p, Colour before) { return p.z > 0 && std::abs(p.x - 90) < 30 - (p.y - 206) * .26 ? white : before; });
    for (const double y : {258., 282.}) sculpture.mass(finish::lacquer, 0).ball(coat.front({90, y}), 4.4, 0x301828);
    Mass& bow = sculpture.mass(finish::silk, 1).ball({90, 216, 48}, {8, 8, 8}, 0x38285c);
    Mass& hands = sculpture.mass(finish::slime, 4);
    for (const double side : {-1., 1.}) {
        bow.limb({90 + side * 6, 216, 48}, 5, {90 + side * 27, 216, 42}, 12, 0x483070);
        const Vec hand = side < 0 ? Vec{24, 138, 34} : Vec{150, 262, 56};
        coat.blend(6).chain({{{90 + side * 50, 236, 0}, 24}, {side < 0 ? Vec{16, 212, 16} : Vec{164, 292, 30}, 20}, {between(side < 0 ? Vec{16, 212, 16} : Vec{164, 292, 30}, hand, .7), 16}}, pink);
        for (const double toe : {-1., 0., 1.}) {
            const Vec tip = hand + (side < 0 ? Vec{toe * 18, -26 + std::abs(toe) * 5, 4} : Vec{-24 + std::abs(toe) * 4, toe * 15, 6});
            hands.limb(hand, 10, tip, 5, green).ball(tip, 8.4, green);
        }
    }
    frogHead(sculpture, {.joint = Joint({92, 158, 20}, {.turn = .14, .nod = -.06, .tilt = -.05}), .size = 37 * size, .skin = green, .puff = .8, .closed = 0, .laugh = 1});
    sculpture.put(figure);
}

}  // namespace art::slot_fennoric

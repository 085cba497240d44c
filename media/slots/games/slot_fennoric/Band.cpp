// Those who play at the ball.
#include "media/parts/Creatures.h"
#include "media/parts/Herons.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_fennoric/Symbols.h"

namespace art::slot_fennoric {

// The diva, on her highest note, in pearls and a feather boa.
static void sings(Figure& figure, Point corner, double size, double lift, double call) {
    heron(figure, {.plumes = 0xf0f4ff, .wing = 0x68a0ff, .tips = 0x2c58e8, .crest = 0x3858f0, .lift = lift, .call = call}, corner, size);
    const auto at = [&](double x, double y, double z) { return Vec{corner.x + x * size, corner.y + y * size, z * size}; };
    Sculpture jewels;
    Mass& pearls = jewels.mass(finish::lacquer, 0);
    for (const double row : {0., 1.})
        for (int i = 0; i <= 6; i++) pearls.ball(at(26 + i * 4.6 - row, 72 + row * 9 + std::sin(i / 6. * pi) * 6, 22), 3.2 * size, 0xffe8f4);
    Mass& boa = jewels.mass(finish::wool, .6 * size);
    for (int i = 0; i < 40; i++) {
        const double along = i / 39., around = i * 2.4;
        boa.ball(at(24 + along * 96, 113 + 6 * std::sin(along * 8) + 6 * std::sin(around), 24 + 7 * std::cos(around)), 6.4 * size, i % 3 ? 0xff4ca0 : 0xff9cd0);
    }
    jewels.put(figure);
}

void singingHeron(Figure& figure, double phase) {
    sings(figure, {2, 2}, .98, .6 + .4 * pulse(phase, 2), 1 - .5 * pulse(phase, 4));
    figure.outline({0x101838, .95});
}

void diva(Figure& figure) { sings(figure, {116, 108}, 1.34, 1, 1); }

// Fiddle under the chin, one leg kicked out.
void cricket(Figure& figure, double phase) {
    const Colour shell = 0xf0b028, tails = 0x10b8a8;
    const double bow = 8 * swing(phase, 3), kick = 6 * pulse(phase, 2);
    Sculpture sculpture;
    Mass& limbs = sculpture.mass(finish::lacquer, 2);
    limbs.chain({{{56, 100, 0}, 9}, {{26, 88, 6}, 8}, {{18, 92, 6}, 4}}, shell).chain({{{18, 92, 6}, 4}, {{24, 112, 4}, 3.4}, {{16, 128, 4}, 3}, {{4, 129, 10}, 3.4}}, shell);
    limbs.chain({{{70, 100, 0}, 9}, {{104, 90 - kick, 6}, 8}, {{112, 96 - kick, 6}, 4}}, shell).chain({{{112, 96 - kick, 6}, 4}, {{120, 114 - kick, 4}, 3.4}, {{136, 118 - kick, 4}, 3}, {{143, 108 - kick, 8}, 3.4}}, shell);
    sculpture.mass(finish::silk, 5).ball({62, 86, 0}, {21, 27, 19}, tails).limb({52, 96, -6}, 10, {32, 122, -10}, 4, tails).limb({66, 98, -6}, 10, {60, 126, -10}, 4, tails)
        .pattern([](Vec p, Colour before) { return p.z > 4 && std::abs(p.x - 62) < 9 - (p.y - 62) * .2 ? white : before; });
    Mass& tie = sculpture.mass(finish::silk, 1).ball({63, 67, 21}, 3.4, 0xf02850);
    for (const double side : {-1., 1.}) tie.limb({63 + side * 2, 67, 21}, 2, {63 + side * 10, 67, 19}, 4.6, 0xf02850);
    const Joint head({60, 42, 8}, {.turn = .22, .tilt = .1 + .05 * swing(phase, 3)});
    Mass& face = sculpture.mass(finish::lacquer, 6).on(head).ball({0, 0, 0}, {25, 23, 22}, shell).ball({0, 13, 6}, {17, 11, 15}, shell);
    for (const double side : {-1., 1.}) sculpture.mass(finish::horn, 0).on(head).chain({{{side * 8, -20, 4}, 2}, {{side * 18, -36, 2}, 1.6}, {{side * 42, -38, 0}, 1}}, 0xc87818);
    grin(sculpture, face, head, {.at = {0, 10}, .half = 11, .open = .8});
    eyes(sculpture, face, head, {.at = {11, -6, 13}, .radius = 10, .iris = 0x38b838, .lid = 0xd08c18, .open = .9 - 1.2 * moment(phase, .5, .2), .lower = .7, .size = .76});
    const Joint fiddle({98, 62, 26}, {.turn = .2, .nod = .1, .tilt = -.34});
    sculpture.mass(finish::lacquer, 2).on(fiddle).ball({-12, 0, 0}, {14, 14, 5}, 0xf04818).ball({8, 0, 0}, {11, 11, 5}, 0xf04818).limb({14, 0, 4}, 2.6, {42, 0, 4}, 2.2, 0x3c1810).ball({44, 0, 4}, 4, 0x3c1810);
    sculpture.mass(finish::horn, 0).on(fiddle).limb({-20, -1.6, 6}, .5, {40, -1.6, 7}, .5, 0xfff0d0).limb({-20, 1.6, 6}, .5, {40, 1.6, 7}, .5, 0xfff0d0);
    const Vec hand{104 + bow * .5, 90 - bow, 40};
    sculpture.mass(finish::wood, 0).limb(hand, 1.6, hand + Vec{-14, -60, 0}, 1.4, 0xfff0c8);
    limbs.chain({{{78, 78, 8}, 5}, {{94, 94, 26}, 4}, {hand, 4}}, shell).ball(hand, 5.4, shell).chain({{{76, 74, 0}, 5}, {{112, 82, 14}, 4}, {{128, 50, 26}, 4}}, shell).ball({128, 49, 28}, 5.4, shell);
    sculpture.put(figure);
    figure.outline({0x281004, .95});
}

void dragonfly(Figure& figure, double phase) {
    art::dragonfly(figure, {.head = 0x18d8a8, .body = 0x20a8ff, .tail = 0x2858f0, .wings = 0xd0f4ff, .beat = swing(phase, 4)}, .35);
    figure.outline({0x0c1438, .95});
}

}  // namespace art::slot_fennoric

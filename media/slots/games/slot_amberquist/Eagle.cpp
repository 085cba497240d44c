// The eagle of the legions, and the laurel that it brings.
#include "media/parts/Fowl.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_amberquist/Symbols.h"

namespace art::slot_amberquist {

static constexpr Colour brown = 0xb86020, gold = 0xffc030;

static void eagle(Sculpture& sculpture, const Joint& place, double size, double lift, double call, double blink, double wing = 56) {
    const auto at = [&](double x, double y, double z) { return Vec{x, y, z} * size; };
    for (const double side : {-1., 1.})
        fowlWing(sculpture, place, {.shoulder = at(side * 19, -4, -14), .length = wing * size, .side = side, .angle = -.7 + 1.9 * lift, .spread = .6 + .6 * lift, .near = brown, .middle = 0xf0a040, .far = 0x8c4014, .feathers = 9});
    Mass& body = sculpture.mass(finish::feather, 9 * size).on(place).ball(at(0, 14, 0), Vec{25, 33, 24} * size, brown);
    for (const double side : {-1., 1.}) body.limb(at(side * 9, 2, -2), 17 * size, at(side * 25, -6, -8), 11 * size, brown);
    body.pattern([size](Vec p, Colour before) { return std::fmod(p.y / size + 90, 8) < 2 && std::sin(p.x / size * .7 + std::floor((p.y / size + 90) / 8) * pi) > .2 ? before * .6 : before; });
    for (const double x : {-9., 0., 9.}) body.blend(2 * size).limb(at(x, 42, -14), 6 * size, at(x * 1.5, 58, -16), 4 * size, 0xe09040);
    Mass& claws = sculpture.mass(finish::horn, size).on(place);
    for (const double side : {-1., 1.})
        for (const double toe : {-5.4, 0., 5.4}) claws.limb(at(side * 11 + toe, 42, 10), 3.8 * size, at(side * 11 + toe, 50, 16), 3 * size, gold);
    const Joint head = place.at(at(-2, -32, 10), {.turn = -.56, .nod = -.04, .tilt = .04});
    Mass& plumes = fowlHead(sculpture, {.joint = head, .size = 25 * size, .plumage = 0xffffff, .beak = 0xffb018, .length = 1, .deep = .36, .hook = .7, .open = call, .iris = 0xffb010, .eye = 1.06, .closed = blink, .stern = .3});
    for (int i = 0; i < 9; i++) {  // its neck ends in points
        const double angle = 2 * pi * i / 9;
        plumes.blend(3 * size).limb(at(std::sin(angle) * 14, 16, std::cos(angle) * 12), 9 * size, at(std::sin(angle) * 23, 36 + i % 2 * 4, std::cos(angle) * 19), 2 * size, 0xffffff);
    }
}

void perchedEagle(Figure& figure, double phase) {
    Sculpture sculpture;
    sculpture.mass(finish::metal, 0).limb({36, 115, 8}, 5, {114, 115, 8}, 5, gold).ball({34, 115, 8}, 7, gold).ball({116, 115, 8}, 7, gold);
    eagle(sculpture, Joint({76, 62, 0}, {.tilt = .03 * swing(phase)}), .98, .72 + .28 * pulse(phase, 2), .1 + .4 * pulse(phase, 2), moment(phase, .5, .2));
    sculpture.put(figure);
    figure.outline({0x200c04, .95});
}

void eagleWithLaurel(Figure& figure) {
    Sculpture sculpture;
    eagle(sculpture, Joint({172, 214, 0}), 1.5, 1, .5, 0, 92);
    sculpture.put(figure);
    wreath(figure, {172, 266}, 32);
}

}  // namespace art::slot_amberquist

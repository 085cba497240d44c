// The wolf and the owl.
#include "media/parts/BeastHead.h"
#include "media/parts/Fowl.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_jastrevin/Symbols.h"

namespace art::slot_jastrevin {

void silverWolf(Figure& figure, double phase) {
    const double howl = pulse(phase), u = 46;
    const Joint head({75, 76, 0}, {.turn = -.26, .nod = -.04 - .4 * howl, .tilt = .05});
    Sculpture sculpture;
    Mass& fur = beastHead(sculpture, {.joint = head, .size = u, .coat = 0x7890c8, .mask = 0xffffff, .nose = 0x181c28, .iris = 0xffb818, .muzzle = .66, .broad = .9, .cheeks = .5, .ears = Ears::pointed, .ear = .92,
                                      .within = 0xf0b0b8, .tip = 0x34406c, .eye = 1.1, .closed = howl, .stern = .26, .laugh = .4 + .5 * howl, .fangs = .9}).on(head);
    for (const double side : {-1., 1.}) fur.dye(Vec{side * .4, -.46, .7} * u, Vec{.24, .13, .4} * u, 0xffffff, .3, side * .3);
    fur.dye(Vec{0, -.5, .7} * u, Vec{.12, .6, .5} * u, 0x34406c, .6);
    for (const double side : {-1., 0., 1.}) fur.blend(.16 * u).limb(Vec{side * .4, .7, 0} * u, .36 * u, Vec{side * .56, 1.34 - std::abs(side) * .12, .1} * u, .05 * u, 0xffffff);
    sculpture.put(figure);
    figure.outline({0x101428, .95});
}

void snowyOwl(Figure& figure, double phase) {
    const double beat = pulse(phase, 2), u = 39;
    const Joint head({75, 46, 6}, {.turn = .2, .tilt = -.04 + .1 * swing(phase)});
    const auto barred = [](Vec p, Colour before) {
        return std::sin(p.x * .5 + std::floor(p.y / 9) * 2.6) > .35 && std::fmod(p.y + 900, 9) < 2.4 ? mix(before, 0x4c5c88, .85) : before;
    };
    Sculpture sculpture;
    sculpture.mass(finish::wood, 2).limb({10, 128, 0}, 5, {140, 126, 0}, 4, 0x9c6038);
    sculpture.mass(finish::feather, 10).ball({75, 92, -6}, {38, 36, 30}, 0xffffff).pattern(barred);
    for (const double side : {-1., 1.})
        sculpture.mass(finish::feather, 6).on(Joint({75 + side * 32, 68, -2}, {.tilt = side * -(.12 + .7 * beat)})).ball({side * 4, 24, 0}, {12, 30, 18}, 0xeef4ff, side * -.1).pattern(barred);
    Mass& feet = sculpture.mass(finish::horn, 1);
    for (const double side : {-1., 1.})
        for (const double toe : {-6., 0., 6.}) feet.ball({75 + side * 16 + toe, 124, 10}, {3.4, 6, 6}, 0x303850);
    Mass& plumes = fowlHead(sculpture, {.joint = head, .size = u, .plumage = 0xffffff, .beak = 0x384058, .length = .5, .deep = .2, .hook = .8, .open = 0, .iris = 0xffc008, .eye = 1.26,
                                        .closed = moment(phase, .5, .35)});
    for (const double side : {-1., 1.}) plumes.dye(Vec{side * .46, -.1, .8} * u, Vec{.5, .5, .4} * u, 0xd4e0f8, .2);
    plumes.pattern([](Vec p, Colour before) { return p.y < -24 && std::sin(p.x * .6) > .5 && std::fmod(p.y + 900, 6) < 2 ? mix(before, 0x4c5c88, .8) : before; });
    sculpture.put(figure);
    figure.outline({0x141c38, .95});
}

}  // namespace art::slot_jastrevin

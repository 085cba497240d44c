#include "media/parts/Herons.h"

#include "media/parts/Creatures.h"
#include "media/parts/Fowl.h"

namespace art {

void heron(Figure& figure, const Heron& look, Point corner, double size) {
    const auto at = [&](double x, double y, double z) { return Vec{corner.x + x * size, corner.y + y * size, z * size}; };
    Sculpture sculpture;
    const double up = 1.1 + .5 * look.lift;
    fowlWing(sculpture, {}, {.shoulder = at(78, 88, -22), .length = 66 * size, .side = 1, .angle = up + .5, .spread = 1, .near = look.plumes * .9, .middle = look.wing * .86, .far = look.tips * .86, .feathers = 6});
    Mass& body = sculpture.mass(finish::feather, 8 * size);
    body.ball(at(78, 98, 0), Vec{37, 20, 22} * size, look.plumes, .06);
    for (int i = 0; i < 3; i++) body.blend(3 * size).limb(at(104, 96 + i * 5., -4), 9 * size, at(134 - i * 4., 92 + i * 10., -8), 4 * size, i % 2 ? look.wing : look.tips);
    body.blend(6 * size).chain({{at(50, 96, 6), 15 * size}, {at(34, 82, 10), 10.4 * size}, {at(40, 62, 12), 8.4 * size}, {at(52, 44, 12), 7.6 * size}, {at(44, 26, 14), 8 * size}}, look.plumes);
    fowlWing(sculpture, {}, {.shoulder = at(76, 92, 14), .length = 72 * size, .side = 1, .angle = up, .spread = 1.25, .near = look.plumes, .middle = look.wing, .far = look.tips, .feathers = 7});
    const Joint head(at(42, 22, 18), {.turn = -.78, .nod = -.12, .tilt = .04});
    const double u = 16.5 * size;
    fowlHead(sculpture, {.joint = head, .size = u, .plumage = look.plumes, .beak = look.beak, .length = 2, .deep = .3, .open = look.call * .6, .iris = 0x3858d0, .eye = 1.24, .closed = look.closed});
    Mass& crest = sculpture.mass(finish::silk, 1).on(head);
    for (int i = 0; i < 3; i++) crest.chain({{Vec{0, -.7, -.4} * u, .2 * u}, {Vec{0, -1 + i * .3, -1.4} * u, .16 * u}, {Vec{0, -.8 + i * .5, -2.3 + i * .1} * u, .03 * u}}, look.crest);
    sculpture.put(figure);
}

void dragonfly(Figure& figure, const Dragonfly& look, double tilt) {
    const Joint joint({75, 50, 0}, {.nod = -.2, .tilt = tilt});
    Sculpture sculpture;
    for (const double side : {-1., 1.})
        for (const auto& [angle, far] : {std::pair{.34, 64.}, {-.22, 56.}}) {
            const double turn = angle + .12 * look.beat;
            sculpture.mass({.gloss = 1, .focus = 50, .fuzz = .6, .glow = .35}, 0).on(joint.at({side * 5, angle > 0 ? -2. : 6., -4}, {.turn = side * .3 * look.beat}))
                .ball({side * std::cos(turn) * far * .56, -std::sin(turn) * far * .56, 0}, {far * .5, far * .17, 2.4}, look.wings, -side * turn)
                .pattern([wings = look.wings](Vec p, Colour before) { return std::sin(p.x * .5) > .86 || std::abs(std::sin(std::atan2(p.y, std::abs(p.x)) * 12)) < .1 ? mix(wings, 0x3858b0, .55) : before; });
        }
    Mass& body = sculpture.mass(finish::lacquer, 2).on(joint).ball({0, 2, 2}, {11, 17, 11}, look.body);
    for (int i = 0; i < 7; i++) body.ball({i * i * .3, 21. + i * 9, 0}, 7.4 - i * .5, i % 2 ? look.body : look.tail);
    const Joint head = joint.at({0, -20, 6}, {.turn = .16});
    Mass& face = sculpture.mass(finish::lacquer, 3).on(head).ball({0, 0, 0}, {15, 12.5, 12}, look.head);
    grin(sculpture, face, head, {.at = {0, 5}, .half = 6.4, .open = .6});
    eyes(sculpture, face, head, {.at = {9, -5, 6}, .radius = 9.4, .iris = 0x2878f0, .lid = look.head * .84, .open = .92, .lower = .76, .size = .72});
    sculpture.put(figure);
}

}  // namespace art

#include "media/lobby/heroes/Props.h"
#include "media/lobby/heroes/heroes.h"

namespace art::greeter {

namespace palace {

constexpr Colour fur = 0x2c3690, deep = 0x242c80, gold = 0xffac14, teal = 0x10c8b8, lapis = 0x2048e0, rosy = 0xff88a8;

void statue(Sculpture& s) {
    s.mass(finish::fur, 6).chain({{{40, -24, -30}, 18}, {{100, -20, 0}, 17}, {{120, -66, 10}, 15}, {{94, -106, 10}, 14}, {{108, -140, 10}, 12}}, fur).dye({108, -142, 10}, {24, 16, 30}, gold, .1);
    Mass& body = s.mass(finish::fur, 22).ball({0, -66, -6}, {74, 66, 58}, fur).ball({0, -142, 0}, {46, 74, 42}, fur);
    for (const double side : {-1., 1.}) {
        body.blend(14).ball({side * 54, -44, 14}, {34, 44, 44}, fur).blend(6).ball({side * 58, -10, 50}, {24, 13, 26}, fur);
        for (const double toe : {-1., 0., 1.}) body.blend(2).ball({side * 58 + toe * 13, -9, 72}, {8, 9, 9}, fur);
    }
    body.blend(10).limb({-20, -150, 34}, 20, {-18, -20, 58}, 15, fur).blend(4).ball({-18, -11, 68}, {21, 13, 20}, fur);
    for (const double toe : {-1., 0., 1.}) body.blend(2).ball({-18 + toe * 12, -10, 86}, {7.6, 9, 8}, fur);
    body.dye({0, -130, 50}, {24, 50, 30}, 0x4a58c0, 1);
}

// Rows of beads on its shoulders.
void collar(Sculpture& s) {
    s.mass(finish::lacquer, 0).on(Joint({0, -176, 4}, {.nod = .3})).turnery(blob("30,-26 | 62,8 74,24 70,30 | 26,-14 |"), {}, gold).pattern([](Vec at, Colour before) {
        constexpr std::uint32_t rows[] = {0x10c8b8, 0xffac14, 0xe82c4a, 0xffac14, 0x2048e0, 0xffac14};
        const double row = (std::hypot(at.x, at.z) - 32) / 7, around = std::atan2(at.x, at.z) * 13;
        if (row < 0 || row > 5.6) return before;
        return mix(Colour(rows[int(row)]), black, .35 * smooth(.3, .5, std::abs(around - std::round(around))) + .5 * smooth(.36, .5, std::abs(row - std::floor(row) - .5)));
    });
}

void scarab(Sculpture& s, Vec at) {
    Mass& wings = s.mass({.gloss = .6, .focus = 30, .flesh = .5, .glow = .25}, 1).on(at);
    for (const double side : {-1., 1.})
        for (int i = 0; i < 4; i++) {
            const double way = side * (.5 + i * .34);
            const Point middle = dial(way, 38 - i * 2.);
            wings.ball({middle.x, middle.y, -i * 2.}, {9, 31 - i * 2., 4}, i % 2 ? lapis : teal, way);
        }
    s.mass(gilded, 1).on(at).ball({}, {17, 23, 13}, gold).ball({0, -23, 2}, 9, gold);
    s.mass({.gloss = 1.3, .focus = 50, .glow = .3}, 0).on(at).ball({0, 3, 6}, {12, 16, 10}, teal);
}

}  // namespace palace

// It sits as its statues do, but for the paw that greets.
void palaceCat(Figure& p) {
    using namespace palace;
    p.lamp({4, -388}, 70, {0x4affe0, .5});
    Sculpture s;
    statue(s);
    const Paw greets{.from = {34, -166, 16}, .elbow = {82, -146, 40}, .to = {96, -204, 60}, .width = 34, .coat = fur, .foot = fur, .way = {.1, -1, .1}};
    paw(s, {}, greets);
    pads(s, {}, greets, rosy);
    s.mass(gilded, 0).on(Joint({93, -186, 56}, {.nod = pi / 2})).ring({}, 17, 5, gold);
    collar(s);
    const double u = 57;
    const Joint head({-2, -246, 26}, {.turn = .2, .nod = .02, .tilt = .07});
    Mass& face = beastHead(s, {.joint = head, .size = u, .coat = fur, .mask = fur, .nose = rosy, .iris = 0x20e068, .muzzle = .16, .broad = .95, .cheeks = .22, .ears = Ears::pointed, .ear = 1.06, .within = rosy,
                               .eye = 1.42, .gaze = {.1, 0}, .closed = -.06, .stern = .12, .laugh = .7, .jaw = .04});
    for (const double side : {-1., 1.}) face.on(head).dye(Vec{side * .38, -.08, .8} * u, Vec{.5, .44, .6} * u, deep * .6, .4).dye(Vec{side * .62, .14, .8} * u, Vec{.3, .045, .6} * u, gold, .1, side * -.3);
    s.mass(gilded, 0).on(head.at(Vec{0, -.56, 0} * u, {.nod = pi / 2 - .16})).ring({}, u * .84, u * .06, gold);
    s.mass({.gloss = 1.3, .focus = 50, .glow = .3}, 0).on(head).ball(Vec{0, -.46, .9} * u, Vec{.13, .2, .1} * u, teal);
    s.mass(gilded, 0).on(head).ring(Vec{1, -.76, -.04} * u, u * .17, u * .04, gold);
    scarab(s, {4, -388, 20});
    s.put(p);
}

}  // namespace art::greeter

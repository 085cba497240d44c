#include "media/lobby/heroes/Props.h"
#include "media/lobby/heroes/heroes.h"

namespace art::greeter {

namespace jazz {

constexpr Colour gold = 0xffac14, fawn = 0xe89448, snow = 0xfff6ea, pink = 0xff5084, night = 0x1c1620;

void note(Mass& metal, Vec at, double lean) {
    metal.on(Joint(at, {.tilt = lean})).ball({}, {10, 7.5, 6}, gold, -.4).limb({8, -2, 0}, 2.4, {8, -36, 0}, 2.4, gold).chain({{{8, -35, 0}, 3.4}, {{19, -28, 0}, 3.4}, {{20, -14, 0}, 1.6}}, gold);
}

void bulldogsHead(Sculpture& s, const Joint& at, double u) {
    const auto on = [&](double x, double y, double z) { return Vec{x, y, z} * u; };
    Mass& fur = beastHead(s, {.joint = at, .size = u, .coat = fawn, .mask = snow, .iris = 0x9a5a20, .muzzle = .16, .broad = 1.5, .high = 1.1, .cheeks = 0, .ears = Ears::none, .eye = 1.25,
                              .gaze = {.2, 0}, .closed = .06, .stern = -.1, .laugh = 0});
    fur.on(at).dye(on(0, -.5, .8), on(.15, .6, .7), snow, .2);
    for (const double side : {-1., 1.}) {
        fur.blend(.14 * u).ball(on(side * .52, .44, .66), on(.44, .4, .42), snow);  // he blows his cheeks out
        fur.dye(on(side * .7, .4, 1), on(.2, .14, .4), 0xff8a80, 1);
        fur.blend(.08 * u).chain({{on(side * .62, -.66, 0), .18 * u}, {on(side * .98, -.72, .16), .2 * u}, {on(side * 1.2, -.42, .3), .1 * u}}, 0xa85c28);
    }
    s.mass(finish::wet, .05 * u).on(at).ball(on(0, .15, 1.12), on(.25, .16, .14), night).ball(on(0, .24, 1.1), on(.1, .12, .1), night);
    const Joint hat = at.at(on(-.04, -.72, .04), {.nod = -.12, .tilt = -.12});
    s.mass(finish::cloth, .06 * u).on(hat)
        .turnery(scaled(blob("0,-46 | 18,-44 40,-52 | 46,-38 52,0 | 0,0 |"), {0, 0}, u / 62, u / 62), {}, snow)
        .turnery(scaled(blob("0,-4 | 56,-4 84,-10 | 86,-5 60,5 | 0,6 |"), {0, 0}, u / 62, u / 62), {}, snow);
    s.mass(finish::silk, 0).on(hat).turnery(scaled(blob("0,-22 | 51,-22 54,-4 | 0,-4 |"), {0, 0}, u / 62, u / 62), {}, 0xe01c44);
}

void saxophone(Sculpture& s, Vec lips) {
    Mass& horn = s.mass(gilded, 3);
    s.mass(finish::lacquer, 0).limb(lips, 6, lips + Vec{-14, 4, 14}, 6, night);
    horn.chain({{lips + Vec{-10, 2, 12}, 5}, {{-34, -246, 120}, 6}, {{-56, -232, 122}, 7.5}, {{-64, -190, 122}, 11}, {{-72, -136, 120}, 15}, {{-98, -112, 118}, 18}, {{-126, -134, 116}, 21}, {{-136, -184, 112}, 30}}, gold);
    horn.blend(1).hollow({-138, -204, 114}, {25, 18, 25}, 0x8a4408).on(Joint({-138, -199, 112}, {.nod = pi / 2 - .16})).ring({}, 28, 5, 0xffc030);
    s.mass(gilded, 0).limb({-52, -186, 134}, 2.4, {-56, -126, 138}, 2.4, 0xffe080);  // its keys, on their rod
    for (int i = 0; i < 4; i++) {
        const Vec key{-65. - i * 2, -184 + i * 17., 136. + i};
        s.mass(gilded, 0).ball(key, {9, 8, 4}, 0xd87808);
        s.mass(finish::lacquer, 0).ball(key + Vec{0, 0, 3}, {6.4, 5.6, 3}, snow);
    }
}

// Of a big band, black and gold.
void desk(Sculpture& s) {
    s.mass(finish::lacquer, 0).plate(blob("-100,-96 | 100,-96 | 90,0 | -90,0 |"), 130, 24, 4, 0x2a2230);
    Mass& metal = s.mass(gilded, 0).plate(plate(-108, -106, 216, 14, 5), 130, 40, 6, gold);
    metal.plate(plate(-94, -8, 188, 10, 4), 130, 32, 4, gold);
    for (int i = -3; i <= 3; i++) metal.plate(leaf({0, -18}, Point{0, -18} + dial(i * .42, 68 - std::abs(i) * 7), 9), 144, 8, 3, i % 2 ? 0xffc850u : 0xff9c10u);
    metal.ball({0, -18, 146}, 12, gold);
}

void wing(Sculpture& s) {
    Mass& quills = s.mass(finish::feather, 3);
    for (const auto& [count, length, near, colour] : {std::tuple{8, 112., -34., 0x9a1448u}, {7, 84., -24., 0xe83c70u}, {6, 54., -14., 0xff9ab4u}})
        for (int i = 0; i < count; i++) {
            const double way = lerp(-1.5, .1, i / (count - 1.));
            const Point middle = Point{-36, -210} + dial(way, length * .56);
            quills.ball({middle.x, middle.y, near + 8}, {length * .13 + 3, length * .52, 7}, Colour(colour), way);
        }
}

}  // namespace jazz

// She sings in a champagne glass, in pearls and a headband.
void flamingo(Figure& p) {
    using namespace jazz;
    Sculpture s;
    wing(s);
    Mass& body = s.mass(finish::feather, 16).ball({0, -176, 0}, {78, 58, 58}, pink).ball({-52, -196, -6}, {44, 30, 34}, pink, .5);
    const Joint head({40, -352, 16}, {.turn = .5, .nod = .02, .tilt = .06});
    body.chain({{{34, -190, 22}, 38}, {{62, -236, 22}, 26}, {{48, -284, 12}, 19}, {{14, -318, 6}, 18}, {{34, -356, 14}, 22}}, pink).dye({40, -170, 50}, {40, 30, 40}, 0xffc0cc, 1);
    body.blend(6).on(head).ball({}, {44, 41, 42}, pink);
    body.blend(2).hollow(blob("-14,13 | 0,17 14,13 | 8,24 0,27 -8,24"), 66, 26, 0x8a1030);
    Mass& beak = s.mass(finish::lacquer, 3).on(head);
    beak.chain({{{0, 8, 30}, 19}, {{0, 10, 62}, 17}, {{0, 26, 88}, 12}, {{0, 46, 92}, 4}}, 0xffe8d4).dye({0, 42, 98}, {40, 26, 24}, night, .2);
    beak.chain({{{0, 26, 28}, 12}, {{0, 44, 48}, 10}, {{0, 60, 58}, 5}}, 0xf8b8a8).dye({0, 64, 62}, {30, 14, 20}, night, .2);
    s.mass(finish::wet, 0).on(head).ball({0, 27, 44}, {8, 5, 20}, 0xf04468);
    eyes(s, body, head, {.at = {24, -12, 24}, .radius = 18, .iris = 0x10a898, .lid = 0xc83070, .gaze = {-.4, .1}, .open = .7, .lower = .6, .stern = -.06, .wide = 1, .size = .74, .wing = 1.6});
    const Joint band = head.at({0, -24, -2}, {.nod = pi / 2 - .3});
    s.mass(gilded, 0).on(band).ring({}, 42, 5, gold);
    s.mass({.gloss = 1.2, .focus = 60, .glow = .3}, 0).on(head).ball({-20, -36, 32}, {9, 10, 6}, 0x10c8a0);
    for (const double lean : {-.5, -.1}) {
        Mass& plume = s.mass(finish::feather, 4).on(head.at({-18, -26, 14}, {.tilt = lean * 1.5}));
        plume.ball({0, -38, 0}, {12, 40, 5}, gold).dye({0, -74, 0}, {20, 20, 12}, 0xfff0c0, .5).dye({0, -40, 6}, {2, 44, 6}, 0x8a4410, .2);
    }
    Mass& pearls = s.mass(finish::lacquer, 0);
    for (const double low : {0., 1., 2.})
        for (int i = 0; i <= 10; i++) {
            const double t = i / 10., half = 22 + low * 5;
            pearls.ball(body.on({}).front({62 - low * 9 - half + 2 * half * t, -246 + low * 14 + std::sin(pi * t) * (12 + low * 7)}), 5.6, 0xfffaf4);
        }
    s.mass(gilded, 2).turnery(blob("0,-140 | 100,-158 | 108,-160 | 104,-128 76,-96 24,-78 | 9,-66 7,-30 16,-14 | 58,-4 | 60,2 | 0,2 |"), {}, gold).pattern([](Vec at, Colour before) {
        const double around = std::atan2(at.x, at.z) * 5 / pi, ray = std::abs(around - std::round(around));
        return at.y > -142 && at.y < -74 ? mix(before, night, smooth(0, .03, ray - .12 - .3 * (at.y + 142) / 68)) : before;
    });
    s.put(p);
}

// He plays the saxophone behind his desk.
void bulldog(Figure& p) {
    using namespace jazz;
    Sculpture s;
    s.mass(finish::cloth, 16).ball({0, -140, 0}, {88, 76, 54}, snow).ball({0, -190, 0}, {78, 40, 46}, snow).dye({0, -180, 56}, {30, 66, 40}, 0x2c2c78, .06);
    for (const double side : {-1., 1.})
        s.mass(finish::silk, 2).on(Joint({side * 30, -172, 50}, {.turn = side * .36, .nod = -.1, .tilt = side * .24})).plate(blob("-9,-40 | 14,-34 18,-10 | 8,-6 | 12,2 | -8,50 |"), 0, 8, 3, 0xfff0dc);
    bowTie(s, Joint({2, -206, 62}, {.nod = -.2}), 26, 0xe01c44);
    const Joint head({2, -268, 22}, {.turn = -.16, .nod = .03, .tilt = -.05});
    bulldogsHead(s, head, 64);
    saxophone(s, head.out(Vec{-.06, .6, .98} * 64));
    sleeve(s, {.from = {-68, -188, 10}, .elbow = {-112, -134, 50}, .to = {-96, -112, 138}, .width = 38, .coat = fawn, .foot = fawn, .way = {1, -.2, .3}}, finish::cloth, snow, gold);
    sleeve(s, {.from = {68, -188, 10}, .elbow = {92, -130, 70}, .to = {-38, -204, 134}, .width = 36, .coat = fawn, .foot = fawn, .way = {-1, -.1, .3}}, finish::cloth, snow, gold);
    desk(s);
    Mass& notes = s.mass(gilded, 1);
    note(notes, {-116, -250, 60}, .2), note(notes, {-96, -312, 60}, -.14), note(notes, {-124, -362, 60}, .3);
    s.put(p);
}

}  // namespace art::greeter

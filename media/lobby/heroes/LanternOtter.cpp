#include "media/lobby/heroes/Props.h"
#include "media/lobby/heroes/critters.h"
#include "media/parts/Water.h"

namespace art::greeter {

namespace otter {

constexpr Colour coat = 0x9a5428, cream = 0xffe8c8, gold = 0xffac14;

void lantern(Sculpture& s, Vec at, double r, Colour silk) {
    s.mass({.gloss = .15, .focus = 10, .fuzz = .2, .flesh = .8, .glow = .75}, 0).on(at).ball({}, {r, r * .9, r}, silk).pattern([r](Vec p, Colour before) {
        const double rib = std::abs(std::sin(std::atan2(p.x, p.z) * 7));
        return mix(mix(before, 0xfff0a0, .55 * smooth(r * 1.1, r * .2, std::hypot(p.x, p.y))), before * .55, smooth(.2, .06, rib));
    });
    Mass& caps = s.mass(gilded, 0).on(at);
    for (const double end : {-1., 1.}) caps.limb({0, end * r * .84, 0}, r * .36, {0, end * r * .94, 0}, r * .34, gold);
    s.mass(finish::silk, 0).on(at).limb({0, r * 1.2, 0}, r * .06, {0, r * 1.36, 0}, r * .1, silk).limb({0, r * 1.4, 0}, r * .1, {0, r * 1.9, 0}, r * .16, silk);
}

void boat(Sculpture& s) {
    s.mass(finish::wood, 2).plate(blob("-156,-62 | -104,-38 -30,-27 50,-29 132,-62 | 108,-2 60,18 -70,20 -122,2 |"), 34, 116, 40, 0xa84c18, {-34, 0}).pattern([](Vec at, Colour before) {
        const double plank = (at.y - at.x * at.x * -.0016) / 15;
        return mix(before, 0x4a1c0c, .7 * smooth(.12, .04, std::abs(plank - std::round(plank))));
    });
    s.mass(finish::wood, 0).chain({{{-160, -68, 56}, 8}, {{-104, -40, 78}, 8}, {{-30, -28, 94}, 8}, {{50, -30, 92}, 8}, {{136, -68, 58}, 8}}, 0xf0a050);
}

}  // namespace otter

// It ferries lanterns, and holds up the finest.
void lanternOtter(Figure& p) {
    using namespace otter;
    const Vec fist{112, -250, 40}, light{114, -176, 46};
    p.lamp({light.x, light.y}, 96, {0xff8a3a, .7});
    Sculpture s;
    s.mass(finish::fur, 8).chain({{{-30, -50, -30}, 28}, {{-92, -66, -30}, 22}, {{-124, -112, -30}, 16}, {{-118, -164, -30}, 7}}, coat);
    s.mass(finish::fur, 22).ball({0, -70, 0}, {70, 64, 50}, coat).ball({0, -146, 0}, {60, 62, 46}, coat).dye({0, -110, 54}, {44, 84, 44}, cream, .25);
    s.mass(finish::silk, 0).limb(fist, 1.6, light, 1.6, 0x6a2410);
    lantern(s, light, 37, 0xff3818);
    paw(s, {}, {.from = {52, -178, 6}, .elbow = {104, -186, 20}, .to = fist, .width = 38, .coat = coat, .foot = coat, .way = {-1, -.2, .3}});
    paw(s, {}, {.from = {-54, -172, 6}, .elbow = {-98, -118, 40}, .to = {-72, -54, 100}, .width = 38, .coat = coat, .foot = coat, .way = {.1, 1, .2}});
    for (const auto& [x, y, size, silk] : {std::tuple{88., -62., 22., 0xffa010u}, {-20., -52., 20., 0x10c0a0u}, {38., -54., 24., 0xf0309au}}) lantern(s, {x, y, 64}, size, silk);
    boat(s);
    s.mass(finish::silk, 4).on(Joint({0, -178, 2}, {.nod = pi / 2 - .2})).ring({}, 50, 13, 0x10a8a0);
    const double u = 62;
    const Joint head({0, -246, 24}, {.turn = .2, .nod = .02, .tilt = .07});
    beastHead(s, {.joint = head, .size = u, .coat = coat, .mask = cream, .iris = 0x6a3814, .muzzle = .26, .broad = 1.3, .cheeks = 0, .ears = Ears::round, .ear = .5, .eye = 1.42, .gaze = {.1, 0},
                  .closed = -.12, .laugh = .95, .jaw = .1});
    Mass& whiskers = s.mass(finish::horn, 0).on(head);
    for (const double side : {-1., 1.})
        for (const double low : {0., 1., 2.}) whiskers.chain({{Vec{side * .34, .4 + low * .07, 1} * u, 1.2}, {Vec{side * .8, .34 + low * .14, .94} * u, 1}, {Vec{side * 1.2, .36 + low * .24, .8} * u, .5}}, 0xffffff);
    paddyHat(s, head.at(Vec{0, -.7, -.06} * u, {.nod = -.18, .tilt = -.06}), 96);
    s.put(p);
    p.shine({light.x, light.y}, 120, {0xff9a4a, .35});
}

void lanternHeap(Figure& p) {
    using namespace otter;
    p.lamp({0, -90}, 130, {0xffa040, .4});
    Sculpture s;
    for (const auto& [x, y, z, size, colour] : {std::tuple{-62., -62., 20., 46., 0xf0309au}, {58., -58., 20., 43., 0x10c0a0u}, {-6., -128., 0., 50., 0xffa010u}, {-70., -168., 0., 29., 0xa050f0u},
                                                {66., -150., 0., 27., 0xff3818u}, {0., -46., 60., 39., 0xff3818u}})
        lantern(s, {x, y, z}, size, colour);
    s.put(p);
}

// Out of the water, to the left.
void leapingKoi(Figure& p) {
    constexpr Colour skin = 0xfff4e8, red = 0xff4a10;
    constexpr Finish slick{.gloss = .6, .focus = 40, .fuzz = .3, .flesh = .5, .relief = .4, .width = 4, .length = 4}, fin{.gloss = .2, .fuzz = .3, .flesh = .8, .glow = .3};
    Sculpture s;
    for (const double way : {2., 2.9})
        s.mass(fin, 2).on(Joint({56, -16, 0}, {.tilt = way})).ball({0, -22, 0}, {10, 26, 3}, 0xff9a50);
    s.mass(fin, 0).on(Joint({14, -92, 0}, {.tilt = .5})).ball({0, 0, 0}, {24, 20, 3}, 0xff8a3c);
    Mass& body = s.mass(slick, 8).chain({{{54, -12, 0}, 6}, {{42, -48, 0}, 14}, {{12, -74, 0}, 22}, {{-26, -76, 4}, 25}, {{-50, -64, 8}, 19}}, skin).ball({-62, -58, 10}, {12, 10, 12}, skin);
    for (const auto& [x, y, rx, ry] : {std::tuple{-36., -92., 22., 16.}, {12., -84., 20., 18.}, {44., -46., 15., 16.}}) body.dye({x, y, 8}, {rx, ry, 40}, red, .12, .3);
    body.hollow({-74, -54, 14}, {8, 4, 9}, 0x8a1c14, .3);
    s.mass(fin, 0).on(Joint({-8, -58, 24}, {.turn = -.3, .tilt = 2.5})).ball({0, -18, 0}, {10, 22, 3}, 0xff8a3c);
    const Joint head({-46, -68, 10}, {.turn = -.5, .tilt = -.2});
    eye(s, body, head, {.at = {6, -5, 15}, .radius = 9.5, .iris = 0x3a2420, .lid = skin, .gaze = {.4, 0}, .open = .9, .lower = .85, .wide = 1, .size = .8}, 1);
    s.put(p);
    foam(p, {{28, 3}, {54, 7}, {82, 3}}, 7, 3);
    for (const auto& [x, y] : {std::pair{24., -18.}, {78., -30.}, {88., -14.}, {16., -4.}, {70., -48.}}) p.add(matter::glass, disc({x, y}, 3.6), 0xd0f0ff);
}

}  // namespace art::greeter

/*
 * Sculpts a carousel horse on its pole from solid masses, gathered in one Sculpture that reaches
 * the figure only with the final `put`. The pole, the body and the mane's strands stand in the
 * figure's own coordinates, with the ground near y 0 and y growing downwards. The head, its
 * forelock, the silk ring and the plume hang on one joint instead, so turning that joint moves
 * them together while the strands stay on the neck.
 */
#include "media/lobby/heroes/Props.h"
#include "media/lobby/heroes/heroes.h"

namespace art::greeter {

namespace ride {

constexpr Colour coat = 0xfff8f4, gold = 0xffac14, red = 0xe01c38, hair = 0xff7a9a, blue = 0x2058e0;
constexpr Finish enamel{.gloss = .6, .focus = 50, .fuzz = .2, .flesh = .4};

void pole(Sculpture& s) {
    // The sine repeats every 2 * pi / .3, about 21 units of height, and the x term shifts it
    // sideways, so the brown bands slant as if they wound round the pole.
    s.mass(gilded, 0).limb({-4, -10, 0}, 7, {-4, -380, 0}, 7, gold).pattern([](Vec at, Colour before) { return mix(before, 0xa8500c, .7 * smooth(.5, .9, std::sin(at.y * .3 + at.x * .25))); });
    s.mass(finish::lacquer, 2).turnery(blob("0,-22 | 88,-22 96,-12 | 84,2 | 0,2 |"), {}, blue);
    s.mass(gilded, 0).on(Joint({0, -20, 0}, {.nod = pi / 2})).ring({}, 92, 6, gold);
}

void body(Sculpture& s) {
    Mass& horse = s.mass(enamel, 12).ball({-14, -144, 0}, {70, 40, 38}, coat).ball({-58, -146, 0}, {38, 38, 36}, coat).chain({{{30, -150, 6}, 36}, {{48, -192, 12}, 27}, {{52, -232, 18}, 22}}, coat);
    Mass& shoes = s.mass(gilded, 0);
    // The first entry spells out its types so that the others can be bare braces. A leg starts
    // nearer the middle than it ends: z -20 puts the hip at -14, the knee and hoof at -20.
    for (const auto& [hip, knee, hoof, z] : {std::tuple{Point{-66, -124}, Point{-92, -86}, Point{-74, -46}, -20.}, {{-54, -120}, {-42, -80}, {-64, -46}, 24.}, {{24, -124}, {72, -118}, {68, -76}, -20.},
                                             {{16, -118}, {44, -86}, {22, -54}, 26.}}) {
        horse.blend(8).chain({{{hip.x, hip.y, z * .7}, 20}, {{knee.x, knee.y, z}, 12}, {{hoof.x, hoof.y, z}, 9}}, coat);
        shoes.limb({hoof.x, hoof.y, z}, 10, {hoof.x, hoof.y + 8, z}, 12, gold);
    }
    for (const double side : {0., 1., 2.})
        s.mass(finish::hair, 2).chain({{{-84, -164, side * 8 - 8}, 10}, {{-112 + side * 6, -160, side * 8 - 8}, 13}, {{-118 + side * 10, -116, side * 8 - 8}, 10}, {{-98 + side * 10, -84, side * 8 - 8}, 2}}, side == 1 ? 0xffb0c0u : 0xff7a9au);
    // The cover is a second ball over the trunk: shorter in x (34 against 70), but larger in y and
    // z (43 and 41 against 40 and 38). So it comes through the coat as a band round the middle.
    s.mass(finish::silk, 3).ball({-14, -146, 2}, {34, 43, 41}, red).dye({-14, -112, 30}, {50, 7, 60}, gold, .1);
    s.mass(finish::leather, 3).ball({-14, -184, 0}, {30, 10, 26}, 0x9a4c1c).ball({14, -190, 0}, {8, 12, 16}, 0x9a4c1c).ball({-42, -190, 0}, {8, 12, 20}, 0x9a4c1c);
    Mass& gems = s.mass({.gloss = 1.2, .focus = 60, .glow = .35}, 0);
    for (const double x : {-32., -14., 4.}) gems.ball({x, -136 - std::abs(x + 14) * .1, 43}, {6, 6, 4}, x == -14 ? 0x20d0ffu : 0xffd040u);
}

}  // namespace ride

void carouselHorse(Figure& p) {
    using namespace ride;
    Sculpture s;
    pole(s);
    body(s);
    const double u = 34;
    const Joint head({62, -250, 28}, {.turn = .62, .nod = .1, .tilt = .1});
    // Scales head units to the figure's but does not move them: on(0, -1, 0) is 0,-34,0. The
    // result has meaning only on the `head` joint, whose face is built with the same `u`.
    const auto on = [&](double x, double y, double z) { return Vec{x, y, z} * u; };
    beastHead(s, {.joint = head, .size = u, .coat = coat, .mask = 0xffe4e0, .nose = 0xf08a98, .iris = 0x2a80e8, .muzzle = .72, .broad = 1.25, .high = 1.1, .cheeks = 0, .ears = Ears::pointed, .ear = .6, .eye = 1.4,
                  .gaze = {-.4, 0}, .closed = -.1, .laugh = .8, .jaw = .08, .fur = enamel});
    Mass& mane = s.mass(finish::hair, 3);
    for (int i = 0; i < 6; i++) {
        // Roots step down the neck from 46,-272 to 21,-177, without the head's joint.
        const Vec root{46. - i * 5, -272. + i * 19, 18};
        mane.chain({{root, 11}, {root + Vec{-20, 2, 8}, 12}, {root + Vec{-32, 20, 12}, 9}, {root + Vec{-28, 38, 12}, 2}}, i % 2 ? 0xffb0c0u : 0xff7a9au);
    }
    mane.on(head).chain({{on(0, -.8, .1), .3 * u}, {on(.1, -1.04, .6), .26 * u}, {on(.3, -.7, .94), .05 * u}}, hair);
    s.mass(finish::silk, 0).on(head.at(on(0, .3, .78))).ring({}, .52 * u, .08 * u, red);
    s.mass(finish::feather, 2).on(head.at(on(0, -1, 0), {.tilt = -.2})).ball({0, -34, 0}, {10, 36, 6}, red).dye({0, -64, 0}, {20, 20, 20}, 0xffd0c0, .4);
    s.put(p);
}

}  // namespace art::greeter

#include "media/lobby/heroes/Plumes.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Eyeballs.h"

namespace art::greeter {

namespace jungle {

struct Coat {
    Colour body, breast, cap;
    std::vector<Colour> tail, wing;  // the wing's from its quills to its shoulder
    bool calm = false;               // holds its wing low, and cocks its head
};

constexpr Colour horn = 0xfff0dc, ink = 0x241c2c;

void face(Sculpture& bird, const Joint& at, const Coat& of) {
    Mass& down = bird.mass(finish::feather, 10).on(at);
    down.ball({}, {58, 54, 52}, of.body).dye({0, -50, 0}, {60, 26, 60}, of.cap, .5);
    for (const double side : {-1., 1.}) down.blend(5).ball({side * 27, 4, 22}, {31, 33, 26}, 0xfff6ec);
    eyes(bird, down, at, {.at = {30, -8, 30}, .radius = 23, .iris = 0xffb010, .lid = 0xfff0e4, .gaze = {-.3, .05}, .open = .94, .lower = .8, .stern = of.calm ? -.1 : .04, .size = .74});
    for (const double side : {-1., 1.})
        for (int row = 0; row < 3; row++)  // fine lines of feathers on its cheek
            bird.mass(finish::feather, 0).on(at).limb(down.front({side * (16 + row * 3), 17. + row * 7}), 1.3, down.front({side * (34 - row * 3), 15. + row * 7}), 1.3, of.body);
    Mass& bill = bird.mass(finish::horn, 5).on(at);
    bill.chain({{{0, 0, 44}, 15}, {{0, 4, 66}, 15}, {{0, 22, 82}, 11}, {{0, 46, 80}, 3}}, horn).dye({0, 46, 86}, {30, 22, 30}, ink, .8);
    bird.mass(finish::horn, 4).on(at).chain({{{0, 28, 40}, 15}, {{0, 42, 54}, 12}, {{0, 44, 66}, 5}}, ink);
    bird.mass({.gloss = .6, .focus = 40, .flesh = .5, .glow = .3}, 0).on(at).ball({0, 28, 58}, {9, 6, 15}, 0xf8708a);
}

// It looks to the right, its claws around a branch at 0,-208.
void macaw(Figure& p, const Coat& of) {
    Sculpture bird;
    Mass& tail = bird.mass(finish::feather, 1);
    for (int i = 0; i < 5; i++)
        tail.on(Joint({-14. + i * 7, -224, -24. + i % 2 * 5 + i * 2}, {.tilt = .28 - i * .07})).ball({0, 98. + i * 5, 0}, {13, 116. - i % 2 * 14, 5}, of.tail[std::size_t(i) % of.tail.size()]);
    const Joint trunk({0, -278, 0}, {.turn = .3, .tilt = .1});
    Mass& body = bird.mass(finish::feather, 14).on(trunk);
    body.ball({0, -4, 0}, {54, 62, 50}, of.body).ball({-6, 34, -8}, {38, 34, 38}, of.body);
    breast(bird, body, trunk, {.within = {-46, -54, 92, 112}, .width = 15, .above = of.breast, .below = of.body});
    wingOfPlumes(bird, Joint({-36, -296, -14}), {.shoulder = {8, 12, 0}, .wrist = of.calm ? Vec{-44, -22, 0} : Vec{-40, -32, 0}, .from = of.calm ? -.85 : -.34, .to = of.calm ? -2.75 : -2.3, .length = 122, .width = 28, .rows = of.wing, .count = 8});
    wingOfPlumes(bird, Joint({44, -290, 26}, {.turn = .5}), {.shoulder = {-4, -8, 0}, .wrist = {8, 18, 6}, .from = 2.9, .to = 3.5, .length = 96, .width = 24, .rows = of.wing, .count = 4});
    face(bird, Joint({16, -356, 24}, {.turn = .42, .nod = .06, .tilt = of.calm ? .16 : -.06}), of);
    for (const double side : {-1., 1.})
        for (const double toe : {-1., 0., 1.})
            bird.mass(finish::leather, 2).chain({{{side * 17 + toe * 8, -220, 24}, 6.5}, {{side * 17 + toe * 9, -210, 34}, 6.5}, {{side * 17 + toe * 9, -197, 30}, 2.4}}, 0x5a4c68);
    bird.put(p);
}

}  // namespace jungle

void scarletMacaw(Figure& p) {
    jungle::macaw(p, {.body = 0xf02418, .breast = 0xff5a30, .cap = 0xd01020, .tail = {0x1a5ae8, 0xf02418, 0x1a8af8, 0xff4a28, 0xd01020}, .wing = {0x1450d8, 0x1a8af8, 0x38c848, 0xffcc20}});
}

void goldenMacaw(Figure& p) {
    jungle::macaw(p, {.body = 0xffb010, .breast = 0xffd040, .cap = 0x2c9a5a, .tail = {0x0c3cb8, 0x1a6ae8, 0x0c4ad0, 0x2a9af8, 0x1450d8}, .wing = {0x0c3cc0, 0x1450d8, 0x1a8af8, 0x30c8e0}, .calm = true});
}

}  // namespace art::greeter

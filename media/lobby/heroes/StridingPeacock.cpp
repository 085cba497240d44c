#include "media/lobby/heroes/Plumes.h"
#include "media/lobby/heroes/Props.h"
#include "media/lobby/heroes/heroes.h"

namespace art::greeter {

namespace peacock {

constexpr Colour royal = 0x1c58f0, aqua = 0x20c8e8, green = 0x1cae50, navy = 0x14186c, bronze = 0xffb428;

// Eyes of gold, turquoise and navy on green; those in front are shorter.
void wheel(Sculpture& bird) {
    const Vec root{6, -116, -40};
    int row = 0;
    for (const auto& [reach, count, size] : {std::tuple{212., 17, 23.}, {170., 15, 21.}, {128., 12, 18.}}) {
        Mass& barbs = bird.mass(finish::feather, 1);
        Mass& eyes = bird.mass({.gloss = .5, .focus = 24, .fuzz = .3, .flesh = .2}, 0);
        for (int i = 0; i < count; i++) {
            const double way = ((i + .5) / count * 2 - 1) * 1.9;
            const Joint quill(root + Vec{0, 0, row * 12. + i % 2 * 3}, {.nod = .05, .tilt = way});
            barbs.on(quill).ball({0, -reach * .56, 0}, {size * .8, reach * .5, 5}, i % 2 ? green : mix(green, 0x0a7a6a, .5));
            eyes.on(quill).ball({0, -reach + size * .5, 3}, {size * .8, size, 4}, bronze).ball({0, -reach + size * .62, 6}, {size * .54, size * .7, 3}, aqua).ball({0, -reach + size * .76, 8}, {size * .34, size * .42, 3}, navy);
        }
        row++;
    }
}

void head(Sculpture& bird, const Joint& at) {
    Mass& down = bird.mass(finish::feather, 12);
    down.chain({{{4, -130, 26}, 50}, {{-2, -176, 34}, 36}, {{-6, -214, 34}, 30}, {at.out({0, 12, -6}), 30}}, royal);
    down.on(at).ball({}, {50, 46, 46}, royal);
    for (const double side : {-1., 1.}) down.blend(6).ball({side * 24, -4, 22}, {27, 28, 22}, 0xf4fcff);
    eyes(bird, down, at, {.at = {25, -7, 29}, .radius = 20, .iris = 0xf08a10, .lid = aqua, .gaze = {.2, .05}, .open = 1, .lower = .7, .stern = -.16, .size = .78, .wing = .7});
    bird.mass(finish::horn, 4).on(at).limb({0, 10, 40}, 13, {0, 17, 78}, 3, 0xffb020).limb({-22, 9, 38}, 3, {0, 16, 48}, 8, 0xffb020).limb({22, 9, 38}, 3, {0, 16, 48}, 8, 0xffb020);
    bird.mass(finish::wet, 0).on(at).ball({0, 25, 38}, {10, 5, 12}, 0xc02848);
    bird.mass(finish::horn, 3).on(at).limb({0, 31, 36}, 10, {0, 35, 66}, 3, 0xe88410);
    for (int i = -2; i <= 2; i++) {  // his crown
        const Vec tip{i * 17., -88. + i * i * 4, -4};
        bird.mass(finish::horn, 0).on(at).limb({i * 4., -40, 0}, 2, tip, 1.6, aqua);
        bird.mass(finish::feather, 0).on(at).ball(tip, {9, 11, 7}, i % 2 ? aqua : royal).ball(tip + Vec{0, 1, 5}, {4.5, 5.5, 4}, bronze);
    }
}

}  // namespace peacock

// He looks to the left; his wheel is 400 wide.
void stridingPeacock(Figure& p) {
    using namespace peacock;
    Sculpture bird;
    wheel(bird);
    for (const double side : {-1., 1.}) {
        bird.mass(finish::horn, 3).limb({side * 26, -50, 10}, 9, {side * 28, -8, 16}, 8, bronze);
        for (const double toe : {-1., 0., 1.}) bird.mass(finish::horn, 3).limb({side * 28, -8, 18}, 8, {side * 28 + toe * 17, -2, 42 - std::abs(toe) * 6}, 5, bronze);
    }
    const Joint trunk({4, -100, 10}, {.turn = -.2});
    Mass& body = bird.mass(finish::feather, 14).on(trunk).ball({}, {68, 66, 56}, royal).ball({0, -16, 14}, {56, 56, 48}, royal);
    breast(bird, body, trunk, {.within = {-52, -52, 104, 104}, .width = 16, .above = aqua, .below = royal});
    for (const double side : {-1., 1.})
        wingOfPlumes(bird, Joint({4 + side * 56, -130, 20}, {.turn = side * .4}), {.shoulder = {side * -6, -6, 0}, .wrist = {side * 12, 18, 6}, .from = pi + side * -.5, .to = pi + side * .1, .length = 84, .width = 23,
                                                                                  .rows = {0x0a5a9a, 0x14a890, aqua}, .count = 4});
    head(bird, Joint({-8, -254, 44}, {.turn = -.36, .nod = .05, .tilt = -.05}));
    bird.put(p);
}

}  // namespace art::greeter

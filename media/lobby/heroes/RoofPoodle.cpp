#include "media/lobby/heroes/Plumes.h"
#include "media/lobby/heroes/Props.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Eyeballs.h"

namespace art::greeter {

namespace poodle {

constexpr Colour wool = 0xfffafe, satin = 0xf83494, cream = 0xffe0b0;
constexpr Finish lustre{.gloss = .55, .focus = 16, .fuzz = .35, .flesh = .2};

void loops(Sculpture& lady, const Joint& at, double size, Colour colour) {  // a bow
    Mass& band = lady.mass(lustre, size * .1).on(at);
    for (const double side : {-1., 1.})
        band.ball(Vec{side * .62, -.06, 0} * size, Vec{.5, .34, .26} * size, colour, side * -.3).limb(Vec{side * .1, .1, 0} * size, size * .13, Vec{side * .5, .66, .06} * size, size * .2, colour);
    band.ball({0, 0, size * .12}, size * .22, colour * .85);
}

void gown(Sculpture& lady) {
    Mass& cloth = lady.mass(lustre, 9);
    cloth.limb({0, -232, 0}, 38, {0, -172, 0}, 30, satin);
    constexpr int folds = 17;
    for (int i = 0; i < folds; i++) {
        const double way = i * 2 * pi / folds + .1;
        const Vec out{std::sin(way), 0, std::cos(way)};
        cloth.blend(7).chain({{out * 16 + Vec{0, -178, 0}, 13}, {out * 50 + Vec{0, -118, 0}, 17}, {out * 92 + Vec{0, -18, 0}, 22}}, satin);
    }
    Mass& hem = lady.mass(curly, 2);
    for (int i = 0; i < 30; i++) hem.ball({std::sin(i * pi / 15) * 108, -6, std::cos(i * pi / 15) * 108}, 13, cream);
    lady.mass(lustre, 0).on(Joint({0, -172, 0}, {.nod = pi / 2})).ring({}, 30, 7, cream);
    loops(lady, Joint({8, -170, 40}), 26, cream);
}

// Shaved to the wrist, where its fur is a ball.
void arm(Sculpture& lady, Vec shoulder, Vec elbow, Vec paw) {
    lady.mass(lustre, 6).chain({{shoulder, 20}, {elbow, 17}, {between(elbow, paw, .4), 15}}, satin);
    curls(lady.mass(curly, 3), between(elbow, paw, .56), {17, 16, 17}, 8, wool);
    Mass& toes = lady.mass({.gloss = .03, .fuzz = .5, .flesh = .4}, 4).limb(between(elbow, paw, .5), 11, paw, 13, wool);
    const Vec on = unit(paw - elbow), across = unit(cross(on, {0, 0, 1}));
    for (const double toe : {-1., 0., 1.}) toes.blend(2).ball(paw + on * 10 + across * (toe * 8) + Vec{0, 0, 5}, 6.5, wool);
}

void fan(Sculpture& lady, Vec grip) {
    for (int i = 0; i < 9; i++) {
        const Joint quill(grip + Vec{0, 0, i % 2 ? -5. : -9.}, {.tilt = .3 + (i - 4) * .25});
        lady.mass(finish::feather, 0).on(quill).ball({0, -50, 0}, {15, 42, 5}, i % 2 ? 0xff8accu : 0xffc890u).dye({0, -96, 0}, {20, 34, 20}, white, .8);
        lady.mass(gilded, 0).on(quill).limb({0, 0, 5}, 2, {0, -56, 5}, 1, 0xffc860);
    }
}

void head(Sculpture& lady, const Joint& at) {
    for (const double side : {-1., 1.}) {
        curls(lady.mass(curly, 4).on(at), {side * 68, 24, -6}, {22, 44, 24}, 13, wool);
        lady.mass(finish::wet, 0).on(at).ball({side * 70, 80, 4}, 9, 0x30d8f0);
    }
    Mass& coat = lady.mass({.gloss = .03, .fuzz = .5, .flesh = .4, .relief = .5, .width = 1.4, .length = 5}, 12).on(at);
    coat.ball({}, {58, 53, 46}, wool).limb({0, 14, 34}, 22, {0, 22, 66}, 17, wool).blend(6);
    for (const double side : {-1., 1.}) coat.ball({side * 12, 29, 56}, {17, 13, 18}, white).dye({side * 36, 18, 34}, {13, 10, 22}, {0xff6aa8, .7}, 1.2);
    coat.ball({0, 42, 46}, {16, 11, 18}, white).blend(1.6).hollow(blob("-22,31 | -11,38 0,34 11,38 | 22,31 | 15,47 0,52 -15,47"), 100, 48, 0x7a1440);
    lady.mass({.gloss = .6, .focus = 40, .flesh = .5, .glow = .3}, 0).on(at).ball({0, 48, 52}, {12, 6, 13}, 0xf8709a);
    lady.mass(finish::wet, 2).on(at).ball({0, 13, 80}, {12, 8, 8}, 0x3a1430).ball({0, 19, 80}, {5, 7, 6}, 0x3a1430);
    eyes(lady, coat, at, {.at = {28, -11, 31}, .radius = 24, .iris = 0x22a0f0, .lid = 0xf8b4d8, .gaze = {0, .04}, .open = .9, .lower = .78, .stern = -.12, .size = .8, .wing = 1});
    curls(lady.mass(curly, 5).on(at), {0, -74, -8}, {58, 42, 48}, 17, wool);
    loops(lady, at.at({38, -84, 44}, {.turn = .4, .tilt = .3}), 30, satin);
}

}  // namespace poodle

// She has come to the ball in her own fur, and fans herself with ostrich feathers.
void roofPoodle(Figure& p) {
    using namespace poodle;
    Sculpture lady;
    gown(lady);
    const Vec grip{98, -248, 40};
    arm(lady, {38, -226, 8}, {82, -192, 34}, grip);
    fan(lady, grip);
    arm(lady, {-38, -226, 8}, {-84, -184, 26}, {-40, -160, 54});
    curls(lady.mass(curly, 4), {0, -236, 0}, {42, 16, 34}, 12, wool);
    for (int i = -5; i <= 5; i++) lady.mass(finish::wet, 0).ball({i * 8.4, -216 - i * i * .9, 48 - i * i * .7}, 6, 0xfff4ec);
    head(lady, Joint({0, -296, 20}, {.turn = .2, .nod = .04, .tilt = .07}));
    lady.put(p);
}

}  // namespace art::greeter

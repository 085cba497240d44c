#include "media/lobby/heroes/Props.h"
#include "media/lobby/heroes/heroes.h"

namespace art::greeter {

namespace newyear {

struct Silk {
    Colour paper, deep, fringe, pale;
};

constexpr Finish boa{.gloss = .02, .fuzz = .6, .flesh = .4, .relief = 3, .width = 3.4, .length = 7};

// A head of lacquered paper, all its edges in down. It snaps its jaw to the drums.
void lionHead(Sculpture& s, const Joint& at, double u, const Silk& silk, bool winks) {
    const auto on = [&](double x, double y, double z) { return Vec{x, y, z} * u; };
    Mass& down = s.mass(boa, .06 * u).on(at);
    down.chain({{on(-.86, .62, -.1), .2 * u}, {on(-1.1, .1, -.2), .26 * u}, {on(-.9, -.6, -.2), .26 * u}, {on(0, -.96, -.2), .26 * u}, {on(.9, -.6, -.2), .26 * u}, {on(1.1, .1, -.2), .26 * u},
                {on(.86, .62, -.1), .2 * u}}, silk.fringe);
    s.mass(finish::lacquer, .1 * u).on(at).ball(on(0, .86, .3), on(.7, .42, .66), silk.paper).hollow(on(0, .6, .5), on(.56, .42, .62), 0x7a0818);
    s.mass(finish::wet, 0).on(at).ball(on(0, .94, .56), on(.34, .12, .42), 0xff6a80);
    down.chain({{on(-.62, .86, .5), .1 * u}, {on(-.44, 1.12, .86), .13 * u}, {on(0, 1.2, 1), .15 * u}, {on(.44, 1.12, .86), .13 * u}, {on(.62, .86, .5), .1 * u}}, silk.pale);
    Mass& paper = s.mass(finish::lacquer, .16 * u).on(at);
    paper.ball(on(0, -.16, 0), on(1, .78, .86), silk.paper).ball(on(0, .2, .6), on(.72, .34, .5), silk.paper);
    for (const double side : {-1., 1.}) {
        paper.on(at).blend(.06 * u).ball(on(side * .72, .16, .64), on(.2, .2, .16), silk.fringe);
        eye(s, paper, at, {.at = on(.42, -.26, .62), .radius = .34 * u, .iris = 0x1470e8, .lid = silk.deep, .gaze = {.16, 0}, .open = winks && side > 0 ? -.36 : .86,
                           .lower = winks && side > 0 ? .5 : .8, .wide = 1, .size = .68}, side);
        down.chain({{on(side * .08, -.56, .86), .1 * u}, {on(side * .42, -.74, .8), .15 * u}, {on(side * .84, -.54, .62), .1 * u}}, silk.pale);
        down.chain({{on(0, .5, 1.06), .1 * u}, {on(side * .4, .56, .94), .12 * u}, {on(side * .76, .4, .6), .1 * u}}, silk.pale);
        s.mass(finish::horn, 0).on(at).limb(on(side * .34, .56, .9), .1 * u, on(side * .32, .86, .98), .02 * u, 0xfffaf0);
        Mass& ear = s.mass(boa, .05 * u).on(at.at(on(side * .84, -.66, .1), {.turn = side * .3, .tilt = side * .8}));
        ear.ball(on(0, -.34, 0), on(.24, .46, .1), silk.fringe).dye(on(0, -.3, .1), on(.12, .3, .2), silk.pale, .2);
        s.mass(boa, 0).on(at).ball(on(side * .42, -1.42, .2), .15 * u, side < 0 ? 0xff3a80u : 0x14d090u);
        s.mass(gilded, 0).on(at).limb(on(side * .3, -.86, .2), .022 * u, on(side * .42, -1.3, .2), .022 * u, 0xffb01c);
    }
    s.mass(finish::lacquer, .05 * u).on(at).ball(on(0, .12, 1.12), on(.24, .17, .16), 0x3a1420);
    Mass& gold = s.mass(gilded, .03 * u).on(at);
    gold.chain({{on(0, -.8, .4), .17 * u}, {on(0, -1.16, .42), .12 * u}, {on(0, -1.46, .58), .03 * u}}, 0xffb01c).ring(on(0, -.62, .8), .14 * u, .04 * u, 0xffb01c);
    s.mass({.gloss = 1.2, .focus = 80, .glow = .3}, 0).on(at).ball(on(0, -.62, .8), on(.13, .13, .06), 0x58e8ff);
}

void scaled(Mass& mass, const Silk& silk) {
    mass.pattern([silk](Vec at, Colour before) {
        const double row = std::floor(at.y / 15), x = at.x / 20 + (int(row) % 2 ? .5 : 0), aside = x - std::floor(x) - .5, below = at.y / 15 - row - std::sqrt(1 - 4 * aside * aside) * .8;
        return below < 0 ? before : mix(silk.deep, before, smooth(0, .4, below));
    });
}

// They sit on their haunches after the dance, with down around their ankles.
void body(Sculpture& s, const Silk& silk) {
    scaled(sitting(s, {.coat = silk.paper, .belly = silk.pale, .foot = silk.fringe, .pad = silk.pale, .stout = 1.04, .fur = finish::silk}), silk);
    Mass& down = s.mass(boa, 6);
    for (const double side : {-1., 1.}) down.on(Joint({side * 72, -40, 54}, {.turn = side * .25})).ring({}, 37, 9, silk.pale);
    down.on({}).chain({{{-60, -176, 30}, 14}, {{0, -160, 60}, 18}, {{60, -176, 30}, 14}}, silk.pale);
}

void ingot(Sculpture& s, Vec at, double half) {
    s.mass(gilded, half * .1).on(at)
        .chain({{{-half, -half * .3, 0}, half * .1}, {{-half * .55, half * .12, 0}, half * .3}, {{0, half * .26, 0}, half * .36}, {{half * .55, half * .12, 0}, half * .3}, {{half, -half * .3, 0}, half * .1}}, 0xffa414)
        .blend(1).ball({0, -half * .06, 0}, {half * .44, half * .36, half * .42}, 0xffb828);
}

Paw arm(double side, Vec elbow, Vec to, const Silk& silk, Vec way) {
    return {.from = {side * 54, -172, 14}, .elbow = elbow, .to = to, .width = 42, .coat = silk.deep, .foot = silk.fringe, .way = way};
}

}  // namespace newyear

// It holds what the new year brings.
void goldenLion(Figure& p) {
    using namespace newyear;
    constexpr Silk silk{0xff9808, 0xd84a10, 0xf02c20, 0xfff4dc};
    Sculpture s;
    body(s, silk);
    ingot(s, {0, -126, 96}, 78);
    for (const double side : {-1., 1.}) paw(s, {}, arm(side, {side * 112, -130, 40}, {side * 62, -92, 100}, silk, {-side, -.5, .3}), finish::silk);
    lionHead(s, Joint({0, -254, 20}, {.turn = .2, .nod = .04, .tilt = .06}), 72, silk, false);
    s.put(p);
}

// With its ball of silk, it winks.
void greenLion(Figure& p) {
    using namespace newyear;
    constexpr Silk silk{0x10c080, 0x06786a, 0xf0389a, 0xfff0f8};
    Sculpture s;
    body(s, silk);
    s.mass(finish::silk, 2).ball({48, -110, 88}, 36, 0xf0283c).pattern([](Vec at, Colour red) {
        const double x = at.x - 48, y = at.y + 110, net = std::min(std::abs(std::sin((x + y) * .13)), std::abs(std::sin((x - y) * .13)));
        return mix(0xffd040, red, smooth(.1, .2, net));
    });
    paw(s, {}, arm(1, {106, -134, 40}, {80, -92, 108}, silk, {-1, -.3, .3}), finish::silk);
    const Paw greets = arm(-1, {-112, -164, 36}, {-118, -226, 60}, silk, {-.1, -1, .1});
    paw(s, {}, greets, finish::silk);
    pads(s, {}, greets, silk.pale);
    lionHead(s, Joint({0, -254, 20}, {.turn = -.2, .nod = .04, .tilt = -.08}), 72, silk, true);
    s.put(p);
}

}  // namespace art::greeter

#include "media/parts/Cheering.h"
#include "media/parts/Creatures.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_hollomere/Symbols.h"

namespace art::slot_hollomere {

static constexpr Colour amber = 0xffc418, brown = 0x3c1c0c;
static constexpr Finish wingGlass{.gloss = 1, .focus = 50, .fuzz = .5, .glow = .3}, velvet{.gloss = .04, .fuzz = .8, .flesh = .2, .relief = .7, .width = 1.4, .length = 3};

static void crown(Sculpture& sculpture, const Joint& foot, double size) {
    Mass& gold = sculpture.mass(finish::metal, size).on(foot);
    for (int i = 0; i < 7; i++) {
        const double angle = 2 * pi * i / 7 + .2;
        const Vec out{std::sin(angle), 0, std::cos(angle)};
        gold.limb(out * (15 * size), 5 * size, out * (19 * size) + Vec{0, -17 * size, 0}, 1.6 * size, 0xffc838);
        sculpture.mass(finish::lacquer, 0).on(foot).ball(out * (20 * size) + Vec{0, -19 * size, 0}, 3.4 * size, 0xfff0f8);
    }
    gold.ball({0, 0, 0}, Vec{20, 5.4, 20} * size, 0xffc838);
    sculpture.mass(finish::cloth, 0).on(foot).ball({0, -5 * size, 0}, Vec{15, 11, 15} * size, 0xe01850);
    sculpture.mass(finish::lacquer, 0).on(foot).ball({0, -1 * size, 20 * size}, 3.8 * size, 0x28b8ff);
}

static void wings(Sculpture& sculpture, const Joint& back, double span, double beat) {
    for (const double side : {-1., 1.})
        for (const auto& [angle, share] : {std::pair{.1, .76}, {.72, 1.}}) {
            const double turn = angle + .2 * beat, far = span * share;
            sculpture.mass(wingGlass, 0).on(back.at({side * 8, 0, -10})).ball({side * std::cos(turn) * far * .56, -std::sin(turn) * far * .56, 0}, {far * .5, far * .27, 3}, 0xc8ecff, -side * turn)
                .pattern([far](Vec p, Colour before) { return std::abs(std::sin(std::atan2(p.y, std::abs(p.x)) * 13)) < .12 && length(p) > far * .3 ? Colour(0x78b4f0) : before; });
        }
}

struct BeeHead {
    Joint joint;
    double size;
    Colour iris, lips;
    double closed = 0, laugh = .5, lashes = 0;
    Colour lid = 0xf0a810;
};

static Mass& beeHead(Sculpture& sculpture, const BeeHead& bee) {
    const double u = bee.size;
    Mass& head = sculpture.mass(velvet, .2 * u).on(bee.joint).ball({}, Vec{1, .92, .9} * u, amber);
    for (const double side : {-1., 1.}) head.dye(Vec{side * .72, .34, .6} * u, Vec{.24, .2, .4} * u, {0xff5838, .75}, 1);
    grin(sculpture, head, bee.joint, {.at = {0, .42 * u}, .half = .4 * u, .open = .7 * bee.laugh, .inside = bee.lips * .55});
    eyes(sculpture, head, bee.joint, {.at = Vec{.4, -.1, .62} * u, .radius = .36 * u, .iris = bee.iris, .lid = bee.lid, .open = .86 * (1 - bee.closed) - .4 * bee.closed, .lower = .7, .size = .74, .wing = bee.lashes});
    return head.on(bee.joint);
}

static std::function<Colour(Vec, Colour)> banded(double pitch, Colour colour) {
    return [=](Vec p, Colour before) { return std::sin((p.y + std::pow(p.x - 75, 2) * .006) / pitch * 2 * pi) > .1 ? colour : before; };
}

void workerBee(Figure& figure, Point middle, double size, double turn) {
    Sculpture sculpture;
    const Joint body({middle.x, middle.y, 0}, {.tilt = turn});
    for (const double lean : {-.5, .3}) sculpture.mass(wingGlass, 0).on(body).ball(Vec{std::sin(lean) * 9, -12, -2} * size, Vec{4.4, 8, 1.4} * size, 0xd8f4ff, lean);
    sculpture.mass(velvet, 0).on(body).ball({}, Vec{10, 7, 7} * size, amber).ball(Vec{9.4, -.6, 0} * size, Vec{5, 5, 5} * size, brown)
        .pattern([size](Vec p, Colour before) { return p.x < 6 * size && std::sin(p.x / size * 1.1) > .3 ? brown : before; });
    sculpture.mass(finish::wet, 0).on(body).ball(Vec{11, -1.6, 4} * size, 1.8 * size, white);
    sculpture.put(figure);
}

void crownedHive(Figure& figure, double phase) {
    const double breath = pulse(phase, 2);
    Sculpture sculpture;
    Mass& straw = sculpture.mass({.gloss = .3, .focus = 16, .fuzz = .3, .relief = .8, .width = 1.6, .length = 6}, 2);
    straw.ball({75, 68, 0}, {43, 44, 34}, 0xe09010);
    for (int coil = 0; coil < 7; coil++) {
        const double half = 52 * std::sqrt(1 - std::pow(coil / 7.2, 2));
        straw.on(Joint({75, 106 - coil * 12., 0}, {.nod = pi / 2})).ring({}, half - 7, 8.4, coil % 2 ? 0xffb418 : 0xffd040);
    }
    straw.on({}).pattern([](Vec p, Colour before) { return std::sin((std::atan2(p.x - 75, p.z) * 22 + p.y * .3)) > .9 ? before * .66 : before; });
    straw.hollow({75, 100, 46}, {15, 20, 16}, mix(0x401404, 0xff9818, .3 + .4 * breath));
    crown(sculpture, Joint({75, 28 - 3 * breath, 0}, {.nod = .16, .tilt = .04 * swing(phase)}), 1.06);
    sculpture.put(figure);
    for (const double side : {-1., 1.}) workerBee(figure, {75 + side * 56 + 4 * swing(phase, 2), 40 + side * 8 + 8 * swing(phase)}, 1.2, side * -.4);
}

void goldenHive(Figure& figure, double phase) {
    crownedHive(figure, phase);
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 118});
    figure.outline({0x3c1802, .95});
}

// Slim and haughty, in velvet, with a sceptre.
void queen(Figure& figure, double phase, double arms) {
    Sculpture sculpture;
    wings(sculpture, Joint({75, 78, 0}), 62 + 12 * arms, swing(phase, 4));
    sculpture.mass(velvet, 6).ball({75, 114, -4}, {20, 26, 18}, 0xffd040).pattern(banded(13, 0x7828b8));
    const auto hand = [&](double side) { return Vec{75 + side * (36 + 10 * arms), 100 - 50 * arms, 22}; };
    for (const double side : {-1., 1.}) sculpture.mass(finish::lacquer, 2).chain({{{75 + side * 14, 92, 4}, 4}, {{75 + side * (31 + 8 * arms), 100 - 8 * arms, 14}, 3.6}, {hand(side), 4.6}}, brown);
    sculpture.mass(finish::metal, 0).limb(hand(1) + Vec{-2, 16, 4}, 2, hand(1) + Vec{3, -26, 4}, 2, 0xffc838);
    sculpture.mass(finish::lacquer, 2).plate(moved(heart({0, 0}, 10), {hand(1).x + 4, hand(1).y - 34}), hand(1).z + 4, 9, 4, 0xff3070);
    Mass& ruff = sculpture.mass(finish::silk, 2).on(Joint({75, 85, 2}, {.nod = -.5}));
    for (int i = 0; i < 12; i++) {
        const double angle = 2 * pi * i / 12;
        ruff.limb({std::cos(angle) * 15, std::sin(angle) * 15, 0}, 7, {std::cos(angle) * 30, std::sin(angle) * 30, 4}, 2.4, i % 2 ? 0x9830e0 : 0xc060ff);
    }
    const Joint head({75, 56, 14}, {.turn = .2, .nod = -.03, .tilt = -.05 + .04 * swing(phase)});
    beeHead(sculpture, {.joint = head, .size = 28, .iris = 0x9840f0, .lips = 0xe01848, .closed = moment(phase, .5, .25), .laugh = .5 + .6 * arms, .lashes = 1.2, .lid = 0xb050e8});
    for (const double side : {-1., 1.}) {
        sculpture.mass(finish::lacquer, 0).on(head).chain({{{side * 15, -21, 0}, 1.8}, {{side * 27, -36, 2}, 1.6}, {{side * 37, -38 + 2 * swing(phase, 2), 4}, 1.6}}, brown);
        sculpture.mass(finish::lacquer, 2).on(head).plate(moved(heart({0, 0}, 7), {side * 38, -39 + 2 * swing(phase, 2)}), 6, 7, 3, 0xff3078);
    }
    crown(sculpture, head.at({0, -23, 0}), 1);
    sculpture.put(figure);
}

void queenBee(Figure& figure, double phase) {
    figure.view({14, -1}, 122);
    queen(figure, phase, 0);
    figure.view();
    fade(figure.canvas, painted(plate(0, -4, 150, 120), white));
    nameplate(figure, "WILD", wildGreen, metal::gold, {75, 118});
    figure.outline({0x28102c, .95});
}

void queenCheers(Figure& figure) {
    zoomed(figure, {75, 100}, {90, 284}, 1.4, [](Figure& figure) { crownedHive(figure, 0); });
    zoomed(figure, {75, 70}, {90, 130}, 1.3, [](Figure& figure) { queen(figure, 0, 1); });
    for (const Point at : Line("30,206 162,196 18,240 170,234 34,284")) workerBee(figure, at, 1.3, at.x < 90 ? .3 : -.3);
}

void drummer(Figure& figure, double phase) {
    Sculpture sculpture;
    wings(sculpture, Joint({75, 62, -4}), 66, swing(phase, 5));
    sculpture.mass(velvet, 6).ball({75, 82, -6}, {35, 30, 28}, amber).pattern(banded(19, brown));
    const Joint head({75, 42, 10}, {.turn = -.2, .tilt = .08 * swing(phase, 3)});
    beeHead(sculpture, {.joint = head, .size = 28, .iris = 0x20a8ff, .lips = 0xc81838, .laugh = 1});
    for (const double side : {-1., 1.}) sculpture.mass(finish::lacquer, 2).on(head).chain({{{side * 12, -22, 0}, 1.8}, {{side * 19, -34, 2}, 1.6}, {{side * 28, -36, 4}, 1.6}}, brown).ball({side * 29, -36, 4}, 5, brown);
    const Joint drum({75, 108, 26}, {.nod = .34});
    sculpture.mass(finish::lacquer, 1).on(drum).turnery(plate(0, -14, 32, 28, 2), {0, 0, 0}, 0x2068f0)
        .pattern([](Vec p, Colour before) { return std::abs(std::fmod(std::atan2(p.x, p.z) * 3.2 + 90, 2) - 1 - p.y / 14) < .14 || std::abs(std::fmod(std::atan2(p.x, p.z) * 3.2 + 90, 2) - 1 + p.y / 14) < .14 ? white : before; });
    for (const double y : {-14., 14.}) sculpture.mass(finish::lacquer, 1).on(drum).turnery(plate(0, y - 3, 34.6, 6, 2.6), {}, 0xf02838);
    sculpture.mass(finish::skin, 0).on(drum).turnery(plate(0, -18.4, 30, 4, 1), {}, 0xfff4dc);
    for (const double side : {-1., 1.}) {
        const Vec hand{75 + side * 43, 78, 30}, tip = hand + Vec{-side * 20, 12 - (1 + side * std::cos(phase * 3 * fullTurn)) * 15, 6};
        sculpture.mass(finish::lacquer, 2).chain({{{75 + side * 28, 74, 4}, 4}, {{75 + side * 42, 84, 18}, 4}, {hand, 6.4}}, brown);
        sculpture.mass(finish::wood, 0).limb(hand, 2, tip, 2, 0xfff0c8).ball(tip, 5, 0xfff0c8);
    }
    sculpture.put(figure);
    figure.outline({0x201004, .95});
}

}  // namespace art::slot_hollomere

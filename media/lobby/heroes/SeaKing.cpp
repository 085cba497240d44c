#include "media/lobby/heroes/Props.h"
#include "media/lobby/heroes/heroes.h"

namespace art::greeter {

namespace ashore {

constexpr Colour coat = 0x9a5428, muzzle = 0xf0c088, tunic = 0x2060d8, steel = 0xa8b8d8, gold = 0xffac14, red = 0xe02434, snow = 0xfff6ec;

void helmet(Sculpture& s, const Joint& at, double u) {
    const auto on = [&](double x, double y, double z) { return Vec{x, y, z} * u; };
    s.mass(finish::metal, 0).on(at).turnery(scaled(blob("0,-62 | 34,-54 58,-30 64,4 | 0,4 |"), {0, 0}, u / 62, u / 62), {}, steel);
    const Joint band = at.at({}, {.nod = pi / 2});
    Mass& brass = s.mass(gilded, 0).on(band).ring({}, 1.03 * u, .11 * u, gold);
    std::vector<Mass::Bead> ridge;
    for (int i = 0; i <= 6; i++) ridge.push_back({on(0, -1.02 * std::sin(i * pi / 12), 1.04 * std::cos(i * pi / 12)), .08 * u});
    brass.on(at).chain(ridge, gold);
    for (int i = -3; i <= 3; i++) brass.ball(on(std::sin(i * .44) * 1.12, 0, std::cos(i * .44) * 1.12), .07 * u, 0xffd060);
    for (const double side : {-1., 1.}) {
        s.mass(finish::horn, 0).on(at).chain({{on(side * .9, -.34, 0), .26 * u}, {on(side * 1.4, -.42, 0), .21 * u}, {on(side * 1.66, -.9, .06), .13 * u}, {on(side * 1.54, -1.42, .1), .02 * u}}, 0xfff0d0);
        brass.limb(on(side * .86, -.32, 0), .29 * u, on(side * 1.04, -.36, 0), .27 * u, gold);
    }
}

void shield(Sculpture& s, const Joint& at, double radius) {
    s.mass(finish::wood, 0).on(at).ball({0, 0, -radius * .1}, {radius, radius, radius * .26}, snow).pattern([radius](Vec p, Colour before) {
        const Colour board = (p.x > 0) == (p.y > 0) ? red : before;
        return mix(board, board * .4, .6 * smooth(.46, .5, std::abs(p.x / radius * 3.5 - std::floor(p.x / radius * 3.5) - .5)));
    });
    Mass& rim = s.mass(gilded, 0).on(at).ring({}, radius * .96, radius * .09, gold).ball({0, 0, radius * .12}, {radius * .27, radius * .27, radius * .2}, gold);
    for (int i = 0; i < 12; i++) {
        const Point nail = dial(i * pi / 6, radius * .96);
        rim.ball({nail.x, nail.y, radius * .08}, radius * .05, 0xffe090);
    }
}

void axe(Sculpture& s, const Joint& grip) {
    s.mass(finish::wood, 0).on(grip).limb({0, 100, 0}, 7, {0, -128, 0}, 7, 0xa86430);
    Mass& blade = s.mass(finish::metal, 0).on(grip);
    for (const double side : {-1., 1.}) blade.plate(scaled(blob("2,-118 | 20,-126 38,-142 | 46,-104 38,-66 | 20,-84 2,-92 |"), {0, 0}, side, 1), 0, 9, 4, 0xc8d4ec);
    s.mass(gilded, 0).on(grip).limb({0, -122, 0}, 10, {0, -90, 0}, 10, gold);
}

void pelt(Sculpture& s) {
    Mass& fur = s.mass({.gloss = .04, .fuzz = .7, .flesh = .4, .relief = 2.4, .width = 3, .length = 16}, 8);
    fur.chain({{{-66, -200, 0}, 24}, {{-42, -178, 40}, 24}, {{0, -166, 52}, 24}, {{42, -178, 40}, 24}, {{66, -200, 0}, 24}}, snow);
    for (int i = -4; i <= 4; i++) {
        const double x = i * .3, z = 62 * std::cos(x);
        fur.limb({70 * std::sin(x), -172 - z * .1, z - 8}, 15, {82 * std::sin(x), -136 - std::abs(i) * 3., z + 8}, 3, snow);
    }
}

}  // namespace ashore

// The bear has rowed here, and means to stay.
void seaKing(Figure& p) {
    using namespace ashore;
    Sculpture s;
    sitting(s, {.coat = coat, .belly = coat, .foot = coat, .pad = 0xd89878, .stout = 1.1});
    s.mass(finish::cloth, 20).ball({0, -104, 0}, {88, 78, 70}, tunic).ball({0, -166, 0}, {72, 50, 52}, tunic).dye({0, -36, 0}, {200, 9, 200}, gold, .1);
    s.mass(finish::leather, 0).on(Joint({0, -108, 0}, {.nod = pi / 2 - .05})).ring({}, 82, 10, 0x8a4418);
    const Vec grip{-112, -176, 60};
    axe(s, Joint(grip, {.tilt = -.06}));
    sleeve(s, {.from = {-68, -186, 4}, .elbow = {-112, -128, 20}, .to = grip, .width = 46, .coat = coat, .foot = coat, .way = {1, 0, .4}}, finish::cloth, tunic, gold);
    sleeve(s, {.from = {68, -186, 4}, .elbow = {116, -130, 30}, .to = {96, -96, 84}, .width = 46, .coat = coat, .foot = coat, .way = {-1, 0, .4}}, finish::cloth, tunic, gold);
    pelt(s);
    shield(s, Joint({50, -88, 122}, {.turn = .16, .nod = -.06, .tilt = .1}), 62);
    const Joint head({0, -256, 26}, {.turn = .2, .nod = .02, .tilt = .06});
    beastHead(s, {.joint = head, .size = 66, .coat = coat, .mask = muzzle, .iris = 0x2a90e8, .muzzle = .36, .broad = 1.25, .high = 1.08, .cheeks = 0, .ears = Ears::round, .ear = .8, .eye = 1.26, .gaze = {.1, 0},
                  .closed = -.06, .stern = .12, .laugh = .95, .jaw = .12, .fangs = .6});
    helmet(s, head.at({0, -36, -2}, {.nod = -.1}), 64);
    s.put(p);
}

}  // namespace art::greeter

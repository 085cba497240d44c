#include "media/lobby/heroes/heroes.h"
#include "media/parts/Eyeballs.h"

namespace art::greeter {

namespace beacon {

constexpr Colour hide = 0xb87460, pale = 0xf0c4a4, yellow = 0xffaa04, seam = 0xb05a08;
constexpr Finish oilskin{.gloss = .45, .focus = 60, .fuzz = .15, .flesh = .2};

void coat(Sculpture& walrus) {
    const Joint ground;
    Mass& cloth = walrus.mass(oilskin, 14).on(ground);
    cloth.turnery(blob("0,-262 40,-254 72,-212 94,-136 100,-70 108,-34 | 98,-24 | 0,-24 |"), {}, yellow);
    cloth.ball({0, -116, 22}, {92, 84, 92}, yellow);
    for (const double side : {-1., 1.}) {  // what he stands on
        Mass& foot = walrus.mass(finish::hide, 8).on(ground);
        for (const double toe : {-1., 0., 1.}) foot.limb({side * 50, -18, 50}, 20, {side * (62 + toe * 24), -6, 104 - std::abs(toe) * 8}, 13, hide);
    }
    // The flap over its toggles, and two pockets.
    Mass& flap = walrus.mass(oilskin, 3).on(ground);
    std::vector<Mass::Bead> edge;
    for (double y = -232; y <= -30; y += 28) edge.push_back({cloth.front({14, y}), 3.4});
    flap.chain(edge, seam);
    for (const double y : {-188., -150., -112., -74.}) {
        const Vec at = cloth.front({2, y});
        walrus.mass(finish::wood, 0).on(ground).limb(at + Vec{-15, 0, 3}, 6, at + Vec{15, 0, 3}, 6, 0x8a4420);
        walrus.mass(finish::cloth, 0).on(ground).limb(at + Vec{0, -5, 4}, 5, at + Vec{0, 5, 4}, 5, 0xfff0d0);
    }
    for (const double side : {-1., 1.}) {
        const Vec at = cloth.front({side * 62, -74});
        walrus.mass(oilskin, 4).on(Joint(at, {.turn = side * .55, .nod = -.1})).plate(plate(-24, -12, 48, 26, 8), 3, 9, 4, mix(yellow, seam, .15));
    }
}

void head(Sculpture& walrus, const Joint& joint) {
    Mass& skin = walrus.mass(finish::hide, 16).on(joint);
    skin.ball({0, -4, 0}, {74, 70, 62}, hide).ball({0, 34, -6}, {84, 46, 60}, hide);
    for (const double side : {-1., 1.}) skin.blend(9).ball({side * 29, 26, 56}, {41, 31, 32}, pale, side * .2);
    skin.blend(7).ball({0, 64, 42}, {38, 22, 32}, hide);
    skin.blend(2).hollow(blob("-40,40 | -18,50 0,46 18,50 | 40,40 | 28,66 0,78 -28,66"), 110, 46, 0x6a1424);
    walrus.mass({.gloss = .6, .focus = 40, .flesh = .5, .glow = .25}, 0).on(joint).ball({0, 72, 50}, {22, 9, 18}, 0xf46e80);
    for (const double side : {-1., 1.}) {
        walrus.mass({.gloss = .7, .focus = 40, .fuzz = .1, .flesh = .4, .glow = .12}, 0).on(joint).chain(
            {{{side * 27, 44, 66}, 11}, {{side * 32, 82, 78}, 10}, {{side * 27, 126, 78}, 3}}, 0xfff4dc);
        Mass& bristles = walrus.mass(finish::horn, 0).on(joint);
        for (int i = 0; i < 6; i++) {
            const double out = 24 + i % 3 * 13, low = 16 + i / 3 * 17;
            const Vec root = skin.front({side * out, low});
            bristles.chain({{root, 1.7}, {root + Vec{side * 18, 5. + i / 3 * 4, 10}, 1.5}, {root + Vec{side * 36, 18. + i / 3 * 6, 8}, .5}}, 0xfffaf0);
        }
        walrus.mass(finish::fur, 4).on(joint).limb({side * 20, -60, 56}, 6, {side * 50, -56, 40}, 8, 0xfff4e4);
    }
    walrus.mass(finish::wet, 3).on(joint).ball({0, 5, 84}, {15, 10, 11}, 0x5a2028).ball({0, 10, 84}, {8, 8, 9}, 0x5a2028);
    eye(walrus, skin, joint, {.at = {30, -26, 46}, .radius = 26, .iris = 0x2a8ae0, .lid = hide, .gaze = {.3, .1}, .open = .9, .lower = .7, .stern = -.12, .size = .74}, -1);
    skin.on(joint).blend(6).ball({30, -24, 46}, {26, 22, 20}, hide);  // he winks
    walrus.mass(finish::cloth, 0).on(joint).chain({{{10, -14, 62}, 1.6}, {{18, -26, 66}, 3.6}, {{31, -30, 67}, 4}, {{44, -24, 60}, 3.6}, {{52, -10, 50}, 1.6}}, 0x2a1018);

    const Joint brim = joint.at({0, -28, -8}, {.nod = -.36});
    walrus.mass(oilskin, 3).on(brim).turnery(blob("0,-112 32,-108 60,-88 68,-56 | 92,-44 114,-18 | 112,-11 | 86,-32 60,-40 0,-44 |"), {}, yellow);
    walrus.mass(oilskin, 0).on(brim.at({0, -56, 0}, {.nod = pi / 2})).ring({}, 69, 4, seam);
    walrus.mass(finish::lacquer, 0).on(brim).ball({0, -112, 0}, {9, 6, 9}, seam);
}

// A fist of flesh around what its `grip` says.
void flipper(Sculpture& walrus, const std::vector<Mass::Bead>& arm, Vec fist, Vec fingers) {
    walrus.mass(oilskin, 6).chain(arm, yellow);
    const Vec end = arm.back().at, way = unit(fist - end);
    walrus.mass(oilskin, 3).limb(end - way * 4, arm.back().radius + 4, end + way * 3, arm.back().radius + 4, mix(yellow, seam, .3));
    Mass& hand = walrus.mass(finish::hide, 6).ball(fist, {22, 22, 20}, hide);
    const Vec across = unit(cross(fingers, {0, 0, 1}));
    for (const double finger : {-1., 0., 1.}) hand.blend(3).limb(fist + across * (finger * 13) + Vec{0, 0, 12}, 9, fist + across * (finger * 13) + fingers + Vec{0, 0, 12}, 8, hide);
}

void lantern(Sculpture& walrus, Vec handle) {
    const Joint at(handle, {.turn = .2, .tilt = .06});
    constexpr Colour enamel = 0x1c3f88;
    Mass& iron = walrus.mass(finish::lacquer, 2).on(at);
    iron.chain({{{-34, 48, 0}, 3.4}, {{-30, 14, 0}, 3.4}, {{0, 0, 0}, 3.4}, {{30, 14, 0}, 3.4}, {{34, 48, 0}, 3.4}}, enamel);
    iron.turnery(blob("0,18 10,20 14,32 | 40,50 | 40,57 | 0,57 |"), {}, enamel);
    iron.turnery(blob("0,118 | 38,118 | 42,126 42,136 | 0,136 |"), {}, enamel);
    for (int i = 0; i < 4; i++) {
        const double angle = i * pi / 2 - .25;
        iron.limb({std::sin(angle) * 35, 55, std::cos(angle) * 35}, 3, {std::sin(angle) * 35, 120, std::cos(angle) * 35}, 3, enamel);
    }
    walrus.mass({.gloss = .8, .focus = 60, .glow = 1.5}, 0).on(at).turnery(blob("0,56 | 26,56 33,86 26,119 | 0,119 |"), {}, 0xffa824).dye({0, 90, 34}, {17, 26, 20}, 0xfff6c0, .9);
}

}  // namespace beacon

// He keeps the light, and lifts some of it to see who comes.
void lightKeeper(Figure& p) {
    using namespace beacon;
    Sculpture walrus;
    coat(walrus);
    head(walrus, Joint({-4, -290, 26}, {.turn = -.3, .nod = .03, .tilt = -.06}));
    const Vec handle{-102, -262, 84};
    flipper(walrus, {{{-66, -206, 10}, 34}, {{-106, -166, 44}, 31}, {{-102, -212, 76}, 25}}, handle + Vec{0, 6, 0}, {0, 14, 8});
    lantern(walrus, handle);
    flipper(walrus, {{{68, -206, 6}, 34}, {{106, -140, 36}, 31}, {{82, -108, 84}, 25}}, {52, -104, 106}, {-16, 4, 4});
    walrus.put(p);
    p.shine({-80, -190}, 130, {0xffc060, .2});
    p.lamp({-102, -172}, 90, {0xffb040, .45});
}

}  // namespace art::greeter

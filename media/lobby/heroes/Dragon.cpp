#include "media/lobby/heroes/Props.h"
#include "media/lobby/heroes/critters.h"
#include "media/parts/Water.h"

namespace art::greeter {

namespace drake {

struct Hide {
    Colour scales, belly, skin, horn;
};

constexpr Finish hide{.gloss = .3, .focus = 16, .fuzz = .35, .flesh = .4, .relief = .5, .width = 4, .length = 4};

void head(Sculpture& s, const Joint& at, double u, const Hide& of, double eye) {
    const auto on = [&](double x, double y, double z) { return Vec{x, y, z} * u; };
    Mass& skin = beastHead(s, {.joint = at, .size = u, .coat = of.scales, .mask = of.scales, .nose = of.scales, .iris = 0x12c8a0, .muzzle = .52, .broad = 1.5, .high = 1.1, .cheeks = 0,
                               .ears = Ears::none, .eye = eye, .gaze = {.3, 0}, .closed = -.05, .stern = .12, .laugh = .9, .jaw = .1, .fangs = 1, .fur = hide});
    skin.on(at).dye(on(0, 1.12, .9), on(.7, .3, .8), of.belly, .3);
    for (const double side : {-1., 1.}) {
        skin.blend(.08 * u).ball(on(side * .24, .12, 1.4), on(.17, .14, .16), of.scales).blend(.02 * u).hollow(on(side * .26, .12, 1.56), on(.07, .06, .08), of.scales * .25);
        skin.dye(on(side * .42, -.5, .5), on(.26, .09, .8), of.scales * .5, .3, side * -.24);
        s.mass(finish::horn, 0).on(at).chain({{on(side * .44, -.66, -.1), .2 * u}, {on(side * .66, -1.1, -.2), .15 * u}, {on(side * .6, -1.56, 0), .03 * u}}, of.horn);
        for (const double low : {0., 1.})
            s.mass({.gloss = .2, .flesh = .6, .glow = .12}, 2).on(at.at(on(side * .86, -.1 + low * .36, -.14), {.turn = side * -.4, .tilt = side * (1.05 + low * .4)}))
                .ball(on(0, -.44 + low * .06, 0), on(.2, .54 - low * .1, .06), of.skin);
    }
    for (const double back : {0., .36, .7}) s.mass(finish::horn, 0).on(at).limb(on(0, -.84 - back * .12, .34 - back), .15 * u, on(0, -1.22 - back * .1, .2 - back), .02 * u, of.skin);
}

void wing(Sculpture& s, double side, const Hide& of) {
    const Joint shoulder({side * 34, -186, -40}, {.turn = side * .2});
    const auto at = [&](double x, double y, bool sharp = false) { return Node(side * x, y, sharp); };
    s.mass({.gloss = .15, .fuzz = .2, .flesh = .8, .glow = .25}, 0).on(shoulder)
        .plate(blob({at(0, 0, corner), at(36, -90), at(72, -190, corner), at(80, -120), at(112, -104, corner), at(90, -50), at(112, -10, corner), at(76, 6), at(62, 52, corner), at(30, 30)}), 0, 5, 2, of.skin, {14, 0})
        .pattern([of](Vec p, Colour c) { return mix(mix(of.skin, of.scales, .7), c, smooth(20, 130, std::hypot(p.x, p.y))); });
    for (const auto& [x, y] : {std::pair{72., -190.}, {112., -104.}, {112., -10.}})
        s.mass(hide, 0).on(shoulder).chain({{{0, 0, 4}, 7}, {{side * x * .5, y * .5 - 8, 8}, 5}, {{side * x, y, 14}, 2}}, of.scales);
}

// Cut along its faces, lit from within.
void crystal(Sculpture& s, const Joint& foot, double length, double half, Colour colour) {
    Mass& gem = s.mass({.gloss = 1.3, .focus = 30, .fuzz = 0, .flesh = .6, .glow = .45}, 0).on(foot).limb({}, half * 1.4, {0, -length, 0}, half * 1.4, colour);
    const Shape wide = plate(-length * 2, -length * 2, length * 4, length * 4);
    for (int i = 0; i < 6; i++) {
        const double turn = .35 + i * pi / 3;
        const Colour face = mix(colour, i % 2 ? white : Colour(0x0a50a0), i % 2 ? .4 : .25);
        gem.on(foot.at({}, {.turn = turn})).hollow(wide, length * 2, half * .87, face);
        gem.on(foot.at({0, -length, 0}, {.turn = turn, .nod = -.6})).hollow(wide, length * 2, 0, mix(face, white, .3));
    }
}

}  // namespace drake

// He hugs the crystal that lights his cave.
void dragon(Figure& p) {
    using namespace drake;
    constexpr Hide of{0xa030e8, 0xffc850, 0xff7a28, 0xffb830};
    p.lamp({-20, -150}, 150, {0x8afff8, .5});
    Sculpture s;
    for (const double side : {-1., 1.}) wing(s, side, of);
    s.mass(hide, 4).chain({{{40, -30, -40}, 24}, {{112, -24, 0}, 20}, {{122, -70, 10}, 14}, {{98, -112, 10}, 8}, {{116, -142, 10}, 5}}, of.scales);
    s.mass(hide, 4).on(Joint({118, -150, 10}, {.tilt = .3})).plate(blob("0,14 | -22,-6 0,-40 | 22,-6"), 0, 9, 4, of.skin);
    sitting(s, {.coat = of.scales, .belly = of.belly, .foot = of.scales, .pad = of.skin, .fur = hide}).pattern([](Vec at, Colour before) {
        const double x = at.x / 48, y = (at.y + 104) / 74, line = std::abs(at.y / 17 - std::round(at.y / 17));
        return x * x + y * y < .9 && at.z > 0 ? mix(0xc86a20, before, smooth(.06, .16, line)) : before;
    });
    crystal(s, Joint({-30, -62, 96}, {.tilt = -.16}), 124, 27, 0x38e8ff);
    for (const double side : {-1., 1.})
        paw(s, {}, {.from = {side * 54, -172, 14}, .elbow = {side * 98 - 8, -136, 50}, .to = {side * 32 - 40, side < 0 ? -96. : -122., 124}, .width = 36, .coat = of.scales, .foot = of.scales,
                    .way = {-side, -.1, .2}, .claws = true}, hide);
    head(s, Joint({-4, -256, 24}, {.turn = -.32, .nod = .02, .tilt = -.06}), 62, of, 1.42);
    s.put(p);
    p.shine({-26, -130}, 130, {0x5af0ff, .4});
}

// Just out of its egg.
void hatchling(Figure& p) {
    using namespace drake;
    constexpr Hide of{0x10b8b0, 0xfff0a0, 0xff9a3c, 0xffd060};
    constexpr Colour shell = 0xf4e4ff;
    Sculpture s;
    Mass& egg = s.mass(finish::lacquer, 0).turnery(blob("0,-44 | 40,-46 | 42,-28 30,-6 0,0 |"), {}, shell);
    for (int i = 0; i < 9; i++) {
        const double way = i * 2 * pi / 9;
        egg.on(Joint({std::sin(way) * 39, -44, std::cos(way) * 39}, {.turn = way})).plate(facet({{-15, 5}, {0, -17}, {15, 5}}), 0, 5, 1, shell);
    }
    for (const auto& [x, y, size] : {std::tuple{-22., -20., 7.}, {10., -28., 6.}, {24., -12., 5.}, {-4., -10., 5.}}) egg.on({}).dye({x, y, 36}, {size, size, 30}, 0xb878f0, .15);
    head(s, Joint({0, -82, 4}, {.turn = .24, .tilt = .1}), 36, of, 1.5);
    for (const double side : {-1., 1.}) s.mass(hide, 2).ball({side * 28, -46, 42}, {10, 9, 9}, of.scales);
    s.put(p);
}

void seaSerpent(Figure& p) {
    using namespace drake;
    constexpr Hide of{0x18b070, 0xf8f0a0, 0xff8a3c, 0xffd070};
    Sculpture s;
    Mass& body = s.mass(hide, 8).chain({{{6, 14, 0}, 22}, {{18, -34, 0}, 21}, {{2, -80, 6}, 19}}, of.scales).dye({-12, -36, 18}, {15, 62, 24}, of.belly, .3);
    Mass& fins = s.mass({.gloss = .2, .flesh = .6, .glow = .12}, 2);
    for (const auto& [x, high, thick] : {std::tuple{62., 48., 15.}, {112., 30., 12.}}) {
        body.chain({{{x - 26, 12, 0}, thick}, {{x - 18, -high * .6, 0}, thick}, {{x, -high, 0}, thick}, {{x + 18, -high * .6, 0}, thick}, {{x + 26, 12, 0}, thick}}, of.scales);
        for (const double off : {-14., 0., 14.}) fins.on({}).limb({x + off, -high - thick * .7 + off * off * .03, 0}, 6, {x + off * 1.3, -high - thick - 16 + off * off * .05, 0}, 1, of.skin);
    }
    body.chain({{{148, 12, 0}, 9}, {{148, -20, 0}, 8}, {{156, -44, 0}, 5}}, of.scales);
    body.hollow(plate(-60, 7, 300, 60), 90, -90, of.scales);  // under water
    for (const double way : {.1, 1.1}) fins.on(Joint({156, -44, 0}, {.tilt = way})).ball({0, -16, 0}, {9, 18, 3}, of.skin);
    head(s, Joint({-4, -106, 14}, {.turn = -.46, .tilt = -.08}), 32, of, 1.4);
    s.put(p);
    for (const auto& [x, half] : {std::pair{6., 28.}, {58., 38.}, {108., 38.}, {146., 16.}}) foam(p, {{x - half, 5}, {x, 9}, {x + half, 5}}, 6, int(x));
}

// Its crystals shine out of the rock.
void openGeode(Figure& p) {
    p.lamp({0, -80}, 110, {0x6af8ff, .6});
    Sculpture s;
    s.mass(finish::stone, 16).ball({0, -70, -30}, {112, 92, 60}, 0x1c5c74).ball({-50, -110, -20}, {54, 66, 50}, 0x1c5c74).ball({56, -96, -20}, {54, 60, 50}, 0x1c5c74).ball({0, -24, 10}, {100, 34, 50}, 0x1c5c74)
        .hollow({0, -94, 44}, {78, 66, 60}, 0x7a48d8);
    for (const auto& [x, way, length, colour] : {std::tuple{-44., -.56, 74., 0xa868ffu}, {46., .58, 74., 0xa868ffu}, {-26., -.3, 108., 0x38e8ffu}, {30., .34, 100., 0x38e8ffu}, {2., .02, 136., 0xff70e0u}})
        drake::crystal(s, Joint({x, -34, 24 - std::abs(x) * .3}, {.tilt = way}), length, 16, colour);
    s.put(p);
}

}  // namespace art::greeter

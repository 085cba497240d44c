#include "media/lobby/heroes/Poise.h"
#include "media/lobby/heroes/Props.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Beards.h"

namespace art::greeter {

namespace genie {

constexpr Colour smoke = 0x18b4cc, pale = 0x8af0f0, gold = 0xffac14;
constexpr Hue silk{0xffa0c0, 0xe82468, 0x6a0838};

// It pours out of the spout and carries him.
void cloud(Figure& p) {
    Sculpture s;
    Mass& puffs = s.mass({.gloss = .1, .focus = 8, .fuzz = .6, .flesh = .4, .glow = .14}, 9);
    for (const auto& [x, y, z, r] : {std::tuple{0., -50., 0., 44.}, {-52., -58., 8., 32.}, {50., -60., 4., 33.}, {-92., -44., 0., 27.}, {90., -42., 4., 28.}, {-60., -32., 24., 26.}, {58., -32., 26., 26.},
                                     {-118., -26., 10., 17.}, {116., -22., 10., 17.}, {0., -30., 30., 28.}})
        puffs.ball({x, y, z}, r, smoke);
    puffs.dye({-20, -96, 60}, {150, 40, 90}, pale, 1);
    s.put(p);
}

void lamp(Figure& p) {
    Sculpture s;
    Mass& metal = s.mass(gilded, 4).on(Joint({14, 0, 62}));
    metal.turnery(blob("0,-56 | 8,-56 10,-48 | 34,-42 58,-28 56,-16 | 22,-9 18,-5 40,0 | 0,0 |"), {}, gold);
    metal.chain({{{-44, -24, 0}, 13}, {{-76, -30, 0}, 9}, {{-98, -46, 0}, 7}}, gold).ball({-100, -48, 0}, {11, 5, 9}, gold);
    metal.blend(2).chain({{{50, -32, 0}, 5}, {{80, -46, 0}, 5}, {{88, -22, 0}, 5}, {{52, -16, 0}, 5}}, gold).ball({0, -60, 0}, 8, gold);
    Mass& gems = s.mass({.gloss = 1.2, .focus = 60, .glow = .3}, 0).on(Joint({14, 0, 62}));
    for (int i = -2; i <= 2; i++) gems.ball({i * 20., -25, std::sqrt(58. * 58 - i * i * 400)}, {6, 7, 4}, i % 2 ? 0x14d0e0 : 0xff2a6a);
    s.put(p);
}

}  // namespace genie

// He has risen from his lamp and waits for a wish.
void lampGenie(Figure& p) {
    using namespace genie;
    const Actor who{.face = {.centre = {2, -290}, .size = 45, .skin = 0x2cc0d4, .blush = 0x3a7ae0, .lips = 0x1c6a9a, .iris = 0xf0a010, .lashes = 0x0a1c3a, .lidColour = 0x1890b0, .smile = .8, .man = true,
                             .skull = Skull::square, .nose = Nose::broad, .turn = .26, .nod = .04, .frown = .25, .wry = .3},
                    .hair = {hairHue::black, Cut::cropped, .2}, .tilt = .09, .hips = {0, 3.1}, .build = 1.3};
    body(p, who);
    clothe(p, who.torso(), matter::silk, who.covering(toTheThroat, 1.1, 1.04), silk.body);
    for (const double side : {-1., 1.}) p.add(matter::cast(metal::gold), strand({who.at(side * .1, -.04), who.at(side * .16, .5), who.at(side * .12, 1)}, 9, 9));
    for (const double y : {.12, .26}) p.add(matter::cast(metal::gold), disc(who.at(0, y), 6));
    foldArms(p, who, {.covered = .26, .cloth = silk, .cuff = gold, .bracelet = gold});
    cloud(p);
    lamp(p);
    head(p, who, [&](cairo_t*) {
        trimmedBeard(p, who.face, who.hair.hue);
        const auto at = [&](double x, double y) { return onHead(who.face, x, y); };
        const Point brim = at(0, -.72);
        const double u = who.u();
        Sculpture s;
        Mass& turban = s.mass(finish::silk, 3).on(Joint({brim.x, brim.y, 0}, {.turn = who.face.turn}));
        turban.ball(Vec{0, -.5, 0} * u, Vec{1.06, .66, 1} * u, silk.body);
        for (const double side : {-1., 1.})
            for (int i = 0; i < 4; i++)
                turban.blend(2).chain({{Vec{side * 1.08, -.06 - i * .2, .1} * u, .15 * u}, {Vec{side * .66, -.1 - i * .26, .8} * u, .17 * u}, {Vec{side * -.04, .02 - i * .23, 1.04 - i * .08} * u, .15 * u}}, i % 2 ? silk.light : silk.body);
        s.mass(gilded, 0).on(Joint({brim.x, brim.y, 0}, {.turn = who.face.turn})).ball(Vec{0, -.3, 1.14} * u, Vec{.26, .32, .1} * u, gold);
        s.mass({.gloss = 1.2, .focus = 60, .glow = .35}, 0).on(Joint({brim.x, brim.y, 0}, {.turn = who.face.turn})).ball(Vec{0, -.3, 1.22} * u, Vec{.17, .22, .12} * u, 0x20f0a0);
        s.put(p);
        for (const double side : {-1., 1.}) p.add(matter::cast(metal::gold), ring(at(side * 1.1, .62), 10, 6));
    });
}

}  // namespace art::greeter

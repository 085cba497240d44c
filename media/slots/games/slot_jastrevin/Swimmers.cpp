#include "media/parts/BeastHead.h"
#include "media/parts/Fowl.h"
#include "media/parts/Cheering.h"
#include "media/parts/Creatures.h"
#include "media/parts/Gems.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_jastrevin/Symbols.h"

namespace art::slot_jastrevin {

void snowflake(Figure& figure, Point middle, double radius, double turn) {
    const Shape arm = together({facet("0,0 -.09,-.5 0,-1 .09,-.5"), facet("0,-.42 -.3,-.68 0,-.56 .3,-.68"), facet("0,-.66 -.18,-.86 0,-.77 .18,-.86")});
    for (int i = 0; i < 6; i++)
        figure.add(matter::chased(metal::silver, radius * .05),
                   moved(turned(scaled(arm, {0, 0}, radius * 1.2, radius), {0, 0}, turn + i * pi / 3), middle), 0xc8f4ff);
    Line heart;
    for (int i = 0; i < 6; i++) heart.push_back(polar(middle, turn + (i + .5) * pi / 3, radius * .36));
    cutGem(figure, heart, 0x50c8ff);
}

void snowCrystal(Figure& figure, double phase) {
    figure.add(matter::gem, star({75, 58}, 6, 46, 26, pi / 6), around({75, 58}, 46, {0xb070ff, 0x5030d0}));
    snowflake(figure, {75, 58}, 56, .5 * swing(phase));
    figure.lamp({75, 58}, 18 + 16 * pulse(phase), {0xffffff, .6});
    nameplate(figure, "SCATTER", scatterViolet, metal::silver, {75, 119});
    figure.outline({0x101858, .95});
    figure.halo({75, 58}, 72, {{0, {0xe0fbff, .9}}, {1, {0x80e0ff, 0}}});
}

void seaLion(Figure& figure, double phase) {
    const Colour sleek = 0xc07838, fin = 0x8c4c20;
    const double clap = pulse(phase, 2), u = 27;
    Sculpture sculpture;
    sculpture.mass(finish::lacquer, 2).plate(facet("6,122 22,114 130,112 146,122 130,132 20,132"), -10, 40, 4, 0xa8e8ff);
    Mass& skin = sculpture.mass({.gloss = .5, .focus = 20, .fuzz = .2, .flesh = .3}, 10);
    skin.chain({{{88, 44, 0}, 20}, {{86, 70, 0}, 26}, {{74, 98, -2}, 25}, {{42, 106, -8}, 15}, {{22, 100, -10}, 8}}, sleek).dye({98, 84, 24}, {16, 30, 20}, 0xffdca8, .4);
    for (const double side : {-1., 1.}) skin.blend(3).ball({14. + side * 6, 84 + 6 * swing(phase, 2), -10}, {7, 15, 4}, fin, side * .4);
    skin.ball({66, 112, 20}, {10, 24, 6}, fin, .9).ball({116, 92 - 14 * clap, 12}, {22, 9, 6}, fin, .5 - 1.1 * clap);
    const Joint head({90, 34, 8}, {.turn = .24, .nod = -.1, .tilt = -.06 + .08 * swing(phase)});
    Mass& face = beastHead(sculpture, {.joint = head, .size = u, .coat = sleek, .mask = 0xf8d098, .nose = 0x201418, .iris = 0x40200c, .muzzle = .22, .broad = 1.2, .cheeks = 0, .ears = Ears::none, .eye = 1.25, .laugh = .7,
                                       .fur = {.gloss = .5, .focus = 20, .fuzz = .2, .flesh = .3}}).on(head);
    Mass& whiskers = sculpture.mass(finish::horn, 0).on(head);
    for (const double side : {-1., 1.})
        for (const double low : {0., 1., 2.}) whiskers.limb(face.front({side * .34 * u, (.38 + low * .08) * u}), 1, Vec{side * 1.2, .28 + low * .2, 1} * u, .5, white);
    const auto stripes = [](Vec p, Colour before) { return std::sin(p.x * .5 + p.y * .2) > .2 ? Colour(0xffffff) : before; };
    sculpture.mass(finish::wool, 3).chain({{{66, 58, 0}, 6}, {{76, 66, 20}, 7.4}, {{92, 68, 25}, 7.4}, {{108, 58, 4}, 6}}, 0xf02038).pattern(stripes);
    sculpture.mass(finish::wool, 3).chain({{{70, 62, 6}, 6}, {{52, 56, 2}, 7}, {{34, 46 + 6 * swing(phase), 0}, 7.4}}, 0xf02038).pattern(stripes);
    sculpture.put(figure);
    figure.outline({0x201008, .95});
}

void blueWhale(Figure& figure, double phase) {
    const Colour back = 0x2c88ff;
    const double spout = 1 + .2 * swing(phase, 2), tail = .2 * swing(phase);
    const Joint whale({56, 84, 0}, {.turn = -.66, .nod = -.05, .tilt = -.04});
    Sculpture sculpture;
    Mass& skin = sculpture.mass({.gloss = .6, .focus = 24, .fuzz = .2, .flesh = .2}, 12).on(whale);
    skin.ball({0, 0, 4}, {41, 37, 50}, back).chain({{{0, 0, -30}, 30}, {{0, -8, -66}, 15}, {{0, -32, -90}, 8}}, back);
    for (const double side : {-1., 1.}) skin.blend(4).on(whale.at({side * 8, -42, -94}, {.turn = side * .3, .tilt = side * (-.5 + tail)})).ball({side * 12, 0, 0}, {20, 8, 10}, back);
    for (const double side : {-1., 1.}) skin.on(whale.at({side * 34, 22, 6}, {.turn = side * .4, .tilt = side * (.7 + tail)})).ball({side * 18, 0, 0}, {22, 6, 11}, back);
    skin.on(whale).dye({0, 36, 14}, {60, 30, 70}, 0xf0f8ff, .1).pattern([](Vec p, Colour before) { return p.y > 14 && std::abs(p.x) < 32 && std::sin(p.x * .62) > .74 ? mix(before, 0x78a8e0, .7) : before; });
    grin(sculpture, skin, whale, {.at = {0, 6}, .half = 25, .open = .3 + .2 * pulse(phase, 2), .deep = .5});
    sideEyes(sculpture, skin, whale, {.at = {29, -8, 34}, .radius = 10.4, .iris = 0x1c60b0, .lid = 0x2068d0, .gaze = {-.1, 0}, .open = .9 - 1.2 * moment(phase, .5, .3), .lower = .7, .size = .76}, .6);
    Mass& water = sculpture.mass({.gloss = .9, .focus = 60, .glow = .5}, 3);
    for (const double side : {-1., 0., 1.})
        water.chain({{{58, 48, 10}, 3}, {{58 + side * 8, 48 - 22 * spout, 12}, 5}, {{58 + side * 22, 48 - (side == 0 ? 38 : 30) * spout, 14}, 7}, {{58 + side * 32, 50 - 22 * spout, 14}, 4}}, 0xc8f4ff);
    sculpture.put(figure);
    figure.outline({0x081848, .95});
}

static void dressedPenguin(Sculpture& sculpture, double phase) {
    const Colour night = 0x34407c, orange = 0xff9010;
    const double hop = 3 * pulse(phase, 2), u = 30;
    const Joint head({75, 38 - hop, 8}, {.turn = -.22, .tilt = .05 * swing(phase)});
    Mass& feet = sculpture.mass(finish::horn, 3);
    for (const double side : {-1., 1.})
        for (const double toe : {-8., 0., 8.}) feet.limb({75 + side * 18, 122, 4}, 6, {75 + side * 21 + toe, 127, 22}, 4.6, orange);
    Mass& body = sculpture.mass(finish::feather, 10);
    body.ball({75, 88 - hop, -4}, {36, 37, 30}, night).dye({73, 92 - hop, 26}, {28, 32, 24}, 0xffffff, .12).dye({74, 64 - hop, 26}, {18, 8, 20}, 0xffc830, .7);
    for (const double side : {-1., 1.})
        sculpture.mass(finish::feather, 4).on(Joint({75 + side * 30, 66 - hop, 0}, {.tilt = side * -(.3 + .9 * pulse(phase, 2))})).ball({side * 4, 22, 4}, {8, 26, 12}, night);
    fowlHead(sculpture, {.joint = head, .size = u, .plumage = night, .face = 0xffffff, .beak = orange, .length = .56, .deep = .26, .open = .4 * pulse(phase, 2), .iris = 0x7a4018, .eye = 1.1});
    Mass& tufts = sculpture.mass(finish::feather, 1).on(head);
    for (const double side : {-1., 1.})
        for (const double up : {0., 1.}) tufts.limb(Vec{side * .5, -.6, .6} * u, .08 * u, Vec{side * 1.4, -.7 - up * .36, .3} * u, .03 * u, 0xffd818);
    Mass& bow = sculpture.mass(finish::silk, 2);
    bow.ball({72, 68 - hop, 34}, {4.6, 5, 5}, 0x10c0a0);
    for (const double side : {-1., 1.}) bow.limb({72 + side * 4, 68 - hop, 34}, 2.6, {72 + side * 15, 68 - hop, 32}, 6.6, 0x18d8b4);
}

void penguin(Figure& figure, double phase) {
    Sculpture sculpture;
    dressedPenguin(sculpture, phase);
    sculpture.put(figure);
    figure.outline({0x0c1028, .95});
}

void penguinCheers(Figure& figure) {
    zoomed(figure, {75, 100}, {200, 246}, 1.5, [](Figure& figure) {
        Sculpture sculpture;
        dressedPenguin(sculpture, .25);
        sculpture.put(figure);
    });
}

}  // namespace art::slot_jastrevin

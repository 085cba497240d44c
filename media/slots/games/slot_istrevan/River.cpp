#include "media/parts/Creatures.h"
#include "media/parts/Eyes.h"
#include "media/parts/Flames.h"
#include "media/parts/Gems.h"
#include "media/parts/Goldsmith.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_istrevan/Symbols.h"

namespace art::slot_istrevan {

void lotus(Figure& figure, Point foot, double size, Colour colour) {
    for (double angle : {-1., 1., -.5, .5, 0.})
        figure.add(matter::petal, leaf(foot, foot + dial(angle, size), size * .2), around(foot, size, {{0, 0xfff8e0}, {1, colour}}));
    figure.add(matter::leaf, oval(foot, size * .24, size * .14), 0x28a858);
}

static void ripples(Figure& figure, double y, double phase) {
    for (int row = 0; row < 2; row++) {
        Line wave;
        for (int i = 0; i < 9; i++) wave.push_back({17. + i * 14.5, y + row * 8 + (i % 2 ? 2.4 : -2.4) * std::cos(fullTurn * 2 * phase)});
        figure.add(matter::glass, wire(wave, 10), row ? 0x1878d8 : 0x58d8f0);
    }
}

void boatsSail(Figure& figure, double rock) {
    const auto put = [rock](const Shape& shape) { return turned(shape, {75, 108}, rock); };
    figure.add(matter::wood, put(together({wire("74,5 74,100", 4), wire("112,66 130,112", 3.4)})), 0x8a5020);
    figure.add(matter::cloth, put(blob("40,15 | 108,15 | 114,44 108,74 | 74,70 40,74 | 46,44")), down(14, 74, {0xfffcf0, 0xf0d8a8}),
               all({drawn(put(together({curve("52,12 58,44 52,76"), curve("96,12 102,44 96,76")})), 0x18b0b0, 11),
                    drawn(put(curve("74,12 80,44 74,76")), 0xf0a020, 11)}));
    figure.add(matter::wood, put(together({wire("36,14 112,14", 3.4), wire("36,75 74,72 112,75", 3)})), 0x8a5020);
}

void boatsHull(Figure& figure, double rock, double phase) {
    const auto put = [rock](const Shape& shape) { return turned(shape, {75, 108}, rock); };
    const Line keel = "16,58 14,80 36,98 75,103 114,98 136,80 134,56";
    figure.add(matter::cloth, put(blob("13,56 | 20,58 | 22,76 44,87 75,89 106,87 128,76 130,56 | 138,54 | 142,84 116,110 75,116 34,110 8,84")),
               down(56, 116, {0xffe890, 0xd09828}),
               all({drawn(put(together({curve(keel), moved(curve(keel), {0, 6}), moved(curve(keel), {0, -6})})), {0x7a4c10, .6}, 1.2),
                    drawn(put(rungs(keel, 34, 34, 8)), 0xc03020, 3)}));
    lotus(figure, {17, 58}, 15, 0x30c078);
    lotus(figure, {134, 56}, 15, 0x30c078);
    ripples(figure, 115, phase);
}

void reedBoat(Figure& figure, double phase) {
    const double rock = .05 * swing(phase, 2);
    boatsSail(figure, rock);
    boatsHull(figure, rock, phase);
    figure.outline({0x241404, .95});
}

void crocodile(Figure& figure, double phase) {
    const Colour green = 0x60c830, pale = 0xf4f4a8;
    const Finish armour{.gloss = .4, .focus = 20, .fuzz = .2, .flesh = .3, .relief = 1, .width = 5, .length = 5};
    const double gape = .16 + .34 * pulse(phase, 2), u = 27;
    const Joint head({88, 64, 0}, {.turn = -.86, .nod = -.1 - gape * .3, .tilt = .04});
    const auto at = [&](double x, double y, double z) { return Vec{x, y, z} * u; };
    Sculpture sculpture;
    Mass& hide = sculpture.mass(armour, .2 * u).on(head);
    hide.ball({}, at(.96, .6, .9), green).limb(at(0, .06, .5), .62 * u, at(0, .12, 2.3), .44 * u, green).limb(at(0, .3, -.4), .86 * u, at(.24, .9, -1), .9 * u, green);
    for (const double side : {-1., 1.}) {
        hide.blend(.1 * u).ball(at(side * .24, -.2, 2.46), at(.2, .18, .2), green).blend(.03 * u).hollow(at(side * .24, -.3, 2.62), at(.08, .08, .08), 0x10400c);
        hide.blend(.12 * u).ball(at(side * .5, -.5, .3), at(.36, .34, .36), green);
    }
    for (int i = 0; i < 5; i++) sculpture.mass(finish::horn, 0).on(head).limb(at(.06 * i, -.4 + .1 * i * i, -.5 - .26 * i), .17 * u, at(.06 * i, -.8 + .1 * i * i, -.7 - .3 * i), .03 * u, 0x208c28);
    const Joint jaw = head.at(at(0, .5, .2), {.nod = .06 + gape});
    hide.on(jaw).blend(.06 * u).limb(at(0, .2, .1), .5 * u, at(0, .1, 1.9), .34 * u, pale);
    sculpture.mass(finish::wet, 0).on(jaw).ball(at(0, -.12, 1), at(.44, .14, 1), 0xe83858);
    Mass& teeth = sculpture.mass({.gloss = .6, .focus = 60, .flesh = .3, .glow = .4}, 0);
    for (const double side : {-1., 1.})
        for (int i = 0; i < 6; i++) {
            const double z = 2.4 - i * .3, x = side * (.3 + .03 * i);
            teeth.on(head).limb(at(x, .42, z), .08 * u, at(x, .68 + i % 2 * .06, z + .02), .015 * u, 0xfffaf0);
            if (i % 2) teeth.on(jaw).limb(at(x * .86, -.04, z - .5), .07 * u, at(x * .86, -.28, z - .5), .015 * u, 0xfffaf0);
        }
    sideEyes(sculpture, hide, head, {.at = at(.52, -.58, .44), .radius = .36 * u, .iris = 0xffb818, .lid = green * .8, .open = .86 - 1.2 * moment(phase, .5, .2), .lower = .66, .stern = .1, .size = .78, .slit = .45}, .5);
    sculpture.put(figure);
    ripples(figure, 115, phase);
    lotus(figure, {124, 118}, 20, 0xff78b0);
    figure.outline({0x08200c, .95});
}

void pillar(Figure& figure, Point foot, double height, double width) {
    const double x = foot.x, top = foot.y - height, neckY = top + width * 1.1;
    const Paint sandstone = along({x - width, 0}, {x + width, 0}, {0xfff0c0, 0xf0c070, 0xb87830});
    figure.add(matter::hide, blob({{x - width * .42, neckY, corner}, {x + width * .42, neckY, corner}, {x + width * .5, foot.y, corner},
                                   {x - width * .5, foot.y, corner}}), sandstone, [=](cairo_t* c) {
        int number = 0;
        for (double y = neckY + width * .72; y < foot.y - width * .4; y += width * .62) {
            const Shape signs[] = {together({ring({x, y - width * .1}, width * .12, width * .06),
                plate(x - width * .03, y, width * .06, width * .24), plate(x - width * .16, y + width * .02, width * .32, width * .06)}),
                                   together({leaf({x - width * .26, y}, {x + width * .26, y}, width * .12)}), star({x, y}, 5, width * .22, width * .07)};
            painted(signs[number % 3], {0xa86830, .8})(c);
            number++;
        }
    });
    for (int i = 0; i < 3; i++)
        figure.add(matter::enamel, plate(x - width * .48, neckY + i * width * .13, width * .96, width * .13, 2), i == 1 ? 0xe83828 : 0x20b8c8);
    for (double angle : {-.78, .78, -.4, .4, 0.})
        figure.add(matter::enamel, leaf({x + angle * width * .3, neckY + 2}, Point{x, neckY} + dial(angle, width * (1 + angle * angle * .6)), width * .26),
                   down(top, neckY, std::abs(angle) == .4 ? Tones{0x88e8ff, 0x2060d8} : Tones{0xa8f078, 0x149058}));
    figure.add(matter::stone, plate(x - width * .8, top - width * .06, width * 1.6, width * .24, 2), sandstone);
    figure.add(matter::stone, plate(x - width * .76, foot.y - width * .22, width * 1.52, width * .26, 4), sandstone);
}

void lotusColumn(Figure& figure, double phase) {
    pillar(figure, {75, 127}, 119, 44);
    for (double side : {-1., 1.}) {
        const Point bloom{75 + side * 47 + 3 * swing(phase, 2), 94};
        figure.add(matter::leaf, wire({{75 + side * 36, 126}, {75 + side * 45, 112}, bloom}, 3.4), 0x30a850);
        lotus(figure, bloom, 24, 0xff68a8);
    }
    figure.outline({0x281404, .95});
}

void oilLamp(Figure& figure, double phase) {
    constexpr Colour clay = 0xd85c28, gold = 0xffb830;
    const Joint middle({80, 88, 0}, {.nod = .2});
    Sculpture lamp;
    lamp.mass(finish::metal, 0).on(middle).ring({44, -14, 0}, 16, 4.4, gold).turnery(blob("0,20 | 14,20 | 14,26 28,34 | 0,34 |"), {}, gold).pattern(burnished);
    Mass& body = lamp.mass({.gloss = .35, .focus = 20, .fuzz = .2, .flesh = .3}, 8).on(middle).ball({}, {42, 23, 28}, clay)
        .chain({{{-30, -2, 2}, 14}, {{-48, -10, 4}, 10}, {{-57, -18, 5}, 9}}, clay);
    body.pattern([](Vec at, Colour before) {
        const double band = std::abs(at.y - 6), around = std::atan2(at.x, at.z) * 6;
        return band > 6.4 || at.x < -44 ? before : std::hypot(around - std::round(around), (at.y - 6) / 6) < .4 ? Colour(0xffe080) : Colour(0x18a8a8);
    });
    lamp.mass(finish::metal, 0).on(middle.at({-57, -26, 5}, {.nod = pi / 2})).ring({}, 9, 2.4, gold);
    lamp.mass(finish::metal, 1).on(middle).turnery(blob("0,-40 | 7,-38 16,-29 19,-22 | 27,-21 | 27,-17 | 0,-17 |"), {}, gold).pattern(burnished);
    jewel(lamp, middle, {0, -41, 2}, 6, 0x2450d8, gold);
    lamp.put(figure);
    flame(figure, {24, 65}, 54 + 4 * pulse(phase, 2), swing(phase, 3));
    figure.outline({0x2c0c04, .95});
}

}  // namespace art::slot_istrevan

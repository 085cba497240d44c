// The camera and its favourite sitter.
#include "media/parts/BeastHead.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_palvorin/Symbols.h"

namespace art::slot_palvorin {

void camera(Sculpture& sculpture, const Joint& lens, double size) {
    const auto put = [&](const Shape& shape) { return scaled(shape, {0, 0}, size, size); };
    const auto at = [&](double x, double y, double z) { return Vec{x, y, z} * size; };
    constexpr Colour silver = 0xf0f4ff, gilt = 0xffc848;
    sculpture.mass(finish::metal, 2 * size).on(lens).plate(put(plate(-50, -32, 100, 64, 8)), -14 * size, 26 * size, 4 * size, silver)
        .plate(put(facet("-22,-30 -15,-46 15,-46 22,-30")), -14 * size, 22 * size, 3 * size, silver);
    sculpture.mass(finish::leather, 0).on(lens).plate(put(plate(-50.6, -17, 101, 38, 3)), -14 * size, 28 * size, 2 * size, 0x0c7c70);
    sculpture.mass(finish::lacquer, size).on(lens).limb(at(-35, -32, -14), 6 * size, at(-35, -37, -14), 6 * size, 0xe02038);
    sculpture.mass(finish::metal, size).on(lens).limb(at(35, -32, -14), 8 * size, at(35, -35, -14), 8 * size, gilt);
    sculpture.mass(finish::wet).on(lens).plate(put(plate(-9, -42, 18, 9, 2)), -3 * size, 3 * size, size, 0x3878c8);
    const Joint barrel = lens.at({0, 0, -4 * size}, {.nod = -pi / 2});  // turned towards the viewer
    sculpture.mass(finish::metal, size).on(barrel).turnery(put(blob("0,0 | 30,0 | 30,8 | 27,11 | 26,18 | 21,18 | 19,10 0,10 |")), {}, silver);
    sculpture.mass(finish::metal, size).on(barrel).turnery(put(blob("27,9 | 28.6,9 | 28.6,12 | 27,12 |")), {}, gilt);
    sculpture.mass(finish::lacquer, 0).on(barrel).turnery(put(blob("0,6 | 21,6 | 21,19 | 18,19 | 16,11 0,11 |")), {}, 0x181420);
    sculpture.mass({.gloss = 1.2, .focus = 90, .fuzz = .6, .glow = .3}, 0).on(lens).ball(at(0, 0, 6), at(16.5, 16.5, 6), 0x2038c0).dye(at(5, 6, 10), at(12, 11, 10), 0x58c8ff, .8);
}

void camera(Figure& figure, Point lens, double size) {
    Sculpture sculpture;
    camera(sculpture, Joint({lens.x, lens.y, 0}, {.turn = -.2, .nod = -.06}), size);
    sculpture.put(figure);
}

void flashingCamera(Figure& figure, double phase) {
    const Point bulb{114, 29};
    figure.add(matter::cast(metal::silver), together({wire("112,60 114,40", 7), disc(bulb, 23)}));
    figure.add(matter::pearl, disc(bulb, 18), around(bulb, 18, {0xffffff, 0xffe890, 0xe0a838}));
    camera(figure, {69, 74}, 1.02);
    nameplate(figure, "SCATTER", scatterViolet, metal::silver, {75, 119});
    figure.outline({0x140c28, .95});
    figure.mark(star(bulb, 8, 20 + 10 * pulse(phase, 3), 7, .2), around(bulb, 30, {0xffffff, 0xffffff, 0xfff060}));
    figure.shine(bulb, 110, {0xffffff, .6 * pulse(phase, 3)});
}

static constexpr Colour mohair = 0xd88c34, suede = 0xffe4b8;

void bearsHead(Sculpture& sculpture, const Joint& joint, double size, double laugh) {
    beastHead(sculpture, {.joint = joint, .size = 35 * size, .coat = mohair, .mask = suede, .nose = 0x34141c, .iris = 0xa85010, .muzzle = .3, .cheeks = 0, .ears = Ears::round, .ear = 1.1,
                          .within = suede, .eye = 1.04, .laugh = laugh});
}

void bearsHead(Figure& figure, Point middle, double size) {
    Sculpture sculpture;
    bearsHead(sculpture, Joint({middle.x, middle.y, 0}, {.turn = .2, .tilt = .05}), size);
    sculpture.put(figure);
}

// Nearly a hundred years old: mohair, suede soles, and the gold medal of his maker.
void seatedBear(Sculpture& sculpture, const Joint& seat, double size, double wave) {
    const auto at = [&](double x, double y, double z) { return Vec{x, y, z} * size; };
    Mass& body = sculpture.mass(finish::fur, 7 * size).on(seat).ball(at(0, -32, 0), at(28, 32, 24), mohair);
    body.limb(at(-22, -48, 4), 11 * size, at(-42, -28, 16), 10 * size, mohair).limb(at(22, -48, 4), 11 * size, at(46, -52 - 16 * wave, 14), 10 * size, mohair);
    body.dye(at(50, -56 - 17 * wave, 20), at(9, 9, 10), suede, .1);
    for (const double side : {-1., 1.}) {
        body.blend(5 * size).limb(at(side * 20, -14, 4), 13 * size, at(side * 32, -16, 26), 15 * size, mohair);
        body.dye(at(side * 33, -16, 42), at(11, 12, 8), suede, .08);
    }
    bearsHead(sculpture, seat.at(at(0, -86, 8), {.turn = .2, .tilt = .06}), size * .98);
    Mass& ribbon = sculpture.mass(finish::silk, size).on(seat);
    for (const double side : {-1., 1.}) ribbon.limb(at(0, -55, 27), 3 * size, at(side * 16, -60, 25), 7.4 * size, 0xa81038).limb(at(0, -54, 27), 3 * size, at(side * 10, -42, 26), 3.6 * size, 0xa81038);
    sculpture.mass(finish::metal, size).on(seat).ball(at(0, -54, 31), at(5, 5, 3), 0xffc848).ball(at(0, -38, 25), at(8, 8, 2.6), 0xffc848).ring(at(0, -38, 27), 7 * size, 1.4 * size, 0xffc848);
}

void teddy(Figure& figure, double phase) {
    Sculpture sculpture;
    seatedBear(sculpture, Joint({73, 129, 0}), 1, pulse(phase, 2));
    sculpture.put(figure);
    figure.outline({0x301408, .95});
}

void snapshot(Figure& figure, double) {
    const auto put = [](const Shape& shape) { return turned(shape, {75, 67}, -.12); };
    figure.add(matter::paper, turned(plate(28, 14, 96, 108, 3), {75, 67}, .16), 0xd8e0f0);
    figure.add(matter::paper, put(plate(26, 11, 98, 112, 3)), white);
    figure.mark(painted(put(plate(34, 19, 82, 80)), down(16, 100, {0x38a0f8, 0xb8f0ff}),
                        all({painted(disc({104, 26}, 12), 0xffe858), painted(oval({80, 110}, 66, 24), 0x58c858), painted(oval({78, 98}, 22, 22), 0xd88434)})));
    bearsHead(figure, {75, 60}, .72);
    figure.add(matter::lacquered, facet("60,42 82,39 67,18"), 0xf83868, drawn(together({curve("58,36 80,31"), curve("60,27 76,24")}), 0xffe858, 2.4));
    figure.mark(put(heart({104, 110}, 7)), 0xf02858);
    figure.mark(drawn(put(curve("40,112 46,106 50,114 58,107 64,113 74,108 88,111")), 0x3858b8, 1.8));
    figure.outline({0x201030, .95});
}

}  // namespace art::slot_palvorin

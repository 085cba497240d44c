#include "media/parts/Beards.h"
#include "media/parts/Limbs.h"
#include "media/parts/Motion.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_zorvandel/Symbols.h"

namespace art::slot_zorvandel {

void spokedWheel(Figure& figure, Point hub, double radius, double turn) {
    const int spokes = radius > 30 ? 16 : 8;
    for (int i = 0; i < spokes; i++) figure.mark(drawn(curve({hub, polar(hub, turn + i * fullTurn / spokes, radius * .8)}), 0xe0e8f8, 1.2 + radius / 50));
    figure.add(matter::wax, ring(hub, radius, radius * .78), radius > 30 ? 0xfff4e0 : 0x484858);
    figure.add(matter::cast(metal::chrome), ring(hub, radius * .81, radius * .7));
    figure.add(matter::lacquered, disc(hub, radius * .22), 0xe83020);
}

// Goggles up, scarf in the wind.
static void driver(Figure& figure, const Face& who, const Hue& beard, Colour cap, Colour scarf, double flutter) {
    const double u = who.size;
    const auto at = [&](double x, double y, bool sharp = false) { return Node(who.centre + Point{x, y} * u, sharp); };
    figure.add(matter::silk, strand({at(-.2, 1.2), at(-1.4, 1 + .04 * flutter), at(-2.6, .9 - .06 * flutter)}, u * .5, u * .3), scarf);
    figure.add(matter::cloth, blob({at(-1.2, 2.6), at(-1, 1.5), at(0, 1.1), at(1, 1.5), at(1.2, 2.6)}), mix(scarf, white, .1));
    face(figure, who);
    trimmedBeard(figure, who, beard);
    figure.add(matter::hide, blob({at(-1.08, .42, true), at(-1.18, -.5), at(-.8, -1.38), at(0, -1.66), at(.8, -1.38), at(1.16, -.5), at(1.06, .1, true),
                                   at(.84, -.5), at(0, -.76), at(-.82, -.42)}),
                                       down(at(0, -1.6).y, at(0, .3).y, {{0, mix(cap, white, .4)}, {.5, cap}, {1, cap * .5}}));
    figure.add(matter::cloth, wire({at(-1.1, -.72), at(0, -.98), at(1.1, -.72)}, u * .2), 0x28283c);
    for (const double side : {-.42, .46}) {
        figure.add(matter::cast(metal::chrome), oval(at(side, -.96), u * .42, u * .35));
        figure.add(matter::glass, oval(at(side, -.96), u * .31, u * .25), down(at(0, -1.2).y, at(0, -.7).y, {0xe0faff, 0x28a0f0}));
    }
}

static void rubberDuck(Figure& figure, Point foot, double size) {
    const auto put = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), foot); };
    const Paint yellow = around(foot + Point{-.2, -1.5} * size, 2.2 * size, {0xfff890, 0xffd818, 0xf09808});
    figure.add(matter::lacquered, put(blob("-1.1,-.86 | -.94,-.24 -.4,.04 .4,.04 .92,-.3 .88,-.8 .2,-.86 -.5,-.62")), yellow,
               drawn(put(curve("-.5,-.36 -.1,-.14 .36,-.4")), {0xc87008, .8}, size * .1));
    figure.add(matter::lacquered, put(disc({.34, -1.26}, .56)), yellow);
    figure.add(matter::lacquered, put(blob(".78,-1.36 | 1.34,-1.3 | 1.3,-1.08 .8,-.98 |")), 0xff6818);
    figure.mark(all({painted(put(disc({.5, -1.4}, .15)), 0x181420), painted(put(disc({.46, -1.46}, .06)), white)}));
}

void racingTub(Figure& figure, double phase) {
    const double bump = -4 * pulse(phase, 3);
    const auto up = [&](const Shape& shape) { return moved(shape, {0, bump}); };
    figure.add(matter::cast(metal::chrome), up(wire("20,62 18,22 28,9 40,14", 4.4)));
    figure.add(matter::cast(metal::chrome), up(oval({43, 17}, 9, 4.4, -.7)));
    const Face him{.centre = {78, 32 + bump}, .size = 20.5, .skin = 0xf8c098, .iris = 0x2c7c98, .lashes = 0x585464, .eyeSize = .86, .smile = 1, .man = true,
                   .nose = Nose::broad, .brows = 1.5, .turn = .3, .frown = -.3};
    driver(figure, him, hairHue::grey, 0xffc020, 0xe83020, 3 * swing(phase, 3));
    // He steers with one hand, and holds up with the other what he is proud of.
    const Point grip{125, 38 + bump - 5 * pulse(phase, 3)};
    holdingArm(figure, {100, 66 + bump}, {120, 60 + bump}, grip, 15, him.skin, 0xe83020);
    foam(figure, {{26, 62 + bump}, {66, 63 + bump}, {124, 62 + bump}}, 7);
    figure.add(matter::porcelain, up(blob("12,68 | 140,68 | 132,90 112,105 75,108 38,105 18,90")), down(68, 109, {0xffffff, 0xb8d8f0}),
               painted(up(plate(0, 81, 150, 8)), 0xe83020));
    figure.add(matter::porcelain, up(plate(6, 63, 140, 10, 5)), white);
    figure.add(matter::enamel, up(disc({76, 88}, 13)), 0xffd020, drawn(up(curve("72,83 77,80 | 77,96")), 0x20182c, 3.4));
    for (const double x : {38., 114.}) spokedWheel(figure, {x, 112}, 20, phase * pi);
}

void bathtubCart(Figure& figure, double phase) {
    racingTub(figure, phase);
    rubberDuck(figure, {125, 31 - 9 * pulse(phase, 3)}, 17);
    figure.outline({0x141834, .95});
}

void barrelCart(Figure& figure, double phase) {
    const double bump = -4 * pulse(phase, 3);
    const auto up = [&](const Shape& shape) { return moved(shape, {0, bump}); };
    figure.add(matter::lacquer(2), up(facet("30,62 8,26 4,28 10,80")), 0x2080f0);
    const Face him{.centre = {66, 30 + bump}, .size = 19.5, .skin = 0xc88858, .iris = 0x6c3c18, .smile = .9, .man = true, .jaw = 1.1, .mouth = 1.2,
                   .turn = .36, .frown = .9};
    driver(figure, him, hairHue::brown, 0x2080f0, 0xffd020, 3 * swing(phase, 3));
    figure.add(matter::lacquered, up(blob("122,58 | 140,68 147,79 140,90 122,100 |")), 0x2080f0);
    figure.add(matter::wood, up(blob("16,58 | 70,47 124,58 | 124,100 | 70,111 16,100 |")), down(47, 111, {0xf0b060, 0xb86828, 0x7c3c14}), [&](cairo_t* c) {
        for (double y = -21; y < 24; y += 10.5) drawn(up(curve({{16, 79 + y * .7}, {70, 79 + y}, {124, 79 + y * .7}})), {0x4c2008, .7}, 1.3)(c);
    });
    for (const double x : {26., 48., 94., 114.}) {
        const double half = 32 - std::pow(x - 70, 2) / 260;
        figure.add(matter::forged(metal::steel, 1.5), up(plate(x - 3, 79 - half, 6, 2 * half, 2)));
    }
    spokedWheel(figure, {40, 106}, 25, phase * pi);
    spokedWheel(figure, {112, 114}, 17, phase * pi);
    figure.outline({0x28140c, .95});
}

}  // namespace art::slot_zorvandel

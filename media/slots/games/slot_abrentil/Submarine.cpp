#include "media/parts/Eyes.h"
#include "media/parts/Fittings.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/parts/Water.h"
#include "media/sculpt/Sculpture.h"
#include "media/slots/games/slot_abrentil/Symbols.h"

namespace art::slot_abrentil {

void porthole(Figure& figure, Point centre, double radius) {
    figure.add(matter::cast(metal::brass), ring(centre, radius, radius * .66));
    figure.add(matter::glass, disc(centre, radius * .68), around(centre + Point{0, radius * .3}, radius, {0xfff6b0, 0xffb030, 0xc85010}));
}

static void pirateFlag(Figure& figure, Point top, double wave) {
    const auto put = [&](const Shape& shape) { return moved(shape, top); };
    figure.add(matter::cast(metal::brass), put(together({wire("0,0 0,30", 2.6), disc({0, 0}, 2.6)})));
    figure.add(matter::silk, put(blob({{-1, 2, corner}, {-16, 1 + wave}, {-34, 3 - wave, corner}, {-29, 12, corner},
                                       {-35, 22 - wave, corner}, {-16, 21 + wave}, {-1, 22, corner}})), 0x2c2838);
    figure.mark(drawn(put(together({curve("-22,13 -9,20"), curve("-22,20 -9,13")})), white, 1.8));
    figure.mark(put(together({disc({-15.5, 9}, 4.8), plate(-18, 11, 5, 4.5)})), white);
    figure.mark(put(together({disc({-17.4, 9}, 1.3), disc({-13.6, 9}, 1.3)})), 0x14101c);
}

void submarine(Figure& figure, double phase) {
    pirateFlag(figure, {53, 5}, 2 * swing(phase, 2));
    const Finish painted{.gloss = .8, .focus = 30, .fuzz = .1, .flesh = .1};
    const Colour copper = 0xff7c28, brass = 0xffc850, teal = 0x10b8a0;
    const Joint hull({69, 76, 0}, {.turn = -.3, .tilt = .03 * swing(phase)});
    Sculpture sculpture;
    sculpture.mass(painted, 4).on(hull).ball({0, 0, 0}, {57, 31, 32}, copper).dye({0, 30, 0}, {90, 22, 60}, teal, .05)
        .pattern([brass](Vec p, Colour before) { return std::abs(p.y - 10 - p.x * p.x * .0006) < 1.6 ? brass : std::abs(std::abs(p.x) - 38) < 1.1 ? before * .55 : before; });
    sculpture.mass(painted, 2).on(hull).turnery(blob("0,-50 | 17,-50 | 20,-26 | 0,-20 |"), {4, 0, 0}, copper);
    Mass& fittings = sculpture.mass(finish::metal, 1).on(hull).turnery(plate(0, -53, 21, 5, 2), {4, 0, 0}, brass);
    fittings.chain({{{14, -50, 0}, 3.4}, {{14, -68, 0}, 3.4}, {{20, -74, 4}, 3.4}, {{30, -74, 10}, 4.4}}, brass);
    for (const double x : {-46., -38., 38., 46.}) for (const double y : {-14., -4.}) fittings.ball({x, y, 32 * std::sqrt(std::max(.04, 1 - x * x / 3844 - y * y / 1024))}, 2, brass);
    for (const double x : {-22., 6., 34.}) {
        const double z = 32 * std::sqrt(1 - x * x / 3844);
        fittings.ring({x, -5, z}, 10.6, 3, brass);
        sculpture.mass({.gloss = 1, .focus = 70, .glow = .6}, 0).on(hull).ball({x, -5, z - 3}, {10, 10, 5}, mix(0xffb838, 0xfff8a0, pulse(phase, 2)));
    }
    Mass& fins = sculpture.mass(painted, 2).on(hull);
    for (const double side : {-1., 1.}) fins.limb({44, side * 10, 0}, 7, {60, side * 28, 0}, 6, teal);
    const double screw = phase * 3 * fullTurn;
    fittings.limb({50, 0, 0}, 5, {66, 0, 0}, 4, brass);
    for (int i = 0; i < 3; i++) fittings.limb({66, 0, 0}, 3, {67, 15 * std::cos(screw + i * 2.094), 15 * std::sin(screw + i * 2.094)}, 5, brass);
    sculpture.put(figure);
}

void wildSubmarine(Figure& figure, double phase) {
    submarine(figure, phase);
    nameplate(figure, "WILD", wildGreen, metal::copper, {75, 119});
    figure.outline({0x240c06, .95});
}

void periscope(Figure& figure, double phase) {
    const Matter brass = matter::cast(metal::brass);
    figure.add(brass, wire("52,104 52,52 58,38 80,36", 30));
    for (double y : {66., 86.}) figure.add(matter::cast(metal::copper), plate(33, y, 38, 9, 4));
    figure.add(matter::cast(metal::copper), disc({92, 42}, 38));
    figure.add(brass, ring({94, 42}, 33, 26));
    for (int i = 0; i < 8; i++) rivet(figure, polar({94, 42}, i * pi / 4 + .4, 29.6), 2, metal::copper);
    const Point look{94 + 7 * swing(phase), 42};
    eyeIn(figure, {.centre = look, .radius = 15, .bright = 0x7cf0ff, .dark = 0x0c58b0, .lid = 0xe89868, .closed = moment(phase, .5, .22)}, disc({94, 42}, 26));
    for (int row = 0; row < 2; row++) {
        const double roll = 3 * swing(phase, 2) * (row ? -1 : 1), y = 100. + row * 9;
        const Line crest{{16, y + 3}, {40, y - 2 + roll}, {72, y + 2 - roll}, {104, y - 2 + roll}, {134, y + 3}};
        figure.add(matter::glass, wire(crest, 14), row ? 0x0c88b0 : 0x58e8e0);
        if (!row) foam(figure, crest, 4.4);
    }
    nameplate(figure, "SCATTER", scatterViolet, metal::copper, {75, 119});
    figure.outline({0x1c1004, .95});
}

}  // namespace art::slot_abrentil

/*
 * Draws a glowing sea pen among stones. The function stem gives the middle line for the stalk and
 * for the roots and directions of the branches, so they bend together when phase makes it sway.
 * Two stones lie behind the animal and three before its foot.
 */
#include "media/parts/Motion.h"
#include "media/slots/games/slot_quillomar/Palette.h"
#include "media/slots/games/slot_quillomar/Symbols.h"

namespace art::slot_quillomar {

static const Colour flame = 0xff8a1c, amber = 0xffd05a, ember = 0xc8300c;

// t runs from 0 at the foot to 1 at the top, as y goes from 120 to 12. The sway grows with t * t:
// a sway of 1 moves the middle by 2.25 and the top by 9, and the foot not at all.
static Point stem(double t, double sway) {
    double bend = std::sin(t * 2.4);
    return {50 + 34 * t + 11 * bend + sway * t * t * 9, 120 - 108 * t};
}

static void branch(Figure& figure, double t, int side, double sway, double light) {
    const Point root = stem(t, sway);
    // The stem's direction at t, taken from two points close to either side of it.
    const double heading = angleOf(stem(t - .02, sway), stem(t + .02, sway));
    // Longest near t = .41, at about 47. min keeps the sine from turning negative, for which pow
    // would give NaN.
    const double length = 52 * std::pow(std::sin(pi * std::min(1., t * .82 + .16)), .8) * (1 - .25 * t);
    const Point tip = polar(root, heading + side * (1.05 - .45 * t), length);
    figure.add(matter::petal, leaf(root, tip, 6.8, -side * 5.),
               along(root, tip, {{0, 0x9a1c2c}, {.4, ember}, {.7, flame}, {1, mix(amber, 0xffffff, light)}}));
    for (double place : {.5, .68, .84, 1.}) {
        Point at = polar(between(root, tip, place), heading + side * 2.2, 3.4 * (1 - place * .6));
        figure.mark(disc(at, 1.5 + light), mix(0xfff4c8, 0xffffff, light));
    }
}

void seaPen(Figure& figure, double phase) {
    figure.view({-7, 4}, 149);
    figure.light = moonLight();
    const double sway = swing(phase, 2);
    // Round stones, among which the sea pen stands.
    auto stones = [&](Line places) {
        // A copy, so the stronger rim stays with these stones and doesn't change matter::hide.
        Matter stone = matter::hide;
        stone.rim = 1.3;
        for (Point at : places)
            figure.add(stone, oval(at, 14, 9.5), down(at.y - 10, at.y + 10, {{0, 0x9ab0f0}, {1, 0x2c3a84}}));
    };
    stones({{40, 116}, {68, 116}});

    Line line;
    for (double t = 0; t <= 1.001; t += .125) line.push_back(stem(t, sway));
    const int pairs = 11;
    // Runs from the top, t = .96, down to .26, so the lower branches overlap the upper ones. The
    // stem comes afterwards and covers their roots.
    for (int i = pairs - 1; i >= 0; i--) {
        double t = .26 + .7 * i / (pairs - 1);
        // Light runs up the sea pen, as it does on a real one that is touched.
        double light = moment(phase, .15 + .7 * t, .3);
        for (int side : {-1, 1}) branch(figure, t, side, sway, light);
    }
    figure.add(matter::wax, strand(line, 9, 2.4), down(6, 122, {{0, 0xfff0c0}, {.5, amber}, {1, flame}}));
    stones({{24, 122}, {86, 122}, {54, 123}});
    figure.outline({0x30080c, .95}, 1.1);
    figure.halo({80, 56}, 60, {{0, {0xffa040, .7}}, {.6, {0xff7a20, .25}}, {1, {0xff7a20, 0}}});
}

}  // namespace art::slot_quillomar

/*
 * Draws a feathery sea pen swaying among stones while light climbs its branches. The stem line,
 * the branch roots and their directions come from one curve function given the same sway, which
 * keeps the branches attached. Stones go in twice, behind and in front, so that the foot stands
 * between them. The glow is added after the contour.
 */
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/slots/quillomar/Palette.h"
#include "media/slots/quillomar/Symbols.h"

namespace art::quillomar {

static const C flame = hex(0xff8a1c), amber = hex(0xffd05a), ember = hex(0xc8300c);

static P stem(double t, double sway) {
    double bend = std::sin(t * 2.4);
    // t runs from the foot at {50, 120} to the tip at about {91, 12}. The sway grows with t
    // squared, so the foot never moves and the tip shifts by 9 units at sway 1.
    return {50 + 34 * t + 11 * bend + sway * t * t * 9, 120 - 108 * t};
}

static void branch(Figure& figure, double t, int side, double sway, double light) {
    const P root = stem(t, sway);
    const double heading = angleOf(stem(t - .02, sway), stem(t + .02, sway));
    // The length goes from about 46 on the lowest branch, at t .26, to about 9 on the highest, at
    // t .96. min keeps the sine from turning negative, since pow with the exponent .8 would then
    // give NaN.
    const double length = 52 * std::pow(std::sin(PI * std::min(1., t * .82 + .16)), .8) * (1 - .25 * t);
    const P tip = polar(root, heading + side * (1.05 - .45 * t), length);
    figure.part(matter::petal(),
        painted(leafShape(root, tip, 6.8, -side * 5.),
            along(root, tip, {{0, hex(0x9a1c2c)}, {.4, ember}, {.7, flame}, {1, mix(amber, hex(0xffffff), light)}})));
    for (double place : {.5, .68, .84, 1.}) {
        P at = polar(between(root, tip, place), heading + side * 2.2, 3.4 * (1 - place * .6));
        figure.flat(painted(disc(at, 1.5 + light), plain(mix(hex(0xfff4c8), hex(0xffffff), light))));
    }
}

Layer seaPen(double scale, double phase) {
    Figure figure = cellFigure(scale, {-7, 4, 149});
    figure.li = moonLight();
    const double sway = swing(phase, 2);
    // It stands among round stones.
    auto stones = [&](std::vector<P> places) {
        Mat stone = matter::hide();
        stone.rim = 1.3;
        for (P at : places)
            figure.part(stone, painted(oval(at, 14, 9.5), down(at.y - 10, at.y + 10, {{0, hex(0x9ab0f0)}, {1, hex(0x2c3a84)}})));
    };
    stones({{40, 116}, {68, 116}});

    std::vector<P> line;
    for (double t = 0; t <= 1.001; t += .125) line.push_back(stem(t, sway));
    const int pairs = 11;
    // From the top down, so that lower branches overlap the ones above.
    for (int i = pairs - 1; i >= 0; i--) {
        double t = .26 + .7 * i / (pairs - 1);
        // Light runs up the pen, as it does when a real one is touched.
        double light = moment(phase, .15 + .7 * t, .3);
        for (int side : {-1, 1}) branch(figure, t, side, sway, light);
    }
    figure.part(matter::wax(), painted(strand(line, 9, 2.4), down(6, 122, {{0, hex(0xfff0c0)}, {.5, amber}, {1, flame}})));
    stones({{24, 122}, {86, 122}, {54, 123}});
    figure.outline(hex(0x30080c, .95), 1.1);
    halo(figure, {80, 56}, 60, {{0, hex(0xffa040, .7)}, {.6, hex(0xff7a20, .25)}, {1, hex(0xff7a20, 0)}});
    backToCell(figure);
    return std::move(figure.acc);
}

}  // namespace art::quillomar

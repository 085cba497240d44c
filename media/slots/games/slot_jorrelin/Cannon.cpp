/*
 * Draws a firing cannon, a rope and a powder keg from simple shapes. The cannon runs on a single
 * value, shot, which drives the recoil, the wheels and the muzzle flash together, and it uses rope
 * for its fuse. Rope and keg call no outline, so the figure they are added to has to do it.
 */
#include "media/parts/Fittings.h"
#include "media/parts/Flames.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_jorrelin/Symbols.h"

namespace art::slot_jorrelin {

void rope(Figure& figure, const Line& line, double width) {
    // The number of stripes follows the length of the line, so the twist looks equally tight on
    // short and long ropes.
    const int turns = int(placesAlong(line, width * .8).size());
    figure.add(matter::cloth, wire(line, width), 0xe8bc78, drawn(rungs(line, width * 1.4, width * 1.4, turns, .7), {0x6a3c10, .8}, width * .2));
}

void cannon(Figure& figure, double phase) {
    const double shot = moment(phase, .3, .5);
    // The barrel is drawn level around its pivot, tilted, then moved. At shot 1 it has slid back
    // by 5 and tilted .06 further.
    const auto placed = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, -.42 - .06 * shot), {60 - 5 * shot, 62}); };
    const Matter bronze = matter::cast(metal::bronze);
    figure.add(bronze, placed(together({disc({-48, 0}, 7), blob("-44,0 -36,-19 -20,-21 | 66,-13 | 66,13 | -20,21 | -36,19")})));
    // The rings narrow with the barrel and stay centred on it: 45 high at x -26, about 32 at x 44.
    for (double x : {-26., 8., 44.}) figure.add(matter::cast(metal::gold), placed(plate(x, -22.5 + (x + 26) * .092, 7, 45 - (x + 26) * .184, 3)));
    figure.add(matter::cast(metal::gold), placed(oval({69, 0}, 9, 19)));
    figure.mark(placed(oval({71, 0}, 5, 12.5)), 0x140806);
    figure.add(matter::lacquer(3), facet("8,112 8,96 26,96 26,84 44,84 48,68 78,68 94,92 94,112"), down(68, 112, {0xd8442c, 0x7a1414}));
    rivet(figure, {63, 76}, 6, metal::gold);
    for (double x : {28., 76.}) {
        figure.add(matter::cast(metal::iron), disc({x, 110}, 19));
        figure.add(matter::wood, disc({x, 110}, 14.5), 0xc88440, drawn(star({x, 110}, 6, 16, 1, -shot), 0x5a2c10, 2));
        rivet(figure, {x, 110}, 5, metal::gold);
    }
    for (Point ball : Line("110,117 132,117 121,99")) figure.add(matter::lacquered, disc(ball, 11.5), 0x3c3c50);
    rope(figure, "27,56 21,46 24,37", 3);
    flame(figure, {24, 39}, 17, swing(phase, 3));
    // The threshold skips the flash while it would be next to nothing in size.
    if (shot > .05) figure.mark(star({130, 28}, 9, 19 * shot, 9 * shot), around({130, 28}, 19, {0xffffff, 0xffd838, 0xff5814}));
    figure.outline({0x200c04, .95});
}

// The foot is the middle of the base, and size scales everything about it, including the gradient
// ends and line widths that placed does not touch.
void keg(Figure& figure, Point foot, double size) {
    const auto placed = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), foot); };
    figure.add(matter::wood, placed(blob("-23,0 | -30,-38 -23,-74 | 23,-74 | 30,-38 23,0 | 0,5")),
        along(foot - Point{30, 0} * size, foot + Point{30, 0} * size, {0xe8a058, 0xa85c28, 0x5c2810}),
               [&](cairo_t* c) {
        for (const double x : {-.66, -.3, .04, .38, .7}) drawn(placed(curve({{x * 23, -76}, {x * 30, -38}, {x * 23, 4}})), {0x301008, .6}, 1.6 * size)(c);
    });
    for (const auto& [y, half] : {std::pair{-10., 26.}, {-22., 28.5}, {-54., 28.5}, {-66., 26.}})
        figure.add(matter::cast(metal::iron), placed(wire({{-half, y}, {0, y + 5}, {half, y}}, 6)));
    figure.add(matter::wood, placed(oval({0, -74}, 23, 6)), 0x8c4c20);
}

}  // namespace art::slot_jorrelin

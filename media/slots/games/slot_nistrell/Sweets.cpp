/*
 * Draws four symbols of the game, each as a stack of shapes laid from back to front, and the
 * peppermint disc that other drawings reuse as a part. The functions keep no state: what moves is
 * worked out from `phase` through pulse() and swing(), so a part that rides on another has to use
 * the same term. Three symbols write their shapes in a simple upright pose and send them through a
 * local `laid`, which tilts or moves them together. Each symbol asks for its outline after the
 * last part is in; peppermint() leaves that to its caller.
 */
#include "media/parts/Cloth.h"
#include "media/parts/Gems.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_nistrell/Symbols.h"

namespace art::slot_nistrell {

// A ripe cocoa pod, cut open so that its beans show.
void cocoaPod(Figure& figure, double phase) {
    // Shrinks a shape to .84 and then tilts it by about .62 radians, both round {75, 53}, so that
    // pod, stalk, pulp and beans sway as one piece. The drops, the lamp and the nameplate do not
    // pass through it and stay level.
    const auto laid = [&](const Shape& shape) { return turned(scaled(shape, {75, 53}, .84, .84), {75, 53}, .62 + .1 * swing(phase, 2)); };
    const Shape pod = laid(blob("75,-12 | 104,8 116,44 108,82 75,118 | 42,82 34,44 46,8"));
    for (const Point at : Line("20,34 132,40 124,84")) {  // drops of warm chocolate
        const Point drop = at + Point{0, 4 * pulse(phase, 2)};
        figure.add(matter::gem, blob({{drop - Point{0, 13}, corner}, {drop + Point{7, 3}}, {drop + Point{0, 10}}, {drop + Point{-7, 3}}}), 0x7c3410);
    }
    figure.add(matter::wood, laid(wire("75,-6 72,-22", 9)), 0x7c4418);
    figure.add(matter::cast(metal::gold), pod, white,
               drawn(laid(together({curve("60,-4 44,44 62,112"), curve("90,-4 106,44 88,112"), curve("52,6 35,44 50,92")})), {0x804008, .8}, 3.4));
    figure.add(matter::wax, laid(blob("75,6 | 95,26 98,52 91,80 75,98 | 59,80 52,52 55,26")), around({75, 52}, 60, {0xffffff, 0xfff0a0, 0xffb830}));
    const Point beans[] = {{75, 24}, {64, 41}, {86, 42}, {74, 58}, {63, 74}, {86, 74}};
    for (int i = 0; i < 6; i++) {
        // Gives -.4, 0, .4 for the first three beans and the same again for the last three.
        const double turn = .4 * (i % 3 - 1);
        // The crease is turned round its bean's centre by the same `turn` as the oval, and then
        // both go through `laid`. Without either step it would slip off the bean.
        figure.add(matter::lacquered, laid(oval(beans[i], 9.6, 12, turn)), down(0, 100, {0xb86838, 0x5c240c}),
                   drawn(laid(turned(curve({beans[i] - Point{0, 9}, beans[i] + Point{1.6, 0}, beans[i] + Point{0, 9}}), beans[i], turn)), 0x381004, 1.8));
    }
    figure.lamp({75, 52}, 30 + 12 * pulse(phase, 2), {0xffe070, .6});
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 118});
    figure.outline({0x281004, .95});
    figure.halo({75, 54}, 70, {{0, {0xffe080, .9}}, {1, {0xffe080, 0}}});
}

void macaroons(Figure& figure, double phase) {
    const struct {
        Point at;
        Colour shell, cream;
        double turn;
    } pile[] = {{{75, 102}, 0x40d080, 0xfff0c0, 0}, {{74, 54}, 0xff5c98, 0xfff8e8, -.09}};
    for (const auto& each : pile) {
        // The lower macaroon at y 102 gets 0 and stays put; the upper one at y 54 gets (102 - 54)
        // * .1 = 4.8 times the pulse.
        const double hop = (102 - each.at.y) * .1 * pulse(phase, 2);
        const auto laid = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, each.turn * (1 + swing(phase, 2))), each.at - Point{0, hop}); };
        figure.add(matter::wax, laid(plate(-45, -6, 90, 12, 6)), each.cream);
        for (const double side : {1., -1.}) {
            std::vector<Shape> foot;
            for (double x = -44; x <= 44; x += 8) foot.push_back(disc({x, side * 7.4}, 5));
            figure.add(matter::hide, laid(together(foot)), mix(each.shell, white, .25));
            // A `side` of -1 flips the shell into the upper half. The light is not flipped: its
            // centre lies 8 below the middle for the lower shell and 24 above it for the upper
            // one.
            figure.add(matter::lacquered, laid(scaled(blob("-47,9 | -49,15 -38,23 0,27 38,23 49,15 47,9 | 0,12"), {0, 0}, 1, side)),
                       around(each.at + Point{-18, side * 16 - 8}, 78, {{0, mix(each.shell, white, .5)}, {.35, each.shell}, {1, each.shell * .7}}));
        }
    }
    // The 4.8 has to match the hop of the upper macaroon, or the icing, beads and cherry would
    // part from it.
    const Point top{72, 29 - 4.8 * pulse(phase, 2)};
    figure.add(matter::porcelain, together({icing(top + Point{-34, -5}, 68, 11), oval(top - Point{0, 4}, 24, 8)}), 0xfffcf4);
    for (int i = 0; i < 5; i++) bead(figure, top + Point{-26. + i * 13, -1. - i % 2 * 4}, 2.6, i % 2 ? 0xffd030 : 0x38c8f0);
    cherry(figure, top - Point{0, 11}, 9);
    figure.outline({0x300c28, .95});
}

void cherryPraline(Figure& figure, double phase) {
    figure.add(matter::forged(metal::gold, 2), oval({75, 88}, 60, 15));
    figure.add(matter::lacquered, blob("28,100 | 30,66 50,46 75,41 100,46 120,66 122,100 |"), around({60, 56}, 70, {0xc87840, 0x7c3818, 0x481c0c}));
    figure.add(matter::wax, wire("36,78 46,56 | 52,88 | 70,50 | 76,92 | 94,52 | 100,88 | 113,66", 4), 0xfff0dc);
    // The pleats go from the outer pairs inwards, so the middle one is laid last and overlaps its
    // neighbours. The term i * i lifts the outer ones: at i = 4 the upper edge rises by 9.6 and
    // the lower by 4.8, which curves the paper cup.
    for (const int i : {-4, 4, -3, 3, -2, 2, -1, 1, 0})
        figure.add(matter::chased(metal::gold, 4),
                   facet({{68. + i * 13, 98 - i * i * .6}, {75. + i * 13.4, 92 - i * i * .6}, {82. + i * 13, 98 - i * i * .6},
                          {80. + i * 9.6, 128 - i * i * .3}, {70. + i * 9.6, 128 - i * i * .3}}));
    const Point fruit{75, 37 - 4 * pulse(phase, 3)};
    cherry(figure, fruit, 14);
    greenLeaf(figure, fruit + Point{13, -28}, fruit + Point{38, -18}, 6);
    figure.outline({0x1c0804, .95});
    figure.halo({75, 72}, 62, {{0, {0xff9ab8, .9}}, {.7, {0xff9ab8, .5}}, {1, {0xff9ab8, 0}}});
}

void peppermint(Figure& figure, Point centre, double radius, double turn) {
    figure.add(matter::lacquered, disc(centre, radius), white, [&](cairo_t* c) {
        // Six bent stripes, a sixth of a turn apart. They run to 1.2 of the radius, so none ends
        // short of the rim.
        for (int i = 0; i < 6; i++)
            painted(strand({centre, centre + dial(turn + i * pi / 3, radius * .6), centre + dial(turn + i * pi / 3 + .5, radius * 1.2)}, .5,
                           radius * .6), 0xf02848)(c);
    });
}

void candyCane(Figure& figure, double phase) {
    const auto laid = [&](const Shape& shape) { return turned(shape, {75, 70}, .36 + .16 * swing(phase, 2)); };
    const Line cane = "40,48 40,30 52,17 70,17 84,32 84,70 84,122";
    figure.add(matter::lacquered, laid(wire(cane, 21)), white, [&](cairo_t* c) {
        const Line places = placesAlong(cane, 19);
        // A stripe sits midway between two neighbouring places, hence the start at 1; with fewer
        // than two places nothing is drawn.
        for (std::size_t i = 1; i < places.size(); i++) {
            const Point at = between(places[i - 1], places[i], .5);
            // Slants the stripe by about 60 degrees to the cane. Its 12 units to each side then
            // reach some 10.4 across, about half of the cane's width of 21.
            const double across = angleOf(places[i - 1], places[i]) + 1.05;
            drawn(laid(curve({polar(at, across, 12), polar(at, across, -12)})), 0xf01838, 8)(c);
        }
    });
    bow(figure, {80, 78}, 27, 0x30c860, swing(phase, 3));
    figure.outline({0x300810, .95});
}

}  // namespace art::slot_nistrell

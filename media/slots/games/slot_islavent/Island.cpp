/*
 * Draws the island symbols as layered shapes that sway with a phase. In several of them a small
 * local function turns the shapes that belong together about one pivot, while parts that should
 * move by themselves are left out of it. palmFrond is the shared piece: palmTree sets six of them
 * on a trunk for bentPalm, and toucan and hammock use it directly. The outline comes after the
 * parts it has to enclose.
 */
#include "media/parts/Citrus.h"
#include "media/parts/Eyes.h"
#include "media/parts/Fur.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_islavent/Symbols.h"

namespace art::slot_islavent {

void singingConch(Figure& figure, double phase) {
    // Shapes turn through this function but the paint does not, so the light stays put while the
    // shell rocks.
    const auto placed = [&](const Shape& shape) { return turned(shape, {70, 66}, .1 * swing(phase, 2)); };
    const Paint shell = along({10, 20}, {120, 110}, {0xfff8e0, 0xffc890, 0xe88858});
    // From the tip inwards, so that each larger whorl covers the edge of the one before.
    for (const auto& [at, r] : {std::pair{Point{14, 28}, 7.}, {{24, 35}, 13.}, {{38, 45}, 21.}})
        figure.add(matter::porcelain, placed(together({oval(at, r * .7, r, .6), star(at, 7, r * 1.3, r * .6)})), shell);
    figure.add(matter::porcelain, placed(blob("58,26 | 66,10 | 74,26 | 88,18 | 90,36 112,70 134,106 | 96,104 56,96 38,82 | 22,82 | 34,66 | 42,44")), shell,
               drawn(placed(rungs("48,52 120,98", 70, 24, 6)), {0xb85828, .5}, 2.4));
    figure.add(matter::pearl, placed(blob("66,58 88,42 114,56 122,82 133,105 | 100,98 74,84")), around({98, 74}, 40, {0x901848, 0xff6890, 0xffd8d8}));
    for (const Point at : Line("114,26 134,46"))
        figure.add(matter::enamel, moved(together({oval({0, 8}, 6.4, 5, -.4), wire("5,7 5,-12", 2.8), leaf({5, -13}, {14, -3}, 3)}),
                                         at + Point{0, 5 * swing(phase, at.x < 120 ? 1 : 2)}), 0xfff060);
    nameplate(figure, "SCATTER", scatterViolet, metal::silver, {75, 119});
    figure.outline({0x401018, .95});
    // Added after the outline, which would otherwise run round the glow.
    figure.halo({75, 62}, 72, {{0, {0xfff8d0, .9}}, {1, {0xfff8d0, 0}}});
}

void toucan(Figure& figure, double phase) {
    figure.add(matter::feather, strand("36,96 22,128", 18, 14), 0x282840);
    figure.add(matter::wood, strand("6,116 60,110 112,116", 10, 8), 0x906030);
    palmFrond(figure, {92, 114}, {146, 100}, 8);
    figure.add(matter::feather, blob("50,10 70,20 74,56 72,90 48,110 24,96 20,58 28,22"), down(10, 110, {0x484868, 0x141424}),
               all({painted(oval({48, 108}, 16, 10), 0xe82030), painted(oval({62, 50}, 21, 32), 0xe82030),
                    painted(oval({62, 45}, 20, 31), down(16, 76, {0xfffcd0, 0xffe030}))}));
    // At rest the wing hangs almost straight down. A pulse of 1 turns it by .5, about 29 degrees,
    // out behind the back.
    figure.add(matter::feather, leaf({34, 48}, polar({34, 48}, 1.7 + .5 * pulse(phase, 2), 56), 14), 0x383858);
    const Paint bill = along({66, 0}, {146, 0}, {0x70e038, 0xffd828, 0xff8018, 0xd81848});
    // The lower bill turns about its hinge at 68,40 and comes before the upper one, which covers
    // the joint.
    figure.add(matter::horn, turned(blob("68,38 | 134,46 | 112,56 70,54 |"), {68, 40}, .25 * pulse(phase, 2)),
               along({66, 0}, {146, 0}, {0x28c8e8, 0xff9018, 0xd81848}));
    figure.add(matter::horn, blob("66,15 | 100,10 132,24 146,54 | 124,43 68,40 |"), bill, painted(plate(62, 8, 9, 36), 0x181828));
    figure.mark(disc({53, 30}, 9.4), 0x38c8f8);
    roundEye(figure, {.centre = {53, 30}, .radius = 5, .bright = 0x403030, .dark = 0x080408, .lid = 0x38c8f8});
    figure.add(matter::hide, together({wire("46,106 46,116", 5), wire("58,104 59,115", 5)}), 0x58a8e8);
    figure.outline({0x080c18, .95});
}

void palmFrond(Figure& figure, Point stalk, Point tip, double half) {
    // The middle is raised by .22 of the length, so the frond arches and then droops.
    const Point over = between(stalk, tip, .5) - Point{0, distance(stalk, tip) * .22};
    const double heading = angleOf(stalk, tip);
    std::vector<Shape> blades{strand({stalk, over, tip}, half * .5, 1)};
    for (const Point at : placesAlong({stalk, over, tip}, half * .6))
        for (const double side : {-1., 1.})
            blades.push_back(leaf(at, polar(at, heading + side * .9, half * (1.9 - distance(at, stalk) / distance(tip, stalk))), half * .26));
    figure.add(matter::leaf, together(blades), along(stalk, tip, {0x289830, 0xb0f048}));
}

void palmTree(Figure& figure, const Line& trunk, double width, double frond, double wind) {
    // The trunk's last point carries the fronds, so the line must run upwards from the root and
    // must not be empty.
    const Point crown = trunk.back();
    figure.add(matter::wood, strand(trunk, width, width * .6), 0xd09050, drawn(rungs(trunk, width * 1.2, width, 10), 0x784018, width * .12));
    // Since y grows downwards, a negative sine points up. The two steep fronds, at -2.1 and -.9,
    // are shortened to .66 and come last, in front. Wind moves the tips and leaves the crown in
    // place.
    for (const double angle : {2.7, .5, -2.9, -.1, -2.1, -.9})
        palmFrond(figure, crown, polar(crown, angle, frond * (std::sin(angle) < -.5 ? .66 : 1)) + Point{wind, 0}, frond * .19);
    for (const double x : {-.5, .5, 0.}) figure.add(matter::wax, disc(crown + Point{x * width, width * (x == 0 ? .7 : .3)}, width * .42), 0x784020);
}

void bentPalm(Figure& figure, double phase) {
    figure.add(matter::glass, oval({70, 120}, 64, 11), 0x48d8f0);
    figure.add(matter::hide, blob("14,120 | 40,104 76,104 116,120 | 64,126"), 0xffe8a8);
    // The crown sways by 4 and the wind adds 5, so the tips move by up to 9 while the root stays
    // still.
    palmTree(figure, {{40, 112}, {50, 72}, {86 + 4 * swing(phase), 44}}, 16, 54, 5 * swing(phase));
    figure.add(matter::wax, star({92, 115}, 5, 10, 4.6, .3), 0xff6048);
    figure.outline({0x14200c, .95});
}

void paperKite(Figure& figure, double phase) {
    const auto placed = [&](const Shape& shape) { return turned(shape, {90, 50}, .5 + .12 * swing(phase)); };
    // The tail does not turn with the kite. It starts at 66,96, just inside the kite's lower
    // corner, which rests near 63,99, and it is drawn first so that the kite covers the join.
    const Line tail{{66, 96}, {62, 118}, {40, 118 + 5 * swing(phase, 2)}, {26, 94}, {12, 72 - 5 * swing(phase, 2)}};
    figure.mark(drawn(curve(tail), 0xfff8e0, 2.4));
    for (const auto& [at, colour] : {std::pair{Point{56, 120}, 0xff4860}, {{30, 102}, 0xffd828}, {{16, 76}, 0xb060ff}})
        figure.add(matter::paper, moved(turned(facet("-11,-7 11,7 11,-7 -11,7"), {0, 0}, at.x * .03 + .4 * swing(phase, 2)), at), colour);
    for (const auto& [corners, colour] : {std::pair{"90,38 90,-2 46,38", 0xff3850}, {"90,38 90,-2 134,38", 0xffd828},
                                          {"90,38 90,106 46,38", 0xff9820}, {"90,38 90,106 134,38", 0xa048f0}})
        figure.add(matter::paper, placed(facet(corners)), colour);
    figure.add(matter::wood, placed(together({wire("90,-1 90,106", 2.8), wire("46,38 134,38", 2.8)})), 0xfff0c8);
    figure.add(matter::paper, placed(star({90, 38}, 10, 16, 10)), white, painted(placed(disc({90, 38}, 7)), 0x28b8e8));
    figure.outline({0x280c28, .95});
}

void coconutDrink(Figure& figure, double phase) {
    // The hairs point away from a spot far above the nut, so they hang down almost in parallel.
    figure.add(matter::fur, blob("24,58 | 122,58 | 122,92 102,122 73,130 44,122 24,92"), around({56, 70}, 80, {0xb87038, 0x582810}),
               hairs(340, {20, 56}, {126, 130}, {.colours = {0xe8b070, 0x301408}, .length = 11, .thickness = .5, .strength = .6,
                                                 .direction = awayFrom({73, -60})}));
    figure.add(matter::wax, oval({73, 58}, 49, 16), 0xfffcf4, painted(oval({73, 59}, 39, 11), down(48, 70, {0xf098b0, 0xffd8e0})));
    figure.add(matter::lacquered, wire("84,60 98,18 | 124,10", 7), white,
               drawn(together({rungs("84,60 98,18", 9, 9, 4, .8), rungs("100,17 124,10", 9, 9, 2, .8)}), 0xf02848, 4));
    // The pivot is the foot of the stick, so the sunshade rocks while its foot stays in the drink.
    const auto shade = [&](const Shape& shape) { return turned(shape, {62, 60}, -.45 + .15 * swing(phase, 2)); };
    figure.add(matter::wood, shade(wire("62,60 62,10", 2.6)), 0xfff0c0);
    figure.add(matter::paper, shade(blob("62,6 | 98,30 | 80,29 62,32 44,29 26,30 |")), 0x30d0e8,
               painted(shade(together({facet("62,6 38,34 52,34"), facet("62,6 72,34 86,34")})), 0xffe838));
    citrusSlice(figure, {120, 56}, 19, 0x48b028, 0xc8f860, .5 * swing(phase));
    blossom(figure, {36, 100}, 17, 0xff5890, 5, .3 * swing(phase));
    figure.outline({0x200c04, .95});
}

void hammock(Figure& figure, double phase) {
    // Moves the cloth sideways, not down. The ends at 15,52 and 135,52 leave it out, because they
    // are tied to the trunks.
    const double sag = 6 * swing(phase);
    figure.add(matter::hide, oval({75, 122}, 70, 9), 0xffe8a8);
    figure.add(matter::gem, disc({75, 36}, 19), 0xffd030);
    figure.addPair(matter::wood, strand("22,122 13,70 14,26", 12, 8), 0xc88848, drawn(rungs("22,122 13,70 14,26", 14, 10, 8), 0x784018, 1.4));
    for (const double side : {-1., 1.})
        for (const double y : {8., 34.}) palmFrond(figure, {75 + side * 61, 26}, {75 + side * (y < 20 ? 30 : 22), y}, 6.4);
    // Back cloth, pillow and front cloth go in this order, so that the pillow lies inside the
    // hammock.
    figure.add(matter::cloth, blob({{15, 52, corner}, {75 + sag, 68}, {135, 52, corner}, {75 + sag, 100}}), 0xa82050);
    figure.add(matter::cloth, oval({46 + sag * .6, 67}, 16, 10, .4), 0xfffaf0);
    figure.add(matter::cloth, blob({{15, 52, corner}, {44 + sag, 74}, {75 + sag, 80}, {106 + sag, 74}, {135, 52, corner}, {112 + sag, 94},
                                    {75 + sag, 110}, {38 + sag, 94}}), 0xff4860, [=](cairo_t* c) {
        for (const auto& [y, colour] : {std::pair{87., 0xffd828}, {95., 0xffffff}, {103., 0x2878f0}})
            drawn(curve({{15, 52}, {42 + sag, y - 11}, {75 + sag, y}, {108 + sag, y - 11}, {135, 52}}), colour, 4.4)(c);
    });
    figure.outline({0x201410, .95});
}

}  // namespace art::slot_islavent

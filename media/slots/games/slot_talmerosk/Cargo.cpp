/*
 * Draws five space-themed pictures, each by a function that takes a figure and a `phase` and adds
 * parts from back to front. Motion is a small offset, angle or length worked out from `phase`, so
 * nothing is kept between calls. In three of the functions a local helper named `placed` moves
 * shapes into position, with a different meaning in each. An outline ends every picture, once all
 * its parts are there.
 */
#include "media/parts/Folk.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_talmerosk/Symbols.h"

namespace art::slot_talmerosk {

static void crystal(Figure& figure, Point root, double angle, double length, Colour colour) {
    // Turns the crystal's own measures into picture points: `up` runs along its axis, `side`
    // across it, both as parts of `length`. With angle 0 and length 50, at(.19, .72) lies 9.5 to
    // the right of the root and 36 above it. A crystal that grows therefore also gets wider.
    const auto at = [&](double side, double up) { return root + dial(angle, up * length) + dial(angle + pi / 2, side * length); };
    figure.add(matter::lacquer(1.2), facet({at(-.13, 0), at(-.19, .72), at(0, 1), at(.19, .72), at(.13, 0)}),
               along(root, at(0, 1), {{0, colour * .6}, {1, colour}}),
               all({painted(facet({at(-.3, 0), at(-.3, .72), at(0, 1), at(-.05, .68), at(-.04, 0)}), {0xffffff, .5}),
                    painted(facet({at(.3, 0), at(.3, .72), at(.08, .68), at(.06, 0)}), {0x200860, .35})}));
}

void asteroid(Figure& figure, double phase) {
    const double grow = 4 * pulse(phase, 2);
    crystal(figure, {52, 82}, -.8, 56 + grow, 0x48e8ff);
    crystal(figure, {98, 82}, .7, 60 + grow, 0x48e8ff);
    crystal(figure, {74, 80}, -.04, 73 + grow, 0xff58d8);
    // The rock covers the roots of the three growing crystals behind it, so that they seem to push
    // out of it. The two crystals added afterwards stand in front and keep their length.
    figure.add(matter::hide, blob("24,92 44,72 78,68 112,74 128,96 114,120 76,129 40,120"), down(68, 129, {0xa898d0, 0x483870}), [](cairo_t* c) {
        for (Point at : Line("48,102 88,113 108,94")) {
            painted(oval(at + Point{0, 1.6}, 11, 7), 0xc8b8e8)(c);
            painted(oval(at, 10, 6), 0x382860)(c);
        }
    });
    crystal(figure, {66, 92}, -.35, 34, 0xffd848);
    crystal(figure, {80, 92}, .4, 40, 0xa878ff);
    figure.mark(star({92, 22}, 4, 8 + 2 * grow, 2), white);
    figure.outline({0x10062c, .95});
}

static void mouse(Figure& figure, Point middle, double closed) {
    const Paint coat = around(middle - Point{6, 8}, 30, {0xffffff, 0xd0c8f0, 0x9080c8});
    for (const double side : {-1., 1.})
        figure.add(matter::fur, disc(middle + Point{side * 16, -12}, 10.4), coat, painted(disc(middle + Point{side * 16, -11}, 6.4), 0xff98b8));
    figure.add(matter::fur, oval(middle, 17, 15.4), coat);
    eyePair(figure, {.centre = middle + Point{1, -2}, .radius = 5, .bright = 0x78c8ff, .dark = 0x102870, .lid = 0xd0c8f0, .pupil = .62, .closed = closed}, 15);
    figure.add(matter::wax, disc(middle + Point{1, 5}, 3), 0xff5888);
}

void moonBuggy(Figure& figure, double phase) {
    // Lifts body, mast and dome. Wheels and axle are drawn without it and stay on the ground.
    const auto placed = [hop = -4 * pulse(phase, 2)](const Shape& shape) { return moved(shape, {0, hop}); };
    const Matter steel = matter::cast(metal::silver);
    figure.add(steel, placed(wire("28,66 22,16", 2.4)));
    figure.add(matter::silk, placed(facet("22,12 48,18 24,30")), 0xff4898);
    const Shape dome = placed(blob("42,66 | 46,28 80,8 114,28 118,66 |"));
    figure.mark(dome, around({80, 46}, 48, {0x3878d0, 0x142468}));
    // Repeats the formula of `hop`, since mouse() takes a point and not a shape; if the two
    // differ, the mouse slides about in the dome. The call stands between the filled dome and its
    // rim and gleam, so that the mouse sits behind the glass.
    mouse(figure, {80, 46 - 4 * pulse(phase, 2)}, moment(phase, .5, .25));
    figure.mark(all({drawn(dome, 0xc8f8ff, 2.6), drawn(placed(curve("50,56 52,34 66,20")), {0xffffff, .8}, 3.4)}));
    figure.add(steel, together({wire("32,104 52,82 75,106 98,82 118,104", 5)}));
    figure.add(matter::lacquered, placed(blob("14,64 | 112,62 138,72 140,88 | 16,88 |")), down(60, 90, {0xffe858, 0xf09810}),
               painted(placed(plate(10, 73, 110, 5)), 0xff4838));
    figure.add(matter::gem, placed(oval({135, 76}, 6, 7)), 0xe0ffff);
    for (double x : {31., 75., 119.}) {
        // The star has 12 teeth, pi / 6 apart. A quarter turn moves it on by exactly three, so the
        // wheel looks the same at phase 1 as at phase 0.
        figure.add(matter::hide, together({star({x, 108}, 12, 22, 18, pi / 2 * phase), disc({x, 108}, 19)}), 0x8474c0);
        figure.add(steel, disc({x, 108}, 12));
        figure.add(matter::gem, disc({x, 108}, 6), 0x3fe8ff);
    }
    figure.outline({0x140a28, .95});
}

void glassGarden(Figure& figure, double phase) {
    const double sway = 4 * swing(phase, 2);
    const Shape dome = blob("28,104 | 28,52 44,20 75,10 106,20 122,52 122,104 |");
    figure.mark(dome, around({75, 70}, 64, {0x2c8c98, 0x143468, 0x68c8f0}));
    figure.add(matter::hide, oval({75, 104}, 40, 12), 0x8a5030);
    figure.add(matter::leaf, strand({{75, 100}, {72, 74}, {75 + sway, 46}}, 6, 4), 0x58d848);
    for (double side : {-1., 1.}) {
        // `sway * side` lets one leaf rise while the other sinks: at a sway of 4 the right tip is
        // at y 72 and the left one at 80.
        greenLeaf(figure, {74, 94}, {75 + side * 40, 76 - sway * side}, 10, {0x14883c, 0xa8ff58}, side * 4);
        greenLeaf(figure, {73, 74}, {75 + side * 33, 54 - sway * side}, 8, {0x14883c, 0xa8ff58}, side * 3);
    }
    blossom(figure, {75 + sway, 40}, 19, 0xff68b8, 6);
    figure.mark(all({drawn(dome, 0xc8f8ff, 2.4), drawn(curve("36,84 36,52 48,28"), {0xffffff, .7}, 3.4)}));
    figure.add(matter::cast(metal::silver), disc({75, 8}, 6));
    figure.add(matter::forged(metal::silver, 5), blob("22,102 | 128,102 | 134,128 | 16,128 |"));
    for (int i = 0; i < 5; i++) figure.add(matter::gem, disc({39. + i * 18, 116}, 4.6), i % 2 ? 0x78ff68 : 0x3fe8ff);
    figure.outline({0x081430, .95});
}

void radarDish(Figure& figure, double phase) {
    // The dish is described around its own origin. It has to be turned first and moved afterwards,
    // or it would swing around the corner of the picture.
    const auto placed = [turn = .6 + .16 * swing(phase)](const Shape& shape) { return moved(turned(shape, {0, 0}, turn), {66, 62}); };
    const Matter steel = matter::cast(metal::silver);
    figure.add(matter::lacquer(4), facet("48,78 70,78 84,120 34,120"), down(78, 120, {0xff7848, 0xc02828}), drawn(curve("50,88 | 76,104 | 40,118"), white, 3));
    figure.add(matter::forged(metal::steel, 3), plate(22, 116, 74, 13, 5));
    figure.add(matter::porcelain, placed(blob("-56,-8 | -34,20 0,29 34,20 56,-8 |")), 0x8ca0d8);
    figure.add(matter::paper, placed(oval({0, -8}, 57, 22)), along({20, 20}, {110, 90}, {0xa8c0f0, 0xffffff}),
               drawn(placed(together({oval({0, -5}, 38, 14), oval({0, -2}, 18, 7), curve("-57,-8 0,-1 57,-8"), curve("0,-30 0,14")})), {0x4868c0, .6}, 1.3));
    figure.add(steel, placed(together({wire("-30,-6 0,-42", 2.6), wire("30,-6 0,-42", 2.6), wire("0,-2 0,-42", 3.4)})));
    figure.add(matter::gem, placed(disc({0, -43}, 7)), 0xff3858);
    for (int i = 0; i < 2; i++) figure.mark(drawn(placed(arc({0, -43}, 14 + i * 8 + 2 * pulse(phase, 3), -2.1, -.5)), 0x3fe8ff, 3));
    figure.outline({0x0c0c30, .95});
}

void fuelCell(Figure& figure, double phase) {
    const auto placed = [](const Shape& shape) { return moved(turned(shape, {0, 0}, .3), {75, 68}); };
    const double charge = pulse(phase, 2);
    figure.add(matter::cast(metal::gold), placed(plate(-11, -63, 22, 14, 4)));
    // `charge` shifts the colour of the glow and lifts the bubbles, each at its own rate: from 0
    // to 1, the first goes from 22 to 2 in the cell's own measures.
    figure.add(matter::glass, placed(plate(-30, -40, 60, 80, 8)), around({75, 68}, 50, {{0, 0xf4ffb0}, {.5, mix(0x58f038, 0xc8ff78, charge)}, {1, 0x0c9848}}),
               painted(placed(together({disc({-19, 22 - 20 * charge}, 3), disc({20, -6 - 16 * charge}, 4), disc({16, 26 - 10 * charge}, 2.4)})), {0xffffff, .7}));
    // The caps overlap the glass, which runs from -40 to 40, by 6 at the top and 5 at the bottom,
    // and so hide its edges.
    for (double y : {-53., 35.}) {
        figure.add(matter::forged(metal::silver, 5), placed(plate(-36, y, 72, 19, 6)));
        figure.mark(painted(placed(plate(-34, y + 6, 68, 7)), 0xffd020, drawn(placed(rungs({{-36, y + 9}, {36, y + 9}}, 12, 12, 7, 0)), 0x201c30, 4)));
    }
    figure.add(matter::lacquer(2), placed(facet("7,-30 -16,5 -3,5 -8,30 17,-7 3,-7")), 0x282050);
    figure.outline({0x082010, .95});
}

}  // namespace art::slot_talmerosk

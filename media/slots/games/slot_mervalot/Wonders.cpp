/*
 * Draws the burning star, the salamander in its flask, the mandrake and the star chart. They share
 * no state; parts are painted from back to front into the caller's figure, and the phase moves
 * flames, limbs, eyes and light. The flask is a picture of its own, without name or outline, which
 * the salamander symbol completes. The symbols place the outline after all solid parts, so that it
 * runs round the finished shape.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Eyes.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_mervalot/Symbols.h"

namespace art::slot_mervalot {

void burningStar(Figure& figure, double phase) {
    const Point middle{75, 66};
    for (int i = 0; i < 10; i++) {
        // The lick changes sign from tongue to tongue, so neighbours bend opposite ways. It is
        // added to the last point alone: the tips flicker and the roots rest.
        const double angle = i * fullTurn / 10, lick = .16 * swing(phase, 3) * (i % 2 ? 1 : -1), reach = i % 2 ? 60 : 64;
        const Line tongue{middle, middle + dial(angle - .12, reach * .55), middle + dial(angle + .06, reach * .8), middle + dial(angle - .06 + lick, reach)};
        figure.mark(strand(tongue, 50, 1), around(middle, 66, {0xffe060, 0xff9018, 0xe02010}));
        // The bright core is a thinner copy of the same tongue, shrunk about the star's middle, so
        // both keep one root and bend together.
        figure.mark(scaled(strand(tongue, 40, 1), middle, .76, .76), around(middle, 52, {0xffffff, 0xffe860, 0xffa820}));
    }
    figure.add(matter::chased(metal::copper, 4), star(middle, 5, 54, 25));
    // Two facets make up one point of the star. Even multiples of pi / 5 are tips, odd ones
    // hollows: i = 1 joins tip 2 to hollow 1, and i = 2 joins tip 2 to hollow 3. Their radii of 45
    // and 20 stay inside the star's 54 and 25 and leave a copper rim.
    for (int i = 0; i < 10; i++)
        figure.mark(facet({middle, middle + dial((i + i % 2) * pi / 5, 45), middle + dial((i + 1 - i % 2) * pi / 5, 20)}),
                    around(middle, 46, i % 2 ? Tones{0xffffff, 0xfff080} : Tones{0xffe060, 0xff9810}));
    nameplate(figure, "SCATTER", scatterViolet, metal::copper, {75, 118});
    figure.outline({0x400c04, .95});
    figure.shine(middle, 40, {0xffffff, .7 * pulse(phase, 2)});
}

// Draws flask, animal and glints, but no outline, so that a caller can add more parts before
// outlining the whole.
void salamanderFlask(Figure& figure, double phase) {
    const Shape flask = together({oval({75, 74}, 54, 48), plate(61, 12, 28, 26)});
    const double wag = 3 * swing(phase, 2);
    constexpr double grown = 1.36;  // how much the salamander is enlarged, so that it hardly fits into its flask
    figure.add(matter::wood, facet("62,2 88,2 85,18 65,18"), 0xc88848);
    figure.add(matter::glass, flask, around({75, 80}, 60, {0xd8ff78, 0x38d070, 0x087850}), painted(plate(0, 0, 150, 42), {0xc8fff0, .55}));
    figure.add(matter::cast(metal::copper), wire("60,16 90,16", 7));
    // From here the figure shows a window 150 / 1.36, about 110, wide, which enlarges what follows
    // about the point {75, 78}. The salamander's coordinates below hold in this window, not in the
    // flask's.
    figure.view({75 - 75 / grown, 78 - 78 / grown}, 150 / grown);
    // The wag is added to the last two points, so the tail swings while the body lies still.
    const Line spine{{88, 56}, {62, 54}, {44, 72}, {54, 96}, {82, 102}, {106, 92 + wag}, {114, 76 + wag}};
    const Paint hide = around({80, 50}, 64, {0xff9830, 0xf04010, 0xb81410});
    // The legs precede the body, which hides where they join it. The foot is set on the last point
    // of the leg's own line and follows when that line is changed.
    for (const char* leg : {"68,56 66,72 74,80", "64,50 52,42 44,46", "52,88 38,92 34,84", "58,92 64,84 62,78"})
        figure.add(matter::wax, together({strand(leg, 9, 5), star(Line(leg).back(), 5, 6.4, 3)}), hide);
    std::vector<Shape> blotches;
    // The spots shrink towards the belly side: 4.4 down to y 70, then .06 less for each unit,
    // which gives 2.6 at y 100. The max keeps them from growing higher up.
    for (const Point at : placesAlong(spine, 13)) blotches.push_back(disc(at, 4.4 - std::max(0., at.y - 70) * .06));
    figure.add(matter::wax, strand(spine, 27, 3), hide, painted(together(blotches), 0xffe838));
    figure.add(matter::wax, together({oval({96, 60}, 21, 15, .15), disc({88, 47}, 8.6), disc({106, 50}, 8)}), hide);
    for (const Point eye : Line("88,47 106,50"))
        roundEye(figure, {.centre = eye, .radius = 5.6, .bright = 0xfff060, .dark = 0xa06808, .lid = 0xff7820, .pupil = .62, .closed = moment(phase, .5, .25)});
    laughingMouth(figure, {98, 63}, 12, .6 + .3 * pulse(phase, 2));
    // Goes back to the full view. The glint and the bubbles, and the nameplate that salamander
    // adds, are given in the flask's coordinates and would land in the wrong place without this.
    figure.view();
    figure.mark(drawn(arc({75, 75}, 46, 3.2, 3.9), {0xffffff, .7}, 3.4));
    for (int i = 0; i < 3; i++) bubble(figure, {72. + i % 2 * 7, 36 - i * 6 - 2 * pulse(phase, 2)}, 3.4 - i * .5, 0xe8ffb0);
}

void salamander(Figure& figure, double phase) {
    salamanderFlask(figure, phase);
    nameplate(figure, "WILD", wildGreen, metal::copper, {75, 119});
    figure.outline({0x04281c, .95});
}

void mandrake(Figure& figure, double phase) {
    // One value drives both arms and mouth, so the hands rise as the mouth opens: a cry of 2 lifts
    // them by 2 and opens the mouth to .86.
    const double cry = 4 * pulse(phase, 2);
    // The root's colour ramp is shared by arms and body, so that no seam shows between them.
    const Paint root = down(30, 100, {0xffe8b8, 0xd8a060});
    // The outer leaves come first and the upright one last, on top. The outer ones are longer,
    // about 48 against 36.
    for (const double angle : {-1.3, 1.3, -.7, .7, 0.})
        greenLeaf(figure, {75, 38}, Point{75, 38} + dial(angle + .1 * swing(phase, 2), 36 + 9 * std::abs(angle)), 10, {0x187828, 0xb0f850}, -angle * 3);
    for (const Point berry : Line("50,14 102,16 64,24")) figure.add(matter::lacquered, disc(berry, 4.6), 0xd048f0);
    figure.addPair(matter::wood, together({strand({{56, 78}, {36, 74}, {24, 56 - cry}}, 12, 4), strand({{30, 68}, {15, 64 - cry}}, 5, 2),
                                           strand({{30, 66}, {34, 52 - cry}}, 5, 2)}), root);
    figure.add(matter::wood, blob("75,31 96,38 104,60 98,96 52,96 46,60 54,38"), root,
               drawn(together({curve("58,42 75,39 92,42"), curve("46,70 55,72"), curve("95,76 104,73")}), {0x805020, .6}, 1.4));
    for (const double x : {63., 87.})
        eyeIn(figure, {.centre = {x, 57}, .radius = 6, .bright = 0x78d838, .dark = 0x184808, .lid = 0xe0b070,
                       .closed = moment(phase, .5, .3)}, oval({x, 56}, 8, 9));
    laughingMouth(figure, {75, 73}, 12, .7 + cry * .08);
    for (const double side : {-1., 1.}) figure.smudge(oval({75 + side * 19, 72}, 5, 3.6), {0xff5038, .55}, 1.4);
    figure.add(matter::wax, facet("44,98 106,98 98,131 52,131"), down(98, 130, {0x9858e8, 0x502098}), painted(crescent({75, 117}, 9, -.6, .5), 0xffe060));
    // The rim covers y 89 to 103, and with it both the root's lower end at 96 and the pot's upper
    // edge at 98.
    figure.add(matter::lacquer(4), plate(37, 89, 76, 14, 4), 0xa870f0);
    figure.outline({0x1c1408, .95});
}

void starChart(Figure& figure, double phase) {
    const Point pole{75, 67};
    figure.add(matter::paper, blob("20,18 | 75,15 130,18 | 130,116 | 75,119 20,116 |"), around(pole, 80, {0xfff4d0, 0xe0b870}));
    figure.mark(painted(disc(pole, 46), around(pole, 48, {0x3858d8, 0x101860}), [&](cairo_t* c) {
        drawn(together({disc(pole, 39), disc(pole, 22)}), {0xffd870, .6}, 1.1)(c);
        // Twelve marks, a twelfth of a turn apart, span the space from the inner circle at 39 to
        // the disc's edge at 46.
        for (int i = 0; i < 12; i++) drawn(curve({polar(pole, i * pi / 6, 39), polar(pole, i * pi / 6, 46)}), 0xffd870, 1.4)(c);
        // The line comes back to {81, 72} to close its loop. That star is therefore painted twice
        // in one place, which does not show, as its colour is opaque.
        const Line wain = "44,62 | 58,55 | 70,62 | 81,72 | 83,90 | 101,87 | 104,68 | 81,72 |";
        drawn(curve(wain), 0xb8e8ff, 1.4)(c);
        for (const Point at : wain) painted(star(at, 4, 6 + 3 * pulse(phase, 2), 2.2), 0xfff8c0)(c);
        painted(crescent({86, 44}, 9, -.5, .55), 0xffe060)(c);
    }));
    // The rollers follow the paper, so that they cover its edge; the wax then covers the rod
    // except for its ends.
    figure.addPair(matter::cast(metal::copper), together({wire("17,8 17,126", 5), disc({17, 8}, 5.6), disc({17, 126}, 5.6)}));
    figure.addPair(matter::wax, plate(8, 14, 18, 106, 4), 0xf8e0a8, painted(plate(0, 62, 30, 9), 0xd82840));
    figure.outline({0x28180c, .95});
}

}  // namespace art::slot_mervalot

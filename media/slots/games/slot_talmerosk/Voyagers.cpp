/*
 * Draws the planets, comets, cat and tug of this slot by laying shapes on a figure, where later
 * shapes cover earlier ones. The symbols for planet, cat and front view of the tug are built from
 * smaller drawings, to which they add a name plate and then the outline. The smaller drawings
 * leave both out, so other pictures can reuse them at another size. Movement comes from the phase
 * alone; nothing is kept between calls.
 */
#include "media/parts/Eyes.h"
#include "media/parts/Fittings.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_talmerosk/Symbols.h"

namespace art::slot_talmerosk {

void ringedPlanet(Figure& figure, Point centre, double radius, double tilt) {
    // Shapes are described for a planet of radius 1 around {0, 0}. Scaling and turning have to
    // come before the move, since both work around that point.
    const auto placed = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, radius, radius), {0, 0}, tilt), centre); };
    // Flattening to .32 brings the inner edge of the rings to .38 above and below the middle, well
    // within the disk, so they can pass behind and in front of it.
    const Shape rings = placed(scaled(together({ring({0, 0}, 1.66, 1.42), ring({0, 0}, 1.36, 1.18)}), {0, 0}, 1, .32));
    const Paint ice = along(centre - Point{radius * 1.6, 0}, centre + Point{radius * 1.6, 0}, {0x3fe8ff, 0xf0ffff, 0xffe060});
    figure.add(matter::enamel, rings, ice);
    figure.add(matter::pearl, disc(centre, radius), down(centre.y - radius, centre.y + radius, {0xff88d8, 0xe030b0, 0x5818a8}), [&](cairo_t* c) {
        for (int i = 0; i < 5; i++) {
            // The bands lie at y = -.76, -.4, -.04, .32 and .68 and sag by .16 in the middle,
            // which makes the disk look round. Their widths go through .08, .13 and .18 of the
            // radius.
            const double y = -.76 + i * .36;
            drawn(placed(curve({{-1.1, y}, {0, y + .16}, {1.1, y}})), i % 2 ? Colour{0x6018b0, .55} : Colour{0xffd070, .8}, radius * (.08 + .05 * (i % 3)))(c);
        }
    });
    // The lower half of the rings is drawn again over the planet, which hid it. The clip is tilted
    // like the rings, and the same paint makes the halves join without a seam.
    figure.add(matter::enamel, clipped(placed(plate(-2, 0, 4, 1)), painted(rings, ice)));
}

void comet(Figure& figure, Point head, Point tail, double radius) {
    // The two side tails come first and are shorter: for a distance of 100 they measure 84, turned
    // by .16 to either side. The middle one ends exactly at the tail point and lies on top.
    for (double spread : {-.16, .16, 0.})
        figure.mark(strand({head, polar(head, angleOf(head, tail) + spread, distance(head, tail) * (1 - std::abs(spread)))}, radius * 2.1, 1),
                    along(head, tail, {{0, 0xf0ffff}, {.35, {0x3fe8ff, .85}}, {1, {0xb040ff, .1}}}));
    figure.add(matter::gem, star(head, 7, radius, radius * .84), around(head, radius, {0xffffff, 0x8ce8ff}));
}

void scatterPlanet(Figure& figure, double phase) {
    ringedPlanet(figure, {75, 56}, 43, -.3 + .14 * swing(phase));
    figure.add(matter::pearl, disc({22, 20 + 5 * swing(phase)}, 8), 0xb8f8ff);
    figure.mark(star({128, 88}, 4, 9 + 4 * pulse(phase, 2), 2.4), 0xfff4b0);
    nameplate(figure, "SCATTER", scatterViolet, metal::silver, {75, 118});
    figure.outline({0x10062c, .95});
}

void catHead(Figure& figure, double phase) {
    const Colour ginger = 0xff9c38, suit = 0xf0f4ff;
    // Aerial and ear pieces come before the helmet, which hides their inner ends. The ear pieces
    // show by 4: they begin at x = 21 and the helmet at 25.
    figure.add(matter::cast(metal::silver), together({wire("46,20 36,7", 2.4), plate(21, 42, 12, 24, 5), plate(109, 42, 12, 24, 5)}));
    figure.add(matter::gem, disc({35, 7}, 4.4), mix(0xff3858, 0xffe0e0, pulse(phase, 2)));
    figure.add(matter::porcelain, disc({71, 53}, 46), suit);
    figure.mark(oval({71, 54}, 39, 38), around({71, 60}, 42, {0x2c68c8, 0x0c1450}));
    // Features are written for the left half and mirrored at x = 71, the middle of the helmet; an
    // ear tip at 46 gets its twin at 96.
    const auto twin = [](const Shape& shape) { return together({shape, mirrored(shape, 71)}); };
    figure.add(matter::fur, twin(blob("44,48 | 46,23 | 65,36 |")), ginger, painted(twin(facet("49,42 49,30 58,37")), 0xffb0b8));
    figure.add(matter::fur, blob("71,34 93,40 102,62 92,81 71,87 50,81 40,62 49,40"), down(34, 87, {0xffb858, 0xf07c1c}),
               all({drawn(together({curve("71,34 71,45"), twin(curve("63,36 65,45")), twin(curve("40,62 48,63"))}), 0xb84c0c, 2.8),
                    painted(twin(oval({65, 74}, 10, 8.5)), 0xfff8ec)}));
    for (double x : {59., 83.})
        roundEye(figure, {.centre = {x, 57}, .radius = 8, .bright = 0xd8ff68, .dark = 0x28a848, .lid = ginger, .pupil = .62, .slit = .6,
                          .closed = moment(phase, .5, .22)});
    figure.add(matter::skin, blob("66,67 | 76,67 | 71,72.5 |"), 0xff6888);
    figure.mark(all({drawn(twin(curve("71,72 68,78 62,77")), 0x6a2810, 1.5), drawn(twin(together({curve("56,71 40,69"), curve("56,75 42,78")})), white,
            1.1)}));
    // The glint comes after the face so that it lies on the visor in front of it.
    figure.mark(drawn(arc({71, 54}, 33, 5.1, 5.9), {0xffffff, .6}, 3));
    figure.add(matter::enamel, wire("42,92 71,100 100,92", 8), 0x3fe8ff);
}

void catAstronaut(Figure& figure, double phase) {
    // Sleeve, glove and pad are built on this one point, so they wave together.
    const Point paw = Point{120, 96} + dial(.3 + .35 * swing(phase, 2), 30);
    figure.add(matter::cloth, together({blob("30,122 | 36,98 75,88 114,98 120,122 |"), wire({{112, 104}, {124, 92}, paw}, 17)}), 0xf0f4ff);
    figure.add(matter::lacquered, disc(paw, 11), 0xff58a8, painted(disc(paw + Point{0, 1}, 5), 0xffd0e8));
    catHead(figure, phase);
    nameplate(figure, "WILD", wildGreen, metal::silver, {75, 118});
    figure.outline({0x10082c, .95});
}

void tug(Figure& figure, double phase) {
    const double thrust = 6 * pulse(phase, 3);
    const Matter steel = matter::cast(metal::silver);
    for (double y : {68., 90.}) {
        // At a thrust of 6 the tip reaches x = 2, which is also where the paint ends.
        figure.mark(leaf({28, y}, {8 - thrust, y}, 7), along({28, y}, {2, y}, {0xffffff, 0x3fe8ff, 0x8848ff}));
        figure.add(steel, blob({{22, y - 10, corner}, {44, y - 6, corner}, {44, y + 6, corner}, {22, y + 10, corner}}));
    }
    figure.add(matter::lacquer(4), facet("48,56 44,20 64,18 68,56"), 0xffc828, painted(facet("40,28 70,25 70,34 40,37"), 0x282440));
    // The puff's own x sets its size, so the farther one is smaller: 6 and 4.25 at rest, and 1.2
    // more at full thrust.
    for (Point puff : Line("48,11 34,8")) figure.add(matter::glass, disc(puff, puff.x / 8 + thrust / 5), 0xb8f4ff);
    figure.add(steel, together({wire("98,28 98,9", 2.2), disc({98, 8}, 3.4)}));
    figure.add(matter::porcelain, blob("70,62 | 72,28 | 112,28 | 122,62 |"), 0xf4f8ff);
    figure.add(matter::lacquered, plate(67, 22, 51, 9, 4.5), 0xff4838);
    figure.add(matter::glass, together({plate(77, 35, 15, 16, 4), blob("96,35 | 110,35 | 114,51 | 96,51 |")}), down(35, 51, {0xd8ffff, 0x18a8e8}));
    figure.add(matter::lacquered, blob("34,58 | 90,60 144,48 | 138,82 110,104 56,104 36,90"), down(50, 104, {0xff7848, 0xd81c38}),
               painted(blob("20,88 | 90,88 150,76 | 150,110 | 20,110 |"), 0x38306c));
    figure.add(steel, wire("34,58 90,60 143,48", 6));
    for (Point fender : Line("58,75 84,76 110,73")) {
        figure.add(matter::lacquered, ring(fender, 10, 5), 0x302c48);
        figure.add(matter::glass, disc(fender, 5.4), 0xfff090);
    }
}

// The tug from the front. Two round panes look like eyes, and its broad bow like a chin.
void wildTugAlone(Figure& figure, double phase) {
    const double thrust = pulse(phase, 3), look = 4 * swing(phase);
    for (const double side : {-1., 1.}) {
        const Point jet{75 + side * 58, 76};
        figure.mark(leaf(jet, jet + Point{side * (8 + 6 * thrust), -52 - 8 * thrust}, 13), along(jet, jet - Point{0, 56}, {0xffffff, 0x3fe8ff, 0x8848ff}));
        // The engine covers y from 66 to 100 and so hides the root of the flame at 76.
        figure.add(matter::cast(metal::silver), plate(jet.x - 12, 66, 24, 34, 9));
    }
    figure.add(matter::lacquered, plate(62, -4, 26, 30, 6), 0xffc828, painted(plate(55, 5, 40, 8), 0x282440));
    figure.add(matter::porcelain, blob("30,80 | 34,24 52,14 98,14 116,24 120,80 |"), down(14, 80, {0xffffff, 0xc8d4f8}));
    figure.add(matter::lacquered, plate(26, 13, 98, 13, 6), 0xff4838);
    for (const double x : {53., 97.}) {
        figure.add(matter::cast(metal::silver), disc({x, 49}, 22));
        figure.add(matter::glass, disc({x, 49}, 17), around({x - 5, 43}, 24, {0xe8ffff, 0x48d0ff, 0x0c60c0}));
        // A look of 4 takes the pupil's edge to 12 from the middle of the pane, whose radius is
        // 17, so it stays inside. The highlight moves by the same amount.
        figure.mark(disc({x + look, 51}, 8), 0x0c1040);
        figure.mark(disc({x + look - 3, 47.5}, 3), white);
    }
    // The bow follows the cabin because it has to cover its lower edge at y = 80.
    figure.add(matter::lacquered, blob("8,70 | 75,84 142,70 | 134,100 104,124 75,127 46,124 16,100"), down(70, 130, {0xff8c50, 0xe02838, 0x901030}));
    figure.add(matter::cast(metal::gold), wire("9,71 75,85 141,71", 8));
}

void wildTug(Figure& figure, double phase) {
    wildTugAlone(figure, phase);
    nameplate(figure, "WILD", {0xff7848, 0xc82030, 0x600c20}, metal::silver, {75, 118});
    figure.outline({0x10082c, .95});
}

}  // namespace art::slot_talmerosk

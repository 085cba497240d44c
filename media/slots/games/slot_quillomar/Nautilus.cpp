/*
 * Draws the nautilus from back to front: two rows of arms, the shell, then the head with its eye
 * and hood. The shell's outline, its winding line and the starts of its stripes come from the one
 * function spiral, so they fit together when its numbers change. phase moves the arms and the
 * eyelid, and leaves the shell still.
 */
#include "media/paint/Clay.h"
#include "media/parts/Eyes.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_quillomar/Palette.h"
#include "media/slots/games/slot_quillomar/Symbols.h"

namespace art::slot_quillomar {

static const Colour ivory = 0xfff4e0, cream = 0xf0cfa8, rust = 0xc8421c, coralPink = 0xff8a78;
static const Point navel{56, 64};

// A growing spiral, turning out from the navel to the mouth of the shell.
static Point spiral(double turns, double outward = 0) {
    // Each full turn multiplies the radius by .42: 66 at the mouth, about 28 after one turn and 12
    // after two. outward is added to the radius afterwards, so a negative value moves the point
    // towards the navel.
    double angle = .35 - turns * 2 * pi;
    return polar(navel, angle, 66 * std::pow(.42, turns) + outward);
}

// Follows the spiral for 14 fifteenths of a turn, from about {118, 87} to {77, 84}. The corner at
// {88, 70} then closes the shape across the mouth.
static Shape shellOutline() {
    Line points;
    for (int i = 0; i <= 14; i++) {
        Point at = spiral(i / 15.);
        points.push_back({at.x, at.y, i == 0});
    }
    points.push_back({88, 70, corner});
    return blob(points);
}

// Starts at .86 of a turn, a little before the outline ends, so the two lines overlap without a
// gap. It stops near 3.2 turns, where the radius is only about 4.
static Shape windingLine() {
    Line points;
    for (double turns = .86; turns < 3.2; turns += .06) {
        Point at = spiral(turns);
        points.push_back({at.x, at.y});
    }
    return curve(points);
}

static void paintShell(cairo_t* c) {
    around({56, 44}, 76, {{0, 0xffffff}, {.5, ivory}, {1, cream}})(c);
    cairo_paint(c);
    // Rust-coloured stripes like flames, which run inwards from the outer edge.
    for (int i = 0; i < 15; i++) {
        // A stripe starts 3 units outside the edge, so no gap shows there, and its tip is pulled
        // in by .56 of the radius. For the first stripe, the distance from the navel falls from
        // about 62 to 22.
        double turns = .13 + i * .056;
        Point root = spiral(turns, 3), tip = spiral(turns + .07, -66 * std::pow(.42, turns) * .56);
        painted(leaf(root, tip, 7 - i * .24, i & 1 ? 3.6 : 2),
                along(root, tip, {{0, rust}, {.7, 0xe87038}, {1, {0xf8a868, .5}}}))(c);
    }
}

// The arms fan out under the hood and curl at their ends.
static void tentacles(Figure& figure, double wave, bool front) {
    const int count = 6;
    for (int i = 0; i < count; i++) {
        // t runs from 0 to 1 across the row. The front row is turned by .16 radians, less than
        // half of the .4 between two arms, so the back row shows in the gaps.
        const double t = double(i) / (count - 1), sway = wave * .1 * std::sin(i * 1.3 + (front ? 0 : 2));
        const double angle = lerp(-.25, 1.75, t) + (front ? .16 : 0) + sway;
        const Point root{108 - 10 * t, 74 + 14 * t};
        // The last point bends off sideways from the tip: the first three arms curl one way and
        // the other three the opposite way.
        const Point middle = polar(root, angle - .25, 17), tip = polar(root, angle, front ? 33 : 38),
                    curl = polar(tip, angle + (t < .5 ? -1.6 : 1.6), 7);
        const Colour tone = front ? coralPink : mix(coralPink, 0x9a2c5a, .45);
        figure.add(matter::hide, strand({root, middle, tip, curl}, 9, 2),
                   along(root, tip, {{0, tone * .7}, {.5, tone}, {1, 0xfff0e0}}));
    }
}

static void shell(Figure& figure) {
    Clay clay(figure);
    clay.mass(shellOutline(), .62).crease(drawn(windingLine(), 0xffffff, 2.4), 4, 1.2).swell(disc({40, 40}, 22), 2);
    clay.finish({.depth = .75, .ambient = .74, .diffuse = .55, .gloss = .7, .focus = 18, .rim = 1}, paintShell);
    // The same winding line that made the crease gets a thin dark colour here, clipped so that it
    // can't run out over the shell's edge.
    figure.mark(clipped(shellOutline(), drawn(windingLine(), {0x8a3018, .65}, 1.1)));
}

static void headUnderHood(Figure& figure, double closed) {
    Shape head = blob("94,66 110,62 120,72 118,88 108,99 94,98 86,84");
    figure.add(matter::hide, head, down(62, 99, {{0, 0xffc0a0}, {.6, coralPink}, {1, 0xb03858}}));
    roundEye(figure, {.centre = {105, 81},
                      .radius = 9.4,
                      .bright = 0x8ff8d8,
                      .dark = 0x0a8a90,
                      .lid = coralPink,
                      .rim = 0x3a0c20,
                      .rimWidth = 1.7,
                      .closed = closed});
    Shape hood = blob("86,60 102,48 120,54 129,71 | 114,64 100,67 88,78");
    figure.add({.depth = .7, .ambient = .72, .diffuse = .56, .gloss = .3, .focus = 12, .rim = 1, .bump = .6}, hood,
               along({86, 52}, {126, 68}, {{0, rust}, {.6, 0xe8784a}, {1, 0xffd0a0}}), [](cairo_t* c) {
                   for (Point at : {Point{97, 59}, {106, 54}, {115, 59}, {107, 62}, {98, 66}})
                       painted(oval(at, 2.2, 1.5), {0xfff0d8, .8})(c);
               });
}

void nautilus(Figure& figure, double phase) {
    figure.view({11, 9}, 140);
    figure.light = moonLight();
    const double wave = swing(phase, 3);
    // The two rows get opposite signs of wave, so they sway against each other.
    tentacles(figure, wave, false);
    tentacles(figure, -wave, true);
    shell(figure);
    headUnderHood(figure, moment(phase, .5, .2));
    figure.outline({0x260a1c, .95}, 1.1);
}

}  // namespace art::slot_quillomar

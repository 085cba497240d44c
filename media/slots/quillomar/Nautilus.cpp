/*
 * Draws a nautilus with swaying arms, a striped spiral shell and an eye that can close under its
 * hood. One spiral function gives the shell's edge, its inner winding and the stripes, so a change
 * to its numbers moves all three, while the head, hood and arms stand at fixed places by the
 * mouth. Parts are painted from back to front: the head covers the roots of both rows of arms, and
 * the hood covers the top of the head.
 */
#include "media/paint/Clay.h"
#include "media/parts/Eyes.h"
#include "media/parts/Motion.h"
#include "media/slots/quillomar/Palette.h"
#include "media/slots/quillomar/Symbols.h"

namespace art::quillomar {

static const C ivory = hex(0xfff4e0), cream = hex(0xf0cfa8), rust = hex(0xc8421c), coralPink = hex(0xff8a78);
static const P navel{56, 64};

// A growing spiral, turning out from the navel to the mouth of the shell.
static P spiral(double turns, double outward = 0) {
    // turns counts inwards: 0 is the mouth at radius 66, and each full turn shrinks the radius to
    // .42 of itself, so turns 1 gives 27.7. outward shifts the point along the same ray, inwards
    // when negative.
    double angle = .35 - turns * 2 * PI;
    return polar(navel, angle, 66 * std::pow(.42, turns) + outward);
}

static Shape shellOutline() {
    std::vector<Node> nodes;
    for (int i = 0; i <= 14; i++) {
        P at = spiral(i / 15.);
        nodes.push_back({at.x, at.y, i == 0});
    }
    // The edge ends at turns 14 / 15, short of a full turn. This corner closes the shell across
    // its mouth, back to the first point.
    nodes.push_back({88, 70, corner});
    return blob(nodes);
}

static Shape windingLine() {
    std::vector<Node> nodes;
    // Starting at .86 overlaps the end of the outer edge at .93, so the line seems to run on from
    // it. It ends about 4 units from the navel.
    for (double turns = .86; turns < 3.2; turns += .06) {
        P at = spiral(turns);
        nodes.push_back({at.x, at.y});
    }
    return curve(nodes);
}

static void paintShell(cairo_t* c) {
    around({56, 44}, 76, {{0, hex(0xffffff)}, {.5, ivory}, {1, cream}})(c);
    cairo_paint(c);
    // Flames of rust colour, running back from the outer edge.
    for (int i = 0; i < 15; i++) {
        double turns = .13 + i * .056;
        // The flame starts 3 units outside the edge and ends near .38 of the edge's radius. For i
        // = 0 the edge is at 59, the root at 62 and the tip at about 22.
        P root = spiral(turns, 3), tip = spiral(turns + .07, -66 * std::pow(.42, turns) * .56);
        painted(leafShape(root, tip, 7 - i * .24, i & 1 ? 3.6 : 2),
            along(root, tip, {{0, rust}, {.7, hex(0xe87038)}, {1, hex(0xf8a868, .5)}}))(c);
    }
}

// The arms fan out under the hood and curl at their ends.
static void tentacles(Figure& figure, double wave, bool front) {
    const int count = 6;
    for (int i = 0; i < count; i++) {
        const double t = double(i) / (count - 1), sway = wave * .1 * std::sin(i * 1.3 + (front ? 0 : 2));
        const double angle = lerp(-.25, 1.75, t) + (front ? .16 : 0) + sway;
        const P root{108 - 10 * t, 74 + 14 * t};
        // With y downwards, the six angles lead from just above level to just past straight down.
        // Turning the middle back by .25 bows each arm; the first three then curl one way and the
        // last three the other.
        const P middle = polar(root, angle - .25, 17), tip = polar(root, angle, front ? 33 : 38),
                curl = polar(tip, angle + (t < .5 ? -1.6 : 1.6), 7);
        const C tone = front ? coralPink : mix(coralPink, hex(0x9a2c5a), .45);
        figure.part(matter::hide(),
            painted(strand({root, middle, tip, curl}, 9, 2), along(root, tip, {{0, mul(tone, .7)}, {.5, tone}, {1, hex(0xfff0e0)}})));
    }
}

static void shell(Figure& figure) {
    Clay clay(figure);
    clay.mass(shellOutline(), .62).crease(drawn(windingLine(), hex(0xffffff), 2.4), 4, 1.2).swell(disc({40, 40}, 22), 2);
    clay.finish(figure, {.depth = .75, .amb = .74, .dif = .55, .spec = .7, .shin = 18, .rim = 1}, paintShell);
    figure.flat(drawn(windingLine(), hex(0x8a3018, .65), 1.1), 0, CAIRO_OPERATOR_OVER, true);
}

static void headUnderHood(Figure& figure, double closed) {
    Shape head = blob({{94, 66}, {110, 62}, {120, 72}, {118, 88}, {108, 99}, {94, 98}, {86, 84}});
    figure.part(matter::hide(), painted(head, down(62, 99, {{0, hex(0xffc0a0)}, {.6, coralPink}, {1, hex(0xb03858)}})));
    roundEye(figure,
        {.centre = {105, 81},
            .radius = 9.4,
            .bright = hex(0x8ff8d8),
            .dark = hex(0x0a8a90),
            .lid = coralPink,
            .rim = hex(0x3a0c20),
            .rimWidth = 1.7,
            .closed = closed});
    Shape hood = blob({{86, 60}, {102, 48}, {120, 54}, {129, 71, corner}, {114, 64}, {100, 67}, {88, 78}});
    figure.part({.depth = .7, .amb = .72, .dif = .56, .spec = .3, .shin = 12, .rim = 1, .bump = .6},
        painted(hood, along({86, 52}, {126, 68}, {{0, rust}, {.6, hex(0xe8784a)}, {1, hex(0xffd0a0)}}), [](cairo_t* c) {
            for (P at : {P{97, 59}, {106, 54}, {115, 59}, {107, 62}, {98, 66}}) painted(oval(at, 2.2, 1.5), plain(hex(0xfff0d8, .8)))(c);
        }));
}

Layer nautilus(double scale, double phase) {
    Figure figure = cellFigure(scale, {11, 9, 140});
    figure.li = moonLight();
    const double wave = swing(phase, 3);
    tentacles(figure, wave, false);
    tentacles(figure, -wave, true);
    shell(figure);
    headUnderHood(figure, moment(phase, .5, .2));
    figure.outline(hex(0x260a1c, .95), 1.1);
    backToCell(figure);
    return std::move(figure.acc);
}

}  // namespace art::quillomar

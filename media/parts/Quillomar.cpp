/*
 * Paints a manta from the front layer's point of view: a modelled body first, then a constellation
 * on her back, then mouth and eyes. One wing beat, taken from the phase, drives both the outline
 * and the stars, so they must get the same value or the stars would slide over the wings. Only the
 * right wing and horn are described by points; the left ones are mirrored about x = 75.
 */
#include "media/parts/Quillomar.h"

#include "media/paint/Clay.h"
#include "media/parts/Eyes.h"
#include "media/parts/Motion.h"
#include "media/parts/Scenery.h"

namespace art {

namespace {

constexpr Colour herBack = 0x2450b8, herWingTip = 0x3fb4e8, herBelly = 0xdff4ff, herStars = 0x54f0e0;

// The right wing. `beat` 1 lifts its tip, -1 lowers it.
Shape mantaWing(double beat) {
    // The tip moves most and the points nearer the body less, while those at the body stay fixed.
    // With `beat` 1 the tip is at (143, 44), with -1 at (143, 84), and at rest at (148, 64).
    const double tipX = 148 - 5 * std::abs(beat), tipY = 64 - 20 * beat, lift = 7 * beat;
    return blob({{72, 24},
                 {90, 27},
                 {108, 26 - lift * .6},
                 {128, 36 - lift * 1.6},
                 {tipX, tipY, corner},
                 {130, 60 - lift * 1.8},
                 {114, 68 - lift},
                 {100, 80},
                 {88, 93},
                 {72, 100}});
}

Shape mantaHorn() { return blob("84,30 86,18 91,6 98,3 100,9 96,17 95,30"); }

void mantaStars(Figure& figure, double shimmer, double beat) {
    Point stars[] = {{75, 46},  {75, 58}, {64, 52},  {86, 52}, {50, 47}, {100, 47}, {36, 51},
                     {114, 51}, {22, 56}, {128, 56}, {75, 72}, {67, 64}, {83, 64},  {75, 85}};
    // The outer stars move with the wings.
    for (Point& star : stars) star.y -= 13 * beat * smooth(14, 56, std::abs(star.x - 75));
    // Pairs of indices into `stars`. They are drawn after the shift above, so the lines follow the
    // moved stars.
    const int lines[][2] = {{0, 2}, {0, 3},  {2, 4},  {3, 5},   {4, 6},   {5, 7},  {6, 8},
                            {7, 9}, {2, 11}, {3, 12}, {11, 10}, {12, 10}, {10, 13}};
    figure.shine([&](cairo_t* c) {
        for (auto& line : lines)
            drawn(curve({{stars[line[0]].x, stars[line[0]].y}, {stars[line[1]].x, stars[line[1]].y}}),
                  alpha(herStars, .55), .9)(c);
    });
    // Every third star is larger. The term `i * 2.` makes the stars twinkle out of step: at
    // `shimmer` 1, star 1 grows from 1.7 to about 2.24, while star 0 keeps its size because sin(0)
    // is 0.
    for (int i = 0; i < 14; i++)
        glowingStar(figure, stars[i], (i % 3 ? 1.7 : 2.6) * (1 + .35 * shimmer * std::sin(i * 2.)));
}

void paintMantaBack(cairo_t* c) {
    down(20, 104, {{0, 0x3a78e0}, {.45, herBack}, {1, 0x142466}})(c);
    cairo_paint(c);
    for (bool right : {false, true}) {
        auto side = [&](Shape s) { return right ? s : mirrored(s); };
        // Two pale marks on the shoulders, which real mantas have.
        painted(side(blob("80,35 94,31 112,33 126,42 112,41 96,42 84,46")), alpha(herBelly, .5))(c);
        // `side` mirrors the oval but not its paint, so the gradient's centre is mirrored by hand:
        // 150 - 146 = 4.
        painted(side(oval({146, 62}, 34, 20)),
                around({right ? 146. : 4., 62}, 34, {{0, alpha(herWingTip, .9)}, {1, alpha(herWingTip, 0)}}))(c);
    }
    // A fixed seed keeps the speckles in the same places in every frame; otherwise they would
    // flicker.
    SeededRandom random(5);
    for (int i = 0; i < 70; i++)
        painted(disc({random.between(10, 140), random.between(28, 96)}, random.between(.4, .9)),
                {0xbfe8ff, random.between(.3, .8)})(c);
}

void mantaBody(Figure& figure, double beat) {
    Shape right = mantaWing(beat), fin = mantaHorn();
    Clay clay(figure);
    clay.mass(right, .28).mass(mirrored(right), .28).mass(fin, .6).mass(mirrored(fin), .6);
    clay.mass(blob("75,20 88,23 95,40 92,64 83,86 75,100 67,86 58,64 55,40 62,23"), .75);
    clay.finish({.depth = .8, .ambient = .72, .diffuse = .55, .gloss = .35, .focus = 14, .rim = 1.3}, paintMantaBack);
}

void mantaFace(Figure& figure, double closed) {
    Shape smile = blob("60,26 | 67,29 75,30 83,29 90,26 | 85,34 75,37.5 65,34");
    figure.mark(drawn(smile, 0x060c2c, 1.6));
    // The fill comes after the outline and covers the inner half of its stroke.
    figure.mark(smile, down(26, 37, {{0, 0x1a0c3a}, {1, 0x8a3c7a}}));
    for (double x : {57., 93.})
        roundEye(figure, {.centre = {x, 33},
                          .radius = 5.6,
                          .bright = 0xffd868,
                          .dark = 0xd8780c,
                          .lid = herBack,
                          .rim = 0x060c2c,
                          .closed = closed});
}

}  // namespace

void glowingStar(Figure& figure, Point at, double size, Colour colour) {
    // `colour` tints only the halo, which reaches 3 times `size`; the star itself is white and its
    // points end at 1.7 times `size`.
    figure.shine(
        painted(disc(at, size * 3),
                around(at, size * 3, {{0, alpha(colour, .85)}, {.4, alpha(colour, .3)}, {1, alpha(colour, 0)}})));
    figure.mark(star(at, 4, size * 1.7, size * .5), 0xffffff);
}

void quillomar(Figure& figure, double phase) {
    const double beat = swing(phase, 2);
    mantaBody(figure, beat);
    mantaStars(figure, pulse(phase, 4), beat);
    mantaFace(figure, moment(phase, .5, .2));
}

}  // namespace art

/*
 * Paints an open music box with a dancer who turns before the mirror in its lid. The same turn
 * drives the crank and the dancer, so one full phase brings both back to where they began. The lid
 * goes first, then the box, then the dancer, who has to stand in front of both. The notes are
 * added after the outline, so that they float without a dark edge.
 */
#include "media/parts/Fittings.h"
#include "media/parts/Motion.h"
#include "media/slots/lissoma/Palette.h"
#include "media/slots/lissoma/Symbols.h"

namespace art::lissoma {

static const C royal = hex(0x3a5cf4), white = hex(0xffffff);

static void lid(Figure& figure) {
    Shape board = blob({{28, 80, corner}, {26, 36}, {44, 10}, {75, 3}, {106, 10}, {124, 36}, {122, 80, corner}});
    Shape velvet = blob({{34, 80, corner}, {32, 38}, {48, 16}, {75, 9}, {102, 16}, {118, 38}, {116, 80, corner}});
    // The mirror is the velvet's shape shrunk around 75, 60, and its frame is the mirror grown by
    // 1.06 around the same point. A change to the velvet therefore carries through to both.
    Shape mirror = scaled(velvet, {75, 60}, .74, .78);
    figure.part(matter::metal(ROSE_GOLD, 4), painted(board, plain(white)));
    figure.part(matter::cloth(), painted(velvet, down(8, 80, {{0, hex(0xc0306c)}, {1, hex(0x5a0c38)}})));
    figure.part(matter::metal(ROSE_GOLD, 1.4), painted(scaled(mirror, {75, 60}, 1.06, 1.06), plain(white)));
    // The two stops at .5 and .52 lie close together on purpose of contrast: the jump from dark to
    // light between them reads as a sharp gleam across the glass.
    figure.part({.depth = .1, .amb = .95, .dif = .2, .spec = .3, .rim = 0},
        painted(mirror,
            along({50, 12}, {100, 78},
                {{0, hex(0xffffff)}, {.3, hex(0xe4d8ff)}, {.5, hex(0xb8a0f4)}, {.52, hex(0xf4ecff)}, {.75, hex(0xc4b0f8)},
                    {1, hex(0x8a70d8)}})));
}

// She turns with the music: `facing` is 1 from the front, 0 from the side.
static void ballerina(Figure& figure, double facing) {
    // Turning is faked by squeezing the figure sideways about x 75. Seen from the front or the
    // back the width is 1, from the side .45, so she never thins to a line. Heights stay as they
    // are.
    const double w = .45 + .55 * std::abs(facing);
    const P axis{75, 60};
    auto place = [&](const Shape& shape) { return scaled(shape, axis, w, 1); };
    const C skin = hex(0xffdcc4), dress = hex(0xff7ab8);
    figure.part(matter::skin(), painted(place(strand({{75, 58}, {75.5, 70}, {75, 84}}, 4.6, 2.4)), plain(skin)));
    figure.part(matter::skin(), painted(place(strand({{76, 58}, {88, 64}, {76, 70}}, 4.4, 2.6)), plain(skin)));
    // Three layers of nine petals, each shorter and paler than the one below: they reach 27, 22
    // and 17 sideways, with .35, .6 and .85 of white mixed in. The shorter ones must come later to
    // leave the longer tips showing.
    for (int layer = 0; layer < 3; layer++)
        for (int i = -4; i <= 4; i++) {
            double angle = PI / 2 + i * .34;
            P tip{75 + std::cos(angle) * (27 - layer * 5), 55 + std::sin(angle) * (9 - layer) + std::abs(i) * -.6};
            figure.part(matter::silk(),
                painted(
                    place(leafShape({75, 51}, tip, 4.6)), along({75, 51}, tip, {{0, dress}, {1, mix(dress, white, .35 + .25 * layer)}})));
        }
    figure.part(matter::silk(),
        painted(place(blob({{69.5, 39}, {75, 41}, {80.5, 39}, {79, 48}, {80, 54}, {70, 54}, {71, 48}})),
            down(38, 54, {{0, mix(dress, white, .3)}, {1, dress}})));
    for (int side : {-1, 1})
        figure.part(matter::skin(),
            painted(place(strand({{75. + side * 5, 40}, {75. + side * 16, 29}, {75. + side * 10, 15}, {75. + side * 1, 12}}, 3.8, 2)),
                plain(skin)));
    figure.part(matter::skin(), painted(place(strand({{75, 42}, {75, 34}}, 3.6, 3.6)), plain(skin)));
    figure.part(matter::skin(), painted(place(oval({75, 29}, 6.4, 7.2)), plain(skin)));
    figure.part(matter::fur(),
        painted(place(together({blob({{68, 30}, {67.4, 23}, {75, 19.6}, {82.6, 23}, {82, 30}, {79, 26}, {71, 26}}), disc({75, 18.6}, 4)})),
            plain(hex(0x5a2418))));
    // The squeeze looks the same from front and back, so the eyes tell them apart. They show while
    // she is within about 78 degrees of facing forward.
    if (facing > .2)
        for (int side : {-1, 1}) figure.flat(painted(place(oval({75 + side * 2.6, 29.4}, .95, 1.3)), plain(hex(0x2a1018))));
}

// The open top is painted before the front, whose upper edge at y 87 covers the lower edge of the
// top at 88. The round stand at y 83.5 sits under the dancer's foot at 84.
static void box(Figure& figure, double crank) {
    figure.part(matter::metal(ROSE_GOLD, 3), painted(facet({{14, 88}, {28, 76}, {122, 76}, {136, 88}}), plain(white)));
    figure.part(matter::cloth(),
        painted(facet({{21, 87}, {32, 79}, {118, 79}, {129, 87}}), down(78, 88, {{0, hex(0x5a0c38)}, {1, hex(0xc0306c)}})));
    figure.part(matter::metal(ROSE_GOLD, 2), painted(oval({75, 83.5}, 19, 4.6), plain(white)));
    figure.part(matter::metal(ROSE_GOLD, 3.4), painted(plate(12, 87, 126, 40, 6), plain(white)));
    figure.part(matter::enamel(), painted(plate(18, 92, 114, 30, 3), down(92, 122, {{0, hex(0x7a9cff)}, {.5, royal}, {1, hex(0x14207c)}})));
    for (int side : {-1, 1}) {
        Shape scroll =
            curve({{75. + side * 18, 107}, {75. + side * 30, 98}, {75. + side * 42, 106}, {75. + side * 36, 114}, {75. + side * 32, 107}});
        figure.part(matter::metal(ROSE_GOLD), drawn(scroll, white, 2));
        figure.part(matter::metal(ROSE_GOLD, 2), painted(disc({75. + side * 50, 107}, 3), plain(white)));
    }
    goldHeart(figure, {75, 107}, 12.5);
    for (double x : {22., 128.}) figure.part(matter::metal(ROSE_GOLD), painted(oval({x, 128.4}, 7, 4), plain(white)));
    // The crank at the side.
    const P hub{142, 106}, grip = polar(hub, crank, 12);
    figure.part(matter::metal(ROSE_GOLD), painted(plate(136, 102.5, 8, 7, 2), plain(white)));
    figure.part(matter::metal(ROSE_GOLD), drawn(curve({hub, grip}), white, 3.4));
    figure.part(matter::metal(ROSE_GOLD), painted(disc(hub, 3.4), plain(white)));
    bead(figure, grip, 3.6, crimson);
}

static void notes(Figure& figure, double phase) {
    // At rest, with phase 0 or 1, the picture has no notes.
    if (phase <= 0 || phase >= 1) return;
    for (int i = 0; i < 4; i++) {
        // Four notes share one path, a quarter apart, and rise from y 70 to 8, even ones at the
        // left and odd ones at the right. At phase .5 the note with i 2 has t = 1.25 - 1 = .25, so
        // y is 54.5 and its opacity about .71. Opacity is 0 at both ends of the path, which hides
        // the jump back to the start.
        double t = std::fmod(phase * 1.5 + i * .25, 1), x = (i & 1 ? 128 : 22) + 6 * std::sin(t * 9 + i), y = 70 - 62 * t;
        Shape note = together({oval({x, y}, 3.6, 2.7, -.4), plate(x + 2.2, y - 13, 1.5, 13, .6),
            facet({{x + 2.2, y - 13}, {x + 9, y - 9}, {x + 9, y - 6}, {x + 2.2, y - 10}})});
        figure.flat(painted(note, plain(hex(0xffe8a0, std::sin(PI * t)))));
    }
}

Layer musicBox(double scale, double phase) {
    Figure figure = cellFigure(scale, {8, 0, 153});
    figure.li = candleLight();
    lid(figure);
    box(figure, -.9 + fullTurn * phase);
    ballerina(figure, std::cos(fullTurn * phase));
    figure.outline(hex(0x14082e, .95), 1.1);
    notes(figure, phase);
    backToCell(figure);
    return std::move(figure.acc);
}

}  // namespace art::lissoma

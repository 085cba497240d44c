/*
 * Draws a music box with an open lid, a turning crank, a waltzing lady and rising notes. One phase
 * drives them all, and from 0 to 1 it takes the crank and the lady through exactly one turn, so
 * both end where they began. The lid is painted first and the lady last, in front of the mirror
 * and the box. The notes follow after the outline and therefore have none.
 */
#include "media/parts/Cloth.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_lissoma/Palette.h"
#include "media/slots/games/slot_lissoma/Symbols.h"

namespace art::slot_lissoma {

static const Colour royal = 0x3a5cf4;

static void lid(Figure& figure) {
    Shape board = blob("28,80 | 26,36 44,10 75,3 106,10 124,36 122,80 |");
    Shape velvet = blob("34,80 | 32,38 48,16 75,9 102,16 118,38 116,80 |");
    // The mirror repeats the shape of the velvet at about three quarters of its size. Its frame is
    // the same shape again, 1.06 times as large and painted first, so only a narrow rim of it
    // shows.
    Shape mirror = scaled(velvet, {75, 60}, .74, .78);
    figure.add(matter::forged(metal::roseGold, 4), board);
    figure.add(matter::cloth, velvet, down(8, 80, {{0, 0xc0306c}, {1, 0x5a0c38}}));
    figure.add(matter::forged(metal::roseGold, 1.4), scaled(mirror, {75, 60}, 1.06, 1.06));
    figure.add({.depth = .1, .ambient = .95, .diffuse = .2, .gloss = .3, .rim = 0}, mirror,
               along({50, 12}, {100, 78},
                     {{0, 0xffffff}, {.3, 0xe4d8ff}, {.5, 0xb8a0f4}, {.52, 0xf4ecff}, {.75, 0xc4b0f8}, {1, 0x8a70d8}}));
}

// A lady in a ball gown turns with the music: `facing` is 1 from the front, 0 from the side.
static void waltzer(Figure& figure, double facing) {
    // The turn is suggested by width alone: 1 from the front or the back and .5 from the side, so
    // she does not shrink to a line.
    const double w = .5 + .5 * std::abs(facing);
    // Parts must pass through this narrowing about x = 75, or they would stick out of the figure
    // as she turns; heights stay as they are.
    const auto place = [&](const Shape& shape) { return scaled(shape, {75, 60}, w, 1); };
    constexpr Colour skin = 0xffdcc4, hair = 0x5a2418;
    constexpr Hue gown{0xffd8ec, 0xff6cb0, 0xa81c68};
    figure.add(matter::silk, place(blob("70,50 | 80,50 | 88,60 97,72 102,82 | 89,86 75,87 61,86 48,82 | 53,72 62,60")), down(50, 87, {{0, gown.body}, {.5, gown.light}, {1, gown.body}}),
               all({folds({75, 40}, 1.3, 50, 11, alpha(gown.deep, .5), {0xffffff, .6}), drawn(place(curve("48,81 61,85 75,86 89,85 102,81")), 0xffd870, 2.4)}));
    figure.add(matter::silk, place(blob("69,35 75,36.4 81,35 80,44 80.6,51 69.4,51 70,44")), down(35, 51, {{0, gown.light}, {1, gown.body}}));
    figure.add(matter::skin, place(wire("75,35 75,31", 3.4)), skin);
    for (const int side : {-1, 1}) {
        figure.add(matter::silk, place(strand({{75. + side * 5, 37}, {75. + side * 16, 29}, {75. + side * 12, 17}}, 5.4, 3.6)), gown.body);
        figure.add(matter::skin, place(strand({{75. + side * 12, 17}, {75. + side * 8, 11}, {75. + side * 2, 9.4}}, 3, 1.8)), skin);
    }
    figure.add(matter::skin, place(blob("75,18.6 79.4,21 79.8,26 77.4,30.4 75,32 72.6,30.4 70.2,26 70.6,21")), skin);
    figure.add(matter::fur, place(together({blob("70,27 | 69.4,21 75,17 80.6,21 80,27 | 78.4,22.6 75,21.4 71.6,22.6 |"), disc({75, 16}, 3.4)})), hair);
    // Eyes and mouth are left out as she turns to the side and while her back is to the player,
    // when facing is negative.
    if (facing > .2) {
        for (const int side : {-1, 1}) figure.mark(drawn(place(curve({{75 + side * 1.2, 25.4}, {75 + side * 2.4, 26}, {75 + side * 3.8, 25}})), 0x2a1018, .9));
        figure.mark(place(oval({75, 29.4}, 1.4, .7)), crimson);
    }
}

static void box(Figure& figure, double crank) {
    figure.add(matter::forged(metal::roseGold, 3), facet("14,88 28,76 122,76 136,88"));
    figure.add(matter::cloth, facet("21,87 32,79 118,79 129,87"), down(78, 88, {{0, 0x5a0c38}, {1, 0xc0306c}}));
    figure.add(matter::forged(metal::roseGold, 2), oval({75, 83.5}, 19, 4.6));
    figure.add(matter::forged(metal::roseGold, 3.4), plate(12, 87, 126, 40, 6));
    figure.add(matter::enamel, plate(18, 92, 114, 30, 3), down(92, 122, {{0, 0x7a9cff}, {.5, royal}, {1, 0x14207c}}));
    for (int side : {-1, 1}) {
        Shape scroll = curve({{75. + side * 18, 107},
                              {75. + side * 30, 98},
                              {75. + side * 42, 106},
                              {75. + side * 36, 114},
                              {75. + side * 32, 107}});
        figure.add(matter::cast(metal::roseGold), drawn(scroll, white, 2));
        figure.add(matter::forged(metal::roseGold, 2), disc({75. + side * 50, 107}, 3));
    }
    goldHeart(figure, {75, 107}, 12.5);
    for (double x : {22., 128.}) figure.add(matter::cast(metal::roseGold), oval({x, 128.4}, 7, 4));
    // The crank at the side.
    const Point hub{142, 106}, grip = polar(hub, crank, 12);
    figure.add(matter::cast(metal::roseGold), plate(136, 102.5, 8, 7, 2));
    figure.add(matter::cast(metal::roseGold), drawn(curve({hub, grip}), white, 3.4));
    figure.add(matter::cast(metal::roseGold), disc(hub, 3.4));
    bead(figure, grip, 3.6, crimson);
}

static void notes(Figure& figure, double phase) {
    // At rest, with a phase of 0, the box is silent and shows no notes.
    if (phase <= 0 || phase >= 1) return;
    for (int i = 0; i < 4; i++) {
        // The notes are a quarter of a rise apart, even ones on the left and odd ones on the
        // right. At phase .5 the first has t = .75, so it is at y 23.5 with an opacity of .71. The
        // sine is 0 at both ends of the rise, which hides the jump when t wraps back to the
        // bottom.
        double t = std::fmod(phase * 1.5 + i * .25, 1), x = (i & 1 ? 128 : 22) + 6 * std::sin(t * 9 + i),
               y = 70 - 62 * t;
        Shape note = together({oval({x, y}, 3.6, 2.7, -.4), plate(x + 2.2, y - 13, 1.5, 13, .6),
                               facet({{x + 2.2, y - 13}, {x + 9, y - 9}, {x + 9, y - 6}, {x + 2.2, y - 10}})});
        figure.mark(note, {0xffe8a0, std::sin(pi * t)});
    }
}

void musicBox(Figure& figure, double phase) {
    figure.view({8, 0}, 153);
    figure.light = candleLight();
    lid(figure);
    box(figure, -.9 + fullTurn * phase);
    // The cosine gives 1 at the start, 0 at a quarter of the phase, when she is seen from the
    // side, and -1 halfway, when she shows her back.
    waltzer(figure, std::cos(fullTurn * phase));
    figure.outline({0x14082e, .95}, 1.1);
    notes(figure, phase);
}

}  // namespace art::slot_lissoma

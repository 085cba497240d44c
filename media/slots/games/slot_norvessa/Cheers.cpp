/*
 * Paints the two cats that celebrate a win and hands them to the slot's look as winner and
 * companion. Both painters work from back to front: a part added later lies over the earlier ones,
 * so the order of the calls decides what hides what. Blossoms come first, then body and head, and
 * the near paw comes after them. The coordinates are fixed and no phase comes in, so the painters
 * themselves give a still picture.
 */
#include "media/paint/Noise.h"
#include "media/parts/Cats.h"
#include "media/parts/Cheering.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_norvessa/Symbols.h"

namespace art::slot_norvessa {

// The x of a point also chooses the size: 168, 150 and 60 divide by 3 and give 12, the other five
// give 8. Passed on as the last argument, it keeps the blossoms from looking alike.
static void petalsAround(Figure& figure) {
    for (const Point at : Line("16,30 146,22 8,84 168,96 176,160 4,196 150,236 60,10")) blossom(figure, at, int(at.x) % 3 ? 8 : 12, 0xffa0c4, 5, at.x);
}

// The lucky cat beckons with one paw, and holds a golden coin in the other.
static void luckyCat(Figure& figure) {
    petalsAround(figure);
    const Paint coat = around({60, 110}, 220, {0xffffff, 0xfff4f0, 0xe8c8d4});
    // The arm goes in before the body, which then covers its lower end near {50, 224}.
    raisedPaw(figure, {{50, 224}, {18, 190}, {30, 66}}, 38, coat);
    figure.add(matter::fur, blob("50,176 122,176 156,240 158,340 | 14,340 | 16,240"), coat);
    laughingCat(figure, {.middle = {86, 120}, .size = 54, .coat = {0xffffff, 0xfff6f2, 0xe8ccd8}, .leftEar = 0x302838, .rightEar = 0xff9838,
                         .markings = [](Point at, double u, cairo_t* c) { painted(oval(at + Point{.62, -.74} * u, u * .5, u * .36, .5), 0xff9838)(c); },
                         .blissful = true});
    figure.add(matter::silk, wire("44,172 86,190 128,172", 18), 0xf02038, drawn(curve("44,168 86,185 128,168"), 0xff9080, 3));
    figure.add(matter::cast(metal::gold), disc({86, 196}, 15));
    figure.mark(all({drawn(curve("74,196 98,196"), 0x6a3808, 3), painted(disc({86, 203}, 3), 0x6a3808)}));
    figure.add(matter::forged(metal::gold, 5), oval({86, 254}, 37, 30));
    figure.add(matter::chased(metal::gold, 3), star({86, 254}, 5, 21, 10));
    // The second paw must follow the coin to seem to hold it: its oval begins at x = 96, while the
    // coin reaches to 86 + 37 = 123.
    figure.add(matter::fur, together({strand("130,206 160,244 124,266", 40, 32), disc({128, 212}, 20), oval({116, 266}, 20, 17)}), coat);
    figure.mark(drawn(together({curve("102,262 110,264"), curve("101,271 110,271")}), 0xc89ca8, 2.6));
}

// The cat in a kimono holds an open fan over her head.
static void catInKimono(Figure& figure) {
    petalsAround(figure);
    const Tones cream{0xfff8e4, 0xffdca8, 0xe0a468};
    const Paint coat = around({60, 90}, 200, cream);
    const Hue silk{0xff7868, 0xe01c38, 0x780c28};
    // Body and sleeves are cut from one cloth. Gradient and stars lie in the figure's coordinates,
    // and the seed starts anew at each call, so the pattern runs on from piece to piece whatever
    // the shape.
    const auto kimono = [&](const Shape& shape) {
        figure.add(matter::silk, shape, along({20, 120}, {160, 320}, {{0, silk.light}, {.5, silk.body}, {1, silk.deep}}), [](cairo_t* c) {
            SeededRandom random(4);
            for (int i = 0; i < 46; i++)
                painted(star({random.between(0, 190), random.between(120, 340)}, 5, 9, 5, i), i % 3 ? Colour(0xffd0dc, .9) : Colour(0xffe070, .9))(c);
        });
    };
    const Point pivot{146, 112};
    for (int i = 0; i < 9; i++) {
        // Nine pleats of .2 open the fan from 1.05 before to .75 past -pi / 2. Each reaches .02
        // into the next, so that no gap shows between them. Even pleats are darkened to .82, which
        // makes the folds.
        const double from = -pi / 2 - 1.05 + i * .2, to = from + .2;
        figure.mark(facet({pivot, polar(pivot, from, 84), polar(pivot, to + .02, 84)}),
                    around(pivot, 84, {{0, 0x602018}, {.3, 0x602018}, {.32, 0xfff8e8}, {.6, Colour(0x38b8f8) * (i % 2 ? 1 : .82)},
                                       {.88, Colour(0x38b8f8) * (i % 2 ? 1 : .82)},
                                       {.9, 0xffd858}, {1, 0xffd858}}));
    }
    kimono(blob("54,182 118,182 150,216 146,270 160,340 | 14,340 | 28,270 24,216"));
    figure.mark(oval({152, 146}, 20, 8), 0x58081c);  // the sleeve's opening
    // The paw ends at the fan's pivot and is drawn after the fan, so it covers the point where the
    // pleats meet. The sleeve that follows hides the arm's lower part.
    raisedPaw(figure, {{152, 190}, {154, 150}, {146, 112}}, 28, coat);
    kimono(blob("131,147 | 152,156 174,147 | 180,190 190,258 | 172,268 148,264 | 136,226 104,214 | 100,190 |"));
    figure.mark(drawn(curve("131,148 152,157 174,148"), 0xfff6f0, 5));
    figure.mark(drawn(curve("190,258 172,267 148,263"), 0xffd050, 5));
    figure.mark(drawn(together({curve("62,176 90,232 128,262"), curve("112,176 88,222")}), 0xfff6f0, 11));
    figure.add(matter::silk, plate(30, 262, 118, 40, 8), 0xffd050, drawn(curve("30,282 148,282"), 0xe06820, 6));
    laughingCat(figure, {.middle = {86, 126}, .size = 49, .coat = cream, .leftEar = 0xffcc88, .rightEar = 0xffcc88,
                         .markings = [](Point at, double u, cairo_t* c) {
                             // Stripes are measured in u from the point the head passes in, so
                             // they keep their place on the brow when .size changes.
                             for (const double x : {-.28, 0., .28}) painted(leaf(at + Point{x, -1.} * u, at + Point{x * .7, -.55} * u, u * .08), 0xd07828)(c);
                         }, .iris = 0x3888e8});
    // The cat giggles behind her sleeve.
    raisedPaw(figure, {{30, 244}, {40, 206}, {56, 170}}, 27, coat);
    kimono(blob("16,214 | 40,190 68,184 | 80,204 | 78,250 84,306 | 46,314 8,304 | 10,262"));
    figure.mark(drawn(curve("68,184 76,192 80,204"), 0xfff6f0, 5));
    figure.mark(drawn(curve("84,305 46,313 8,303"), 0xffd050, 5));
    for (const Point at : Line("122,70 138,86")) blossom(figure, at, 14, 0xff5890);
}

void setCheeringFigures(SlotLook& look) {
    look.winner = cheering(luckyCat, 0x381828);
    // The cat in the kimono must not cover the playing cards of the double-up.
    look.companion = placed(mirrored(cheering(catInKimono, 0x381828), 150), {54, 61}, .82);
}

}  // namespace art::slot_norvessa

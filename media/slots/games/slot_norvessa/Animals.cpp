/*
 * Draws cats and a bird from flat shapes, stacked from back to front, so the order of the calls
 * decides what covers what. Bodies are built here, while laughingCat() and roundEye() supply heads
 * and eyes; a cat's markings are passed in as a small drawing that measures in units of the head's
 * size. Movement comes from `phase` alone, and parts that touch share the same moving point or
 * term. whiteCat() and birdOnTwig() finish with an outline; roofCat() and fanDancer() do not ask
 * for one.
 */
#include "media/paint/Noise.h"
#include "media/parts/Cats.h"
#include "media/parts/Eaves.h"
#include "media/parts/Eyes.h"
#include "media/parts/Faces.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_norvessa/Symbols.h"

namespace art::slot_norvessa {

// Pads and toes of a raised paw.
static void pads(Figure& figure, Point paw, double size) {
    // Offsets are written for size 1 and multiplied, so the print grows with the paw. At the 1.2
    // used below, the outer toes end about 12 units from the middle, inside the paw's radius of
    // 15.
    figure.mark(together({oval(paw + Point{0, 3.4} * size, 5.6 * size, 4.4 * size), disc(paw + Point{-7, -3} * size, 2.5 * size),
                          disc(paw + Point{-2.6, -7} * size, 2.5 * size), disc(paw + Point{2.6, -7} * size, 2.5 * size),
                          disc(paw + Point{7, -3} * size, 2.5 * size)}),
                0xff7898);
}

// The lucky cat. She is plump, laughs, beckons with one paw, and holds a coin as large as her belly.
void whiteCat(Figure& figure, double phase) {
    const Paint coat = down(4, 130, {0xffffff, 0xfff4f0, 0xe4ccd8});
    // The arm, the paw and its pads all hang on this point. At pulse 0 it is {126, 26}, at pulse 1
    // {122, 42}, so the beckoning paw dips and comes nearer to the head.
    const Point paw{126 - 4 * pulse(phase, 2), 26 + 16 * pulse(phase, 2)};
    figure.add(matter::fur, blob("44,68 96,68 120,98 112,130 | 28,130 | 20,98"), coat);
    figure.add(matter::fur, together({strand({{98, 96}, {124, 78}, paw}, 28, 22), disc(paw, 15)}), coat);
    pads(figure, paw, 1.2);
    laughingCat(figure, {.middle = {70, 55}, .size = 33, .coat = {0xffffff, 0xfff6f2, 0xe8ccd8}, .leftEar = 0x302838, .rightEar = 0xff9838,
                         .markings = [](Point at, double u, cairo_t* c) { painted(oval(at + Point{.62, -.74} * u, u * .5, u * .36, .5), 0xff9838)(c); },
                         .blissful = true});
    figure.add(matter::silk, wire("40,76 70,87 100,76", 10), 0xf02038);
    figure.add(matter::cast(metal::gold), disc({70 + 2 * swing(phase, 2), 89}, 8));
    figure.add(matter::forged(metal::gold, 3), oval({66, 114}, 20, 17));
    figure.add(matter::chased(metal::gold, 2), star({66, 114}, 5, 11, 5));
    // The front paws are added after the coin and lap over its edges by 10 units on either side,
    // so that she seems to hold it.
    for (const double x : {42., 90.}) {
        figure.add(matter::fur, oval({x, 117}, 14, 12), coat);
        figure.mark(drawn(together({curve({{x - 4, 119}, {x - 4, 127}}), curve({{x + 4, 119}, {x + 4, 127}})}), 0xb88c98, 1.8));
    }
    figure.outline({0x381828, .95});
}

// Body shapes are written in units of `size` with the seat as origin, then scaled and moved there,
// in that order. The fur's shading and the head are not sent through `placed` and so work out
// their positions from `seat` themselves: for size 20 the head's middle lies 35 above the seat.
void roofCat(Figure& figure, Point seat, double size, const Tones& coat, Colour stripes) {
    const auto placed = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), seat); };
    const Paint fur = around(seat - Point{.4, 1.4} * size, 2.4 * size, coat);
    figure.add(matter::fur, placed(strand(".6,-.2 1.1,.1 1.05,.8 .7,1.1 .5,.9", .36, .26)), fur);
    figure.add(matter::fur, placed(blob("-.45,-1.3 .45,-1.3 .86,-.5 .8,.06 | -.8,.06 | -.86,-.5")), fur, painted(placed(oval({0, -.5}, .4, .6)), {0xffffff, .8}));
    for (const double x : {-.34, .34}) figure.add(matter::fur, placed(oval({x, -.02}, .3, .2)), white);
    laughingCat(figure, {.middle = seat - Point{0, 1.75} * size, .size = size * .92, .coat = coat, .leftEar = toneAt(coat, .5), .rightEar = toneAt(coat, .5),
                         .markings = [=](Point at, double u, cairo_t* c) {
                             for (const double x : {-.28, 0., .28}) painted(leaf(at + Point{x, -1.} * u, at + Point{x * .7, -.5} * u, u * .09), stripes)(c);
                         }, .iris = 0x30b060});
}

// Lays nine equal pleats side by side, centred on `heading`. With heading -1.2 and spread 1.8 each
// covers .2, from -2.1 to -.3.
static void foldingFan(Figure& figure, Point pivot, double radius, double heading, double spread, Colour paper) {
    constexpr int pleats = 9;
    for (int i = 0; i < pleats; i++) {
        // The cast to double matters: in whole numbers i / pleats would be 0 for each pleat, and
        // all would lie on top of each other.
        const double from = heading + spread * (i / double(pleats) - .5), to = from + spread / pleats;
        // The extra .02 tucks each pleat's edge under the next one, so no gap shows between them.
        // Stops set close together, such as .3 and .32, give hard borders between sticks, paper
        // and golden rim; even pleats are darkened to .85 to suggest folds.
        figure.mark(facet({pivot, polar(pivot, from, radius), polar(pivot, to + .02, radius)}),
                    around(pivot, radius, {{0, 0x602018}, {.3, 0x602018}, {.32, 0xfff8e8}, {.6, paper * (i % 2 ? 1 : .85)},
                                           {.88, paper * (i % 2 ? 1 : .85)}, {.9, 0xffd858}, {1, 0xffd858}}));
    }
    blossom(figure, polar(pivot, heading, radius * .62), radius * .2, 0xffe0ec);
}

// A ginger cat in silk, who dances with two fans. One fan and one foot rise while the others sink.
void fanDancer(Figure& figure, double phase) {
    // One signed step drives the whole dance. Tail, feet, hem, arms and head each take a multiple
    // of it, which keeps them in time.
    const double step = swing(phase);
    const Paint ginger = down(10, 130, {0xffc060, 0xf08828}), silk = down(100, 350, {0xb088ff, 0x7040e0, 0x381890});
    const Drawing petals = [](cairo_t* c) {
        // The generator starts afresh from the same seed whenever the drawing runs, so the petals
        // keep their places from frame to frame, and skirt, jacket and sleeves show parts of one
        // pattern. The braces fix the order in which x and y are drawn.
        SeededRandom random(2);
        for (int i = 0; i < 46; i++) painted(star({random.between(4, 146), random.between(110, 340)}, 5, 7.4, 4, i), {0xffc0dc, .95})(c);
    };
    // The stripes need the very same points as the tail, or they would leave it when it sways.
    figure.add(matter::fur, strand({{96, 306}, {138, 312}, {142 - 6 * step, 262}, {124 - 8 * step, 236}}, 16, 11), ginger,
               drawn(rungs({{96, 306}, {138, 312}, {142 - 6 * step, 262}, {124 - 8 * step, 236}}, 18, 13, 9), 0xb04808, 4));
    for (const double side : {-1., 1.}) {
        // max() lets a foot rise but not sink below 368: at step 1 the right one stands at 348 and
        // the left stays down, at step -1 it is the other way round.
        const Point paw{75 + side * 24, 368 - 20 * std::max(0., side * step)};
        figure.add(matter::fur, together({wire({{75 + side * 18, 318}, paw}, 18), oval(paw, 17, 9)}), white,
                   drawn(together({curve({paw + Point{-5, 0}, paw + Point{-5, 7}}), curve({paw + Point{5, 0}, paw + Point{5, 7}})}), 0xc09898, 1.4));
    }
    // The lean lasts as long as this object, to the end of the function. Tail and feet come before
    // it, so they stay upright while the body rocks above them.
    const Leaning body(figure, {.centre = {75, 330}, .size = 0}, .03 * step);
    // The waist is fixed and the hem shifts with the step, by 9 at its corners and 6 in the
    // middle. The pink trim repeats these shifts to stay on the edge.
    figure.add(matter::silk, blob({{50, 196, corner}, {100, 196, corner}, {114, 262}, {130 + 9 * step, 338, corner}, {78 + 6 * step, 350},
                                   {20 + 9 * step, 338, corner}, {36, 262}}), silk,
               all({petals, drawn(curve({{86, 200}, {92, 270}, {66 + 6 * step, 348}}), 0xffd8ec, 5),
                    drawn(curve({{16 + 9 * step, 335}, {78 + 6 * step, 346}, {134 + 9 * step, 335}}), 0xff5898, 11)}));
    figure.add(matter::silk, blob("32,116 60,96 | 75,114 | 90,96 | 118,116 106,200 | 44,200 |"), silk,
               all({petals, drawn(together({curve("58,94 76,122 94,160"), curve("92,94 76,120")}), 0xfff4fa, 8)}));
    // The sash is added after skirt and jacket and hides where they overlap, between 196 and 200.
    figure.add(matter::silk, plate(42, 160, 66, 40, 6), 0xffd050, painted(plate(40, 176, 70, 8), 0xf03070));
    blossom(figure, {75, 180}, 15, 0xffffff, 5, .3 * step);

    // Builds one arm, mirrored by `side`: sleeve, then fan, then paw and toes, so that the paw
    // closes over the fan's pivot. The sleeve's hanging edge follows the paw by half of its rise.
    const auto arm = [&](double side, double rise, double heading, double spread, Colour paper) {
        const Point elbow{75 + side * 49, 152}, paw{75 + side * 36, 172 - rise};
        figure.add(matter::silk, together({blob({elbow + Point{side * 12, -4}, paw + Point{-side * 10, 0}, {paw.x - side * 8, 236 - rise * .5},
                                                 {elbow.x + side * 8, 244 - rise * .5}}),
                                           wire({{75 + side * 32, 118}, elbow, paw}, 25)}), silk, petals);
        foldingFan(figure, paw, 50, heading, spread, paper);
        figure.add(matter::fur, oval(paw, 15, 13.5), down(paw.y - 13, paw.y + 13, {0xffffff, 0xf0dcd8}));
        for (const double toe : {-8., 0., 8.})  // toes that close around the fan's handle
            figure.add(matter::fur, oval(paw + Point{toe, 5 - std::abs(toe) * .2}, 5, 7), white);
    };
    // The arms take the step with opposite signs. At step -1 the left paw is at y 206 and the
    // right at 102; at step 1 both are at 154. Whichever fan rises also opens wider.
    arm(-1, 26 * step - 8, -2. - .2 * step, 1.5 + .4 * step, 0x38b8f8);
    arm(1, 44 - 26 * step, -1.2 + .2 * step, 1.7 - .4 * step, 0xf03050);

    // Begins while `body` is still alive, so the head tilts within the leaning body and mostly
    // against it. Blossoms and pin follow below and tilt with the head.
    const Leaning head(figure, {.centre = {75, 90}, .size = 0}, .1 - .18 * step);
    figure.add(matter::fur, wire("75,78 75,112", 30), white);
    laughingCat(figure, {.middle = {75, 68}, .size = 43, .coat = {0xffe0a0, 0xffb048, 0xe07820}, .leftEar = 0xffb048, .rightEar = 0xffb048,
                         .markings = [](Point at, double u, cairo_t* c) {
                             for (const double x : {-.28, 0., .28}) painted(leaf(at + Point{x, -1.} * u, at + Point{x * .7, -.5} * u, u * .08), 0xb04808)(c);
                             for (const double side : {-1., 1.}) painted(leaf(at + Point{side * 1.05, 0} * u, at + Point{side * .7, .1} * u, u * .08),
                                     0xb04808)(c);
                         }, .iris = 0x3888e8, .winks = moment(phase, .25, .35)});
    for (const Point at : Line("104,22 118,36")) blossom(figure, at, at.x < 110 ? 13 : 9, 0xff70a8, 5, .3 * step);
    figure.add(matter::cast(metal::gold), wire("116,12 96,26", 3));
}

void birdOnTwig(Figure& figure, double phase) {
    bloomingBough(figure, "12,116 60,108 104,108 134,88", 10, 12, 0xff90b8);
    // The view shifts after the bough is drawn, so the bird hops while the twig stays still.
    figure.view({0, 7 * pulse(phase, 2)}, 150);
    figure.mark(drawn(together({curve("70,88 68,106"), curve("82,88 84,106")}), 0x584038, 3));
    for (const double y : {48., 60.}) feather(figure, {{52, 72}, {6, y + 6 * swing(phase, 2)}, 7, 0x588818, 0x98c830});
    figure.add(matter::feather, blob("94,14 116,24 119,48 110,78 80,94 50,84 42,68 66,48 74,24"), down(14, 94, {0xb8e038, 0x88c028}),
               painted(oval({100, 78}, 30, 30), down(48, 94, {0xffe838, 0xfffaf0, 0xf0e8e0})));
    // The wing turns round its shoulder at {84, 52}, so it stays attached while its tip moves.
    figure.add(matter::feather, turned(blob("88,52 82,72 60,78 30,72 | 54,58 74,46"), {84, 52}, .5 * pulse(phase, 2)), 0x68a020,
               drawn(together({curve("76,58 40,72"), curve("78,66 50,76")}), 0x305810, 1.4));
    // The corner at {122, 37} is fixed while the tips part from 9 units to 15 at full pulse: the
    // beak opens to sing.
    figure.add(matter::horn, facet({{116, 30}, {138, 32 - 3 * pulse(phase, 2)}, {122, 37}, {134, 41 + 3 * pulse(phase, 2)}, {116, 43}}), 0x484050);
    figure.mark(disc({101, 34}, 10), white);
    roundEye(figure, {.centre = {101, 34}, .radius = 5.4, .bright = 0x885028, .dark = 0x180c08, .lid = white});
    figure.outline({0x202008, .95});
}

}  // namespace art::slot_norvessa

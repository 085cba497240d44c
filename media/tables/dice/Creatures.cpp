/*
 * Draws the creatures and objects shown on dice faces, on a square of 100 units. Each of them is a
 * function that adds parts to a Figure from back to front, so later parts cover the roots and
 * seams of earlier ones and the order of the calls matters. creaturePicture() runs one such
 * function on a new sheet at a chosen resolution and outlines the result. stamp() then puts a
 * finished sheet wherever it is needed, so one rendering can serve many places and sizes.
 */
#include "media/tables/dice/Creatures.h"

#include "media/parts/Eyes.h"
#include "media/parts/Plants.h"
#include "media/parts/Scales.h"
#include "media/parts/Wings.h"

namespace art::dice {

namespace {

// Pupil and highlight are offset in shares of the radius, so the eye keeps its look at any size
// and both stay inside the white.
void beadyEye(Figure& figure, Point at, double radius) {
    figure.add(matter::pearl, disc(at, radius), 0xfffdf4);
    figure.mark(disc(at + Point{-.1, .1} * radius, radius * .6), 0x140c1c);
    figure.mark(disc(at + Point{-.3, -.2} * radius, radius * .22), white);
}

// The lines share one root. The fish sets it where its body will lie, so the rays seem to grow out
// from under the body.
Drawing raysFrom(Point root, const Line& tips, Colour colour) {
    std::vector<Drawing> rays;
    for (const Point tip : tips) rays.push_back(drawn(curve({root, tip}), colour, 1.4));
    return all(rays);
}

}  // namespace

void fish(Figure& figure) {
    const Tones fin{0x1c5fd0, 0x5fd0ff};
    const Colour ray{0x0c2c86, .5};
    figure.add(matter::silk, blob("66,49 80,32 96,22 | 92,41 86,52 | 92,63 95,81 | 79,70 66,58"), along({68, 52}, {96, 52}, fin),
               raysFrom({66, 53}, "94,26 94,40 94,64 94,77", ray));
    figure.add(matter::silk, blob("30,32 | 42,15 64,14 | 61,25 67,42 |"), along({48, 34}, {56, 14}, fin),
               raysFrom({40, 42}, "42,14 52,12 62,16 66,28", ray));
    figure.add(matter::silk, blob("42,68 | 49,85 64,88 | 59,77 61,62 |"), along({48, 68}, {60, 88}, fin));
    const Tones body{{0, 0x1648b8}, {.4, 0x2f9cf0}, {.75, 0xaee8ff}, {1, 0xf4fcff}};
    // The scales take their colour from the same tones as the body, by height: y 51 gives (51 -
    // 26) / 50 = .5. The clip starts at x 30, which keeps scales off the face.
    figure.add(matter::enamel, blob("4,53 | 13,37 32,26 54,31 74,47 | 74,58 | 54,71 32,76 13,67"), down(26, 76, body),
               clipped(plate(30, 0, 70, 100),
                       scales({28, 24}, {78, 78}, 8, 0, [&](Point at) { return toneAt(body, (at.y - 26) / 50); })));
    // The head reuses the body's gradient from 26 to 76 instead of its own height, so the colours
    // run on across the gill line.
    figure.add(matter::enamel, blob("4,53 | 13,37 29,27 | 35,50 29,75 | 13,67"), down(26, 76, body));
    figure.add(matter::silk, leaf({35, 57}, {56, 68}, 6, .2), along({35, 57}, {56, 68}, {0xff9a2a, 0xffe070}));
    figure.mark(drawn(curve("5,55 11,59 17,58"), 0x0c2466, 1.8));
    beadyEye(figure, {19, 46}, 6);
}

void prawn(Figure& figure) {
    const Tones shell{0xffd8b0, 0xff7a4a, 0xd8321e};
    for (const char* feeler : {"20,32 8,44 6,68 18,90", "22,34 16,50 18,68 28,84"})
        figure.add(matter::lacquered, strand(feeler, 2.8, 1.4), 0xe8502a);
    for (const char* leg : {"34,40 32,52 26,60", "43,42 42,54 36,62", "53,42 51,53 46,60", "62,47 56,55 53,61"})
        figure.add(matter::lacquered, strand(leg, 4, 1.8), 0xffa070);
    for (const Point tip : {Point{30, 74}, {30, 86}, {38, 95}})
        figure.add(matter::enamel, leaf({56, 82}, tip, 6.5), along({56, 82}, tip, {0xff8a50, 0xd02418}));
    const Line spine = placesAlong("56,82 72,75 81,58 78,40 66,28 54,25", 13);
    for (std::size_t i = 0; i < spine.size(); ++i) {
        // The discs grow from 7.5 at the tail to 16.5 at the head, with 12 halfway, and each
        // overlaps the one before like a plate of shell. The spine needs at least two places, or
        // this divides zero by zero.
        const double radius = 7.5 + 9 * double(i) / double(spine.size() - 1);
        // The shading is centred inside the curl, so the belly side is pale and the back red.
        figure.add(matter::lacquered, disc(spine[i], radius), around(Point{54, 54}, 12, 44, shell));
    }
    figure.add(matter::lacquered, blob("3,15 | 18,17 | 20,11 | 26,14 | 38,8 52,9 | 57,26 50,43 | 32,42 18,31"),
               down(8, 44, {0xe0381e, 0xff7a4a, 0xffd8b0}));
    beadyEye(figure, {27, 25}, 5.4);
}

void gourd(Figure& figure) {
    const Tones skin{0xd8f880, 0x58b830, 0x14642a};
    figure.add(matter::wood, strand("50,20 51,10 58,4", 6, 3), 0x7a5220);
    figure.add(matter::lacquered, blob("50,16 61,21 66,33 60,46 74,57 80,74 70,92 50,97 30,92 20,74 26,57 40,46 34,33 39,21"),
               around({40, 50}, 56, skin));
    greenLeaf(figure, {52, 14}, {26, 6}, 7, summerGreen, .2);
    // Both ribbon ends start at the waist, under the band and the gold disc that are added next
    // and hide where they begin.
    for (const char* end : {"52,48 66,56 72,68 88,74", "48,48 36,58 30,72 14,76"})
        figure.add(matter::silk, strand(end, 4, 9), down(48, 78, {0xff5a48, 0xc01424}));
    figure.add(matter::silk, wire("39,45 50,48 61,45", 6), 0xe8202c);
    figure.add(matter::cast(metal::gold), disc({50, 49}, 5.4));
}

void cashCoin(Figure& figure) {
    const Shape hole = plate(39, 39, 22, 22, 1.5);
    figure.add(matter::forged(metal::gold, 5), disc({50, 50}, 45));
    figure.add(matter::enamel, disc({50, 50}, 37), around({40, 38}, 52, {0xf4b838, 0xc07a14, 0x8a4c0a}));
    for (int side = 0; side < 4; ++side)
        figure.add(matter::cast(metal::gold),
                   turned(together({disc({50, 21}, 5), disc({43, 27}, 4.6), disc({57, 27}, 4.6)}), {50, 50}, side * pi / 2));
    // The gold square leaves a border 4 units wide round the hole. The hole is painted dark red on
    // top, not cut out, so nothing behind the coin shows through it.
    figure.add(matter::forged(metal::gold, 2), plate(35, 35, 30, 30, 3));
    figure.mark(hole, down(39, 61, {0x4a0810, 0xc8202c}));
}

void crab(Figure& figure) {
    const Tones shell{0xff9a6a, 0xe8281c, 0x9a0c14};
    for (const char* leg : {"30,62 14,60 | 5,70", "30,68 16,72 | 10,85", "36,73 26,82 | 25,94"})
        figure.addPair(matter::lacquered, strand(leg, 8, 3), down(58, 94, {0xf0482a, 0xb01418}));
    figure.addPair(matter::lacquered, strand("30,56 17,47 16,34", 8, 9), 0xe0301e);
    figure.addPair(matter::lacquered, blob("16,40 5,31 5,16 15,5 | 16,15 20,22 | 25,16 27,8 | 33,20 28,34"), down(5, 40, shell));
    figure.addPair(matter::lacquered, wire("43,48 41,36", 4.4), 0xe0301e);
    // The shell comes after legs, claws and eye stalks because it hides where they join. The eyes
    // follow at 41 and 59, on the tips of the stalks.
    figure.add(matter::lacquered, blob("50,42 68,45 82,58 | 72,75 50,82 28,75 18,58 | 32,45"), around({44, 50}, 40, shell),
               spots(12, {28, 46}, {72, 56}, 1, 2, {0xffe0b0, .6}));
    for (const double x : {41., 59.}) beadyEye(figure, {x, 33}, 6.4);
    figure.mark(painted(blob("37,61 | 50,63 63,61 | 58,71 50,74 42,71"), 0x50060e, painted(oval({50, 74}, 8, 5), 0xff7a8a)));
}

void rooster(Figure& figure) {
    // One colour for each tail feather, taken in order by plume; a further feather in the loop
    // needs a further colour here, or the index runs past the end.
    const Colour plumes[] = {0x12a078, 0x1c5fd0, 0x0e7a5a, 0x7a3cd0};
    int plume = 0;
    for (const char* sickle : {"62,54 64,24 78,10 94,18", "64,56 72,32 86,26 97,40", "66,60 78,44 90,46 95,62", "66,64 78,58 86,64 87,77"})
        figure.add(matter::silk, strand(sickle, 13, 3), plumes[plume++]);
    for (const char* leg : {"44,76 43,93 | 34,96", "43,93 49,96", "56,76 58,93 | 50,97", "58,93 65,96"})
        figure.add(matter::horn, wire(leg, 3.6), 0xf4b42a);
    figure.add(matter::feather, blob("24,42 40,46 58,50 72,46 | 71,64 60,79 44,82 27,73 20,58"),
               down(44, 82, {0xd8541c, 0x8a1c10}));
    for (const Point tip : {Point{62, 73}, {68, 66}, {69, 57}})
        figure.add(matter::feather, leaf({38, 57}, tip, 6.5), along({38, 57}, tip, {0xf08a24, 0xa02c10}));
    // The comb goes in before the head and neck, which then cover its foot.
    figure.add(matter::wax, together({disc({20, 13}, 5), disc({27, 8}, 6), disc({35, 10}, 5.6), disc({40, 17}, 4.6)}), 0xf01c24);
    figure.add(matter::feather, blob("28,14 38,20 43,36 50,50 | 41,49 | 40,58 | 33,52 | 28,61 | 24,52 | 18,55 | 19,38 18,22"),
               down(14, 60, {0xfff4c8, 0xffc83a, 0xf08a1c}));
    figure.add(matter::horn, facet("20,20 5,22 18,26 8,31 20,30"), 0xffb81c);
    figure.add(matter::wax, oval({19, 37}, 4.4, 7.4), 0xf01c24);
    beadyEye(figure, {27, 23}, 4.2);
}

void tiger(Figure& figure) {
    const Colour stripe = 0x2c1008;
    figure.addPair(matter::fur, disc({22, 20}, 14), 0xe8781a, painted(disc({23, 22}, 8), 0xffe4d0));
    // Only the left half is written out; the head adds the mirror image about x 50. The stripes
    // are passed as the fur's pattern, not laid on top as marks.
    const Drawing stripes = all({painted(strand("6,44 18,45 26,50", 7, 1), stripe), painted(strand("4,58 16,57 24,60", 7, 1), stripe),
                                 painted(strand("16,28 26,30 32,35", 6, 1), stripe), drawn(curve("50,20 42,21"), stripe, 3.2),
                                 drawn(curve("50,27 44,28"), stripe, 3.2), drawn(curve("50,35 41,35"), stripe, 3.2),
                                 drawn(curve("50,20 50,35"), stripe, 3.2)});
    figure.add(matter::fur, blob("50,13 72,18 87,38 97,60 | 89,62 | 92,73 | 82,74 | 70,88 50,94 30,88 18,74 | 8,73 | 11,62 | 3,60 | 13,38 28,18"),
               down(13, 94, {{0, 0xf07c14}, {.5, 0xffa82c}, {.72, 0xfff0d8}, {1, 0xfff8ec}}), all({stripes, mirrored(stripes, 50)}));
    figure.markPair(painted(oval({34, 45}, 10, 8, .3), 0xfff8ec));
    for (const double x : {35., 65.})
        roundEye(figure, {.centre = {x, 47}, .radius = 6, .bright = 0xd8f04a, .dark = 0x3a8a1c, .lid = 0xf07c14});
    figure.mark(painted(oval({50, 79}, 10, 8), 0x6a0c14, painted(oval({50, 84}, 6, 5), 0xff7a8a)));
    // The teeth start at y 76, and the muzzle added next reaches down to 78, so their flat tops
    // disappear under it. The mouth has to come before both.
    figure.markPair(painted(facet("41,76 46,76 43.5,84"), white));
    figure.addPair(matter::fur, oval({41, 70}, 11, 8), 0xfffaf0);
    figure.add(matter::wax, blob("42,59 | 50,58 58,59 | 50,68 |"), 0xe0505c);
}

void horseshoeCrab(Figure& figure) {
    const Tones shell{0xe0c078, 0x9a7434, 0x4e3816};
    figure.add(matter::horn, strand("50,66 51,82 55,99", 7, 1.6), 0x7a5624);
    figure.addPair(matter::horn, facet("30,50 20,62 31,59 25,71 36,65 35,78 45,68"), 0xb8903c);
    figure.add(matter::lacquered, blob("28,42 | 72,42 | 68,60 57,72 | 43,72 | 32,60"), around({46, 44}, 32, shell));
    // The front shell comes after the rear one and overlaps its upper edge at y 42, which hides
    // the seam.
    figure.add(matter::lacquered, blob("50,3 76,10 91,32 90,62 | 80,50 68,43 | 50,47 32,43 | 20,50 10,62 | 9,32 24,10"),
               around({42, 20}, 54, shell));
    figure.markPair(drawn(curve("34,42 29,30 36,16"), {0x3a260c, .6}, 2));
    figure.mark(drawn(curve("50,14 50,66"), {0xfff0c0, .5}, 2));
    for (const char* ridge : {"22,34 30,20 44,12", "30,40 36,30 46,24"}) figure.markPair(drawn(curve(ridge), {0x3a260c, .4}, 1.6));
    for (const double x : {19., 81.}) figure.mark(oval({x, 31}, 3, 2), 0x1c0c04);
}

void hibiscus(Figure& figure) {
    for (const Point tip : {Point{6, 90}, {96, 84}}) greenLeaf(figure, {50, 54}, tip, 14);
    // Five petals 72 degrees apart round one root. The first points straight up, since y grows
    // downward and -pi / 2 is up.
    for (int i = 0; i < 5; ++i)
        petal(figure, {50, 48}, -pi / 2 + i * 2 * pi / 5, {0, 44, 20, {{0, 0x7a0630}, {.35, 0xf0246a}, {1, 0xffa0c0}}});
    figure.add(matter::wax, strand("50,48 58,38 70,30", 5, 3), 0xfff0d0);
    for (const Point at : {Point{72, 27}, {66, 28}, {72, 34}, {62, 32}, {66, 38}}) figure.add(matter::pearl, disc(at, 2.8), 0xffd02c);
}

Layer creaturePicture(Creature creature, double pixelsPerUnit) {
    // The sheet reaches 2 units beyond the square on each side, which leaves room for the outline.
    // At 1.5 pixels per unit it is 156 pixels wide.
    Layer sheet(Area{-2, -2, 104, 104}, pixelsPerUnit);
    Figure figure(sheet);
    // Set before the creature adds its parts; the outline waits until they are all there, as it
    // goes round the whole.
    figure.contact = {1.4, .5, {.8, 1.4}};
    creature(figure);
    figure.outline({0x24100c, .95}, 1.5);
    figure.canvas.put(sheet);
    return sheet;
}

// Scales the 100-unit square to size and centres it on middle: a size of 50 means half scale and a
// shift of 25. The sheet's margin falls outside that size.
void stamp(cairo_t* c, const Layer& creature, Point middle, double size) {
    placed([&](cairo_t* c) { creature.put(c); }, middle - Point{size, size} * .5, size / 100)(c);
}

}  // namespace art::dice

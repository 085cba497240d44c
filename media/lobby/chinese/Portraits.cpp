/*
 * Paints eight animal heads, and a gold ring to frame them, as drawings that fit any size asked
 * for. Each animal is a function that lays shapes on a `Figure` from back to front, so the order
 * of its lines decides what covers what. `animalPortrait` picks such a function and a background
 * hue by index, outlines the finished figure and sets it on a coloured disc. The helpers for eyes,
 * snout and whiskers assume a face that is symmetrical about `axis`.
 */
#include "media/lobby/chinese/Portraits.h"

#include "media/parts/Eyes.h"
#include "media/parts/Wings.h"

namespace art {

// The animals in the portraits, each on 116 x 116 units. The crane is seen from the side; the others look ahead.
namespace sitter {

constexpr Size field{116, 116};
// The middle of the 116 units. A shape given to `addPair` or `markPair` is described by the left
// one of the two.
constexpr double axis = 58;
constexpr Colour ink = 0x241420;

// Draws the given eye and its mirror image: a left eye at x = 42 puts the other at 2 * 58 - 42 =
// 74. The darker tone is the same colour times .4, so a caller passes one colour.
void eyes(Figure& p, Point left, double radius, Colour iris, double slit = 1) {
    for (const double x : {left.x, 2 * axis - left.x})
        roundEye(p, {.centre = {x, left.y}, .radius = radius, .bright = iris, .dark = iris * .4, .lid = ink, .pupil = .58,
                     .slit = slit, .rimWidth = 1.1});
}

// The top of the oval is at 122 - 36 = 86, and its lower part lies below the field. Callers paint
// it first, so that the head covers its upper edge.
void shoulders(Figure& p, Colour colour) { p.add(matter::fur, oval({axis, 122}, 40, 36), colour); }

// The mouth line starts at `y`, and the nose, painted afterwards, covers its upper end. For the
// fox, with y = 85 and size 5, the nose reaches from 82.5 to 88.5 and the line parts at 91.5, so a
// short stroke stays visible between them.
void snout(Figure& p, double y, double size, Colour nose) {
    p.markPair(drawn(curve({{axis, y}, {axis, y + size * 1.3, corner}, {axis - size * .9, y + size * 1.9}, {axis - size * 1.8, y + size * 1.2}}), ink, 1.5));
    p.add(matter::lacquered, blob({{axis - size, y - size * .5}, {axis + size, y - size * .5}, {axis, y + size * .7}}), nose);
}

void whiskers(Figure& p, double y, Colour colour) {
    for (const double tilt : {-5., 1., 7.}) p.markPair(drawn(curve({{42, y + tilt * .3}, {28, y + tilt * .6 - 1}, {14, y + tilt}}), colour, .9));
}

void fox(Figure& p) {
    shoulders(p, 0xe8701c);
    p.addPair(matter::fur, blob("24,12 | 42,22 52,40 | 24,52 | 20,32"), down(12, 44, {0x3a1c14, 0xf07c20, 0xf07c20}));
    p.addPair(matter::fur, blob("27,22 | 42,38 | 28,44 |"), 0xffe8d8);
    p.add(matter::fur, blob("58,30 84,38 94,56 104,70 | 80,86 58,98 36,86 12,70 | 22,56 32,38"), down(30, 90, {0xff9a34, 0xe8641a}));
    p.addPair(matter::fur, blob("13,70 | 34,64 50,74 58,88 | 58,98 | 36,87"), 0xfff6ec);
    eyes(p, {42, 58}, 6.4, 0xffc030);
    snout(p, 85, 5, ink);
}

void owl(Figure& p) {
    p.add(matter::feather, oval({axis, 116}, 44, 40), 0x9a6434,
          plumage({14, 84}, {104, 120}, 11, 8, [](Point) { return Colour(0xd8a868); }));
    p.addPair(matter::feather, leaf({42, 42}, {20, 14}, 9, -3), 0x6a4020);
    p.add(matter::feather, oval({axis, 58}, 41, 35), down(24, 92, {0xa8703c, 0x7a4a24}));
    p.addPair(matter::feather, disc({41, 58}, 19), around({41, 58}, 19, {0xc89858, 0xfff0d0}));
    eyes(p, {42, 58}, 11.5, 0xffb020);
    // The brows come after the eyes, because they lie over the upper rims.
    p.addPair(matter::feather, leaf({58, 52}, {24, 35}, 3.6, 4), 0x5a3418);
    p.add(matter::horn, leaf({axis, 58}, {axis, 82}, 6), 0xffb83a);
}

void panda(Figure& p) {
    shoulders(p, 0x2c2834);
    p.addPair(matter::fur, disc({28, 30}, 14), 0x2c2834);
    p.add(matter::fur, blob("58,24 86,34 98,64 86,90 58,98 30,90 18,64 30,34"), down(24, 98, {0xffffff, 0xffffff, 0xe8e4e8}));
    p.addPair(matter::fur, oval({40, 60}, 10.5, 14.5, .55), 0x2c2834);
    eyes(p, {42, 58}, 5.2, 0xc88a4a);
    snout(p, 75, 6, ink);
}

void tiger(Figure& p) {
    shoulders(p, 0xf08a1c);
    p.addPair(matter::fur, disc({28, 30}, 13), around({28, 31}, 13, {0xfff0e0, 0xfff0e0, 0xf08a1c, 0x3a1c14}));
    p.addPair(matter::fur, blob("30,56 12,72 | 20,76 | 16,86 | 44,96 50,70"), 0xfff6ec);
    p.add(matter::fur, blob("58,24 85,33 96,62 84,88 58,98 32,88 20,62 31,33"), down(24, 98, {0xffa82c, 0xf0801a}));
    // The start moves inwards from x = 20 to 21.5 and 23, since the head narrows towards the chin.
    for (const double y : {54., 64., 74.}) p.markPair(painted(leaf({20 + (y - 54) * .15, y - 3}, {35, y + 2}, 2.4), ink));
    // Three bars, the middle one shortest, and the upright stroke below them form the Chinese
    // character for king on the forehead.
    for (const auto& [y, half] : {std::pair{32., 10.}, {39., 8.}, {46., 11.}}) p.mark(leaf({axis - half, y}, {axis + half, y}, 1.9), ink);
    p.mark(wire({{axis, 32}, {axis, 46}}, 2.6), ink);
    p.addPair(matter::fur, oval({49, 81}, 12, 11), 0xfff6ec);
    eyes(p, {43, 58}, 6.4, 0xb8e040);
    snout(p, 74, 6, 0xe8607a);
}

void cat(Figure& p) {
    shoulders(p, 0x8a94b0);
    p.add(matter::silk, strand("32,96 58,104 84,96", 7, 7), 0xe0243a);
    p.addPair(matter::fur, blob("24,16 | 40,22 52,36 | 22,54 | 20,34"), 0x8a94b0);
    p.addPair(matter::fur, blob("27,24 | 42,36 | 27,44 |"), 0xffb0c0);
    p.add(matter::fur, blob("58,30 84,38 97,66 84,89 58,96 32,89 19,66 32,38"), down(30, 96, {0x9aa4c0, 0xb8c0d8, 0xf0f0f8}));
    for (const double x : {50., 58., 66.}) p.mark(leaf({x, 31}, {lerp(x, axis, .3), 49}, 2.2), 0x565e7c);
    eyes(p, {41, 62}, 8.4, 0x58e878, .5);
    snout(p, 75, 4, 0xf07890);
    whiskers(p, 78, white);
    p.add(matter::cast(metal::gold), disc({axis, 106}, 6));
}

void crane(Figure& p) {
    p.add(matter::feather, oval({40, 122}, 44, 26), white);
    // The neck runs from y = 46 to 112. It stays dark down to about 87 (.62 of the way) and is
    // white from about 99 (.8).
    p.add(matter::feather, strand("46,46 34,68 44,92 42,112", 22, 26), down(46, 112, {{0, 0x2c2834}, {.62, 0x2c2834}, {.8, white}}));
    p.add(matter::horn, blob("64,38 | 88,48 108,62 | 84,57 62,54 |"), along({64, 0}, {108, 0}, {0xe8c060, 0x8a8450}));
    p.mark(drawn(curve("66,47 86,52 106,61"), {0x3a2c14, .8}, 1));
    p.add(matter::feather, blob("30,44 38,27 56,26 69,40 | 66,56 | 46,60"), along({42, 30}, {64, 58}, {{0, white}, {.55, white}, {.7, 0x2c2834}}));
    p.add(matter::silk, oval({52, 28}, 13, 6.4, .3), 0xf0202c);
    // Calls `roundEye` directly, since `eyes` would add a second eye and this head is seen from
    // the side.
    roundEye(p, {.centre = {53, 42}, .radius = 4.8, .bright = 0xffc030, .dark = 0x7a4a10, .lid = ink, .pupil = .6});
}

void monkey(Figure& p) {
    shoulders(p, 0xa8601c);
    p.addPair(matter::skin, disc({19, 60}, 12), around({19, 60}, 12, {0xe88a74, 0xffc8a0, 0xa8601c}));
    p.add(matter::fur, together({oval({axis, 58}, 37, 37), leaf({54, 30}, {66, 10}, 6, -3)}), down(14, 96, {0xd88a30, 0xa05818}));
    // The two discs overlap between x = 56 and 60 and run into the muzzle. As one shape they share
    // a single shading from 40 to 94, without seams.
    p.add(matter::skin, together({disc({45, 55}, 15), disc({71, 55}, 15), oval({axis, 76}, 25, 18)}), down(40, 94, {0xffb8a0, 0xffdcb8}));
    p.add(matter::cast(metal::gold), wire("26,40 42,33 58,32 74,33 90,40", 4.6));
    eyes(p, {46, 57}, 6.2, 0xc8782c);
    p.markPair(painted(oval({55, 71}, 1.5, 2), ink));
    p.mark(blob("44,78 | 58,80 72,78 | 58,89"), 0x8a1c2c);
}

void rabbit(Figure& p) {
    shoulders(p, 0xf4f0f4);
    p.addPair(matter::fur, oval({42, 28}, 11, 27, -.2), white);
    p.addPair(matter::skin, oval({42, 29}, 5, 19, -.2), 0xffa8bc);
    p.add(matter::fur, blob("58,42 80,50 92,76 80,96 58,101 36,96 24,76 36,50"), down(42, 101, {0xffffff, 0xffffff, 0xece4ec}));
    for (const double x : {34., 82.}) p.smudge(disc({x, 83}, 6), {0xff8aa8, .6}, 3);
    eyes(p, {43, 70}, 6.6, 0xf04860);
    // The teeth come before the snout, so that the mouth line crosses their upper edge.
    p.add(matter::porcelain, plate(54, 87, 8, 8, 2), white);
    snout(p, 81, 3.6, 0xf07890);
    whiskers(p, 84, {0x8a8098, .8});
}

}  // namespace sitter

// `index` must be from 0 to 7, as nothing checks it. The order of `sitters` decides which portrait
// belongs to which picture, because the gallery numbers its portraits by counting; a new animal
// goes at the end.
void animalPortrait(cairo_t* c, int index, Size size) {
    using namespace sitter;
    static constexpr std::pair<void (*)(Figure&), Hue> sitters[] = {{fox, hue::teal},   {owl, hue::violet}, {panda, hue::green},
                                                                    {tiger, hue::red},  {cat, hue::amber},  {crane, hue::blue},
                                                                    {monkey, hue::teal}, {rabbit, hue::pink}};
    const auto [draw, hue] = sitters[index];
    const Drawing animal = [draw = draw](cairo_t* c) {
        Figure p(c, sitter::field);
        p.contact.strength = .35;
        draw(p);
        p.outline(alpha(ink, .9), 1);
        place(c, p.canvas, 2);
    };
    // The animal is passed as the inside of the disc. At y = 110 the shoulders are about 75 units
    // wide and the disc about 51, so drawn on their own they would break the round edge.
    fit(c, sitter::field, size,
        painted(disc({axis, axis}, axis), around({axis, 44}, 76, {{0, hue.light}, {.6, hue.body}, {1, hue.deep}}), animal));
}

void portraitRing(cairo_t* c, Size size) {
    fit(c, {140, 140}, size, [](cairo_t* c) {
        Figure p(c, Size{140, 140});
        p.add(matter::cast(metal::gold), ring({70, 70}, 65, 56.5));
        // The stars sit on the diagonals, at radius 61, which is about the middle of the band from
        // 56.5 to 65.
        for (int i = 0; i < 4; ++i) p.add(matter::chased(metal::gold, 3), star(Point{70, 70} + dial(pi / 4 + i * pi / 2, 61), 4, 8, 4.4));
        p.outline({0x2a0f02, .9}, .8);
        place(c, p.canvas, 1.6);
    });
}

}  // namespace art

// What the sheriff wears.
#include "media/paint/Text.h"
#include "media/parts/Fittings.h"
#include "media/parts/Gems.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_fravoskel/Symbols.h"

namespace art::slot_fravoskel {

void revolver(Figure& figure, double) {
    const auto put = [](const Shape& shape) { return moved(turned(shape, {0, 0}, .3), {66, 46}); };
    const Matter steel = matter::forged(metal::silver, 3);
    figure.add(matter::hide, wire("12,86 44,100 100,96 140,72", 19), 0x7a3414, drawn(curve("12,86 44,100 100,96 140,72"), 0x3c1808, 4));
    for (const Point at : Line("18,88 27,93 36,97 45,99 54,100")) figure.add(matter::cast(metal::gold), wire({at + Point{1, -9}, at + Point{-1, 7}}, 6));
    figure.add(matter::cast(metal::silver), put(ring({-8, 14}, 14, 10.5)));
    figure.add(steel, put(together({strand("-9,6 -10,13 -6,19", 5, 2), strand("-22,-14 -28,-25 -37,-27", 9, 4)})));
    figure.add(steel, put(blob("-34,-12 | -20,-21 | 22,-21 | 22,9 | -24,9 | -38,2")));
    figure.add(matter::pearl, put(blob("-33,-10 | -23,6 | -30,20 -28,41 | -55,42 | -54,14 -46,-3")), down(20, 80, {0xfffcf0, 0xe8d0a0}));
    figure.add(matter::cast(metal::gold), put(star({-41, 20}, 5, 7, 3)));
    figure.add(matter::forged(metal::steel, 5), put(plate(-16, -17, 30, 23, 4)));
    figure.mark(put(together({wire("-6,-11 12,-11", 2.6), wire("-6,-5 12,-5", 2.6), wire("-6,1 12,1", 2.6)})), 0x18202c);
    const Shape holster = put(blob("17,-26 | 50,-22 76,-17 82,-6 74,4 46,12 30,28 12,26 | 20,2"));
    figure.add(matter::hide, holster, down(24, 84, {0xf09848, 0xb8501c}), drawn(scaled(holster, {104, 56}, .84, .78), 0xffe8b0, 1.5));
    cabochon(figure, {102, 55}, 8, 8, 0x28d8c8, metal::silver);
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 118});
    figure.outline({0x200c04, .95});
    figure.halo({75, 60}, 70, {{0, {0xc080ff, .8}}, {1, {0xc080ff, 0}}});
}

void sheriffsStar(Figure& figure, Point centre, double radius) {
    figure.add(matter::chased(metal::gold, radius * .3), star(centre, 5, radius, radius * .5));
    for (int i = 0; i < 5; i++) figure.add(matter::cast(metal::gold), disc(centre + dial(i * fullTurn / 5, radius * .94), radius * .12));
    figure.add(matter::forged(metal::silver, radius * .05), disc(centre, radius * .38));
    figure.add(matter::enamel, disc(centre, radius * .3), 0x1868d8);
    figure.add(matter::chased(metal::silver, radius * .08), star(centre, 5, radius * .26, radius * .11));
}

void badge(Figure& figure, double) {
    ring(figure, {75, 63}, 42, 8, metal::silver);
    sheriffsStar(figure, {75, 63}, 56);
    nameplate(figure, "WILD", wildGreen, metal::gold, {75, 119});
    figure.outline({0x281404, .95});
    figure.halo({75, 60}, 70, {{0, {0xfff0a0, .9}}, {1, {0xfff0a0, 0}}});
}

void sheriffsHat(Figure& figure, Point brim, double size) {
    const auto put = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, size, size), {0, 0}, -.12), brim); };
    const Paint felt = down(brim.y - 66 * size, brim.y + 26 * size, {0xfffaec, 0xecd4a8, 0xc8a070});
    figure.add(matter::cloth, put(blob("-66,-24 -40,-12 0,-14 40,-12 66,-24 58,4 0,18 -58,4")), 0xa88050);
    figure.add(matter::cloth, put(blob("-36,4 | -33,-34 -22,-62 0,-55 22,-62 33,-34 36,4 | 0,12")), felt, [&](cairo_t* c) {
        painted(put(together({leaf({-14, -52}, {-19, -22}, 5), leaf({14, -52}, {19, -22}, 5)})), {0x8a6030, .3})(c);
        drawn(put(curve("-38,-12 0,-4 38,-12")), 0xb01c1c, 12 * size)(c);
    });
    for (const double x : {-22., 0., 22.}) figure.add(matter::cast(metal::silver), put(star({x, -4 - std::abs(x) * .14}, 5, 6, 3)));
    figure.add(matter::cloth, put(blob("-67,-25 | -50,-2 0,7 50,-2 67,-25 | 66,4 36,24 0,29 -36,24 -66,4")), felt);
}

void hat(Figure& figure, double) {
    figure.add(matter::cloth, together({wire("50,100 66,118 78,122 90,114 102,96", 2.6), wire("78,122 72,131", 3), wire("78,122 86,131", 3)}), 0xd8402c);
    sheriffsHat(figure, {75, 76}, 1.02);
    figure.outline({0x301804, .95});
}

void brassSeven(Figure& figure, double) {
    const Shape seven = blob("26,10 | 46,14 84,14 126,9 | 126,30 | 100,60 90,92 92,124 | 46,124 | 54,86 74,58 92,40 | 48,40 | 42,54 | 26,54 |");
    figure.add(matter::lacquer(2), moved(seven, {4, 4}), 0x3c1808);
    figure.add(matter::forged(metal::brass, 5), seven);
    figure.add(matter::enamel, blob("33,18 | 48,21 84,21 119,17 | 119,28 | 94,57 83,90 84,117 | 54,117 | 61,88 80,62 108,33 | 43,33 | 38,47 | 33,47 |"), down(16, 118, {0xff6848, 0xd81424, 0x8a0818}));
    for (const Point at : Line("42,26 62,27 82,27 106,26 92,52 77,78 70,106")) rivet(figure, at, 3.4, metal::gold);
    figure.outline({0x280c04, .95});
}

}  // namespace art::slot_fravoskel

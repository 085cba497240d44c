// What the sheriff wears.
#include "media/paint/Text.h"
#include "media/parts/Fittings.h"
#include "media/parts/Gems.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_fravoskel/Symbols.h"

namespace art::slot_fravoskel {

// Drawn from its holster: nothing but the gun, from corner to corner.
void revolver(Figure& figure, double) {
    const auto put = [](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, 1.06, 1.06), {0, 0}, -.2), {70, 58}); };
    const Matter steel = matter::forged(metal::silver, 4);
    figure.add(matter::lacquer(5), put(blob("-34,-6 | -12,4 | -16,24 -16,44 -22,58 | -54,56 | -50,30 -44,8")), down(50, 116, {0xf08838, 0xa83c14, 0x5c1808}),
               drawn(put(together({curve("-38,14 -26,44"), curve("-28,12 -40,40")})), {0x3c0c04, .5}, 1.8));
    figure.add(matter::forged(metal::gold, 2), put(star({-32, 30}, 5, 9, 4)));
    figure.add(matter::cast(metal::silver), put(ring({2, 18}, 16, 11.5)));
    figure.add(steel, put(together({strand("1,8 0,17 5,24", 6, 3), strand("-27,-18 -36,-30 -47,-31", 10, 5)})));
    figure.add(steel, put(blob("72,-24 | 72,-8 | 26,-4 | 24,10 | -14,12 | -36,6 | -34,-12 -22,-25 |")));
    figure.add(matter::forged(metal::silver, 3), put(together({plate(22, -25, 56, 13, 2), plate(26, -13, 44, 8, 3), facet("70,-24 77,-33 78,-24")})));
    figure.add(matter::forged(metal::steel, 7), put(plate(-10, -21, 35, 29, 7)));
    figure.mark(put(together({wire("-4,-14 18,-14", 4), wire("-4,-6 18,-6", 4), wire("-4,2 18,2", 4)})), 0x141c2c);
    figure.mark(put(oval({77, -18}, 1.8, 5)), 0x0c1018);
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 118});
    figure.outline({0x200c04, .95});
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

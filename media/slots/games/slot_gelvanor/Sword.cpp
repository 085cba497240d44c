/*
 * Paints a tilted sword with a sash, and a glint that runs up its blade. Blade and hilt are laid
 * out upright and sent through laid, while the sash is placed in final units from the knot so that
 * it hangs down instead of tilting. The sash is drawn first and the hilt later, which hides the
 * knot behind the grip. The glint is added after the outline and lies over everything.
 */
#include "media/parts/Cloth.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_gelvanor/Palette.h"
#include "media/slots/games/slot_gelvanor/Symbols.h"

namespace art::slot_gelvanor {

static const Point swordMiddle{75, 67};
static const double slant = .86;

// The sword is laid out upright, with its point up, and then tilted.
static const double size = 1.1;
// Scaling and turning share one centre, so their order does not matter. The blade's tip at (75,
// -16) is 83 above the middle, becomes 91.3, and lands near (144, 7) at the top right.
static Shape laid(const Shape& shape) { return turned(scaled(shape, swordMiddle, size, size), swordMiddle, slant); }
// Must stay in step with the form for shapes, or the gems would leave their settings. It moves
// only a centre: radii passed to bead and cabochon are not multiplied by size.
static Point laid(double x, double y) {
    return polar(swordMiddle, angleOf(swordMiddle, {x, y}) + slant, distance(swordMiddle, {x, y}) * size);
}

static void blade(Figure& figure) {
    Shape outline = blob("75,-16 | 86,4 93,26 87,52 83,74 88,92 | 62,92 | 67,74 63,52 57,26 64,4");
    figure.add({.relief = Relief::chiselled, .edge = 20, .depth = .62, .soft = .4, .metal = &metal::gold, .tint = 0},
               laid(outline));
    Shape rib = blob("75,-4 | 78,24 77.4,90 72.6,90 72,24");
    figure.add(matter::cast(metal::oldBronze), laid(rib));
    // Engraved waves beside the rib.
    for (int i = 0; i < 6; i++)
        for (double x : {66., 84.}) figure.mark(drawn(laid(oval({x, 22 + i * 9.}, 2.2, 2.8)), {0x6a2c08, .5}, .9));
}

static void hilt(Figure& figure) {
    Shape guard = blob("50,92 60,87 75,90 90,87 100,92 98,100 86,99 75,103 64,99 52,100");
    // The grip runs from 98 to 128 and goes in first, so that the guard and the pommel cover its
    // raw ends.
    figure.add(matter::horn, laid(strand("75,98 75,112 75,128", 14, 11)), 0xfff0d0,
               drawn(laid(rungs("75,98 75,112 75,128", 14, 11, 6, .1)), {0xb87a40, .8}, 1.3));
    figure.add(matter::cast(metal::oldBronze), laid(guard));
    figure.add(matter::cast(metal::oldBronze), laid(blob("61,127 75,123 89,127 93,137 84,146 75,149 66,146 57,137")));
    for (double x : {-17., 17.}) bead(figure, laid(75 + x, 94.6), 3, azure);
    cabochon(figure, laid(75, 95), 4.6, 4.6, 0xf04a30, metal::gold);
    cabochon(figure, laid(75, 137), 6, 6, azure, metal::gold);
}

static void glintAlong(Figure& figure, double phase) {
    // At rest, and at both ends of the run, there is no glint at all.
    if (phase <= 0 || phase >= 1) return;
    // Runs from the guard at 92 to the tip at -16 in upright units; a phase of .5 gives 38.
    Point at = laid(75, lerp(92, -16, phase));
    figure.shine(at, 24, {0xffffff, .9});
    figure.mark(star(at, 4, 15 * pulse(phase), 2.4), white);
}

void sword(Figure& figure, double phase) {
    figure.view({-1, 5}, 150);
    figure.light = seaLight();
    // A sash of sea blue hangs from the grip.
    const Point knot = laid(75, 112);
    const double sway = 3 * swing(phase, 2);
    ribbon(figure,
           {knot, {knot.x + 16, knot.y + 13}, {knot.x + 34 + sway, knot.y + 8}, {knot.x + 52 + sway, knot.y + 17}}, 10,
           azure);
    // This tail takes sway with the opposite sign, so the two ends part and meet. The points
    // nearest the knot do not move.
    ribbon(figure,
           {knot, {knot.x + 10, knot.y + 18}, {knot.x + 28 - sway, knot.y + 21}, {knot.x + 38 - sway, knot.y + 30}}, 9,
           mix(azure, deepSea, .4));
    blade(figure);
    hilt(figure);
    figure.outline({0x1c0c10, .95}, 1.1);
    glintAlong(figure, phase);
}

}  // namespace art::slot_gelvanor

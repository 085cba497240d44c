/*
 * Draws tiled roofs, paper lamps and blooming boughs as flat layers, each later one covering those
 * before. Roofs and lamps are built from fixed proportions of the given size. The bough places its
 * twigs and flowers by chance, but from a seed taken from its start, so it looks the same at each
 * drawing.
 */
#include "media/parts/Eaves.h"

#include "media/paint/Noise.h"
#include "media/parts/Plants.h"

namespace art {

void tiledRoof(Figure& figure, Point eaves, double half, double height, Colour tiles) {
    // x counts in half widths from the middle, y in heights upwards from the eaves.
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(eaves + Point{x * half, -y * height}, sharp); };
    figure.add(matter::lacquer(2), blob({at(-.6, 1, true), at(.6, 1, true), at(.76, .5), at(1, .26, true), at(.8, 0), at(0, -.02),
                                         at(-.8, 0), at(-1, .26, true), at(-.76, .5)}),
               down(eaves.y - height, eaves.y, {{0, tiles * 1.4}, {1, tiles * .8}}), [&](cairo_t* c) {
                   // Grooves are 8 units apart at the eaves whatever the width: for a half width
                   // of 160 the step is .05. They close up to .68 of that at the ridge. The half
                   // width must be positive, or x would never reach 1.
                   for (double x = -.9; x < 1; x += 8 / half) drawn(curve({at(x * .68, 1), at(x * .8, .45), at(x, -.1)}), alpha(tiles * .35, .8), 1.6)(c);
               });
    figure.add(matter::lacquered, wire({at(-.68, 1.16), at(-.54, 1), at(.54, 1), at(.68, 1.16)}, height * .17), tiles * .8);
}

void paperLamp(Figure& figure, Point middle, double r, Colour paper, bool lit) {
    // The paper covers the middle of this dark plate, and only .2 r shows above and below as caps.
    figure.add(matter::lacquer(1), plate(middle.x - r * .45, middle.y - r * 1.4, r * .9, r * 2.8, 1.5), 0x30181c);
    figure.add(matter::petal, oval(middle, r, r * 1.2), around(middle, r * 1.2, {{0, mix(paper, 0xfff4b0, lit ? .95 : .3)}, {1, paper}}),
               drawn(rungs({middle - Point{0, r * 1.2}, middle + Point{0, r * 1.2}}, r * 2, r * 2, 6, .12), alpha(paper * .5, .5), r * .06));
    if (lit) figure.halo(middle, r * 3, {{0, {0xffc060, .8}}, {1, {0xffa040, 0}}});
}

// Twigs with buds and a first leaf, and clusters of blossoms between them. The rear blossoms are small and dark, the
// front ones open.
void bloomingBough(Figure& figure, const Line& bough, double thickness, double bloom, Colour petals) {
    figure.add(matter::wood, strand(bough, thickness, thickness * .3), 0x5a3028);
    // The bough needs at least one point. Adding or removing a draw below changes those that
    // follow, and so the look of existing boughs.
    SeededRandom random(int(bough.front().x));
    const Line knots = placesAlong(bough, bloom * 2.4);
    // The colour at the blossoms' hearts; petals pale towards their tips.
    const Colour deep = saturated(petals, 1.9) * .92;
    for (const Point knot : knots) {
        // Knots passed over here get no twig, but still their flowers in the second loop.
        if (random.between(0, 1) < .35) continue;
        const double angle = random.between(0, 2 * pi);
        const Point tip = polar(knot, angle, bloom * random.between(1.5, 2.8)), bend = between(knot, tip, .5) + Point{0, bloom * .25};
        figure.add(matter::wood, strand({knot, bend, tip}, thickness * .26, bloom * .12), 0x6c3c30);
        greenLeaf(figure, bend, polar(bend, angle + random.between(.6, 1.2), bloom * random.between(.8, 1.3)), bloom * .24, {0x5c3c1c, 0xb8d860}, 2);
        for (const double aside : {-.5, .4}) figure.add(matter::petal, leaf(tip, polar(tip, angle + aside, bloom * .72), bloom * .24), deep);
    }
    for (const Point knot : knots) {
        // The cast drops the fraction, so a draw of 4.9 gives 4 flowers.
        const int flowers = int(random.between(1, 5));
        for (int i = 0; i < flowers; i++) {
            // With 4 flowers this is .25, .5, .75 and 1. Size and colour grow with it, and the
            // last flower, drawn on top, has the full colour; a single one does too.
            const double near = (i + 1.) / flowers;
            const Point at = polar(knot, random.between(0, 2 * pi), bloom * random.between(.2, 1.1));
            blossom(figure, at, bloom * lerp(.55, random.between(.85, 1.2), near), mix(deep * .8, deep, near), 5, random.between(0, 1.2));
        }
    }
}

}  // namespace art

/*
 * Draws a perfume bottle with a squeeze bulb, whose spray drifts off to the right. The phase
 * becomes a squeeze for the bulb and also drives the mist directly. Bulb and tube come first, then
 * the bottle, then the metal head that overlaps its neck. The mist follows the outline call, so
 * its droplets get no contour.
 */
#include "media/parts/Motion.h"
#include "media/slots/games/slot_lissoma/Palette.h"
#include "media/slots/games/slot_lissoma/Symbols.h"

namespace art::slot_lissoma {

static const Colour amber = 0xffa02c, bulbPink = 0xff6a9c;

// A bottle that is cut like a jewel, half full of amber scent.
static void bottle(Figure& figure) {
    const Line outline = "64,56 108,56 130,74 130,100 110,124 62,124 42,100 42,74";
    cutGem(figure, outline, amber, .6);
    const Point middle{86, 90};
    figure.mark([&](cairo_t* c) {
        // The band of clear glass runs from x 36 to 136, wider than the bottle's 42 to 130, so it
        // is clipped to the outline. Save and restore keep the clip away from later drawings.
        cairo_save(c);
        facet(outline)(c);
        cairo_clip(c);
        // Clear glass above the surface of the scent.
        painted(blob("36,50 136,50 136,72 110,75 86,72 60,75 36,72"), {0xfff4ea, .62})(c);
        drawn(curve("40,73 60,75.5 86,72.5 110,75.5 132,73"), {0xffffff, .9}, 1.4)(c);
        cairo_restore(c);
    });
    figure.shine({104, 108}, 26, {0xffe090, .7});
    figure.mark(drawn(facet("66,59 106,59 127,75 127,99 108,121 64,121 45,99 45,75"), {0xfff0d8, .55}, 1));
    goldHeart(figure, {middle.x, middle.y + 2}, 15, crimson);
}

static void sprayHead(Figure& figure) {
    // The lower plate starts 3 further left and is 6 wider: 66 to 106, then 63 to 109. Both stay
    // centred on x 86.
    for (double y : {44., 50.})
        figure.add(matter::forged(metal::roseGold, 2.4), plate(66 - (y - 44) * .5, y, 40 + (y - 44), 8, 3));
    figure.add(matter::forged(metal::roseGold, 4), blob("74,46 72,30 78,20 94,20 100,30 98,46"));
    figure.add(matter::forged(metal::roseGold, 2), plate(98, 26, 11, 7, 2.5));
    bead(figure, {86, 15}, 6.4, crimson);
}

static void bulb(Figure& figure, double squeeze) {
    figure.add(matter::cloth, strand("76,31 58,21 40,22 28,36", 5, 5), mix(bulbPink, plum, .35),
               drawn(rungs("76,31 58,21 40,22 28,36", 5, 5, 22, .3), {0xffd8e8, .5}, .8));
    const Point at{25, 55};
    // A squeeze of 1 narrows the half width from 18 to 14.4 and stretches the half height from 21
    // to 22.68. Cap, knob and tassel are placed from h, so they stay at the bulb's ends.
    const double w = 18 * (1 - .2 * squeeze), h = 21 * (1 + .08 * squeeze);
    Drawing net = [&](cairo_t* c) {
        for (int i = -4; i <= 4; i++)
            for (int side : {-1, 1})
                drawn(curve({{at.x + i * 7 - side * 14., at.y - h},
                             {at.x + i * 7. + side * 2, at.y},
                             {at.x + i * 7 + side * 14., at.y + h}}),
                      {0xffe0ec, .75}, .9)(c);
    };
    figure.add(matter::silk, oval(at, w, h),
               around({at.x - 5, at.y - 6}, 28, {{0, 0xffb0cc}, {.6, bulbPink}, {1, 0xa01c58}}), net);
    figure.add(matter::forged(metal::roseGold, 2), plate(at.x - 6, at.y - h - 3, 12, 6, 2));
    figure.add(matter::cast(metal::roseGold), disc({at.x, at.y + h + 2}, 4));
    for (int i = -3; i <= 3; i++)
        figure.add(
            matter::silk,
            strand({{at.x, at.y + h + 4}, {at.x + i * 1.6, at.y + h + 14}, {at.x + i * 2.4, at.y + h + 26}}, 2.6, 2),
            i & 1 ? 0xffc8dc : bulbPink);
}

static void mist(Figure& figure, double phase) {
    // At either end of the phase the bottle is at rest and shows no mist.
    if (phase <= 0 || phase >= 1) return;
    for (int i = 0; i < 14; i++) {
        // Droplets start 1/14 of a trip apart and make two trips per phase. Each fades to nothing
        // as t nears 1, which hides its jump back to the nozzle.
        double t = std::fmod(phase * 2 + i / 14., 1), spread = std::sin(i * 2.4) * 12 * t;
        figure.mark(disc({111 + 34 * t, 29 + spread}, 1.4 + 3 * t), {0xffe8f4, .8 * (1 - t)});
    }
}

void perfume(Figure& figure, double phase) {
    figure.view({0, 5}, 137);
    figure.light = candleLight();
    bulb(figure, pulse(phase, 2));
    bottle(figure);
    sprayHead(figure);
    figure.outline({0x2e0a10, .95}, 1.1);
    mist(figure, phase);
}

}  // namespace art::slot_lissoma

/*
 * Draws a scent bottle whose pink bulb is squeezed while droplets drift from its nozzle. One phase
 * drives both the bulb and the spray. The parts go from back to front into one Figure, so the bulb
 * must come first: the metal head then hides the end of its tube. The contour follows the solid
 * parts and the spray comes after it, so the droplets carry no dark edge.
 */
#include "media/parts/Fittings.h"
#include "media/parts/Motion.h"
#include "media/slots/lissoma/Palette.h"
#include "media/slots/lissoma/Symbols.h"

namespace art::lissoma {

static const C amber = hex(0xffa02c), bulbPink = hex(0xff6a9c);
static const C white = hex(0xffffff);

// Cut like a jewel, half full of amber scent.
static void bottle(Figure& figure) {
    const std::vector<P> outline{{64, 56}, {108, 56}, {130, 74}, {130, 100}, {110, 124}, {62, 124}, {42, 100}, {42, 74}};
    cutGem(figure, outline, amber, .6);
    const P middle{86, 90};
    figure.flat([&](cairo_t* c) {
        // The pale glass shape runs from x 36 to 136, wider than the bottle's 42 to 130, so it is
        // clipped to the outline. A cairo clip can only shrink, hence the save here and the
        // restore below.
        cairo_save(c);
        facet(outline)(c);
        cairo_clip(c);
        // Clear glass above the surface of the scent.
        painted(blob({{36, 50}, {136, 50}, {136, 72}, {110, 75}, {86, 72}, {60, 75}, {36, 72}}), plain(hex(0xfff4ea, .62)))(c);
        drawn(curve({{40, 73}, {60, 75.5}, {86, 72.5}, {110, 75.5}, {132, 73}}), hex(0xffffff, .9), 1.4)(c);
        cairo_restore(c);
    });
    shine(figure, {104, 108}, 26, hex(0xffe090, .7));
    figure.flat(
        drawn(facet({{66, 59}, {106, 59}, {127, 75}, {127, 99}, {108, 121}, {64, 121}, {45, 99}, {45, 75}}), hex(0xfff0d8, .55), 1));
    goldHeart(figure, {middle.x, middle.y + 2}, 15, crimson);
}

static void sprayHead(Figure& figure) {
    // Both collars centre on x 86, the middle of the bottle: the upper is 40 wide from 66, the
    // lower 46 wide from 63.
    for (double y : {44., 50.})
        figure.part(matter::metal(ROSE_GOLD, 2.4), painted(plate(66 - (y - 44) * .5, y, 40 + (y - 44), 8, 3), plain(white)));
    figure.part(matter::metal(ROSE_GOLD, 4), painted(blob({{74, 46}, {72, 30}, {78, 20}, {94, 20}, {100, 30}, {98, 46}}), plain(white)));
    figure.part(matter::metal(ROSE_GOLD, 2), painted(plate(98, 26, 11, 7, 2.5), plain(white)));
    bead(figure, {86, 15}, 6.4, crimson);
}

static void bulb(Figure& figure, double squeeze) {
    figure.part(matter::cloth(),
        painted(strand({{76, 31}, {58, 21}, {40, 22}, {28, 36}}, 5, 5), plain(mix(bulbPink, plum, .35)),
            drawn(rungs({{76, 31}, {58, 21}, {40, 22}, {28, 36}}, 5, 5, 22, .3), hex(0xffd8e8, .5), .8)));
    const P at{25, 55};
    // At squeeze 1 the bulb measures 14.4 by 22.7 instead of 18 by 21. The net, the collar and the
    // tassel take their places from h, so they follow.
    const double w = 18 * (1 - .2 * squeeze), h = 21 * (1 + .08 * squeeze);
    Draw net = [&](cairo_t* c) {
        for (int i = -4; i <= 4; i++)
            for (int side : {-1, 1})
                drawn(
                    curve({{at.x + i * 7 - side * 14., at.y - h}, {at.x + i * 7. + side * 2, at.y}, {at.x + i * 7 + side * 14., at.y + h}}),
                    hex(0xffe0ec, .75), .9)(c);
    };
    figure.part(matter::silk(),
        painted(oval(at, w, h), around({at.x - 5, at.y - 6}, 28, {{0, hex(0xffb0cc)}, {.6, bulbPink}, {1, hex(0xa01c58)}}), net));
    figure.part(matter::metal(ROSE_GOLD, 2), painted(plate(at.x - 6, at.y - h - 3, 12, 6, 2), plain(white)));
    figure.part(matter::metal(ROSE_GOLD), painted(disc({at.x, at.y + h + 2}, 4), plain(white)));
    for (int i = -3; i <= 3; i++)
        figure.part(matter::silk(),
            painted(strand({{at.x, at.y + h + 4}, {at.x + i * 1.6, at.y + h + 14}, {at.x + i * 2.4, at.y + h + 26}}, 2.6, 2),
                plain(i & 1 ? hex(0xffc8dc) : bulbPink)));
}

static void mist(Figure& figure, double phase) {
    if (phase <= 0 || phase >= 1) return;
    for (int i = 0; i < 14; i++) {
        // Each droplet makes the trip twice per phase, a fourteenth apart from its neighbour. At
        // phase .25 droplet 0 has t .5: x 128, radius 2.9, opacity .4. Opacity falls to 0 as t
        // nears 1, so the jump back to the nozzle is not seen.
        double t = std::fmod(phase * 2 + i / 14., 1), spread = std::sin(i * 2.4) * 12 * t;
        figure.flat(painted(disc({111 + 34 * t, 29 + spread}, 1.4 + 3 * t), plain(hex(0xffe8f4, .8 * (1 - t)))));
    }
}

Layer perfume(double scale, double phase) {
    Figure figure = cellFigure(scale, {0, 5, 137});
    figure.li = candleLight();
    bulb(figure, pulse(phase, 2));
    bottle(figure);
    sprayHead(figure);
    figure.outline(hex(0x2e0a10, .95), 1.1);
    mist(figure, phase);
    backToCell(figure);
    return std::move(figure.acc);
}

}  // namespace art::lissoma

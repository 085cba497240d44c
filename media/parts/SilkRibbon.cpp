/*
 * Builds a ribbon from back to front: the hanging ends, the dark triangles of the folds, then the
 * band, which covers the inner part of the ends. The left end alone is computed; the right one is
 * its mirror image about the band's middle. `hems` puts the same metal lines on the ends and on
 * the band.
 */
#include "media/parts/SilkRibbon.h"

namespace art {

// Two lines of metal along the ribbon's edges.
static Drawing hems(const Area& a, const Tones& metal) {
    const double in = a.h * .09;
    const auto hem = [&](double y) {
        return drawn(curve({{a.x, y}, {a.x + a.w, y}}), alpha(toneAt(metal, .78), .95), a.h * .035);
    };
    return all({hem(a.y + in), hem(a.y + a.h - in)});
}

void silkRibbon(Figure& figure, const Area& band, const Hue& silk, const Tones& metal) {
    // For a band 100 high, an end starts 62 outside it, hangs 20 lower and runs 36 in behind it.
    const double tail = band.h * .62, drop = band.h * .2, fold = band.h * .36;
    const double right = band.x + band.w, foot = band.y + band.h, axis = band.middle().x;
    const Area end{band.x - tail, band.y + drop, tail + fold, band.h};
    // The fifth point lies inwards at half height and cuts a notch into the outer edge.
    const Drawing hanging =
        painted(facet({{end.x, end.y}, {end.x + end.w, end.y}, {end.x + end.w, end.y + end.h}, {end.x, end.y + end.h},
                       {end.x + tail * .42, end.y + end.h / 2}}),
                along({end.x, 0}, {end.x + end.w, 0}, {{0, silk.body}, {.55, mix(silk.body, silk.deep, .5)}, {1, silk.deep * .5}}),
                hems(end, metal));
    // Fills the corner between the band's foot and the lower edge of the end, as far in as the end
    // reaches.
    const Drawing folded = painted(facet({{band.x, foot}, {band.x + fold, foot}, {band.x + fold, foot + drop}}), silk.deep * .45);
    for (const Drawing& part : {hanging, folded}) {
        figure.add(matter::silk, part);
        figure.add(matter::silk, mirrored(part, axis));
    }
    // Two broad bands of light across the silk.
    const Tones sheen{{0, silk.deep}, {.16, silk.body}, {.32, mix(silk.body, silk.light, .5)}, {.5, silk.body},
                      {.7, mix(silk.body, silk.light, .35)}, {.86, silk.body}, {1, silk.deep}};
    figure.add(matter::lacquer(band.h * .06), plate(band, band.h * .05), along({band.x, 0}, {right, band.h * .5}, sheen),
               all({painted(plate(band), down(band.y, foot, {{0, {0xffffff, .22}}, {.45, {0xffffff, 0}}, {1, alpha(silk.deep * .4, .6)}})),
                    hems(band, metal)}));
}

}  // namespace art

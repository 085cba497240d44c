/*
 * Draws a pointed name plate in three layers: a forged metal plate, a smaller coloured one on it,
 * and the text on top. What shows of the metal around the inner plate becomes the rim. All three
 * share one middle, which is raised before anything is drawn.
 */
#include "media/parts/Nameplate.h"

#include "media/paint/Text.h"
#include "media/paint/Typeface.h"

namespace art {

// The header declares these as extern, without which a constant would be private to this file.
const Hue wildGreen{0x1cb47c, 0x067050, 0x03322c};
const Hue scatterViolet{0x8a4af4, 0x5420b4, 0x240a56};

static Shape pointedPlate(Point middle, double halfWidth, double halfHeight, double point) {
    const auto [x, y] = middle;
    return facet({{x - halfWidth - point, y},
                  {x - halfWidth, y - halfHeight},
                  {x + halfWidth, y - halfHeight},
                  {x + halfWidth + point, y},
                  {x + halfWidth, y + halfHeight},
                  {x - halfWidth, y + halfHeight}});
}

void nameplate(Figure& figure, const std::string& text, const Hue& colours, const Tones& metal, Point middle) {
    constexpr double frame = 4;  // how much of a symbol's lower edge the frame of a win covers
    // Middle is this function's own copy, so the shift does not reach the caller. The default of
    // 115 becomes 111.
    middle.y -= frame;
    const double y = middle.y;
    figure.add(matter::forged(metal, 3), pointedPlate(middle, 61, 14.5, 8));
    // The inner plate is 2 narrower on each side and 3 lower above and below, and that difference
    // is the rim. Change both sizes together.
    figure.mark(pointedPlate(middle, 59, 11.5, 5.4),
                down(y - 12, y + 12, {{0, colours.light}, {.5, colours.body}, {1, colours.deep}}));
    const Tones shine{{0, white}, {.45, mix(toneAt(metal, .9), white, .55)}, {1, toneAt(metal, .86)}};
    // The text is fitted to a width of 104, which leaves 7 free on each side of the inner plate's
    // straight part of 118.
    label(figure.canvas, text, fitted(text, {typeface::card, 24, .6}, 104), {middle.x, y + .3},
          {.fill = shine, .line = colours.deep * .35, .lineWidth = 1.5, .shade = {0, .6}, .drop = 1.2});
}

}  // namespace art

/*
 * Lays a coloured plate on a slightly larger metal one, which leaves a metal border, and sets
 * raised metal letters on top.
 */
#include "media/parts/Labels.h"

#include "media/paint/Text.h"
#include "media/paint/Typeface.h"

namespace art {

// A const is private to its file unless declared extern first, so the header must stay included
// above.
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
    // Longer texts get smaller letters to fit the fixed width: "WILD" gets 21, "SCATTER" 18.
    const double y = middle.y, size = text.size() > 5 ? 18 : 21;
    figure.add(matter::forged(metal, 3), pointedPlate(middle, 59, 12, 7));
    figure.mark(pointedPlate(middle, 57, 9, 4.4),
                down(y - 10, y + 10, {{0, colours.light}, {.5, colours.body}, {1, colours.deep}}));

    // A layer of their own lets light and shadow follow the letters alone. The shadow goes on the
    // canvas before they cover it.
    Layer letters = figure.canvas.blank();
    painted(lettering(text, typeface::history.at(size, 2), {middle.x, y + .2}), white)(letters);
    lit(letters, {.relief = Relief::bevelled, .edge = 1.8, .depth = .8, .soft = .3, .metal = &metal, .tint = 0});
    shadow(figure.canvas, letters, {0, .9}, {0, 1}, .9, 1.6);
    letters.put(figure.canvas);
}

}  // namespace art

#include "media/parts/Labels.h"

namespace art {

const LabelColours wildGreen{hex(0x1cb47c), hex(0x067050), hex(0x03322c)};
const LabelColours scatterViolet{hex(0x8a4af4), hex(0x5420b4), hex(0x240a56)};

static Shape pointedPlate(P middle, double halfWidth, double halfHeight, double point) {
    const auto [x, y] = middle;
    return facet({{x - halfWidth - point, y}, {x - halfWidth, y - halfHeight}, {x + halfWidth, y - halfHeight}, {x + halfWidth + point, y},
        {x + halfWidth, y + halfHeight}, {x - halfWidth, y + halfHeight}});
}

void nameplate(Figure& figure, const std::string& text, const LabelColours& colours, const Stops& metal, P middle) {
    const double y = middle.y, size = text.size() > 5 ? 18 : 21;
    figure.part(matter::metal(metal, 3), painted(pointedPlate(middle, 59, 12, 7), plain(hex(0xffffff))));
    figure.flat(
        painted(pointedPlate(middle, 57, 9, 4.4), down(y - 10, y + 10, {{0, colours.light}, {.5, colours.body}, {1, colours.deep}})));

    Layer letters = figure.blank();
    textPathMid(letters.c, text, {DISPLAY, size, 1.2}, middle.x, y + .2);
    src(letters.c, hex(0xffffff));
    cairo_fill(letters.c);
    lit(letters, {.body = Body::Bevel, .width = 1.8, .depth = .8, .soft = .3, .metal = &metal, .tint = 0});
    shadow(figure.acc.c, letters, hex(0x000000, .9), 0, 1, .9, 1.6);
    letters.put(figure.acc.c);
}

}  // namespace art

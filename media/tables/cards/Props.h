// What several card tables are built from.
#pragma once

#include "media/paint/Figure.h"

namespace art {

// A figure of that size with its outline, as a drawing that can be placed, zoomed and mirrored.
Drawing figureOf(Size size, std::function<void(Figure&)> draw, Colour outline, double width = 1.2);

// A drawing in other colours: its darkest parts take the first tone, its lightest the last.
Drawing toned(Drawing drawing, Tones tones);

// A half-round table seen from the player's seat: its cloth, what is printed on it, and the padded rail at its far side.
struct TableTop {
    Colour cloth, shade, rail;
    const Tones* metal;
    Drawing print = {};
};
void tableTop(Layer& stage, const TableTop&);
Line farEdge(double inwards);  // from left to right

// A cone from the middle of the upper edge to the whole lower one.
void fallingLight(cairo_t* c, Size size, Colour near, Colour far, double softness);

}  // namespace art

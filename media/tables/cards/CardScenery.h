// Parts of the scenery that several card tables share.
#pragma once

#include "media/paint/Figure.h"

namespace art {

// Returns a drawing of a figure with its outline, which can be placed, zoomed and mirrored.
Drawing figureOf(Size size, std::function<void(Figure&)> draw, Colour outline, double width = 1.2);

// Returns the drawing in other colours. Its darkest parts take the first tone, its lightest parts the last.
Drawing toned(Drawing drawing, Tones tones);

// A half-round table, seen from the player's seat: the cloth, its print, and the padded rail at the far side.
struct TableTop {
    Colour cloth, shade, rail;
    const Tones* metal;
    Drawing print = {};
};
void tableTop(Layer& stage, const TableTop&);
Line farEdge(double inwards);  // runs from left to right

// Light that falls from the middle of the upper edge and fills the whole lower edge.
void fallingLight(cairo_t* c, Size size, Colour near, Colour far, double softness);

}  // namespace art

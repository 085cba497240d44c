// Draws people as in animated films: a large round head on a small body.
#pragma once

#include "media/parts/Folk.h"

namespace art {

// A slender neck and small sloping shoulders in cloth, down to the height `foot`.
void dollTrunk(Figure& figure, const Face& face, double foot, const Hue& cloth, const Drawing& dress = {}, const Matter& weave = matter::cloth);

// While this object exists, everything drawn on the figure is enlarged around the chin, and moved down a little. Use it
// for a head with its hair and hat.
class LargeHead {
public:
    // `sunk` is how far everything moves down, in half widths of the face.
    LargeHead(Figure& figure, const Face& face, double zoom, double sunk = .2);
    ~LargeHead() { canvas.useUnits(small); }
    LargeHead(const LargeHead&) = delete;
    LargeHead& operator=(const LargeHead&) = delete;

private:
    Layer& canvas;
    cairo_matrix_t small;
};

}  // namespace art

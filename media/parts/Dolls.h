// People as animated films have them: a large round head on a small body.
#pragma once

#include "media/parts/Folk.h"

namespace art {

// A slender neck and small sloping shoulders in cloth, down to `foot`.
void dollTrunk(Figure& figure, const Face& face, double foot, const Hue& cloth, const Drawing& dress = {}, const Matter& weave = matter::cloth);

// As long as it exists, all is drawn larger and a little lower, about the chin: a head with its hair and hat.
class LargeHead {
public:
    // `sunk` is how much lower, in half widths of the face.
    LargeHead(Figure& figure, const Face& face, double zoom, double sunk = .2);
    ~LargeHead() { canvas.measure(small); }
    LargeHead(const LargeHead&) = delete;
    LargeHead& operator=(const LargeHead&) = delete;

private:
    Layer& canvas;
    cairo_matrix_t small;
};

}  // namespace art

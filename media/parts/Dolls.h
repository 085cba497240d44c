// People as animated films have them: a large round head with shining eyes on a small body.
#pragma once

#include "media/parts/Folk.h"

namespace art {

// It lies where any `Face` lies, so that hair and hats fit it. Of moods it knows laughing, sly, which winks, and scowling.
void dollFace(Figure& figure, const Face& face);

// A slender neck and small sloping shoulders in cloth, down to `foot`.
void dollTrunk(Figure& figure, const Face& face, double foot, const Hue& cloth, const Drawing& dress = {}, const Matter& weave = matter::cloth);

// Until it ends, what is drawn grows about the chin and sinks between the shoulders: a head with its hair and hat.
class LargeHead {
public:
    LargeHead(Figure& figure, const Face& face, double zoom, double sunk = .2);  // in half widths of the face
    ~LargeHead() { canvas.measure(small); }
    LargeHead(const LargeHead&) = delete;
    LargeHead& operator=(const LargeHead&) = delete;

private:
    Layer& canvas;
    cairo_matrix_t small;
};

}  // namespace art

// The board that forms the background of every tile: rays that start behind the tile's figure, and a frame of metal.
#pragma once

#include "media/paint/Figure.h"

namespace art {

struct Board {
    Size size;
    double edge;  // room for the board's shadow
    double corner;
    Point heart;  // where the board's rays start

    struct Glow {
        Colour ray, light;
        double reach;
    };

    Shape shape(double inset) const;
    Drawing ground(const Tones& fromTop, const Glow& glow) const;
    void frame(cairo_t* c, const Tones& metal, double width) const;
};

// The ornament in rows, as if woven into the background.
Drawing damask(const Area& area, const Drawing& ornament, double step, double strength);

}  // namespace art

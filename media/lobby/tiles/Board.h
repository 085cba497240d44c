// The board under every tile: rays from behind its hero and a frame of metal.
#pragma once

#include "media/paint/Studio.h"

namespace lobby {

using namespace art;

struct Board {
    Size size;
    double edge;      // room for the shadow
    double corner;
    P heart;          // where the rays start

    struct Light { C ray, glow; double reach; };

    Shape shape(double inset) const;
    Layer ground(const Stops& fromTop, const Light& light) const;
    Layer frame(const Stops& metal, double width) const;
};

}  // namespace lobby

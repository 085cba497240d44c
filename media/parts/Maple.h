/*
 * Builds a maple leaf as one shape out of half an outline and its mirror image.
 */
#pragma once

#include "media/paint/Shape.h"

namespace art {

inline Shape mapleLeaf(Point centre, double radius, double turn = 0) {
    // The half reaches .01 past the middle, so that the two overlap there. Turning is about the
    // origin and must come before the move.
    const Shape half = facet("0,-1 .17,-.62 .33,-.7 .26,-.2 .52,-.46 .58,-.3 .92,-.36 .78,-.02 .9,.08 .46,.4 .56,.62 .05,.52 .04,1 -.01,1 -.01,-1");
    return moved(turned(scaled(together({half, mirrored(half, 0)}), {0, 0}, radius, radius), {0, 0}, turn), centre);
}

}  // namespace art

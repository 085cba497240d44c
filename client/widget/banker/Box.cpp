/*
 * Turns finished touches into `tapped`, and places pictures by their middle.
 */
#include "client/widget/banker/Box.h"

#include "client/widget/put.h"

namespace banker {

void Box::touched(std::span<const Touch> touches) {
    for (const Touch& touch : touches)
        if (touch.phase == Touch::ended && &touch.target == this) tapped();
}

// With the pivot in the middle, later scaling and rotation leave the picture in place.
Image& Box::putCentred(Node& into, const Art& art, Spot middle) {
    Image& image = put(into, Placed{tables::pictureOf(art), middle});
    image.centrePivot();
    return image;
}

}  // namespace banker

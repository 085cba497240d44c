#include "client/widget/banker/Box.h"

#include "client/widget/put.h"
#include "engine/display/fingertip.h"

#include <algorithm>
#include <cmath>

namespace banker {

void Box::touched(std::span<const Touch> touches) {
    for (const Touch& touch : touches)
        if (touch.phase == Touch::ended && &touch.target == this && endsHere(touch)) tapped();
}

// Whether the finger is lifted on the box, or no more than a fingertip beside it.
bool Box::endsHere(const Touch& touch) {
    const double aside = touch.begin.x - touch.at.x, down = touch.begin.y - touch.at.y;
    const double back = std::min(1., fingertip / std::max(1., std::hypot(aside, down)));
    return hit(toOwn({touch.at.x + back * aside, touch.at.y + back * down}));
}

Image& Box::putCentred(Node& into, const Art& art, Spot middle) {
    Image& image = put(into, Placed{tables::pictureOf(art), middle});
    image.centrePivot();
    return image;
}

}  // namespace banker

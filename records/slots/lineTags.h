// How large the tag with a line's number is while that line is lit.
#pragma once

#include "records/slots/SlotSpec.h"

namespace slots {

// One that is too low to be found at a glance stands out then, over its neighbours.
inline Extent litTag(const LineSpec& lines) {
    constexpr double lowest = 20;
    const auto [width, height] = lines.boxSize;
    return height < lowest ? Extent{2 * width, 2 * height} : lines.boxSize;
}

// Fifty large ones would fill a page of their own, so they are stored a little smaller.
inline Extent tagPicture(const LineSpec& lines) {
    const auto [width, height] = lines.boxSize;
    return litTag(lines).height > height ? Extent{width * 1.6, height * 1.6} : lines.boxSize;
}

}  // namespace slots

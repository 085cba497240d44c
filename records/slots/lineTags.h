// How large the tag with a line's number is while that line is lit.
#pragma once

#include "records/slots/SlotSpec.h"

namespace slots {

// One that is too low to be found at a glance stands out then, over its neighbours. Its pictures have this size.
inline Extent litTag(const LineSpec& lines) {
    constexpr double lowest = 20;
    const auto [width, height] = lines.boxSize;
    return height < lowest ? Extent{2 * width, 2 * height} : lines.boxSize;
}

}  // namespace slots

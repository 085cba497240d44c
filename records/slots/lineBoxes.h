// The sizes of the small boxes with the lines' numbers, at rest and while a line is lit.
#pragma once

#include "records/slots/SlotSpec.h"

namespace slots {

// The size of a box while its line is lit. Very low boxes are shown twice as large then, so that players notice them.
inline Extent litLineBoxSize(const LineSpec& lines) {
    constexpr double lowest = 20;
    const auto [width, height] = lines.boxSize;
    return height < lowest ? Extent{2 * width, 2 * height} : lines.boxSize;
}

// The size in which the pack stores a box's picture. If boxes are shown twice as large, their pictures are stored a
// little smaller than that, since fifty of them would fill a texture page.
inline Extent lineBoxPictureSize(const LineSpec& lines) {
    const auto [width, height] = lines.boxSize;
    return litLineBoxSize(lines).height > height ? Extent{width * 1.6, height * 1.6} : lines.boxSize;
}

}  // namespace slots

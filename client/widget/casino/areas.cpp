/*
 * Compares and combines rectangles that are given by a corner and a size.
 */
#include "client/widget/casino/areas.h"

#include <algorithm>

namespace tables {

bool overlap(const Area& a, const Area& b) {
    // The comparisons are strict, so areas that merely share an edge, such as x from 0 to 10 and
    // from 10 to 20, don't overlap.
    return a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;
}

Area unionOf(const Area& a, const Area& b) {
    const double left = std::min(a.x, b.x), top = std::min(a.y, b.y);
    return {left, top, std::max(a.x + a.width, b.x + b.width) - left, std::max(a.y + a.height, b.y + b.height) - top};
}

}  // namespace tables

/*
 * Tests a whole cluster, in which joiners after the first character need no glyph.
 */
#include "engine/text/Face.h"

#include "engine/text/Breaks.h"

#include <algorithm>

// `cluster` must not be empty.
bool Face::covers(std::u32string_view cluster) const {
    return has(cluster[0]) && std::ranges::all_of(cluster.substr(1), [&](char32_t c) { return isJoiner(c) || has(c); });
}

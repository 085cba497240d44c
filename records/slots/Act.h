// Clips that a won cell plays one after another. Most symbols don't need this: they have a single looping clip of the
// cell's size.
#pragma once

#include "records/slots/SlotSpec.h"

namespace slots {

struct Act {
    Name   clip;
    double rate;
    Area   at;  // counted from the cell's corner
    // `loops`: repeats; `goes`: disappears at its end; `stays`: its last picture stays, beneath the clips that follow.
    enum End { loops, goes, stays } end = loops;
};

using Acts = std::vector<Act>;

inline void addAssets(AssetList& assets, const Acts& acts) {
    for (const Act& act : acts) assets.add(Asset::clip, act.clip, {act.at.width, act.at.height});
}

}  // namespace slots

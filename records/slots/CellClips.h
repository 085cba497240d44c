// Clips that a won cell plays one after another. Most symbols don't need this: they have a single looping clip of the
// cell's size.
#pragma once

#include "records/slots/SlotSpec.h"

namespace slots {

struct CellClip {
    Name   clip;
    double rate;
    Area   at;  // counted from the cell's corner
    // `loops`: repeats; `goes`: disappears at its end; `stays`: its last picture stays, beneath the clips that follow.
    enum End { loops, goes, stays } end = loops;
};

using CellClips = std::vector<CellClip>;

inline void addAssets(AssetList& assets, const CellClips& clips) {
    for (const CellClip& clip : clips) assets.add(Asset::clip, clip.clip, {clip.at.width, clip.at.height});
}

}  // namespace slots

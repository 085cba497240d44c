// What a won cell shows where one looping clip of its own size isn't enough: clips that follow each other.
#pragma once

#include "records/slots/SlotSpec.h"

namespace slots {

struct Act {
    Name   clip;
    double rate;
    Area   at;  // from the cell's corner
    enum End { loops, goes, stays } end = loops;  // stays: on its last picture, beneath what follows
};

using Acts = std::vector<Act>;

inline void addAssets(AssetList& assets, const Acts& acts) {
    for (const Act& act : acts) assets.add(Asset::clip, act.clip, {act.at.width, act.at.height});
}

}  // namespace slots

// Previews of a game that so far has only a `SlotLook` or only a record, so that its artist can see it.
#pragma once

#include "media/slots/Machine.h"

namespace art {

struct Sketches {
    Gallery gallery;
    std::vector<Asset> assets;
};

// "machine" and "machine_free", the scene with symbols on its reels; "bonus_scene"; and, while the game has no record,
// each symbol with its clip ("owl", "owl_").
const Sketches& sketchesOf(const SlotLook& look);

// The game's look or, while it has none, cut stones in the colours of its tile.
const SlotLook& lookFor(const slots::SlotSpec& spec);

}  // namespace art

// The pictures and rules of a game's special features, such as bonus stages. `features::slot_x::describe()` in
// features/slot_x.cpp returns them.
#pragma once

#include "media/slots/Machine.h"
#include "records/slots/CellClips.h"

namespace art {

// A paragraph of the guide.
struct SlotRule {
    std::string_view symbol;  // the code of the symbol beside it
    Texts text;
    int number = 0;  // takes the place of `#` in the text
};

struct SlotFeatures {
    std::vector<SlotRule> rules = {};  // in addition to those that follow from the record
    std::function<void(Gallery&, const SlotGame&)> pictures = {};

    // If the double-up is neither on cards nor on a coin: its rule, and a picture of 300 x 180 that stands beside the
    // rule.
    Texts doubleUp = {};
    std::function<void(cairo_t* c, Size)> doubleUpPicture = {};
};

SlotFeatures featuresOf(std::string_view id);

// Adds a clip in which a symbol moves through the phases from 0 to 1. A clip that is played once ends with phase 1, and
// a clip that loops begins with phase 0.
void addCellClip(Gallery& gallery, const slots::CellClip& clip, const SymbolArt& art, int frames = winFrames);

}  // namespace art

// What a game's mechanisms and its own code add to its pack. It stands in features/slot_x.cpp, as
// `features::slot_x::describe()`, and follows the game's record; the game's look knows neither.
#pragma once

#include "media/slots/Machine.h"
#include "records/slots/Act.h"

namespace art {

// A paragraph of the guide.
struct SlotRule {
    std::string_view symbol;  // the code of the symbol beside it
    Texts text;
    int number = 0;  // takes the place of `#`
};

struct SlotFeatures {
    std::vector<SlotRule> rules = {};  // beside those that the record tells by itself
    std::function<void(Gallery&, const SlotGame&)> pictures = {};

    // Of a double-up that is neither on cards nor on a coin: its rule, and a picture of 300 x 180 beside that.
    Texts doubleUp = {};
    std::function<void(cairo_t* c, Size)> doubleUpPicture = {};
};

SlotFeatures featuresOf(std::string_view id);

// The clip of a symbol that goes through its phase. One that is played once ends with the last phase, one that loops begins
// with the first.
void addAct(Gallery& gallery, const slots::Act& act, const SymbolArt& art, int frames = winFrames);

}  // namespace art

// A box that is shown after the last free game, with a multiplier. While it is shown, the amount that this multiplier
// has won is counted into the total. The server sends the amount as "bonusamt" in a paid draw with a "bonus". Places
// are counted from below the header.
#pragma once

#include "records/slots/SlotSpec.h"

namespace slots {

struct EndAmountSpec {
    Art     box = {"resultBox", 716, 400};
    Spot    pivot = {258, 169}, at = {380, 285};  // the box grows from its point `pivot`, which stands at `at`
    Area    figure = {549, 24, 112, 336};         // the place of a figure that stands in the box
    Caption multiplier = {};                      // the multiplier's place in the box
    Name    sound = {};
    double  before = 2, after = 2;  // how many seconds the box is shown before and after the count
};

inline void addAssets(AssetList& assets, const EndAmountSpec& spec) {
    assets.add(spec.box);
    assets.add(Asset::font, spec.multiplier.font);
    assets.add(Asset::sound, spec.sound);
}

}  // namespace slots

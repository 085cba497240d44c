// After the last free game a box shows a multiplier, and what that has won joins the total: the "bonusamt" of a paid
// draw that names a "bonus". Places are counted from below the header.
#pragma once

#include "records/slots/SlotSpec.h"

namespace slots {

struct EndAmountSpec {
    Art     box = {"resultBox", 516, 338};
    Spot    middle = {380, 285}, company = {790, 285};  // of the box, and of who stands beside it
    Caption multiplier = {};  // in the box
    Text    sound = {};
    double  before = 2, after = 2;  // seconds that it stands around the count
};

inline void addAssets(AssetList& assets, const EndAmountSpec& spec) {
    assets.add(spec.box);
    assets.add(Asset::font, spec.multiplier.font);
    assets.add(Asset::sound, spec.sound);
}

}  // namespace slots

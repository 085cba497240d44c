// After the last free game a box shows a multiplier, and what that has won joins the total: the "bonusamt" of a paid
// draw that names a "bonus". Places are counted from below the header.
#pragma once

#include "records/slots/SlotSpec.h"

namespace slots {

struct EndAmountSpec {
    Art     box = {"resultBox", 716, 400};
    Spot    pivot = {258, 169}, at = {380, 285};  // the box grows around its point `pivot`, which stands at `at`
    Area    company = {549, 24, 112, 336};        // the place of the figure in the box
    Caption multiplier = {};  // in the box
    Name    sound = {};
    double  before = 2, after = 2;  // seconds that it stands around the count
};

inline void addAssets(AssetList& assets, const EndAmountSpec& spec) {
    assets.add(spec.box);
    assets.add(Asset::font, spec.multiplier.font);
    assets.add(Asset::sound, spec.sound);
}

}  // namespace slots

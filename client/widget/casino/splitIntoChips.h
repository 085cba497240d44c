// Functions that split an amount into the chips that show it.
#pragma once

#include "records/tables/TableSpec.h"

#include <vector>

namespace tables {

struct ChipShown {
    Name picture;
    Money value;
};

// Returns the chips of a tray, from left to right. A table may offer fewer chips than there are colours.
std::vector<ChipShown> trayChips(const std::vector<Money>& stakes);

// Returns the chips that show an amount, from the lowest to the topmost. A remainder below the smallest chip isn't
// shown.
std::vector<ChipShown> splitIntoChips(Money amount, const std::vector<Money>& stakes, Money redChip = 0);

// Like `splitIntoChips`, but replaces a large chip by smaller ones if the two smallest chips of the tray couldn't show
// the remainder beside it.
std::vector<ChipShown> splitWithTakeBack(Money amount, const std::vector<Money>& stakes);

}  // namespace tables

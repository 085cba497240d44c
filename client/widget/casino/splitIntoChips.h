// Splits an amount into the chips that show it.
#pragma once

#include "records/tables/TableSpec.h"

#include <vector>

namespace tables {

struct ChipShown {
    Name picture;
    Money value;
};

// The chips of a tray, from left to right. A table may offer fewer chips than there are colours.
std::vector<ChipShown> trayChips(const std::vector<Money>& stakes);

// The chips that show an amount, the lowest first. A rest below the smallest chip isn't shown.
std::vector<ChipShown> splitIntoChips(Money amount, const std::vector<Money>& stakes, Money redChip = 0);

// Like `splitIntoChips`, but splits a large chip if the two smallest chips of the tray couldn't make up the rest
// without it.
std::vector<ChipShown> splitWithTakeBack(Money amount, const std::vector<Money>& stakes);

}  // namespace tables

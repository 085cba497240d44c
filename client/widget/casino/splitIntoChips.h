// Which chips show an amount.
#pragma once

#include "records/tables/TableSpec.h"

#include <vector>

namespace tables {

struct ChipShown {
    Name picture;
    Money value;
};

// The chips of a tray, from its left; a table may offer fewer than there are colours.
std::vector<ChipShown> trayChips(const std::vector<Money>& stakes);

// The chips that show an amount, the lowest first. What is less than the smallest chip isn't shown.
std::vector<ChipShown> splitIntoChips(Money amount, const std::vector<Money>& stakes, Money redChip = 0);

// As `splitIntoChips`, but changes a large chip where the tray's smallest two couldn't make up the rest without it.
std::vector<ChipShown> splitWithTakeBack(Money amount, const std::vector<Money>& stakes);

}  // namespace tables

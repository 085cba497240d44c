// Which chips show an amount.
#pragma once

#include "records/tables/TableSpec.h"

#include <vector>

namespace tables {

struct ChipShown {
    Name picture;
    Money value;
};

// Those of a tray, from its left; a table may offer fewer than there are colours.
std::vector<ChipShown> trayChips(const std::vector<Money>& stakes);

// The lowest first. What is less than the smallest chip isn't shown.
std::vector<ChipShown> splitIntoChips(Money amount, const std::vector<Money>& stakes, Money redChip = 0);

// The same, but a large chip is changed where the smallest two of the tray couldn't make up the rest without it.
std::vector<ChipShown> splitWithTakeBack(Money amount, const std::vector<Money>& stakes);

}  // namespace tables

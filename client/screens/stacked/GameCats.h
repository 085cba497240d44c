// Decides which kinds of games a home page offers, and where their buttons lie.
#pragma once

#include "records/skins/StackedSkin.h"

#include <span>
#include <string>
#include <vector>

namespace GameCats {

struct PlacedCategory {
    const WalletCategory* category;
    Spot at;
};

// Returns the buttons from back to front. `wallets`: the server's list.
std::vector<PlacedCategory> layoutGameCatBtns(const HomeSkin&, std::span<const std::string> wallets);

}  // namespace GameCats

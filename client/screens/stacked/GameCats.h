// Which kinds of games a home page offers, and where.
#pragma once

#include "records/skins/StackedSkin.h"

#include <span>
#include <string>
#include <vector>

namespace GameCats {

struct Placing {
    const WalletCategory* category;
    Spot at;
};

// From back to front, by the server's list of wallets.
std::vector<Placing> layoutGameCatBtns(const HomeSkin&, std::span<const std::string> wallets);

}  // namespace GameCats

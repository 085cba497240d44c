// The pictures of mahjong tiles. A tile's picture lies in the folder "tile/", and has the name that the server gives to
// the tile.
#pragma once

#include "records/Assets.h"

inline constexpr Art mahjongBack = {"tile/back", 56, 80};  // faces have the same size as the back

std::string mahjongPicture(std::string_view name);
void        addMahjong(AssetList&);

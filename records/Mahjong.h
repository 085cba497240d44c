// The server's name for a mahjong tile is also the name of the tile's picture in the folder "tile/".
#pragma once

#include "records/Assets.h"

inline constexpr Art mahjongBack = {"tile/back", 56, 80};  // faces have the same size as the back

std::string mahjongPicture(std::string_view name);
void        addMahjong(AssetList&);

// A mahjong tile's name is said by the server, and its picture has that name in the folder "tile/".
#pragma once

#include "records/Assets.h"

inline constexpr Art mahjongBack = {"tile/back", 56, 80};  // faces have the same size

std::string mahjongPicture(std::string_view name);
void        addMahjong(AssetList&);

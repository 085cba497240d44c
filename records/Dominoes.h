// The pictures of dominoes. A tile's picture has the name that the server gives to the tile.
#pragma once

#include "records/Assets.h"

// Tiles are drawn upright, with the half that has fewer pips at the top. Faces have the same size as the back.
inline constexpr Art cardback = {"cardback", 56, 104};

// The sound of turning a tile, and the assets: the 28 faces from "0_0" to "6_6", the back and this sound.
inline constexpr std::string_view tileFlipSound = "card_flip";
void addDominoes(AssetList&);

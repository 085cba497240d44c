// A tile's name is said by the server and is the name of its picture.
#pragma once

#include "records/Assets.h"

// Tiles are drawn upright, with the half of fewer pips at the top. Faces are as large as the back.
inline constexpr Art cardback = {"cardback", 56, 104};

// The 28 faces, "0_0" to "6_6", the back, and the sound of turning one over.
inline constexpr std::string_view tileFlipSound = "card_flip";
void addDominoes(AssetList&);

// Functions that play the sounds of the open table, by their names in its pack.
#pragma once

#include "client/assets.h"

namespace tables {

inline void playSound(std::string_view name) { assets.soundManager.playSfx(assets.gameAssetsManager, name); }

}  // namespace tables

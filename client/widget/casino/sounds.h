// The sounds of the open table, by their names in its pack. One that is missing is silent and lasts 0 s.
#pragma once

#include "client/assets.h"

namespace tables {

inline void playSound(std::string_view name) { assets.soundManager.playSfx(assets.gameAssetsManager, name); }
inline double secondsOf(std::string_view name) { return assets.gameAssetsManager.sound(name).lengthMs() / 1000.; }

inline void click() { assets.soundManager.playSfx(assets.assetsManager, "btn_click"); }

}  // namespace tables

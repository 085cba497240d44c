// A bet that has won and what it is paid stand on one tray. Where trays meet, their wells lie above all rims, so that
// they are one.
#pragma once

#include "records/skins/Picture.h"

namespace tables {

inline constexpr Picture wonTray = {"won_tray", Media::Game, {60, 60}, {22, 22, 16, 16}};
inline constexpr Picture wonTrayRim = {"won_tray_rim", Media::Game, {76, 76}, {30, 30, 16, 16}};

}  // namespace tables

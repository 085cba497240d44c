// The names of the ribbons that show the value of a hand in niu niu, from no bull (0) to the double bull (10).
#pragma once

#include "records/Assets.h"

inline constexpr int    bullRibbons = 11;
inline constexpr Extent bullRibbonSize{150, 40};

std::string bullRibbon(int bull);
void        addBullRibbons(AssetList&);

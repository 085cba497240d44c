// The scenery behind a prize that is won at a table. It hides the table, which would distract from the prize.
#pragma once

#include "records/skins/awards.h"

namespace tables {

inline constexpr CashAwardSkin prizeScenery{
    .backdrop = {"prize_place", Media::Game, {960, 640}},
    .rays = {{"prize_rays", Media::Game, {320, 320}}, {-200, -360}, {1360, 1360}},  // shown only if the prize is cash
};

}  // namespace tables

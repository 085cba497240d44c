// Behind a prize that is won at a table: the table itself would be in its way.
#pragma once

#include "records/skins/awards.h"

namespace tables {

inline constexpr CashAwardSkin prizePlace{
    .night = {"prize_place", Media::Game, {960, 640}},
    .rays = {{"prize_rays", Media::Game, {320, 320}}, {-200, -360}, {1360, 1360}},  // shown when the prize is cash
};

}  // namespace tables

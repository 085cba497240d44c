// What the dice tables have alike. All are told as changes to sic bo's.
#pragma once

#include "records/tables/TableSpec.h"

namespace tables {

TableSpec sicBoTable(Name id);

inline constexpr CountRule halfUp{.percent = 5, .rounding = CountRule::restHalfUp};

void putBefore(Act next, Act added, std::vector<Step>& steps);

// ---- Areas

// Win chips come to lie half over the bet, their amount below them; at the lower edge there is no room for that.
inline constexpr AreaStyle plainArea{.win = {-40, 0}, .winAmount = {0, 45}};
inline constexpr AreaStyle lowestArea{.stakeAbove = true, .win = {-40, 0}, .winAmount = {0, 3.75}};

AreaRow areaRow(std::vector<std::string> areas, Extent size, std::vector<Spot> places, std::optional<Spot> anchor,
                Name dark = {}, Name light = {}, AreaStyle style = plainArea);

std::vector<Spot>   inLine(const std::vector<double>& xs, double y);
std::vector<double> spread(double first, double last, int count);  // at even distances, in whole units

// Every two different faces: "two_dice_12", "two_dice_13" and so on.
std::vector<std::string> pairs(Name prefix, int faces);

}  // namespace tables

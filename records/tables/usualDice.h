// What dice tables have in common. The record of each table starts from that of sic bo and changes it.
#pragma once

#include "records/tables/TableSpec.h"

namespace tables {

TableSpec sicBoTable(Name id);

inline constexpr CountRule countToNearest{.percent = 5, .rounding = CountRule::roundsToNearest};

void putBefore(StepAct next, StepAct added, std::vector<Step>& steps);

// ---- Areas

// A win's chips cover half of the bet, and the win's amount stands below them. Areas at the table's lower edge have no
// room for the amount there.
inline constexpr AreaStyle plainArea{.win = {-40, 0}, .winAmount = {0, 45}};
inline constexpr AreaStyle lowestArea{.stakeAbove = true, .win = {-40, 0}, .winAmount = {0, 3.75}};

AreaRow areaRow(std::vector<std::string> areas, Extent size, std::vector<Spot> places, std::optional<Spot> anchor,
                Name dark = {}, Name light = {}, AreaStyle style = plainArea);

std::vector<Spot>   inLine(const std::vector<double>& xs, double y);
// Returns numbers at even distances, rounded to whole units.
std::vector<double> spread(double first, double last, int count);

// Returns a name for every two different faces: "two_dice_12", "two_dice_13" and so on.
std::vector<std::string> pairs(Name prefix, int faces);

}  // namespace tables

// The latest throws of four coins as a road on a tray: a column for each run of even or of odd ones, and each mark
// tells how many were red.
#pragma once

#include "client/widget/casino/dice/HistoryTray.h"

namespace tables {

class ParityRoad : public HistoryTray {
public:
    ParityRoad(const ParityRoadSpec& road, const DiceSpec& dice, Node& switches)
        : HistoryTray(road.tray, dice, switches), rows(road.rows) {}

    void show(const Past&) override;  // each throw has a "W" for each white coin

private:
    const int rows;
};

}  // namespace tables

// A tray that shows the latest throws of four coins. Each series of even or odd throws has a column of its own, and
// each mark shows how many coins were red.
#pragma once

#include "client/widget/casino/dice/HistoryTray.h"

namespace tables {

class ParityRoad : public HistoryTray {
public:
    ParityRoad(const ParityRoadSpec& road, const DiceSpec& dice, Node& buttonLayer)
        : HistoryTray(road.tray, dice, buttonLayer), rows(road.rows) {}

    void show(const PastRounds&) override;  // each throw lists its coins; a white one is a "W"

private:
    const int rows;
};

}  // namespace tables

// The latest throws of four coins, as a road on a tray. Each run of even or odd throws has a column, and each mark
// shows how many coins were red.
#pragma once

#include "client/widget/casino/dice/HistoryTray.h"

namespace tables {

class ParityRoad : public HistoryTray {
public:
    ParityRoad(const ParityRoadSpec& road, const DiceSpec& dice, Node& switches)
        : HistoryTray(road.tray, dice, switches), rows(road.rows) {}

    void show(const Past&) override;  // each throw contains a "W" for each white coin

private:
    const int rows;
};

}  // namespace tables

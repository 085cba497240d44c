// A train that runs over the reels, row by row, and leaves one of the shown result's prizes on each cell.
#pragma once

#include "client/widget/slot/Playfield.h"
#include "engine/motion/Timer.h"

class slot_quenmarel_CashTrain : public Node {
public:
    // At the end, the node disposes itself together with the prizes, and then calls `Done`.
    slot_quenmarel_CashTrain(const Playfield&, Done);

private:
    bool rightwards() const { return row % 2 == 1; }
    void startRow();
    void run();
    void dropIfDue();

    const Playfield& field;
    const Done done;
    std::vector<std::string> picks;  // the names of the prizes' pictures
    Node& prizes;
    Clip &train, &smoke;
    Timer running;
    int row = 0, dropped = 0;  // `dropped`: how many prizes the train has put down in this row
};

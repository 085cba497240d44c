// A slot that marks some cells of each free game, until the next game starts or the total is shown.
#pragma once

#include "client/screens/slot/screenOf.h"
#include "client/screens/slot/Slot.h"

class MarkingSlot : public Slot {
public:
    using Slot::Slot;

protected:
    virtual std::vector<slots::Cell> cellsToMark(const slots::DrawResult& freeGame) const;  // by default won scatters

    void furnish() override;
    void closeFree(Done) override;

private:
    void showWins(Done) override;
    void freeGameStarts() override { marks->clear(); }

    Node* marks = nullptr;
};

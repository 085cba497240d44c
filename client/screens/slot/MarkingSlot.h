// A selector slot that lays a mark on some cells of a free game, until the next one starts or the total comes.
#pragma once

#include "client/screens/slot/screenOf.h"
#include "client/screens/slot/Slot.h"

class MarkingSlot : public Slot {
public:
    using Slot::Slot;

protected:
    virtual std::vector<slots::Cell> marked(const slots::DrawResult& freeGame) const;  // its won scatters

    void furnish() override;
    void closeFree(Done) override;

private:
    void wins(Done) override;
    void freeGameStarts() override { marks->clear(); }

    Node* marks = nullptr;
};

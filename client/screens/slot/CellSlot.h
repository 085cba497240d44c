// A slot whose cells turn alone. Its won lines are added up before the player can go on.
#pragma once

#include "client/screens/slot/screenOf.h"
#include "client/screens/slot/Slot.h"
#include "records/slots/cells.h"

class CellSlot : public Slot {
public:
    CellSlot(const slots::SlotSpec& spec, const slots::TallySpec& tally) : Slot(spec), tally(tally) {}

protected:
    using Stops = std::vector<ReelBoard::Stop>;

    // The cells land column by column, and in each from top to bottom.
    Stops stopPlan(const slots::DrawResult&) const override;
    std::vector<slots::Cell> cells() const;
    // Adds the stops of these cells, but for held ones: one after `first` seconds, the others `step` seconds apart.
    void stopCells(Stops&, const slots::DrawResult&, const std::vector<slots::Cell>&, double first, double step) const;

    void pass(Done) override;  // comes before `wins`, unlike in other slots
    void wins(Done) override;
    void closeFree(Done) override;
    const slots::WinSound* winSound() const override;  // none when an item prize was won

    const slots::TallySpec& tally;
};

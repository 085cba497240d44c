// A slot in which each cell turns by itself, instead of whole columns. The screen adds up the won lines before the
// player can go on.
#pragma once

#include "client/screens/slot/screenOf.h"
#include "client/screens/slot/Slot.h"
#include "records/slots/cells.h"

class CellSlot : public Slot {
public:
    CellSlot(const slots::SlotSpec& spec, const slots::TallySpec& tally) : Slot(spec), tally(tally) {}

protected:
    using Stops = std::vector<ReelBoard::Stop>;

    // The cells land column by column, and each column from top to bottom.
    Stops stopPlan(const slots::DrawResult&) const override;
    std::vector<slots::Cell> cells() const;
    // Adds a stop for each of these cells that isn't held. The first cell lands after `first` seconds, and each further
    // cell `step` seconds later.
    void stopCells(Stops&, const slots::DrawResult&, const std::vector<slots::Cell>&, double first, double step) const;

    void showFirstPass(Done) override;  // in these slots the step `firstPass` comes before `wins`
    void showWins(Done) override;
    void closeFree(Done) override;
    const slots::WinSound* winSound() const override;  // null when an item prize was won

    const slots::TallySpec& tally;
};

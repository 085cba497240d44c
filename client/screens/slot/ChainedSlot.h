// The base class of the games yarrowen, zorvandel and pastrevo, whose free games end with a panel that waits for the
// player.
#pragma once

#include "client/screens/slot/screenOf.h"
#include "client/screens/slot/Slot.h"
#include "records/slots/chained.h"

class ChainedSlot : public Slot {
public:
    using Slot::Slot;

protected:
    void fillTotal(Done) override;
    void closeFree(Done) override;  // calls `Done` half a second after the bar of free games has left

    virtual void barLeaves() {}
    virtual void barGone() {}

    bool mustFillTotal() const { return freeGames->opened() && freeGames->owed() > 0; }
    void hideLines();
};

// A chained slot whose won lines don't blink: each line is shown alone for some seconds.
class PacedSlot : public ChainedSlot {
public:
    PacedSlot(const slots::SlotSpec& spec, slots::LinePace pace) : ChainedSlot(spec), pace(pace) {}

protected:
    void furnish() override { playBaseMusic(); }
    void showAwards(Done) override;  // an item prize ends the music
    void handOver() override;
    void showFirstPass(Done) override;
    void barGone() override;

    virtual void playBaseMusic() const = 0;
    virtual void lineShown(std::size_t turn);  // `turn` goes on counting when the lines are shown again

private:
    double winSeconds() const { return round.shown->amount > 0 ? pace.afterWin : 0; }
    void showLine(std::size_t turn, Done passed);

    const slots::LinePace pace;
    // A copy, since the lines of the last free game are still shown when `round.shown` is the paid draw again.
    std::vector<slots::Win> winsToShow;
};

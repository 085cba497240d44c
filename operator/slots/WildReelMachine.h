// The machine of games in which whole columns are wild in each free game. The record names the columns.
#pragma once

#include "operator/slots/SlotMachine.h"
#include "records/slots/WildReelsSpec.h"

namespace standin {
class WildReelMachine : public SlotMachine {
public:
    WildReelMachine(const slots::SlotSpec& spec, const slots::WildReelsSpec& reels, const Copies& copies = usualCopies)
        : SlotMachine(spec, copies), reels(reels) {}

protected:
    void change(SlotSpin& spin, Random&) const override {
        if (spin.game == 0) return;
        const std::vector<int>& columns = reels.of(spin.game);
        for (const int column : columns) spin.cells[column - 1].fill(symbolOf(slots::wild));
        spin.own["wild_reel"] = columns;
    }

private:
    const slots::WildReelsSpec& reels;
};
}  // namespace standin

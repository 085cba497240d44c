// The machine of games with a second kind of wild. Each free game draws a multiplier for the lines that contain such a
// wild.
#pragma once

#include "operator/slots/SlotMachine.h"

namespace standin {

// Multiplies after the base class has paid the spin, so the amounts in `wins` and in the spin must
// be raised together. Paid spins keep their wins as they are.
class MultiplyingWildMachine : public SlotMachine {
public:
    MultiplyingWildMachine(const slots::SlotSpec& spec, const Copies& copies, Name wild, std::vector<int> multipliers)
        : SlotMachine(spec, copies), second(symbolOf(wild)), multipliers(std::move(multipliers)) {}

    std::vector<Name> outcomes() const override { return {"lose", "win", "multiplier", "retrigger"}; }

protected:
    void addFeatures(SlotSpin& spin, const SlotBet& bet, Random& random, Name wanted) const override {
        SlotMachine::addFeatures(spin, bet, random, wanted);
        if (spin.game == 0) return;
        const int times = random.oneOf(multipliers);
        spin.own["bonusdata"]["multiplier"] = times;
        for (SlotWin& win : spin.wins) {
            if (!hasSecond(spin, win)) continue;
            // The spin's amount already contains the win once. With a win of 100 and a multiplier
            // of 3, it grows by 200, and the win itself becomes 300.
            spin.amount += win.amount * (times - 1);
            win.amount *= times;
            // Marks only the first free game, since a demanded outcome is accepted only if exactly
            // one free game is special.
            if (wanted == "multiplier" && spin.game == 1) spin.event = wanted;
        }
    }

private:
    bool hasSecond(const SlotSpin& spin, const SlotWin& win) const {
        // `rows` counts from 1 but `cells` from 0, hence the subtraction.
        for (int column = 0; column < spec.grid.columns; ++column)
            if (win.won[column] && spin.cells[column][win.rows[column] - 1] == second) return true;
        return false;
    }

    const int second;
    const std::vector<int> multipliers;
};

}  // namespace standin

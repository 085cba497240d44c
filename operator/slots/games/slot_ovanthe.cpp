// Each free game draws a multiplier, for those of its lines that have a winding key.
#include "records/slots/games/slot_ovanthe.h"

#include "operator/slots/SlotMachine.h"

namespace standin::slot_ovanthe {
int copies(const slots::SlotSpec& spec, slots::Text code, StripPlace place) {
    if (code == slots::wild) return 1;
    return code == slots::ovanthe::windingKey && place.set == 1 ? 2 : usualCopies(spec, code, place);
}

class Machine : public SlotMachine {
public:
    explicit Machine(const slots::SlotSpec& spec) : SlotMachine(spec, copies) {}

    std::vector<Text> outcomes() const override { return {"lose", "win", "multiplier", "retrigger"}; }

private:
    bool hasKey(const SlotSpin& spin, const SlotWin& win) const {
        for (int column = 0; column < spec.grid.columns; ++column)
            if (win.won[column] && spin.cells[column][win.rows[column] - 1] == key) return true;
        return false;
    }

    void feature(SlotSpin& spin, const SlotBet& bet, Random& random, Text wanted) const override {
        SlotMachine::feature(spin, bet, random, wanted);
        if (spin.game == 0) return;
        const int times = random.oneOf(slots::ovanthe::multipliers);
        spin.own["bonusdata"]["multiplier"] = times;
        for (SlotWin& win : spin.wins) {
            if (!hasKey(spin, win)) continue;
            spin.amount += win.amount * (times - 1);
            win.amount *= times;
            if (wanted == "multiplier" && spin.game == 1) spin.brought = wanted;
        }
    }

    const int key = symbolOf(slots::ovanthe::windingKey);
};

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) { return std::make_unique<Machine>(spec); }
}  // namespace standin::slot_ovanthe

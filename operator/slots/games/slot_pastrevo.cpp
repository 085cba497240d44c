// This slot's own rules: three tents win free games; three doors open the bonus stage in the cave, also in free games.
// A paid spin never wins both.
#include "records/slots/games/slot_pastrevo.h"

#include "operator/slots/stages.h"

namespace standin::slot_pastrevo {
constexpr Name door = "B1";

class Machine : public SlotMachine {
public:
    using SlotMachine::SlotMachine;

    std::vector<Name> outcomes() const override {
        return {"lose", "win", "freegames", "retrigger", "bonus", "bonus-in-free"};
    }

private:
    void stop(SlotSpin& spin, Random& random, Name wanted) const override {
        do {
            SlotMachine::stop(spin, random, wanted);
            spin.cells = spin.landed;
        } while (spin.game == 0 && count(spin, door) >= 3 && count(spin, slots::scatter) >= 3);
    }

    void addFeatures(SlotSpin& spin, const SlotBet& bet, Random& random, Name wanted) const override {
        SlotMachine::addFeatures(spin, bet, random, wanted);
        if (count(spin, door) < 3) return;
        add(spin, scatterWin(spin, door), 0);
        dealStage(spin, slots::pastrevo::bonusGame, bet, random);
    }
};

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) {
    return std::make_unique<Machine>(spec, moreCopies);
}
}  // namespace standin::slot_pastrevo

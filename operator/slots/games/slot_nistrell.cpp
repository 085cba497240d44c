// This slot's own rules: the spin that wins free games draws their multiplier.
#include "records/slots/games/slot_nistrell.h"

#include "operator/slots/SlotMachine.h"

namespace standin::slot_nistrell {
class Machine : public SlotMachine {
public:
    using SlotMachine::SlotMachine;

    std::vector<Name> outcomes() const override { return {"lose", "win", "multiplier", "retrigger"}; }

private:
    void addFeatures(SlotSpin& spin, const SlotBet& bet, Random& random, Name wanted) const override {
        SlotMachine::addFeatures(spin, bet, random, wanted);
        if (spin.game > 0 || spin.freeGames == 0) return;
        spin.next.multiplier = random.oneOf(slots::nistrell::multipliers);
        spin.event = "multiplier";
    }
};

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) { return std::make_unique<Machine>(spec); }
}  // namespace standin::slot_nistrell

// Each free game draws a multiplier of its own.
#include "records/slots/games/slot_solvetta.h"

#include "operator/slots/stages.h"

namespace standin::slot_solvetta {
class Machine : public WildStageMachine {
public:
    using WildStageMachine::WildStageMachine;

private:
    void change(SlotSpin& spin, Random& random) const override {
        if (spin.game == 0) return;
        spin.terms.multiplier = random.oneOf(slots::solvettaMultipliers);
        spin.own["bonus_multiplier"] = spin.terms.multiplier;
    }
};

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) {
    return std::make_unique<Machine>(spec, slots::slot_solvettaBonus);
}
}  // namespace standin::slot_solvetta

// This slot's own rules: the bonus stage's "betx" prizes pay a multiple of the whole bet. They don't multiply wins of
// free games.
#include "records/slots/games/slot_bervasque.h"

#include "operator/slots/stages.h"

namespace standin::slot_bervasque {
class Machine : public WildStageMachine {
public:
    using WildStageMachine::WildStageMachine;

private:
    void addFeatures(SlotSpin& spin, const SlotBet& bet, Random& random, Name wanted) const override {
        WildStageMachine::addFeatures(spin, bet, random, wanted);
        if (spin.bonus > 0) spin.bonusAmount = std::exchange(spin.next.multiplier, 1) * bet.total();
    }
};

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) {
    return std::make_unique<Machine>(spec, slots::bervasque::bonusGame);
}
}  // namespace standin::slot_bervasque

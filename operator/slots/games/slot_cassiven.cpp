// This slot's own rules: the reply contains the bonus amount in a list.
#include "records/slots/games/slot_cassiven.h"

#include "operator/slots/stages.h"

namespace standin::slot_cassiven {
class Machine : public ScatterStageMachine {
public:
    using ScatterStageMachine::ScatterStageMachine;

private:
    void finish(SlotDraw& draw, const SlotBet&, Random&) const override {
        if (draw.paid.bonus > 0) draw.paid.own["bonusamt"] = Json::array({draw.paid.bonusAmount});
    }
};

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) {
    return std::make_unique<Machine>(spec, slots::cassiven::bonusGame);
}
}  // namespace standin::slot_cassiven

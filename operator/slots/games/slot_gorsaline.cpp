// This slot's own rules: three scatters open the bonus stage with the garages, in free games too.
#include "records/slots/games/slot_gorsaline.h"

#include "operator/slots/stages.h"

namespace standin::slot_gorsaline {
class Machine : public SlotMachine {
public:
    using SlotMachine::SlotMachine;

    std::vector<Name> outcomes() const override { return {"lose", "win", "bonus", "bonus-in-free"}; }

private:
    void addFeatures(SlotSpin& spin, const SlotBet& bet, Random& random, Name) const override {
        if (count(spin, slots::scatter) >= 3) dealStage(spin, slots::gorsaline::bonusGame, bet, random);
    }
};

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) { return std::make_unique<Machine>(spec); }
}  // namespace standin::slot_gorsaline

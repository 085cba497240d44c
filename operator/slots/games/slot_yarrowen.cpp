// This slot's own rules: three water spouts in a paid spin open the bonus stage with the umbrellas. In free games,
// scatters win more games.
#include "records/slots/games/slot_yarrowen.h"

#include "operator/slots/stages.h"

namespace standin::slot_yarrowen {
constexpr Name spout = "B1";

class Machine : public SlotMachine {
public:
    using SlotMachine::SlotMachine;

    std::vector<Name> outcomes() const override { return {"lose", "win", "bonus", "retrigger"}; }

private:
    void addFeatures(SlotSpin& spin, const SlotBet& bet, Random& random, Name wanted) const override {
        if (spin.game > 0) return SlotMachine::addFeatures(spin, bet, random, wanted);
        if (count(spin, spout) < 3) return;
        add(spin, scatterWin(spin, spout), 0);
        dealStage(spin, slots::yarrowen::bonusGame, bet, random);
    }
};

int copies(const slots::SlotSpec& spec, Name code, StripPlace place) {
    return code == spout && place.set > 0 ? 0 : moreCopies(spec, code, place);
}

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) { return std::make_unique<Machine>(spec, copies); }
}  // namespace standin::slot_yarrowen

// This slot's own rules: three scatters win free games; three queens open the bonus stage with the masks, in free games
// too.
#include "records/slots/games/slot_mornavelle.h"

#include "operator/slots/stages.h"

namespace standin::slot_mornavelle {
namespace record = slots::mornavelle;

class Machine : public SlotMachine {
public:
    using SlotMachine::SlotMachine;

    std::vector<Name> outcomes() const override {
        return {"lose", "win", "freegames", "retrigger", "bonus", "bonus-and-games", "bonus-in-free"};
    }

private:
    void stop(SlotSpin& spin, Random& random, Name wanted) const override {
        SlotMachine::stop(spin, random, wanted);
        if (spin.game == 0 && wanted == "bonus-and-games") showTwoOfEach(spin, slots::scatter, record::queen, random);
    }

    void addFeatures(SlotSpin& spin, const SlotBet& bet, Random& random, Name wanted) const override {
        SlotMachine::addFeatures(spin, bet, random, wanted);
        if (count(spin, record::queen) < 3) return;
        add(spin, scatterWin(spin, record::queen), 0);
        dealStage(spin, record::bonusGame, bet, random);
        if (spin.game == 0 && spin.freeGames > 0) spin.event = "bonus-and-games";
    }
};

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) {
    return std::make_unique<Machine>(spec, moreCopies);
}
}  // namespace standin::slot_mornavelle

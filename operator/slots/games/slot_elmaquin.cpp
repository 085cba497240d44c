// This slot's own rules: three scatters open the bonus stage, in free games too. Nothing else wins free games.
#include "records/slots/games/slot_elmaquin.h"

#include "operator/slots/stages.h"

namespace standin::slot_elmaquin {
class Machine : public SlotMachine {
public:
    using SlotMachine::SlotMachine;

    std::vector<Name> outcomes() const override {
        return {"lose", "win", "bonus", "freegames", "bonus-alone", "bonus-in-free"};
    }

private:
    void addFeatures(SlotSpin& spin, const SlotBet& bet, Random& random, Name) const override {
        if (count(spin, slots::scatter) < 3) return;
        dealStage(spin, slots::elmaquin::bonusGame, bet, random);
        spin.own["bonusdata"]["freespin"] = spin.freeGames;
        if (spin.game == 0 && spin.freeGames == 0) spin.event = "bonus-alone";
    }
};

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) { return std::make_unique<Machine>(spec); }
}  // namespace standin::slot_elmaquin

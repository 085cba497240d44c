// This slot's own rules: when free games are won, each visible wild is worth one pick, which adds further free games.
// Half of all series of free games end with plunder, which pays a multiple of the whole bet.
#include "records/slots/games/slot_abrentil.h"

#include "operator/slots/SlotMachine.h"

namespace standin::slot_abrentil {
class Machine : public SlotMachine {
public:
    using SlotMachine::SlotMachine;

    std::vector<Name> outcomes() const override {
        return {"lose", "win", "freegames", "retrigger", "end-amount", "picks"};
    }

private:
    void addFeatures(SlotSpin& spin, const SlotBet& bet, Random& random, Name wanted) const override {
        SlotMachine::addFeatures(spin, bet, random, wanted);
        if (spin.freeGames == 0) return;
        if (spin.game == 0 && wanted != "freegames" && random.chance(0.5)) {
            const int times = random.oneOf(slots::abrentil::plunder);
            spin.bonus = 1;
            spin.bonusAmount = times * bet.total();
            spin.own["bonusdata"]["multiplier"] = times;
            spin.event = "end-amount";
        }
        const slots::ReelPickSpec& picks = slots::abrentil::reelPick;
        for (int wilds = count(spin, slots::wild); wilds > 0; --wilds) {
            const int games = random.oneOf(picks.values);
            spin.freeGames += games;
            spin.own["bonusdata"]["display_pick"].push_back(numbered(picks.prize.key, games));
            if (spin.game == 0) spin.event = "picks";
        }
    }
};

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) { return std::make_unique<Machine>(spec); }
}  // namespace standin::slot_abrentil

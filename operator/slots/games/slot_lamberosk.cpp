// This slot's own rules: the player picks three eggs, and each adds free games. The eggs of a paid spin also bring a
// multiplier for these games; eggs that are won in a free game don't. In a free game, a wild on the middle reel turns
// the three grazing animals wild on all reels.
#include "records/slots/games/slot_lamberosk.h"

#include "operator/slots/SlotMachine.h"

namespace standin::slot_lamberosk {
class Machine : public SlotMachine {
public:
    using SlotMachine::SlotMachine;

    std::vector<Name> outcomes() const override { return {"lose", "win", "eggs", "multiplier", "retrigger", "eaten"}; }

private:
    void change(SlotSpin& spin, Random&) const override {
        if (spin.game == 0 || !scatterWin(spin, slots::wild).won[spec.grid.columns / 2]) return;
        for (int row = 0; row < spec.grid.rows; ++row)
            for (int column = 0; column < spec.grid.columns; ++column) {
                if (!slots::lamberosk::eaten.contains(spec.symbols[spin.cells[column][row]].code)) continue;
                spin.cells[column][row] = symbolOf(slots::wild);
                spin.own["bonusdata"]["change_position"].push_back(row * spec.grid.columns + column);
                spin.bonus = 1;
                spin.event = "eaten";
            }
    }

    void addFeatures(SlotSpin& spin, const SlotBet&, Random& random, Name) const override {
        if (count(spin, slots::scatter) < slots::lamberosk::picks) return;
        Json& data = spin.own["bonusdata"];
        for (int pick = 0; pick < slots::lamberosk::picks; ++pick) {
            const int games = random.oneOf(slots::lamberosk::eggGames);
            data["display_pick"].push_back(std::to_string(games));
            spin.freeGames += games;
        }
        data["number_of_pick"] = slots::lamberosk::picks;
        data["freespin"] = spin.freeGames;
        spin.bonus = 1;
        if (spin.game > 0) return;
        spin.next.multiplier = random.oneOf(slots::lamberosk::multipliers);
        spin.event = spin.next.multiplier == std::ranges::max(slots::lamberosk::multipliers) ? "multiplier" : "eggs";
    }
};

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) { return std::make_unique<Machine>(spec); }
}  // namespace standin::slot_lamberosk

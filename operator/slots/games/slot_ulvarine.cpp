// This slot's own rules: three scatters in a paid spin open the stage with the penalty kicks. The reply has a shuffled
// list of numbers of free games, and one of multipliers. The player wins the first entry of each.
#include "records/slots/games/slot_ulvarine.h"

#include "operator/slots/SlotMachine.h"

namespace standin::slot_ulvarine {
std::vector<int> shuffled(std::span<const int> values, Random& random) {
    std::vector<int> list(values.begin(), values.end());
    random.shuffle(list);
    return list;
}

class Machine : public SlotMachine {
public:
    using SlotMachine::SlotMachine;

    std::vector<Name> outcomes() const override { return {"lose", "win", "bonus", "retrigger"}; }

private:
    void addFeatures(SlotSpin& spin, const SlotBet&, Random& random, Name) const override {
        if (count(spin, slots::scatter) < 3) return;
        spin.freeGames = slots::ulvarine::moreGames;
        if (spin.game > 0) return;
        const auto games = shuffled(slots::ulvarine::games, random),
                   multipliers = shuffled(slots::ulvarine::multipliers, random);
        spin.bonus = 1;
        spin.freeGames = games.front();
        spin.next.multiplier = multipliers.front();
        spin.own["bonusdata"]["display_pick"] = {{"freespin", games}, {"multiplier", multipliers}};
    }
};

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) { return std::make_unique<Machine>(spec); }
}  // namespace standin::slot_ulvarine

// This slot's own rules: three flags open the bonus stage with the pits, also in free games. One tool box always
// contains free games, and often a second one contains a multiple of the bet.
#include "records/slots/games/slot_zorvandel.h"

#include "operator/slots/SlotMachine.h"

namespace standin::slot_zorvandel {
// The ranks that a second pick may have; the more often one is listed, the likelier it is. 0: there is no second pick.
constexpr int ranks[] = {0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 5, 5, 5, 5, 5, 4, 4, 4, 3, 3, 2, 1};

class Machine : public SlotMachine {
public:
    using SlotMachine::SlotMachine;

    std::vector<Name> outcomes() const override { return {"lose", "win", "bonus", "second-pick", "bonus-in-free"}; }

private:
    void addFeatures(SlotSpin& spin, const SlotBet& bet, Random& random, Name wanted) const override {
        if (count(spin, slots::scatter) < 3) return;
        const int rank = wanted == "bonus" ? 0 : random.oneOf(ranks);
        spin.bonus = 1;
        spin.freeGames = random.oneOf(slots::zorvandel::bonusGame.kindOf(slots::winsGames)->values);
        spin.own["bonusdata"] = {{"freespin", spin.freeGames}, {"2nd_rank", rank}};
        if (rank == 0) return;
        spin.bonusAmount = slots::zorvandel::betsByRank[rank - 1] * bet.total();
        spin.event = "second-pick";
    }
};

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) { return std::make_unique<Machine>(spec); }
}  // namespace standin::slot_zorvandel

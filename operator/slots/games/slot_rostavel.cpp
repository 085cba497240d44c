// This slot's own rules: three scatters in a paid spin start the wheel, which decides the number of free games and
// their multiplier. In a free game, three scatters win further games without the wheel.
#include "records/slots/games/slot_rostavel.h"

#include "operator/slots/SlotMachine.h"

namespace standin::slot_rostavel {
class Machine : public SlotMachine {
public:
    using SlotMachine::SlotMachine;

    std::vector<Name> outcomes() const override { return {"lose", "win", "bonus", "retrigger"}; }

private:
    void addFeatures(SlotSpin& spin, const SlotBet&, Random& random, Name) const override {
        if (count(spin, slots::scatter) < 3) return;
        spin.freeGames = slots::rostavel::moreGames;
        if (spin.game > 0) return;
        const int position = random.below(std::size(slots::rostavel::fields));
        const auto [games, multiplier] = slots::rostavel::fields[position];
        spin.bonus = 1;
        spin.freeGames = games;
        spin.next.multiplier = multiplier;
        spin.own["bonusdata"] = {{"wheel_position", position}, {"freespin", games}};
    }
};

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) { return std::make_unique<Machine>(spec); }
}  // namespace standin::slot_rostavel

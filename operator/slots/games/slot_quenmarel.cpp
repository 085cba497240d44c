// This slot's own rules: if a paid spin wins free games, a train first brings prizes: further free games, a higher
// multiplier for them, and money, which is paid after the free games.
#include "records/slots/games/slot_quenmarel.h"

#include "operator/slots/SlotMachine.h"

namespace standin::slot_quenmarel {
namespace record = slots::quenmarel;

class Machine : public SlotMachine {
public:
    explicit Machine(const slots::SlotSpec& spec) : SlotMachine(spec) {
        for (const record::Freight& freight : record::freights) wagons.insert(wagons.end(), freight.share, freight);
    }

    std::vector<Name> outcomes() const override { return {"lose", "win", "freegames", "retrigger", "train"}; }

private:
    void addFeatures(SlotSpin& spin, const SlotBet& bet, Random& random, Name wanted) const override {
        SlotMachine::addFeatures(spin, bet, random, wanted);
        if (spin.game > 0 || spin.freeGames == 0) return;
        constexpr int lengths[] = {3, 4, 5, 5, 7, 8, 10, 15};
        const int length = random.oneOf(lengths);
        for (int wagon = 0; wagon < length; ++wagon) {
            const record::Freight& freight = random.oneOf(wagons);
            if (freight.kind == slots::winsMoney) spin.bonusAmount += freight.value * bet.total();
            if (freight.kind == slots::winsGames) spin.freeGames += freight.value;
            if (freight.kind == slots::winsTimes) spin.next.multiplier += freight.value;
            spin.own["bonusdata"]["display_pick"].push_back(freight.picture());
        }
        spin.bonus = spin.bonusAmount > 0;
        if (length == spec.grid.columns * spec.grid.rows) spin.event = "train";
    }

    std::vector<record::Freight> wagons;  // each kind as often as its share demands
};

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) { return std::make_unique<Machine>(spec); }
}  // namespace standin::slot_quenmarel

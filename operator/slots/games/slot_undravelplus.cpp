// This slot's own rules: sometimes wilds fill all columns that the record lists in `block`.
#include "records/slots/games/slot_undravelplus.h"

#include "operator/slots/WildCellMachine.h"

namespace standin::slot_undravelplus {
class Machine : public WildCellMachine {
public:
    explicit Machine(const slots::SlotSpec& spec) : WildCellMachine(spec, scattersOnOddColumns) {}

    std::vector<Name> outcomes() const override {
        std::vector<Name> all = WildCellMachine::outcomes();
        all.push_back("win-block");
        return all;
    }

private:
    // One in 600 paid spins without a bonus gets the block by chance.
    static constexpr int drawsPerBlock = 600;

    void stop(SlotSpin& spin, Random& random, Name wanted) const override {
        WildCellMachine::stop(spin, random, wanted);
        // Asking for `win-block` skips the draw, but not the other two conditions: free games and
        // spins with a bonus keep their window.
        if (spin.game > 0 || spin.bonus > 0 || (random.below(drawsPerBlock) > 0 && wanted != "win-block")) return;
        // The record counts columns from 1, so column 3 is `landed[2]`. The wilds must come after
        // the usual stop, which lands the window.
        for (const int column : slots::undravelplus::block) spin.landed[column - 1].fill(symbolOf(slots::wild));
        spin.own = {{"bonus", "wildfeature"}, {"bonusdata", {{"wild_features", 1}}}};
        spin.event = "win-block";
    }
};

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) { return std::make_unique<Machine>(spec); }
}  // namespace standin::slot_undravelplus

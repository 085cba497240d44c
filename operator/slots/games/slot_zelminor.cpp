// This slot's own rules: if enough columns have a golden symbol in the top row, the golden symbols burst. Then the two
// lower cells turn wild in every column with a golden symbol.
#include "records/slots/games/slot_zelminor.h"

#include "operator/slots/WildCellMachine.h"

namespace standin::slot_zelminor {
namespace zelminor = slots::zelminor;

class Machine : public WildCellMachine {
public:
    explicit Machine(const slots::SlotSpec& spec) : WildCellMachine(spec, scattersOnOddColumns) {}

    std::vector<Name> outcomes() const override {
        std::vector<Name> all = WildCellMachine::outcomes();
        all.insert(all.end(), {"win-burst", "lose-burst"});
        return all;
    }

private:
    static constexpr Name burst = "burst";

    void change(SlotSpin& spin, Random& random) const override {
        const int wild = symbolOf(slots::wild);
        zelminor::Columns onTop{}, covered{};
        for (int column = 0; column < spec.grid.columns; ++column) {
            onTop[column] = spin.landed[column][0] == wild;
            covered[column] = covers(spin, column);
        }
        if (zelminor::signsBurst(onTop, covered, spin.game > 0)) {
            for (int column = 0; column < spec.grid.columns; ++column)
                if (std::ranges::count(spin.landed[column], wild) > 0) turnWild(spin, column, 1);
            if (spin.game == 0) spin.event = burst;
        }
        WildCellMachine::change(spin, random);
    }

    void addFeatures(SlotSpin& spin, const SlotBet& bet, Random& random, Name wanted) const override {
        WildCellMachine::addFeatures(spin, bet, random, wanted);
        if (spin.event == burst) spin.event = spin.wins.empty() ? "lose-burst" : "win-burst";
    }
};

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) { return std::make_unique<Machine>(spec); }
}  // namespace standin::slot_zelminor

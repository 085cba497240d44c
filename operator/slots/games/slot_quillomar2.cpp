/*
 * Adds a near miss to the shared LightMachine. `stop` can plant one cell fewer than an award
 * needs, and `addFeatures` then finds that count in the window and reports it.
 */
#include "records/slots/games/slot_quillomar2.h"

#include "operator/slots/LightMachine.h"

namespace standin::slot_quillomar2 {
namespace {
// If only one cell is missing for an award, the reply lists the cells that would have counted. They win nothing.
class DiversMachine : public LightMachine {
public:
    explicit DiversMachine(const slots::SlotSpec& spec)
        : LightMachine(spec, slots::quillomar2::fever, slots::quillomar2::runningLight) {}

    std::vector<Name> outcomes() const override {
        auto words = LightMachine::outcomes();
        words.push_back(slots::quillomar2::nearMiss);
        return words;
    }

protected:
    void stop(SlotSpin& spin, Random& random, Name wanted) const override {
        LightMachine::stop(spin, random, wanted);
        // This runs after the usual stop, because it changes the window which that stop has
        // landed.
        if (wanted == slots::quillomar2::nearMiss) fill(spin, drawPlainSymbol(random), fever.leastCells - 1, random);
    }

    void addFeatures(SlotSpin& spin, const SlotBet& bet, Random& random, Name wanted) const override {
        LightMachine::addFeatures(spin, bet, random, wanted);
        const auto [symbol, cells] = mostFrequent(spin);
        // The count alone decides, so a near miss that came by chance is reported too.
        if (spin.bonus > 0 || cells != fever.leastCells - 1) return;
        std::string map;
        // The map goes row by row: with five columns, row 1, column 2 is character 7, counted from
        // 0.
        for (int row = 0; row < spec.grid.rows; ++row)
            for (int column = 0; column < spec.grid.columns; ++column)
                map += spin.landed[column][row] == symbol ? '1' : '0';
        spin.event = slots::quillomar2::nearMiss;
        spin.own = {{"bonus", slots::quillomar2::nearMiss}, {"bonusdata", {{"map", map}}}};
    }
};
}  // namespace

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) { return std::make_unique<DiversMachine>(spec); }
}  // namespace standin::slot_quillomar2

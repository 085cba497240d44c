/*
 * Adds a running light to the fever game. `stop` can force scatters into the window, and
 * `addFeatures` then either pays one prize of the ring per scatter column or leaves the spin to
 * the fever rules.
 */
#include "operator/slots/LightMachine.h"

#include <algorithm>

namespace standin {
std::vector<Name> LightMachine::outcomes() const {
    auto words = FeverMachine::outcomes();
    words.push_back(slots::lightBonus);
    return words;
}

void LightMachine::stop(SlotSpin& spin, Random& random, Name wanted) const {
    FeverMachine::stop(spin, random, wanted);
    if (wanted != slots::lightBonus) return;
    std::vector<int> columns{0, 1, 2, 3, 4};
    random.shuffle(columns);
    // The shuffled columns are all different, which matters because runs are counted by column.
    // The spin copies `landed` to `cells` only after this step.
    for (int i = 0; i < 3; ++i) spin.landed[columns[i]][random.below(spec.grid.rows)] = symbolOf(slots::scatter);
}

// The light stops on every field of the ring with the same probability.
void LightMachine::addFeatures(SlotSpin& spin, const SlotBet& bet, Random& random, Name wanted) const {
    const SlotWin scatters = scatterWin(spin, slots::scatter);
    // Two scatters in one column count once.
    const auto runs = std::ranges::count(scatters.won, 1);
    if (runs < 3) return FeverMachine::addFeatures(spin, bet, random, wanted);
    Json results;
    for (int run = 0; run < runs; ++run) {
        const int position = random.below(int(light.ring.size()));
        // A factor of 5 on a total bet of 90 pays 450.
        const Money won = light.ring[position].factor * bet.total();
        results.push_back({{"position", position}, {"totalwin", won}});
        spin.bonusAmount += won;
    }
    spin.bonus = 1;
    spin.event = slots::lightBonus;
    spin.own = {{"bonus", slots::lightBonus}, {"bonusdata", {{"results", results}}}};
}
}  // namespace standin

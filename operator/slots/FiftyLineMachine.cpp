/*
 * Spreads wilds over whole reels and may add a multiple of the bet to free games. While a spin
 * runs, `change` looks for a wild on the middle reel and records the filled reels in the spin's
 * own data. `addFeatures` runs after the lines are paid and reads that data to name the outcome.
 */
#include "operator/slots/FiftyLineMachine.h"

#include <algorithm>

namespace standin {

namespace {

constexpr int middleColumn = slots::middleReel - 1;

// Paid spins have wilds on the three inner reels, free games only on the middle one.
int fiftyCopies(const slots::SlotSpec& spec, Name code, StripPlace place) {
    if (code != slots::wild) return usualCopies(spec, code, place);
    // The distance from the middle: in the paid set, distances 0 and 1 get two wilds per strip; in
    // later sets, only distance 0 gets any.
    const int outwards = std::abs(place.column - middleColumn);
    if (place.set > 0) return outwards == 0 ? 4 : 0;
    return outwards < 2 ? 2 : 0;
}

}  // namespace

FiftyLineMachine::FiftyLineMachine(const slots::SlotSpec& spec, const slots::FiftySpec& wilds)
    : SlotMachine(spec, fiftyCopies), spreads(wilds.twisters.clip ? "twister" : "wild-reels") {}

std::vector<Name> FiftyLineMachine::outcomes() const {
    std::vector<Name> all = SlotMachine::outcomes();
    all.insert(all.end(), {"win-wild", "lose-wild", "end-amount", spreads});
    return all;
}

void FiftyLineMachine::stop(SlotSpin& spin, Random& random, Name wanted) const {
    SlotMachine::stop(spin, random, wanted);
    // Guarantees the wild that `change` needs to fill reels in the first free game.
    if (wanted == spreads && spin.game == 1) showAt(spin, slots::wild, middleColumn, random.below(spec.grid.rows));
}

void FiftyLineMachine::change(SlotSpin& spin, Random& random) const {
    const int wild = symbolOf(slots::wild);
    const auto& middle = spin.landed[middleColumn];
    if (std::count(middle.begin(), middle.begin() + spec.grid.rows, wild) == 0) return;

    std::vector<int> flags(std::size_t(spec.grid.columns));
    flags[middleColumn] = 1;
    if (spin.game > 0) {
        const int luck = random.below(15'000);
        // Of 15,000 numbers, the 12,000 not divisible by 5 give two reels, 0 gives five, 5 to 45
        // give four, and the other 2,990 give three. The loop below needs at least that many
        // columns to end.
        const int reels = luck % 5 > 0 ? 2 : luck == 0 ? 5 : luck < 50 ? 4 : 3;
        while (std::ranges::count(flags, 1) < reels) flags[std::size_t(random.below(spec.grid.columns))] = 1;
        spin.own["bonus"] = 1;
    }
    for (std::size_t column = 0; column < flags.size(); ++column)
        if (flags[column]) spin.cells[column].fill(wild);
    spin.own["bonusdata"]["wild_reel"] = flags;
}

void FiftyLineMachine::addFeatures(SlotSpin& spin, const SlotBet& bet, Random& random, Name wanted) const {
    SlotMachine::addFeatures(spin, bet, random, wanted);
    if (spin.game > 0) return;
    if (spin.freeGames == 0) {
        // In a paid spin, `own` is an object here only if `change` has filled the middle reel.
        if (spin.own.is_object()) spin.event = spin.wins.empty() ? "lose-wild" : "win-wild";
        return;
    }
    // Drawn with the paid spin, so the multiple is fixed before any free game is played.
    const int times = slots::endMultipliers[random.below(int(std::size(slots::endMultipliers)))];
    if (wanted == spreads || (wanted == "end-amount" && times > 0)) spin.event = wanted;
    if (times == 0 || wanted == "freegames") return;
    spin.bonus = 1;
    spin.bonusAmount = times * bet.total();
    spin.own["bonusdata"]["multiplier"] = times;
}

}  // namespace standin

/*
 * Deals bonus stages and decides when a spin opens one. dealStage draws a prize for each cover and
 * books those within the player's picks on the spin, so the award is settled before the player
 * uncovers anything. Both machines call it from addFeatures, one for scatters in paid spins, the
 * other for wilds in any spin.
 */
#include "operator/slots/stages.h"

namespace standin {
void dealStage(SlotSpin& spin, const slots::RevealSpec& stage, const SlotBet& bet, Random& random) {
    std::vector<std::pair<Name, Money>> pool;
    const auto win = [&](Name kind, Money value) {
        if (kind == slots::winsGames) spin.freeGames += static_cast<int>(value);
        if (kind == slots::winsTimes) spin.next.multiplier += static_cast<int>(value);
        if (kind == slots::winsMoney) spin.bonusAmount += value;
    };
    // Where a stage has multiplier prizes, their sum replaces the earlier multiplier: a `from` of
    // 2 and finds of 1 and 3 make 6.
    if (stage.kindOf(slots::winsTimes)) spin.next.multiplier = 0;
    for (const slots::PrizeKind& prize : stage.prizes) {
        // The `from` part is won in each stage, whatever is found, and is not in the list.
        win(prize.kind, prize.from);
        // Each value is one entry of the pool, so a value that the record lists twice is drawn
        // twice as often.
        for (const int value : prize.values)
            pool.emplace_back(prize.kind, prize.kind == slots::winsMoney ? value * bet.total() : value);
    }

    Json list;
    for (int place = 0; place < std::ssize(stage.covers); ++place) {
        // The pool is not reduced, so the same prize can lie under several covers.
        const auto& [kind, value] = random.oneOf(pool);
        // The list starts with the prizes that are won. With 3 picks and 5 covers, places 0 to 2
        // count, and the last two only show what was missed.
        if (place < stage.picks) win(kind, value);
        list.push_back(std::string(kind) + "_" + std::to_string(value));
    }
    spin.bonus = 1;
    spin.own["bonusdata"]["display_pick"] = std::move(list);
}

std::vector<Name> ScatterStageMachine::outcomes() const {
    auto words = SlotMachine::outcomes();
    words.push_back("bonus");
    return words;
}

void ScatterStageMachine::addFeatures(SlotSpin& spin, const SlotBet& bet, Random& random, Name wanted) const {
    // Scatters of a paid spin open the stage instead of running the base class's features. Those
    // apply in free games only.
    if (spin.game > 0) return SlotMachine::addFeatures(spin, bet, random, wanted);
    if (count(spin, slots::scatter) >= 3) dealStage(spin, stage, bet, random);
}

namespace {
// Copies for games in which three wilds open a stage, and so must be rare.
int withFewWilds(const slots::SlotSpec& spec, Name code, StripPlace place) {
    if (code != slots::wild) return usualCopies(spec, code, place);
    return place.column == spec.grid.columns / 2 ? 2 : 1;
}
}  // namespace

WildStageMachine::WildStageMachine(const slots::SlotSpec& spec, const slots::RevealSpec& stage)
    : SlotMachine(spec, withFewWilds), stage(stage) {}

std::vector<Name> WildStageMachine::outcomes() const {
    auto words = SlotMachine::outcomes();
    words.insert(words.end(), {"bonus", "bonus-in-free"});
    return words;
}

// If a test demands free games, or further ones, scatters must win them, and not the stage.
void WildStageMachine::stop(SlotSpin& spin, Random& random, Name wanted) const {
    do {
        SlotMachine::stop(spin, random, wanted);
        // Each attempt starts again from the symbols that landed, so `cells` keeps nothing of a
        // rejected one.
        spin.cells = spin.landed;
    } while ((wanted == "freegames" || wanted == "retrigger") && count(spin, slots::wild) >= 3);
}

void WildStageMachine::addFeatures(SlotSpin& spin, const SlotBet& bet, Random& random, Name wanted) const {
    SlotMachine::addFeatures(spin, bet, random, wanted);
    if (count(spin, slots::wild) < 3) return;
    // The stage is dealt after the base class's features, so that a sum of multiplier prizes
    // replaces whatever multiplier they left.
    add(spin, scatterWin(spin, slots::wild), 0);
    dealStage(spin, stage, bet, random);
}
}  // namespace standin

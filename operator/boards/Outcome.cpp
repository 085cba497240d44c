/*
 * Draws for board games from weighted tables of outcomes. `readStakes` checks the bets, `pick`
 * chooses among the outcomes that the caller's condition admits, and `winOf` computes the payment.
 * `WantedOutcome` splits a test's demand into words, which then also decide about jackpot and
 * item.
 */
#include "operator/boards/Outcome.h"

#include <algorithm>
#include <cstdlib>
#include <sstream>

namespace standin::boardDraws {
CheckedBets readStakes(const boards::BoardSpec& spec, const Json& bets, const Context& context) {
    Bets caps;
    for (const boards::Box& box : spec.boxes) caps[box.id] = boxCap;
    const CheckedBets staked = readBets(bets, caps, context);
    // `readBets` lets zeros pass, so a request that stakes nothing is refused here.
    return staked.error.empty() && staked.total == 0 ? CheckedBets{.error = "invalid_betstake"} : staked;
}

Money winOf(const Outcome& outcome, const Bets& bets, const Odds& odds) {
    Money won = 0;
    for (const std::string& box : outcome.winners)
        if (const auto bet = bets.find(box); bet != bets.end()) won += bet->second * odds.at(box) * outcome.multiplier;
    return won;
}

// The average payment per unit staked on the box. If it pays 2 at weight 1 and nothing at weight
// 3, this is 2 / 4 = 0.5.
double returnOf(const Outcomes& table, const std::string& box, const Odds& odds) {
    double paid = 0, weights = 0;
    for (const Outcome& outcome : table) {
        paid += outcome.weight * double(winOf(outcome, {{box, 1}}, odds));
        weights += outcome.weight;
    }
    return paid / weights;
}

const Outcome* pick(const Outcomes& table, Random& random, const std::function<bool(const Outcome&)>& fits) {
    const Outcome* picked = nullptr;
    double weights = 0;
    for (const Outcome& outcome : table) {
        if (!fits(outcome)) continue;
        weights += outcome.weight;
        // Chooses by weight in one pass. With weights 1, 1 and 2, the second replaces the first
        // with chance 1/2 and the third replaces either with 2/4, which leaves 1/4, 1/4 and 1/2.
        // If nothing fits, the result is null.
        if (random.chance(outcome.weight / weights)) picked = &outcome;
    }
    return picked;
}

WantedOutcome::WantedOutcome(const std::string& text) : scripted(!text.empty()) {
    std::istringstream words(text);
    for (std::string word; words >> word;) {
        // "win boss2 5" sets `wins`, `boss` 2 and place 5. A word that matches nothing here
        // becomes `kind`.
        if (word == "jackpot")
            jackpot = true;
        else if (word == "item")
            item = true;
        else if (word == "win" || word == "lose")
            wins = word == "win";
        else if (word.starts_with("boss"))
            boss = std::atoi(word.c_str() + 4);
        else if (const int place = std::atoi(word.c_str()); place > 0)
            places.push_back(place);
        else
            kind = word;
    }
}

bool winsJackpot(const WantedOutcome& wanted, std::string_view game, Money staked, Context& context) {
    constexpr double share = 0.004;  // the share of all stakes that is paid as jackpots, on average
    if (wanted.scripted) return wanted.jackpot;
    // Dividing by the jackpot keeps the average at `share`: 1'000 staked for a jackpot of 100'000
    // wins with chance 0.00004, which is worth 4.
    return context.random.chance(share * double(staked) / double(jackpotOf(game, context)));
}

Money jackpotOf(std::string_view game, const Context& context) {
    return context.jackpots.amount(game, majorJackpot, context.now);
}

Json jackpotRange(std::string_view game, const Context& context) {
    const auto in = [&](int minutes) {
        return context.jackpots.amount(game, majorJackpot, context.now + std::chrono::minutes(minutes));
    };
    return {in(0), in(10)};
}

Json itemOf(const WantedOutcome& wanted, Context& context) {
    // `itemOrNothing` compares the whole text, so a demand such as "win item" has to be cut down
    // to "item".
    if (wanted.item) context.outcome = "item";
    return itemOrNothing(context, 0.003);
}
}  // namespace standin::boardDraws

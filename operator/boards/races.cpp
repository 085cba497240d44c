/*
 * Turns the strengths of racers into a table of weighted finishes, and derives from it the odds
 * and the races with multiplied wins. A round takes the form from dealForm, gives it to cardOf,
 * and lets drawRace choose from the finished card. The weights on a card add up to 1, and each
 * later step only moves weight between outcomes.
 */
#include "operator/boards/races.h"

#include <algorithm>
#include <numeric>

namespace standin::boardDraws {
namespace {
// The second share must stay below the first: the gap guarantees that each box still lacks some
// return, which multiplied wins then supply.
constexpr double raceReturn = 0.945, mostWithoutMultipliers = 0.92;
// The share of all races with a golden racer, and with a joker.
constexpr double goldenShare = 0.025, jokerShare = 0.008;
// In the order of raceMultipliers. They must add up to 1, or splitting a weight by them would
// change the total.
constexpr double multiplierShares[std::size(boards::raceMultipliers)] = {0.6, 0.3, 0.1};

// Needs at least three racers, since the golden share is divided among those who are neither first
// nor second: with six racers, each gets 0.025 / 4 = 0.00625.
Outcomes finishesOf(const boards::RaceSpec& race, const Form& form) {
    const double all = std::accumulate(form.begin(), form.end(), 0);
    const auto strength = [&](int racer) { return form[std::size_t(racer - 1)]; };
    Outcomes table;
    for (int first = 1; first <= race.racers(); ++first)
        for (int second = 1; second <= race.racers(); ++second) {
            if (second == first) continue;
            const double chance = strength(first) / all * strength(second) / (all - strength(first));
            const auto add = [&](const char* kind, int extra, double share) {
                table.push_back(
                    {kind, {first, second, extra}, race.winningBoxes(kind, {first, second, extra}), 1, chance * share});
            };
            add("normal", 0, 1 - goldenShare - jokerShare);
            add("jokerwin", 0, jokerShare);
            for (int extra = 1; extra <= race.racers(); ++extra)
                if (extra != first && extra != second) add("multiwin", extra, goldenShare / (race.racers() - 2));
        }
    return table;
}
}  // namespace

// Changes each strength by at most 2, then shuffles, so that any racer may be the favourite. The
// record's strengths must exceed 2 to stay positive.
Form dealForm(const boards::RaceSpec& race, Random& random) {
    Form form = race.form;
    for (int& strength : form) strength += random.below(5) - 2;
    random.shuffle(form);
    return form;
}

RaceCard cardOf(const boards::RaceSpec& race, const Form& form) {
    RaceCard card{{}, finishesOf(race, form)};
    // By box: the share of races that pay it, and that pay it without a multiplier.
    std::map<std::string, double> paid, paidPlainly;
    for (const Outcome& outcome : card.outcomes) {
        for (const std::string& box : outcome.winners) paid[box] += outcome.weight;
        if (outcome.kind == "normal") paidPlainly[outcome.winners.front()] += outcome.weight;
    }
    // A box paid in 0.25 of races gets 0.92 / 0.25 = 3.68, cut to 3. A chance above 0.92 would
    // give odds of 0, by which the code below divides.
    for (const auto& [box, chance] : paid) card.odds[box] = Money(mostWithoutMultipliers / chance);

    // What a multiplied race pays on average beyond a plain one, in single wins.
    const double gain =
        std::inner_product(std::begin(multiplierShares), std::end(multiplierShares), boards::raceMultipliers, -1.);
    // Kept apart until the loop ends, because growing card.outcomes would invalidate its
    // iterators.
    Outcomes multiplied;
    for (Outcome& plain : card.outcomes) {
        if (plain.kind != "normal") continue;
        const std::string& box = plain.winners.front();
        // At odds of 3 and a chance of 0.25, the box lacks 0.945 / 3 - 0.25 = 0.065 single wins
        // per race. Dividing by the gain tells how much weight to convert, and each plain finish
        // gives its proportional part.
        const double taken = plain.weight / paidPlainly[box] * (raceReturn / double(card.odds[box]) - paid[box]) / gain;
        plain.weight -= taken;
        for (std::size_t i = 0; i < std::size(multiplierShares); ++i)
            multiplied.push_back(
                {"multiplier", plain.places, plain.winners, boards::raceMultipliers[i], taken * multiplierShares[i]});
    }
    card.outcomes.insert(card.outcomes.end(), multiplied.begin(), multiplied.end());
    return card;
}

// Demanded places are compared from the front: {5} fits each race that 5 wins, {5, 2} also fixes
// the second. The result points into the card, so the card must outlive it.
const Outcome* drawRace(const RaceCard& card, const WantedOutcome& wanted, const Bets& bets, Random& random) {
    const std::string kind = wanted.scripted && wanted.kind.empty() ? "normal" : wanted.kind;
    return pick(card.outcomes, random, [&](const Outcome& one) {
        return (kind.empty() || one.kind == kind) &&
               std::ranges::mismatch(wanted.places, one.places).in1 == wanted.places.end() &&
               (!wanted.wins || (winOf(one, bets, card.odds) > 0) == *wanted.wins);
    });
}
}  // namespace standin::boardDraws

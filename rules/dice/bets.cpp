/*
 * Decides what a bet pays for a throw. `winningOdds` chooses the rules by the number of thrown
 * pieces: three are dice, four are coins, and otherwise the first number counts. The area's id
 * says what was bet on, partly by its beginning and partly by the digits at its end. No result
 * means a lost bet, while odds of 0 are a push. `oddsOf` tries a list of throws to collect the
 * different pays of an area.
 */
#include "rules/dice/bets.h"

#include <algorithm>
#include <map>
#include <numeric>

namespace rules::dice {

namespace {

std::optional<Odds> toOne(bool wins, int hundredths) { return wins ? std::optional(Odds{hundredths}) : std::nullopt; }

std::optional<Odds> ofThreeDice(std::string_view area, const Throw& dice) {
    const int total = std::accumulate(dice.begin(), dice.end(), 0);
    const bool triple = std::ranges::count(dice, dice[0]) == 3;
    // Three equal dice lose here whatever their sum: 2, 2, 2 makes 6 but isn't small.
    if (area == "bigsmall_s") return toOne(!triple && total <= 10, 100);
    if (area == "bigsmall_b") return toOne(!triple && total >= 11, 100);
    if (area == "any_triple") return toOne(triple, 3000);
    if (area.starts_with("three_total_")) {
        // The pays of the sums from 4 to 10. The sums from 17 down to 11 pay the same.
        constexpr int fromFour[] = {60, 30, 17, 12, 8, 6, 6};
        // The whole id is compared, so a sum of 12 can't match an id that ends in 1. The limits
        // also keep the index below within the table.
        if (total < 4 || total > 17 || area != "three_total_" + std::to_string(total)) return std::nullopt;
        // A sum of 12 is mirrored to 21 - 12 = 9, which has index 5 and pays 6:1.
        return Odds{100 * fromFour[std::min(total, 21 - total) - 4]};
    }
    const auto named = facesOf(area);
    if (named.empty()) return std::nullopt;
    const int alike = int(std::ranges::count(dice, named.front()));
    if (area.starts_with("single_")) return toOne(alike > 0, 100 * alike);
    if (area.starts_with("double_")) return toOne(alike >= 2, 1000);
    if (area.starts_with("triple_")) return toOne(alike == 3, 18000);
    return toOne(area.starts_with("two_dice_") && alike > 0 && std::ranges::count(dice, named.back()) > 0, 500);
}

std::optional<Odds> ofFourCoins(std::string_view area, const Throw& coins) {
    const auto red = std::ranges::count(coins, 2);
    if (area == "even_number") return toOne(red % 2 == 0, 96);
    if (area == "odd_number") return toOne(red % 2 == 1, 96);
    if (area == "triple_white") return toOne(red == 1, 260);
    if (area == "double_double") return toOne(red == 2, 150);
    if (area == "triple_red") return toOne(red == 3, 260);
    // Without red coins only "all_white" can win. Otherwise only "all_red" can, and the remainder
    // rules out one to three red coins.
    return toOne(area == (red == 0 ? "all_white" : "all_red") && red % 4 == 0, 1200);
}

// Fair odds for one of four numbers, minus the commission.
std::optional<Odds> ofOneInFour(std::string_view area, int number) {
    const auto named = facesOf(area);
    const auto place = std::ranges::find(named, number) - named.begin();
    if (place == std::ssize(named)) return std::nullopt;
    // With two winning faces, 2 to 2 is reduced to 1:1. With three, the odds are 1:3.
    const int winning = winningFaces(area), losing = 4 - int(named.size()), shared = std::gcd(winning, losing);
    // The faces that only push stand last in the id, so a place after the winning ones returns the
    // stake.
    if (place >= winning) return Odds{};
    return Odds{100 * losing / shared, winning / shared, 5};
}

}  // namespace

std::vector<Throw> allThrows(int pieces, int faces) {
    // One empty throw is the seed that the recursion extends; an empty list would leave nothing to
    // extend. Three dice with six faces give 6 * 6 * 6 = 216 throws.
    if (pieces == 0) return {Throw{}};
    std::vector<Throw> all;
    for (const Throw& fewer : allThrows(pieces - 1, faces))
        for (int face = 1; face <= faces; ++face) all.emplace_back(fewer).push_back(face);
    return all;
}

std::int64_t Odds::winOn(std::int64_t stake) const {
    // Dividing once at the end rounds only once. A stake of 10 at 1:3 with 5 per cent commission
    // gives 95'000 / 30'000, so 3.
    return stake * hundredths * (100 - commission) / (10'000 * perStake);
}

std::string Odds::text() const {
    std::string figure = std::to_string(hundredths / 100);
    // 150 becomes "1.5" and 96 becomes "0.96", without a trailing zero.
    if (hundredths % 100 != 0) (figure += '.') += std::to_string(hundredths / 10 % 10);
    if (hundredths % 10 != 0) figure += std::to_string(hundredths % 10);
    return figure + ":" + std::to_string(perStake);
}

std::optional<Odds> winningOdds(std::string_view area, const Throw& thrown) {
    if (thrown.size() == 3) return ofThreeDice(area, thrown);
    if (thrown.size() == 4) return ofFourCoins(area, thrown);
    return ofOneInFour(area, thrown.front());
}

std::vector<Odds> oddsOf(std::string_view area, const std::vector<Throw>& throws) {
    // The map sorts the pays and drops duplicates. `hundredths` is enough as a key, since
    // `perStake` depends on the area and not on the throw.
    std::map<int, Odds> different;
    for (const Throw& thrown : throws)
        if (const auto odds = winningOdds(area, thrown); odds && odds->hundredths > 0)
            different[odds->hundredths] = *odds;
    std::vector<Odds> all;
    for (const auto& [hundredths, odds] : different) all.push_back(odds);
    return all;
}

std::vector<int> facesOf(std::string_view area) {
    std::vector<int> faces;
    // Without an underscore, `rfind` gives `npos`, and adding 1 wraps to 0, so the whole id is
    // read.
    for (const char figure : area.substr(area.rfind('_') + 1))
        if (figure >= '0' && figure <= '9') faces.push_back(figure - '0');
    return faces;
}

int winningFaces(std::string_view area) {
    const bool pushes = area.starts_with("nim_") || area.starts_with("nga_");
    // `pushes` counts as 1 here: "nim_12" names two faces, but only the 1 wins.
    return int(facesOf(area).size()) - pushes;
}

}  // namespace rules::dice

/*
 * Deals a round of baccarat and settles bets on it. `deal` takes four cards, stops at a natural,
 * and otherwise lets the player draw before the banker, whose choice depends on the player's third
 * card. `payout` looks up the bet among the `winningBets` of the finished hand.
 */
#include "rules/cards/baccarat.h"

#include <algorithm>

namespace rules::baccarat {

int points(const Cards& hand) {
    int sum = 0;
    for (const Card card : hand) sum += card.rank < 10 ? card.rank : 0;
    return sum % 10;
}

bool natural(int points) { return points >= 8; }

bool playerDraws(int points) { return points <= 5; }

bool bankerDraws(int points, std::optional<int> playersThird) {
    // If the player stood, the banker follows the player's own rule.
    if (!playersThird) return points <= 5;
    const int third = *playersThird;
    if (points <= 2) return true;
    if (points == 3) return third != 8;
    // With 4, 5 or 6 points, the banker draws if the player's third card has at least this many points, and at most 7.
    constexpr int lowestThird[] = {2, 4, 6};
    // `points` is at least 4 here, and is checked to be at most 6 before it serves as an index.
    // With 5 points, the banker draws on a third card of 4 to 7.
    return points <= 6 && third >= lowestThird[points - 4] && third <= 7;
}

Hand deal(Shoe& shoe) {
    Hand hand;
    for (int round = 0; round < 2; ++round) {
        hand.player.push_back(shoe.draw());
        hand.banker.push_back(shoe.draw());
    }
    if (natural(points(hand.player)) || natural(points(hand.banker))) return hand;

    std::optional<int> playersThird;
    // The points of this card alone, not the new total. A ten or picture gives 0, which is not the
    // same as no card.
    if (playerDraws(points(hand.player))) playersThird = points({hand.player.emplace_back(shoe.draw())});
    if (bankerDraws(points(hand.banker), playersThird)) hand.banker.push_back(shoe.draw());
    return hand;
}

std::vector<std::string> winningBets(const Hand& hand) {
    const int lead = points(hand.player) - points(hand.banker);
    // The outcome must come first, as `payout` recognises a tie by it.
    std::vector<std::string> bets{lead > 0 ? "player" : lead < 0 ? "banker" : "tie"};
    if (hand.player[0].rank == hand.player[1].rank) bets.emplace_back("player_pair");
    if (hand.banker[0].rank == hand.banker[1].rank) bets.emplace_back("banker_pair");
    return bets;
}

Payout payout(std::string_view bet, std::int64_t stake, const Hand& hand) {
    const auto winning = winningBets(hand);
    if (winning.front() == "tie" && (bet == "player" || bet == "banker")) return {.refund = stake};
    if (std::ranges::find(winning, bet) == winning.end()) return {};
    if (bet == "player") return {2 * stake};
    // Rounded down: a stake of 5 wins 475 / 100 = 4, and returns 9.
    if (bet == "banker") return {stake + stake * bankerPercent / 100};
    return {stake + stake * (bet == "tie" ? tiePays : pairPays)};
}

}  // namespace rules::baccarat

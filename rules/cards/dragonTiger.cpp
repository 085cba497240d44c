/*
 * Deals one card to each side, compares their ranks, and settles a bet by the winner's name.
 */
#include "rules/cards/dragonTiger.h"

namespace rules::dragonTiger {

// Braces evaluate their contents from left to right, which gives the dragon the first card.
Hand deal(Shoe& shoe) { return {shoe.draw(), shoe.draw()}; }

std::string_view winner(const Hand& hand) {
    if (hand.dragon.rank == hand.tiger.rank) return "tie";
    return hand.dragon.rank > hand.tiger.rank ? "dragon" : "tiger";
}

Payout payout(std::string_view bet, std::int64_t stake, const Hand& hand) {
    if (bet == winner(hand)) return {stake + stake * (bet == "tie" ? tiePays : 1)};
    return {.refund = winner(hand) == "tie" ? stake / 2 : 0};
}

}  // namespace rules::dragonTiger

/*
 * Computes the house edge of each bet from all possible deals, and checks the order of dealing
 * with a stacked shoe.
 */
#include "rules/cards/dragonTiger.h"

#include <gtest/gtest.h>

#include <map>

namespace rules::dragonTiger {
namespace {

// Deals all pairs of cards from eight decks, in both orders.
TEST(DragonTiger, KeepsThePublishedEdges) {
    std::map<std::string_view, std::int64_t> ways, returned;
    for (const Card dragon : deck()) {
        for (const Card tiger : deck()) {
            // Eight decks hold eight copies of each card. If both sides get the same card, only
            // seven are left for the second.
            const int weight = 8 * (dragon == tiger ? 7 : 8);
            ways[winner({dragon, tiger})] += weight;
            for (const auto* bet : {"dragon", "tiger", "tie"}) {
                const auto [win, refund] = payout(bet, 100, {dragon, tiger});
                returned[bet] += weight * (win + refund);
            }
        }
    }
    EXPECT_EQ(ways["dragon"], 2 * 39'936);
    EXPECT_EQ(ways["tiger"], 2 * 39'936);
    EXPECT_EQ(ways["tie"], 2 * 6'448);
    // Each bet is 100, so the average return is a percentage. There are 416 * 415 = 2 * 86,320
    // ordered deals.
    for (const auto& [bet, edge] : {std::pair{"dragon", 3.73}, {"tiger", 3.73}, {"tie", 32.77}})
        EXPECT_NEAR(100 - static_cast<double>(returned[bet]) / (2 * 86'320), edge, 0.005) << bet;
}

TEST(DragonTiger, TheDragonGetsTheFirstCardAndTheAceIsLow) {
    Shoe shoe;
    shoe.stack(*cardsNamed("AS 2C"));
    EXPECT_EQ(winner(deal(shoe)), "tiger");
}

}  // namespace
}  // namespace rules::dragonTiger

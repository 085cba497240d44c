/*
 * Runs revealOrder on the record of the baccarat table and writes each result as a short string,
 * so that order, third cards and squeezing are compared at once.
 */
#include "client/widget/casino/cards/revealOrder.h"

#include <gtest/gtest.h>

namespace tables {
namespace {

TEST(RevealOrder, BeginsWithTheSideOnWhichThePlayerHasBet) {
    const struct {
        const char* name;
        Bets bets;
        bool autoMode;
        std::size_t player, banker;  // the numbers of cards
        const char* order;           // capital letters: the player opens the cards; 3: a third card
    } cases[] = {
        {"without a bet all turn over", {}, false, 3, 3, "p b p3 b3 "},
        {"ties and pairs are never squeezed", {{"tie", 5}, {"banker_pair", 5}}, false, 2, 2, "p b "},
        {"a bet on the player", {{"player", 5}}, false, 3, 3, "P b P3 b3 "},
        {"the banker's pair comes first, but not his third", {{"banker", 5}, {"tie", 5}}, false, 3, 3, "B p p3 B3 "},
        {"with both, the player's", {{"banker", 5}, {"player", 5}}, false, 2, 3, "P B B3 "},
        {"AUTO keeps the order and hands nothing over", {{"banker", 5}}, true, 3, 2, "b p p3 "},
    };
    const auto& spec = std::get<CardSpec>(find("casino_baccarat")->show);
    for (const auto& c : cases) {
        // The codes stay empty, because revealOrder looks only at the number of cards on each
        // side.
        const Hands hands{.cards = {std::vector<std::string>(c.player), std::vector<std::string>(c.banker)}};
        std::string order;
        // Side 0 gives p and side 1 gives b. With a bet on the banker and three cards each, the
        // first cards give "B p ", and the thirds, in the order of the sides, add "p3 B3 ".
        for (const auto& [side, third, squeezed] : revealOrder(spec, c.bets, c.autoMode, hands))
            (order += (squeezed ? "PB" : "pb")[side]) += third ? "3 " : " ";
        EXPECT_EQ(order, c.order) << c.name;
    }
}

}  // namespace
}  // namespace tables

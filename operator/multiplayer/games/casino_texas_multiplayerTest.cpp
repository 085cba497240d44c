/*
 * Plays whole hold'em hands through the `Round` interface and checks seats, blinds, acting order
 * and payouts. Each case deals a hand with `dealtForTest`, and `callToTheEnd` then drives it until
 * `incomes()` has a value. As nobody raises or folds there, the cards alone decide who gets the
 * pot.
 */
#include "operator/multiplayer/RoundForTest.h"

#include <gtest/gtest.h>

namespace standin::multiplayer {
namespace {

constexpr std::string_view texas = "casino_texas_multiplayer";

// All players check or call until the hand is over. Returns the player who acted first in each street.
std::vector<int> callToTheEnd(Round& round) {
    std::vector<int> first;
    for (bool begun = true; !round.incomes();) {
        const auto players = round.turn().players;
        // Nobody is asked to act between streets, so only `elapse()` moves the hand on. The next
        // player asked is then the first of a new street.
        if (players.empty()) {
            round.elapse();
            begun = true;
            continue;
        }
        if (std::exchange(begun, false)) first.push_back(players.front());
        EXPECT_TRUE(round.act(players.front(), {{"action", "call"}}));
    }
    return first;
}

TEST(Texas, PostsTheBlindsAtTheRightSeats) {
    const struct {
        std::vector<Money> deposits;
        Json blinds;
        std::vector<int> first;  // who acted first in each street
    } cases[] = {{{100, 100}, {1, 2}, {0, 1, 1, 1}}, {{100, 100, 100, 100}, {2, 3}, {3, 1, 1, 1}}};
    for (const auto& c : cases) {
        const auto round = dealtForTest(texas, 1, c.deposits);
        EXPECT_EQ(round->view(Round::watcher).at("dseatindex"), 1);
        EXPECT_EQ(round->view(Round::watcher).at("blinds"), c.blinds);
        EXPECT_EQ(callToTheEnd(*round), c.first);
    }
}

TEST(Texas, GivesThePotToTheBestFiveOfSevenCards) {
    // All three players put in 2. A sole winner thus gains the 4 of the others, while two equal
    // hands share the loser's 2 and gain 1 each.
    const struct {
        const char *name, *deck;
        Round::Incomes incomes;
    } cases[] = {
        {"a flush beats two pairs", "AS KD  2H 3H  9C 8D  AD KH 7H 8H 4C", {-2, 4, -2}},
        {"the board plays for all", "2S 3H  2C 3D  2D 3C  TS JS QS KS AS", {0, 0, 0}},
        {"equal hands share it", "2S 3H  AC 4D  AD 4C  AS TH 9S 8S 2H", {-2, 1, 1}},
    };
    for (const auto& c : cases) {
        const auto round = dealtForTest(texas, 1, {100, 100, 100}, c.deck);
        callToTheEnd(*round);
        EXPECT_EQ(round->incomes(), c.incomes) << c.name;
    }
}

}  // namespace
}  // namespace standin::multiplayer

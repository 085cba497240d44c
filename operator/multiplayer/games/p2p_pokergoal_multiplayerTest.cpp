/*
 * Plays in-between hands on fixed decks and checks what shots cost or win, how the rest of the pot
 * is shared, and which bets are refused. Turns without players are passed with `elapse()`, so a
 * case lists bets only for gates that can be shot at.
 */
#include "operator/multiplayer/RoundForTest.h"

#include <gtest/gtest.h>

namespace standin::multiplayer {
namespace {

constexpr std::string_view pokerGoal = "p2p_pokergoal_multiplayer";

TEST(PokerGoal, PaysShotsFromThePotAndSharesTheRest) {
    // With a stake of 10 the pot starts at 30. In the second case a lost bet of 10 makes it 40,
    // which is shared as 14, 13 and 13: the first player ends at -20 + 14 = -6, the others at 3.
    const struct {
        const char *name, *deck;
        std::vector<Money> bets;  // of the players whose gates leave room for the ball
        Round::Incomes incomes;
    } cases[] = {
        {"a goal for the whole pot ends the hand", "KS 2S 7S", {30}, {20, -10, -10}},
        {"wide costs the bet", "5S 9S KS  2S QS 3S  2H QH 3H", {10, 0, 0}, {-6, 3, 3}},
        {"the post costs double", "5S 9S 5H  2S QS 3S  2H QH 3H", {20, 0, 0}, {-26, 13, 13}},
        {"neighbours and equals can't be shot at", "5S 6S AS  9S 9H AH  2S KS 7S", {30}, {-10, -10, 20}},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        const auto round = dealtForTest(pokerGoal, 10, {2000, 2000, 2000}, c.deck);
        for (auto bet = c.bets.begin(); !round->incomes();) {
            const auto players = round->turn().players;
            if (players.empty())
                round->elapse();
            else
                ASSERT_TRUE(bet != c.bets.end() && round->act(players.front(), {{"bet", *bet++}}));
        }
        EXPECT_EQ(round->incomes(), c.incomes);
    }
}

TEST(PokerGoal, LimitsBetsToThePotAndHalfOfTheDeposit) {
    // In the second case 115 - 10 leaves 105, half of which is 52, rounded down to 50 in whole
    // stakes. The pot of 70 would allow more.
    for (const auto& [deposits, most] :
         {std::pair{std::vector<Money>{2000, 2000, 2000}, 30}, {{115, 2000, 2000, 2000, 2000, 2000, 2000}, 50}}) {
        const auto round = dealtForTest(pokerGoal, 10, deposits, "2S KS 7S");
        EXPECT_EQ(round->legal(0).at("bets").back(), most);
        for (const int bet : {most + 10, 5, -10}) EXPECT_FALSE(round->act(0, {{"bet", bet}})) << bet;
    }
}

}  // namespace
}  // namespace standin::multiplayer

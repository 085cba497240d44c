/*
 * Plays hands against a banker at a stake of 10 and checks the incomes, the limits on bets and the
 * passing on of the bank. A hand goes through fixed steps: the players other than the banker bet,
 * the round then waits for nobody, and `elapse()` ends the showdown. Only after that does
 * `incomes()` hold a value.
 */
#include "operator/multiplayer/RoundForTest.h"

#include <gtest/gtest.h>

namespace standin::multiplayer {
namespace {
constexpr const char *bull = "p2p_thebull_multiplayer", *bigSmall = "p2p_bigsmall_multiplayer";

TEST(BankRound, SettlesEachPlayerWithTheBanker) {
    const Json onSmall{{"bet", 20}, {"on", "bigsmall_s"}}, onBig{{"bet", 10}, {"on", "bigsmall_b"}};
    const struct {
        const char *name, *game, *deck;
        Json first, third;
        // The banker takes the opposite of the others' sum. In the first case 30 at triple wins 90
        // and 10 at double loses 20, which leaves the banker -90 + 20 = -70.
        Round::Incomes incomes;
    } cases[] = {
        {"a double bull is paid triple, a bull 8 takes double",
         bull,
         "2S 3S 5S 4H 6H KS QS JS 4D 4C 2D 3D 7D 9C TC",
         {{"bet", 30}},
         {{"bet", 10}},
         {90, -70, -20}},
        {"no bull against no bull: the highest card, once",
         bull,
         "KH QH AH 2H 4H KS QS AS 2S 4S KD QD AD 2D 4D",
         {{"bet", 30}},
         {{"bet", 10}},
         {-30, 40, -10}},
        {"ten is small", bigSmall, "334", onSmall, onBig, {20, -10, -10}},
        {"eleven is big", bigSmall, "335", onSmall, onBig, {-20, 10, 10}},
        {"a triple is the bank's", bigSmall, "333", onSmall, onBig, {-20, 30, -10}},
        {"a player who sits out", bigSmall, "333", onSmall, {{"bet", 0}}, {-20, 20, 0}},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        const auto round = dealtForTest(c.game, 10, {2000, 2000, 2000}, c.deck);
        // With no banker remembered, player 1 holds the bank, so players 0 and 2 bet.
        ASSERT_EQ(round->turn().players, (std::vector{0, 2}));
        EXPECT_TRUE(round->act(0, c.first) && round->act(2, c.third));
        EXPECT_TRUE(round->turn().players.empty());
        round->elapse();
        EXPECT_EQ(round->incomes(), c.incomes);
    }
}

TEST(BankRound, LimitsBetsToWhatBothSidesCanPay) {
    const struct {
        const char *name, *game;
        std::vector<Money> deposits;
        Money most;
    } cases[] = {
        {"never more than five stakes", bull, {2000, 2000, 2000}, 50},
        {"a third of his deposit", bull, {125, 2000, 2000}, 40},
        {"his share of a third of the bank", bull, {2000, 200, 2000}, 30},
        {"one stake in any case", bull, {2000, 100, 2000, 2000, 2000, 2000}, 10},
        {"at even money all that he has", bigSmall, {45, 2000}, 40},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        const auto round = dealtForTest(c.game, 10, c.deposits);
        // For the share of the bank: 200 / 3 is 66, split between two players 33, which is three
        // whole stakes or 30.
        EXPECT_EQ(round->legal(0).at("maxbet"), c.most);
        // One bet is negative, two aren't whole stakes, and the last is a stake too high. Zero is
        // missing because it is a valid way to sit out.
        for (const Money bet : {-10L, 5L, 15L, c.most + 10})
            EXPECT_FALSE(round->act(0, {{"bet", bet}, {"on", "bigsmall_s"}})) << bet;
    }
}

TEST(BankRound, MovesTheBankToTheNextSeat) {
    Json memory = Json::object();
    // Seat 1 counts as the banker before the first hand, so the bank starts at seat 2 and returns
    // to it after 3 and 1.
    for (const int seat : {2, 3, 1, 2}) {
        const auto round = dealtForTest(bull, 10, {2000, 2000, 2000}, "", memory);
        EXPECT_EQ(round->view(0).at("banker"), seat);
        memory = round->memory();
    }
}
}  // namespace
}  // namespace standin::multiplayer

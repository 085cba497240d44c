/*
 * Scripted hands of betting, checked by their end: what each player has won or lost, what the next
 * one may raise to, and whose turn it is. Most tests build their state with `played`, which takes
 * one chip from each stack, opens a street and then applies a list of moves in turn. The last test
 * posts after opening the street instead, so that the posts count as bets in it.
 */
#include "rules/betting/Betting.h"

#include <gtest/gtest.h>

namespace rules {

using Amounts = std::vector<Betting::Chips>;
// Any other number in a list of moves is the amount to raise to.
constexpr Betting::Chips folds = -1, calls = 0;

static Betting played(const Amounts& stacks, const Amounts& moves) {
    Betting betting(stacks);
    // Posted before the street opens, so this chip is no part of its bets: from a stack of 90, a
    // raise to 89 is all in.
    for (int player = 0; player < std::ssize(stacks); ++player) betting.post(player, 1);
    betting.openStreet(0, 2);
    for (const auto move : moves)
        move == folds ? betting.fold() : move == calls ? betting.call() : void(betting.raiseTo(move));
    return betting;
}

TEST(Betting, GivesEachPotToTheStrongestInIt) {
    const struct {
        const char* name;
        Amounts stacks, moves;
        std::vector<int> strengths;
        // Net of the player's own chips, so each row adds up to 0. With stacks of 100, 11 and 41,
        // the main pot is 3 * 11 = 33 and the side pot 2 * 30 = 60. Their winners gain 33 - 11 =
        // 22 and 60 - 41 = 19.
        Amounts incomes;
        // The player from whom the odd chip of a tied pot is given out. A pot of 5 + 5 + 1 = 11
        // leaves one.
        int oddFrom = 0;
    } cases[] = {
        {"a bet that nobody calls returns", {50, 50, 50}, {20, folds, folds}, {0, 9, 9}, {2, -1, -1}},
        {"nor does what nobody can match", {90, 20}, {89, calls}, {1, 2}, {-20, 20}},
        {"the short stack wins only the main pot", {100, 11, 41}, {99, calls, calls}, {1, 3, 2}, {-41, 22, 19}},
        {"and loses no more than he has", {100, 11, 41}, {99, calls, calls}, {3, 1, 2}, {52, -11, -41}},
        {"everyone all in has a pot", {10, 25, 60, 60}, {9, 24, 59, calls}, {4, 3, 2, 1}, {30, 20, 10, -60}},
        {"the strongest takes them all", {10, 25, 60, 60}, {9, 24, 59, calls}, {1, 2, 3, 4}, {-10, -25, -60, 95}},
        {"a tie leaves the odd chip to the first", {50, 50, 50}, {4, calls, folds}, {5, 5, 9}, {1, 0, -1}},
        {"who is the first after the button", {50, 50, 50}, {4, calls, folds}, {5, 5, 9}, {0, 1, -1}, 1},
        {"a tie for the main pot only", {5, 50, 50}, {4, 20, calls}, {9, 9, 1}, {3, 18, -21}},
        {"what a folder has bet stays in the pot", {50, 50, 8}, {4, 10, calls, folds}, {9, 1, 2}, {-5, -8, 13}}};
    for (const auto& c : cases) {
        const Betting betting = played(c.stacks, c.moves);
        EXPECT_FALSE(betting.toAct()) << c.name;
        EXPECT_EQ(betting.incomes(c.strengths, c.oddFrom), c.incomes) << c.name;
    }
}

TEST(Betting, WantsWholeRaisesAndIsNotReopenedByAShortAllIn) {
    Betting betting = played({100, 100, 15, 100}, {10});
    // The raise to 10 was one of 10, so the next must reach 20. A refused raise leaves the turn
    // where it is.
    EXPECT_FALSE(betting.raiseTo(19));
    EXPECT_FALSE(betting.raiseTo(100));
    betting.call();
    EXPECT_TRUE(betting.raiseTo(14));
    // The all-in to 14 raises by only 4, so the step stays 10.
    EXPECT_EQ(betting.options().leastRaise, 24) << "for one who hasn't acted yet";
    betting.call();
    EXPECT_EQ(betting.toAct(), 0);
    EXPECT_EQ(betting.options().call, 4);
    EXPECT_EQ(betting.options().mostRaise, 0);
    // Steps of 4 and 6 make a whole raise of 10, so the first player may raise again, to 20 + 10.
    EXPECT_EQ(played({100, 15, 21, 100}, {10, 14, 20, calls}).options().leastRaise, 30) << "two that add up to one";
}

TEST(Betting, LeavesTheLastWordToTheBigBlind) {
    Betting betting({100, 100, 100});
    betting.openStreet(0, 2);
    betting.post(1, 1);
    betting.post(2, 2);
    // The third player owes nothing, but still gets a turn in which he may raise.
    for (const auto& [player, call] : {std::pair{0, 2}, {1, 1}, {2, 0}}) {
        EXPECT_EQ(betting.toAct(), player);
        EXPECT_EQ(betting.options().call, call);
        EXPECT_EQ(betting.options().leastRaise, 4);
        betting.call();
    }
    EXPECT_FALSE(betting.toAct());
}

}  // namespace rules

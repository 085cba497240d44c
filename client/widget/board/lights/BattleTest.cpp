/*
 * Checks the order of turns in a battle for openers and winners of both kinds.
 */
#include "client/widget/board/lights/Battle.h"

#include <gtest/gtest.h>

namespace boards {
namespace {

TEST(Battle, EndsWithTheWinnersTurnAfterTheLoserHasAttackedOftenEnough) {
    using enum Who;
    // With `endured` 2, a loser who opens makes 4 turns in all. A winner who opens makes it 5, as
    // his extra attack comes first.
    const struct {
        Who opener, winner;
        int endured;
        std::vector<Who> turns;
    } cases[] = {
        {hero, boss, 2, {hero, boss, hero, boss}},
        {boss, boss, 2, {boss, hero, boss, hero, boss}},
        {hero, hero, 2, {hero, boss, hero, boss, hero}},
        {boss, hero, 3, {boss, hero, boss, hero, boss, hero}},
    };
    for (const auto& c : cases) EXPECT_EQ(turnsOf(c.opener, c.winner, c.endured), c.turns);
}

}  // namespace
}  // namespace boards

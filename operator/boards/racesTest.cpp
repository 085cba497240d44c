/*
 * Checks race cards and the boxes that finishes pay. Two tests build cards with cardOf, one from
 * random forms and one from a fixed form whose chances can be worked out by hand. The last asks
 * winningBoxes directly.
 */
#include "operator/boards/races.h"

#include <gtest/gtest.h>

namespace standin::boardDraws {
namespace {
// The id must belong to a race: a board of another type makes std::get throw.
const boards::RaceSpec& raceOf(std::string_view game) { return std::get<boards::RaceSpec>(boards::find(game)->show); }

TEST(Races, EveryBoxReturnsTheSameShareAsSlots) {
    Random random(5);
    for (const char* game : {"race_zanterrow", "race_horse", "race_altravenn"})
        for (int round = 0; round < 60; ++round) {
            const RaceCard card = cardOf(raceOf(game), dealForm(raceOf(game), random));
            for (const Outcome& outcome : card.outcomes) ASSERT_GT(outcome.weight, 0) << game;
            for (const boards::Box& box : boards::find(game)->boxes) {
                // Also keeps cardOf far from odds of 0, by which it would divide.
                ASSERT_GE(card.odds.at(box.id), 2) << game << box.id;
                ASSERT_NEAR(returnOf(card.outcomes, box.id, card.odds), 0.945, 0.015) << game << box.id;
            }
        }
}

TEST(Races, APairsChanceFollowsFromTheHorsesStrengths) {
    std::map<std::string, double> chances;
    double all = 0;
    for (const Outcome& outcome : cardOf(raceOf("race_horse"), {30, 25, 20, 12, 8, 5}).outcomes) {
        // Counts each race only for its first box, the pair that really came in, so jokers and
        // golden racers don't distort the chances.
        chances[outcome.winners.front()] += outcome.weight;
        all += outcome.weight;
    }
    // Six racers form 6 * 5 / 2 = 15 pairs, regardless of order.
    EXPECT_EQ(chances.size(), 15u);
    EXPECT_NEAR(all, 1, 1e-9);
    // The strengths add up to 100, so this is 0.3 * 25 / 70 + 0.25 * 30 / 75.
    EXPECT_NEAR(chances["1-2"], 0.207143, 1e-6);
}

// The order of the boxes matters too, since cardOf takes the first as the box of a plain race. A
// golden racer equal to the second adds nothing, as {5, 2, 2} shows.
TEST(Races, EachKindOfRaceWinsTheRightBoxes) {
    const struct {
        const char *game, *kind;
        boards::Placing placing;
        std::vector<std::string> paid;
    } cases[] = {
        {"race_horse", "normal", {5, 2, 3}, {"2-5"}},
        {"race_horse", "multiwin", {5, 2, 3}, {"2-5", "3-5", "2-3"}},
        {"race_horse", "multiwin", {5, 2, 2}, {"2-5"}},
        {"race_horse", "jokerwin", {5, 2}, {"2-5", "1-5", "3-5", "4-5", "5-6"}},
        {"race_altravenn", "multiplier", {5, 2}, {"5"}},
        {"race_zanterrow", "multiwin", {4, 0, 1}, {"4", "1"}},
        {"race_zanterrow", "jokerwin", {4}, {"4", "1", "2", "3", "5"}},
    };
    for (const auto& c : cases) EXPECT_EQ(raceOf(c.game).winningBoxes(c.kind, c.placing), c.paid) << c.game << c.kind;
}
}  // namespace
}  // namespace standin::boardDraws

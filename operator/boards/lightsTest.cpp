/*
 * Checks the outcome tables of running lights and the draw by weight. The first two tests build
 * tables from odds that forEachLight deals for each board with lights. The last one gives pick a
 * small table of its own.
 */
#include "operator/boards/lights.h"

#include <gtest/gtest.h>

#include <set>

namespace standin::boardDraws {
namespace {
// The generator starts anew for each board, so a board's odds don't depend on the boards before
// it. A failed ASSERT leaves only the lambda, and the other rounds still run.
template <class Check>
void forEachLight(Check check) {
    for (const auto* spec : boards::all())
        if (const auto* light = std::get_if<boards::LightSpec>(&spec->show)) {
            SCOPED_TRACE(spec->id);
            Random random(7);
            for (int round = 0; round < 20; ++round) check(*spec, *light, dealOdds(*light, random));
        }
}

TEST(Lights, EveryBoxReturnsTheSameShareAsSlots) {
    forEachLight([](const auto& spec, const auto& light, const Odds& odds) {
        const Outcomes lamps = lampOutcomes(light, odds), sides = sideOutcomes(odds);
        for (const Outcome& outcome : lamps) ASSERT_GT(outcome.weight, 0) << outcome.kind;
        // Side bets need the tolerance: odds of 2, 2 and 16 return 1 / (1 + 1/16) = 0.941, and
        // with 20 instead of 16 it is 0.952.
        for (const boards::Box& box : spec.boxes)
            ASSERT_NEAR(returnOf(boards::isSide(box.id) ? sides : lamps, box.id, odds), 0.945, 0.011) << box.id;
    });
}

TEST(Lights, TheLitLampsAreTheOnesThatPay) {
    forEachLight([](const auto&, const auto& light, const Odds& odds) {
        const auto ring = light.ring();
        std::set<std::string> kinds;
        for (const Outcome& outcome : lampOutcomes(light, odds)) {
            kinds.insert(outcome.kind);
            std::set<std::string> lit;
            for (const int lamp : outcome.places) lit.insert(ring.at(std::size_t(lamp)));
            // Where stops are a list, such an outcome keeps only its first lamp.
            if (outcome.kind == "all_light") lit = {ring.begin(), ring.end()};
            // Multisets also reveal a box that is named twice among the winners.
            ASSERT_EQ(std::multiset(outcome.winners.begin(), outcome.winners.end()),
                      std::multiset(lit.begin(), lit.end()));
            ASSERT_EQ(outcome.winners.size() > 1, outcome.kind != "normal") << outcome.kind;
        }
        // Fails if some special kind yields no outcome on this ring; the 1 is for "normal".
        ASSERT_EQ(kinds.size(), light.specials.size() + 1);
    });
}

TEST(Lights, OutcomesAreDrawnByTheirWeights) {
    // Without "never" the weights add up to 10, so "usual" must come in 7 of 10 draws.
    const Outcomes table{
        {"rare", {}, {}, 1, 1}, {"never", {}, {}, 1, 50}, {"usual", {}, {}, 1, 7}, {"other", {}, {}, 1, 2}};
    Random random(3);
    std::map<std::string, double> seen;
    for (int i = 0; i < 20'000; ++i)
        seen[pick(table, random, [](const Outcome& one) { return one.kind != "never"; })->kind] += 1. / 20'000;
    EXPECT_NEAR(seen["rare"], 0.1, 0.01);
    EXPECT_NEAR(seen["usual"], 0.7, 0.01);
    EXPECT_EQ(seen["never"], 0);
}
}  // namespace
}  // namespace standin::boardDraws

/*
 * Plays each pair of posts with each of the 50 other cards as the ball, and counts the results.
 */
#include "rules/cards/dragonGate.h"

#include <gtest/gtest.h>

#include <map>

namespace rules::dragonGate {

TEST(DragonGate, CountsEveryShot) {
    const Cards all = deck();
    std::map<Shot, int> counted;
    int noShot = 0;
    for (std::size_t one = 0; one < all.size(); ++one)
        for (std::size_t other = 0; other < one; ++other)
            for (const Card ball : all) {
                if (ball == all[one] || ball == all[other]) continue;
                widthOf(all[one], all[other]) == 0 ? ++noShot : ++counted[shotAt(all[one], all[other], ball)];
            }
    EXPECT_EQ(counted, (std::map<Shot, int>{{Shot::goal, 18'304}, {Shot::wide, 28'160}, {Shot::post, 6'336}}));
    // 78 pairs of equal rank and 12 * 16 = 192 pairs of neighbours, with 50 balls each.
    EXPECT_EQ(noShot, 13'500);
}

}  // namespace rules::dragonGate

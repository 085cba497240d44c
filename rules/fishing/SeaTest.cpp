#include "rules/fishing/Sea.h"

#include <gtest/gtest.h>

#include <cmath>

namespace rules::fishing {
namespace {

bool inView(Position spot) { return spot.x > 0 && spot.x < seaWidth && spot.y > 0 && spot.y < seaHeight; }

TEST(Fishing, LetsEveryFishSwimThroughTheSeaAndOutAgain) {
    for (const Kind& kind : kinds())
        for (int way = 0; way < ways(); ++way) {
            SCOPED_TRACE(testing::Message() << kind.name << " on way " << way);
            double seconds = 0, inSight = 0;
            std::optional<Pose> before;
            for (std::optional<Pose> pose; (pose = poseOf(kind, way, seconds)); seconds += 0.1, before = pose) {
                ASSERT_LT(seconds, 120);
                inSight += inView(pose->at) ? 0.1 : 0;
                if (before) {
                    ASSERT_LT(std::hypot(pose->at.x - before->at.x, pose->at.y - before->at.y), 0.2 * kind.speed);
                }
            }
            ASSERT_TRUE(before);
            EXPECT_FALSE(inView(poseOf(kind, way, 0)->at));
            EXPECT_FALSE(inView(before->at));
            EXPECT_GT(inSight, 3);
        }
}

TEST(Fishing, KeepsShotsInTheSeaUntilTheyStrike) {
    for (int seat = 1; seat <= seats; ++seat)
        for (double angle = -3.1; angle < 3.1; angle += 0.37)
            for (double seconds = 0; seconds < 20; seconds += 0.01) {
                const Flight now = flightOf(seat, angle, seconds), next = flightOf(seat, angle, seconds + 1e-4);
                ASSERT_GE(std::min(now.at.x, now.at.y), 0);
                ASSERT_LE(now.at.x, seaWidth);
                ASSERT_LE(now.at.y, seaHeight);
                const double ahead =
                    std::cos(now.angle) * (next.at.x - now.at.x) + std::sin(now.angle) * (next.at.y - now.at.y);
                ASSERT_GT(ahead, 0) << "it flies backwards";
            }
}

}  // namespace
}  // namespace rules::fishing

#include "engine/geometry.h"

#include <gtest/gtest.h>

#include <cmath>
#include <numbers>

TEST(Angle, StaysWithinHalfATurn) {
    constexpr double pi = std::numbers::pi;
    struct Case {
        double given, read;
    };
    for (const Case& c :
         {Case{0, 0}, {3, 3}, {pi, pi}, {-pi, -pi}, {4, 4 - 2 * pi}, {-4, 2 * pi - 4}, {100 * pi + 1, 1}})
        EXPECT_NEAR(Angle(c.given).radians, c.read, 1e-6) << c.given;
}

TEST(Angle, IsAsExactAsAScreenNeeds) {
    for (double angle = -10; angle < 10; angle += .001) {
        ASSERT_NEAR(Angle(angle).sine, std::sin(angle), 1e-6) << angle;
        ASSERT_NEAR(Angle(angle).cosine, std::cos(angle), 1e-6) << angle;
    }
    EXPECT_EQ(Angle(0).cosine, 1);  // pictures that don't turn stay sharp
    EXPECT_EQ(Angle(0).sine, 0);
}

/*
 * Checks that `Direction` brings angles into half a turn either way, and compares its sine and
 * cosine with those of the standard library.
 */
#include "engine/geometry.h"

#include <gtest/gtest.h>

#include <cmath>
#include <numbers>

TEST(Direction, StaysWithinHalfATurn) {
    constexpr double pi = std::numbers::pi;
    struct Case {
        double given, read;
    };
    // Both pi and -pi must keep their sign, and fifty whole turns must vanish without loss.
    for (const Case& c :
         {Case{0, 0}, {3, 3}, {pi, pi}, {-pi, -pi}, {4, 4 - 2 * pi}, {-4, 2 * pi - 4}, {100 * pi + 1, 1}})
        EXPECT_NEAR(Direction(Angle::radians(c.given)).radians, c.read, 1e-6) << c.given;
}

TEST(Direction, IsAsExactAsAScreenNeeds) {
    for (double angle = -10; angle < 10; angle += .001) {
        const Direction found(Angle::radians(angle));
        // ASSERT ends the test at the first miss, instead of reporting thousands of angles.
        ASSERT_NEAR(found.sine, std::sin(angle), 1e-6) << angle;
        ASSERT_NEAR(found.cosine, std::cos(angle), 1e-6) << angle;
    }
    const Direction none(Angle{});
    EXPECT_EQ(none.cosine, 1);  // exactly 1, so that pictures that aren't turned stay sharp
    EXPECT_EQ(none.sine, 0);
}

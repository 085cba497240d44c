/*
 * Builds small grey scenes from discs and plates, lights them, and compares the brightness of two
 * places instead of checking exact colours.
 */
#include "media/paint/Form.h"

#include <gtest/gtest.h>

#include "media/paint/Figure.h"

namespace art {
namespace {

constexpr Area sheet{0, 0, 100, 100};
constexpr Colour grey = 0x808080;

// The picture has one pixel per unit and the same size as the form, so `gain` can use a point as a
// pixel index.
struct Body {
    Layer picture{sheet, 1};
    Form form{100, 100};

    void lay(const Drawing& part, bool round) {
        Layer layer(picture, sheet);
        part(layer);
        const Plane flat(layer.columns(), layer.rows());
        layer.put(picture);
        form.lay(layer, layer.boxOn(picture), round ? inflated(layer.coverage()) : flat, {});
    }
    void paint(const Drawing& colours) {
        Layer layer(picture, sheet);
        colours(layer);
        layer.put(picture);
        form.hide(layer, layer.boxOn(picture));
    }
    // How much more the lamp brightens the first place than the second.
    int gain(Point here, Point there) {
        const auto green = [&](Point at) { return int(picture.row(int(at.y))[int(at.x)] >> 8 & 255); };
        return green(here) - green(there);
    }
};

}  // namespace

TEST(Form, ShadesABallAwayFromTheLamp) {
    Body ball;
    ball.lay(painted(disc({50, 50}, 40), grey), true);
    ball.form.light(ball.picture, {});
    // The two places mirror each other across the middle of the ball.
    EXPECT_GT(ball.gain({35, 28}, {65, 72}), 40);
}

TEST(Form, LetsAPartThrowItsShadowToTheLowerRight) {
    Body table;
    table.lay(painted(plate(2, 2, 96, 96), grey), false);
    table.lay(painted(disc({50, 50}, 14), grey), true);
    table.form.light(table.picture, {});
    // Both places are about 16.6 from the middle of a disc of radius 14, so they show the plate
    // and not the ball.
    EXPECT_GT(table.gain({41, 36}, {59, 64}), 10);
}

TEST(Form, ShowsNothingBeneathPaintThatCoversIt) {
    // The uncovered run proves that the limit of 8 is low enough to notice the ball.
    for (const bool covered : {false, true}) {
        SCOPED_TRACE(covered);
        Body table;
        table.lay(painted(plate(2, 2, 96, 96), grey), false);
        table.lay(painted(disc({50, 50}, 6), grey), true);
        if (covered) table.paint(painted(disc({50, 50}, 30), grey));
        table.form.light(table.picture, {});
        EXPECT_EQ(table.gain({46, 45}, {56, 58}) < 8, covered);
    }
}

}  // namespace art

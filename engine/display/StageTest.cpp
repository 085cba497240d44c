#include "engine/display/Stage.h"

#include <gtest/gtest.h>

namespace {
struct Area : Node {
    Rect area;
    std::string heard;

    explicit Area(Rect area) : area(area) {}
    Rect contents() const override { return area; }
    void touched(std::span<const Touch> touches) override {
        for (const Touch& t : touches) heard += "bmec"[t.phase];
    }
};
}  // namespace

TEST(Stage, ATapReachesWhatItTouches) {
    Stage stage;
    Area& area = stage.root().make<Area>(Rect{10, 10, 20, 20});
    EXPECT_TRUE(stage.tap(area));
    stage.tick();
    EXPECT_EQ(area.heard, "be");
}

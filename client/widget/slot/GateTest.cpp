#include "client/widget/slot/Gate.h"

#include "client/assets.h"
#include "client/testing/BlankPackForTest.h"
#include "engine/display/Stage.h"

#include <gtest/gtest.h>

namespace {

// The gate counts as shut only when all parts have arrived, whatever their order. Before that, players can still see
// the scene behind.
TEST(GateTest, IsShutWhenItsLastPartHasArrived) {
    constexpr Art door{"door", 100, 200};
    const struct {
        const char* name;
        std::vector<Gate::Part> parts;
        double seconds;
    } cases[] = {
        {"together", {{door, {-100, 70}, {0, 70}, 0.8}, {door, {960, 70}, {100, 70}, 0.8}}, 0.8},
        {"one after another", {{door, {0, 640}, {0, 440}, 0.2}, {door, {0, -300}, {0, 70}, 0.15, linear, 0.2}}, 0.35},
        {"the first is the slowest", {{door, {0, 0}, {9, 9}, 1}, {door, {0, 0}, {5, 5}, 0.1, linear, 0.2}}, 1},
    };
    Stage stage;
    BlankPackForTest pack;
    pack.add({{Asset::picture, "door", {100, 200}}});
    pack.load(assets.gameAssetsManager, stage);
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        auto& gate = stage.root().make<Gate>(c.parts);
        bool shut = false, gone = false;
        gate.close([&] { shut = true; });
        stage.runFor(c.seconds - 0.05);
        EXPECT_FALSE(shut);
        stage.runFor(0.1);
        EXPECT_TRUE(shut);
        for (std::size_t i = 0; i < c.parts.size(); ++i) {
            EXPECT_EQ(gate.children()[i]->x(), c.parts[i].shut.x);
            EXPECT_EQ(gate.children()[i]->y(), c.parts[i].shut.y);
        }
        gate.open(1, [&] { gone = true; });
        stage.runFor(1.1);
        EXPECT_TRUE(gone);
        EXPECT_TRUE(stage.root().children().empty());
    }
    assets.purge();
}

}  // namespace

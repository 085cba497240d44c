#include "engine/display/Stage.h"

#include <gtest/gtest.h>

TEST(Clock, OutAndBackAreTwoTweensMadeTogether) {
    Stage stage;
    Node& node = stage.root().make<Node>();
    Clock& clock = stage.scope().motion();
    clock.tween(node, 0.1, {{Property::x, 60}}, {.ease = linear});
    clock.tween(node, 0.1, {{Property::x, 0}}, {.delay = 0.1, .ease = linear});
    stage.run(3);
    EXPECT_EQ(node.x(), 30);
    stage.run(3);
    EXPECT_EQ(node.x(), 60);
    stage.run(3);
    EXPECT_EQ(node.x(), 30);
    stage.run(3);
    EXPECT_EQ(node.x(), 0);
}

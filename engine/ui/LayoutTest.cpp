/*
 * Checks how layouts place children, first as plain rectangles and then through groups on a stage.
 * The table cases go straight to `arrange`, which writes each child's place and returns the size
 * of the whole. The other tests build real nodes and read positions after a tick, so they also
 * cover the way a change of size or a disposed child reaches its siblings.
 */
#include "engine/ui/Group.h"

#include "engine/display/Stage.h"

#include <gtest/gtest.h>

namespace {

struct Child {
    Size size;
    Anchor anchor = {};
};

struct LayoutCase {
    const char* name;
    Layout layout;
    Size box;  // below 0: as large as the children need
    std::vector<Child> children;
    Size whole;
    std::vector<Rect> places;
};

// Each case can be worked out by hand. In the stretched column, the width is 40 - 2 - 2 = 36, the
// second child starts at 2 + 10 - 3 = 9, and the height is 2 + 10 - 3 + 10 + 2 = 21.
const LayoutCase layoutCases[] = {
    {"a row takes its children's width and its highest child's height",
     Row{.gap = 5},
     {-1, -1},
     {{{10, 10}}, {{20, 30}}},
     {35, 30},
     {{0, 0, 10, 10}, {15, 0, 20, 30}}},
    {"a row centres them in a box that is set",
     Row{.padding = {0, 10, 0, 0}, .across = Align::centre, .down = Align::end},
     {50, 20},
     {{{10, 10}}, {{10, 20}}},
     {50, 20},
     {{10, 10, 10, 10}, {20, 0, 10, 20}}},
    {"a column stretches them to its width",
     Column{.gap = -3, .padding = Padding::all(2), .stretch = true},
     {40, -1},
     {{{10, 10}}, {{20, 10}}},
     {40, 21},
     {{2, 2, 36, 10}, {2, 9, 36, 10}}},
    {"tiles fill rows first",
     Tiles{.gapAcross = 5, .tile = {10, 10}},
     {28, -1},
     {{{10, 10}}, {{10, 10}}, {{4, 4}}},
     {28, 20},
     {{0, 0, 10, 10}, {15, 0, 10, 10}, {3, 13, 4, 4}}},
    {"tiles fill columns first and are stretched",
     Tiles{.order = Tiles::columns, .gapAcross = 40, .stretch = true},
     {-1, 25},
     {{{10, 10}}, {{8, 8}}, {{10, 10}}},
     {60, 25},
     {{0, 0, 10, 10}, {0, 10, 10, 10}, {50, 0, 10, 10}}},
    {"opposite edges stretch, one edge moves, negative ones reach beyond",
     Anchors{},
     {100, 50},
     {{{1, 5}, {.left = 10, .right = 20}},
      {{10, 10}, {.top = -5, .right = -5}},
      {{10, 10}, {.bottom = 0, .centreX = 0}}},
     {100, 50},
     {{10, 0, 70, 5}, {95, -5, 10, 10}, {45, 40, 10, 10}}},
    {"a group of anchored children is as large as they need",
     Anchors{},
     {-1, -1},
     {{{30, 10}, {.left = 5, .right = 5}}, {{10, 40}, {.centreX = 0}}},
     {40, 40},
     {{5, 0, 30, 10}, {15, 0, 10, 40}}},
};

}  // namespace

TEST(Layout, PlacesChildren) {
    for (const LayoutCase& c : layoutCases) {
        SCOPED_TRACE(c.name);
        std::vector<Arranged> children;
        // The child's own size goes in as its place, and `arrange` overwrites it. There is no
        // node, since the rectangles are enough.
        for (const Child& child : c.children)
            children.push_back({{0, 0, child.size.width, child.size.height}, nullptr, child.anchor});
        EXPECT_EQ(arrange(c.layout, children, c.box), c.whole);
        // Every case needs one place for each child, or this reads past the end of `places`.
        for (std::size_t i = 0; i < children.size(); ++i) EXPECT_EQ(children[i].place, c.places[i]) << "child " << i;
    }
}

TEST(Layout, AnchorsChildrenToSiblings) {
    Stage stage;
    auto& group = stage.root().make<Group>();
    auto& last = group.make<Quad>(10, 10);  // added before the siblings to which it is anchored
    auto& middle = group.make<Quad>(20, 10);
    auto& first = group.make<Quad>(30, 10);
    group.anchor(last, {.left = {5, &middle}});
    group.anchor(middle, {.left = {5, &first}});
    group.anchor(first, {.left = 1});
    EXPECT_EQ(group.width(), 1 + 30 + 5 + 20 + 5 + 10);
    stage.tick();
    // 1 + 30 + 5 = 36, and `last` follows at 36 + 20 + 5 = 61.
    EXPECT_EQ(middle.x(), 36);
    EXPECT_EQ(last.x(), 61);
}

TEST(Layout, FollowsTheSizesOfAGroupsChildren) {
    Stage stage;
    auto& group = stage.root().make<Group>(Column{.gap = 10});
    auto& first = group.make<Quad>(10, 10);
    auto& second = group.make<Quad>(10, 10);
    EXPECT_EQ(group.height(), 30) << "reading its size lays it out, without a tick";
    first.height(50);
    stage.tick();
    EXPECT_EQ(second.y(), 60);
    first.dispose();
    stage.tick();
    // The gap goes with the disposed child, so the second one moves up to 0 and not to 10.
    EXPECT_EQ(second.y(), 0);
}

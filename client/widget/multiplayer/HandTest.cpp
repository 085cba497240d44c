#include "client/widget/multiplayer/Hand.h"

#include "engine/display/Stage.h"

#include <gtest/gtest.h>

namespace multiplayer {
namespace {

using Names = std::vector<std::string>;

// Each card covers most of the card before it, unless only one of the two is raised.
TEST(Hand, SelectsTheCardThatIsVisibleUnderTheFinger) {
    constexpr double rise = 26, height = cardBack.height;
    struct {
        const char* name;
        Names raised;
        Point at;  // relative to the upper left corner of the first card while it is down
        Names then;
        Point slip = {};  // how far the finger moves before it is lifted
    } const cases[] = {
        {"a card's free edge", {}, {10, 50}, {"3H"}},
        {"the next card, where it covers", {}, {60, 50}, {"4H"}},
        {"a raised card's top above the next", {"3H"}, {60, -rise / 2}, {}},
        {"a foot that shows below a raised neighbour", {"4H"}, {60, height - rise / 2}, {"3H", "4H"}},
        {"a finger that slips to the next card", {}, {45, 50}, {"3H"}, {12, 0}},
        {"a finger that slips off a raised card's top", {"3H"}, {60, -5}, {}, {0, 10}},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        Stage stage;
        auto& hand = stage.root().make<Hand>(Hand::Layout{.top = {480, 300}, .width = 600});
        hand.show({"3H", "4H", "5H"});
        hand.select(c.raised);
        const Point corner{hand.spotOf("3H").x - 10, 300};
        stage.press({corner.x + c.at.x, corner.y + c.at.y});
        stage.tick();
        stage.move({corner.x + c.at.x + c.slip.x, corner.y + c.at.y + c.slip.y});
        stage.release();
        stage.tick();
        EXPECT_EQ(hand.selected(), c.then);
    }
}

// With two thumbs, a player touches the next card before he has lifted the first thumb.
TEST(Hand, SelectsTheCardOfEachThumb) {
    Stage stage;
    auto& hand = stage.root().make<Hand>(Hand::Layout{.top = {480, 300}, .width = 600});
    hand.show({"3H", "4H", "5H"});
    for (const int thumb : {1, 2}) {
        stage.press(hand.spotOf(thumb == 1 ? "3H" : "5H"), thumb);
        stage.tick();
    }
    for (const int thumb : {1, 2}) {
        stage.release(thumb);
        stage.tick();
    }
    EXPECT_EQ(hand.selected(), (Names{"3H", "5H"}));
}

}  // namespace
}  // namespace multiplayer

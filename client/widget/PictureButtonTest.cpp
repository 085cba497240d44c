#include "client/widget/PictureButton.h"

#include "engine/display/Image.h"
#include "engine/display/Stage.h"
#include "engine/text/Text.h"

#include <gtest/gtest.h>

namespace {

TEST(PictureButton, ShowsItsLabelOnceItHasATextField) {
    Stage stage;
    auto& button = stage.root().make<PictureButton>(PictureButton::Pair{});
    button.label("SPIN");
    EXPECT_EQ(button.label(), "SPIN");

    button.textField = &button.make<Text>();
    button.label("STOP");
    EXPECT_EQ(button.label(), "STOP");
    EXPECT_EQ(button.textField->text(), "STOP");
}

struct Cloth : Node {
    void touched(std::span<const Touch>) override {}
};

// A finger that is lifted on the next button is meant for neither, unless it has only slipped there.
TEST(PictureButton, CountsATapThatEndsBesideItButNotOnTheNextButton) {
    const struct {
        Point from, to;
        bool counts;
    } cases[] = {{{50, 50}, {50, 140}, true}, {{50, 50}, {140, 50}, false}, {{90, 50}, {130, 50}, true}};
    for (const auto& [from, to, counts] : cases) {
        Stage stage;
        stage.root().make<Cloth>().make<Quad>(300, 300);
        int taps[2] = {};
        for (const int place : {0, 1}) {
            auto& button = stage.root().make<PictureButton>(PictureButton::Pair{});
            button.make<Quad>(100, 100);
            button.x(100 * place);
            button.tapped.connect(stage.scope(), [&taps, place] { ++taps[place]; });
        }
        stage.press(from);
        stage.tick();
        stage.move(to);
        stage.tick();
        stage.release();
        stage.tick();
        EXPECT_EQ(taps[0], counts) << to.x;
        EXPECT_EQ(taps[1], 0);
    }
}

}  // namespace

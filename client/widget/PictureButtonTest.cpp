/*
 * Checks that the button keeps a label while it has no text field, and that a label set after one
 * is attached is shown there too.
 */
#include "client/widget/PictureButton.h"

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

}  // namespace

/*
 * Checks that a label is stored while the button has no text field, and that one set after a field
 * is attached appears there too.
 */
#include "client/widget/Buttons.h"

#include "engine/display/Stage.h"
#include "engine/text/Text.h"

#include <gtest/gtest.h>

namespace {

TEST(Buttons, ShowsItsLabelOnceItHasATextField) {
    Stage stage;
    auto& button = stage.root().make<Buttons>(Buttons::Pair{});
    button.label("SPIN");
    EXPECT_EQ(button.label(), "SPIN");

    button.textField = &button.make<Text>();
    button.label("STOP");
    EXPECT_EQ(button.label(), "STOP");
    EXPECT_EQ(button.textField->text(), "STOP");
}

}  // namespace

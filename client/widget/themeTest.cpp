/*
 * Builds themes from the brands' skins and reads the results off real buttons. `Themed` sets up a
 * client together with the theme of one skin, and its `button` makes a control with a given style
 * name. The tests cover label sizes by language, the wrapping of long labels and the style used
 * for names that a skin doesn't have.
 */
#include "client/widget/theme.h"

#include "client/global.h"
#include "client/testing/ClientForTest.h"
#include "records/skins/BrandSkins.h"
#include "records/skins/styles.h"

#include <gtest/gtest.h>

namespace {

struct Themed : ClientForTest {
    explicit Themed(const ThemeSkin& skin) : ClientForTest("trennic"), theme(makeTheme(skin)) {}

    Button& button(const char* style, std::string label = "SPIN") {
        auto& made = nav.make<Button>(std::move(label));
        made.addStyleName(style);
        return made;
    }

    std::unique_ptr<Theme> theme;
};

TEST(Theme, SizesLabelsByLanguage) {
    const struct {
        const char* language;
        // Label sizes as the style sets them, and after `buttonFontSizeUpdate` with a
        // `vietFontSize` of 3. That brings Vietnamese down from 25 to 19, while English stays at
        // 30.
        double styled, updated;
    } cases[] = {{"eng", 30, 30}, {"zh-cn", 30, 30}, {"vi", 25, 19}, {"id", 21, 24}, {"th", 27, 27}};
    Themed themed(ExtendedCorvalithTheme);
    for (const auto& c : cases) {
        SCOPED_TRACE(c.language);
        // Set before the button is made, since the size is chosen when a control is styled.
        global.lang = c.language;
        Button& start = themed.button(styles::START_BUTTON);
        EXPECT_EQ(start.look().label.size, c.styled);
        buttonFontSizeUpdate(start, 0x123456, 3);
        EXPECT_EQ(start.look().label.size, c.updated);
        EXPECT_EQ(start.look().label.colour, 0x123456u);
    }
}

TEST(Theme, WrapsALabelThatIsWiderThanItsButton) {
    Themed themed(lunvarTheme);
    Button& button = themed.button(styles::BLUE_BUTTON, "ONE MORE ROUND");
    button.size(170, 80);
    // Lets the stage lay out the new size before the text is measured.
    themed.stage.tick();
    const Rect ink = all<Text>(button).at(0)->textBounds();
    EXPECT_LE(ink.width, 170);
    // Smaller letters on a single line could also meet the width; the height shows that the words
    // take more than one line.
    EXPECT_GT(ink.height, 40);
}

// A plain button is recognised by its padding.
TEST(Theme, UsesThePlainStyleForAnUnknownName) {
    const struct {
        const ThemeSkin& theme;
        const char* style;
        bool plain;
    } cases[] = {{trennicTheme, styles::TRENNIC_BUTTON, false},
                 {trennicTheme, styles::START_BUTTON, false},
                 {lunvarTheme, styles::TRENNIC_BUTTON, true},
                 {ExtendedCorvalithTheme, styles::CLOSE_ICON_BUTTON, true}};
    for (const auto& c : cases) {
        SCOPED_TRACE(c.style);
        Themed themed(c.theme);
        // This works as long as the plain styles have this padding and the named styles in the
        // table have another.
        EXPECT_EQ(themed.button(c.style).look().padding == Padding::sides(18, 20), c.plain);
    }
}

}  // namespace

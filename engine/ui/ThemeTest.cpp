/*
 * Checks which styles of a theme reach a button, at what moment, and how often. A new button has
 * no style yet; it gets one when it comes onto a stage or is validated, so the order of these
 * steps matters in the tests. Each test makes its own theme first, which is in force until the
 * test ends.
 */
#include "engine/ui/Theme.h"

#include "engine/display/Stage.h"
#include "engine/ui/CheckBox.h"

#include <gtest/gtest.h>

namespace {

// Styles are stored under an exact type, so a lookup with this type would find none; the table
// holds only if the lookup uses Button.
struct SpecialButton : Button {};

struct ThemeCase {
    const char* name;
    std::vector<std::string> styles;
    std::string label;  // the text that the styles have written on the button
};

const ThemeCase themeCases[] = {
    {"without a name the default applies", {}, "default"},
    {"a name replaces the default", {"big"}, "big"},
    {"all names apply in order", {"red", "big"}, "red big"},
    {"a name that the theme doesn't know gives the default", {"unknown"}, "default"},
    {"a known one beside it doesn't", {"red", "unknown"}, "red"},
    {"a name of another kind isn't known", {"toggle"}, "default"},
};

}  // namespace

TEST(Theme, AppliesStylesByName) {
    Theme theme;
    // Appends instead of replacing, so that the label records which styles ran, and in what order.
    const auto write = [](const char* word) {
        return [word](Button& b) { b.label(b.label().empty() ? word : b.label() + " " + word); };
    };
    theme.style<Button>(write("default"));
    theme.style<Button>("red", write("red"));
    theme.style<Button>("big", write("big"));
    theme.style<ToggleButton>("toggle", write("toggle"));
    for (const ThemeCase& c : themeCases) {
        SCOPED_TRACE(c.name);
        Stage stage;
        auto button = std::make_unique<SpecialButton>();  // a subclass is styled as its kind
        for (const std::string& style : c.styles) button->addStyleName(style);
        EXPECT_EQ(button->label(), "");
        Button& shown = stage.root().add(std::move(button));
        EXPECT_EQ(shown.label(), c.label);
        // The button leaves the stage and comes back; styling it again would turn "big" into "big
        // big".
        stage.root().add(shown.take());
        EXPECT_EQ(shown.label(), c.label) << "only once";
    }
}

TEST(Theme, StylesAControlAgainThatGetsANameLater) {
    Theme theme;
    // Sets two things that "chip" leaves alone, so a rest of the default would show in the skin or
    // in a width of at least 500.
    theme.style<Button>([](Button& b) { b.look().down = plainSkin(0x111111), b.leastSize({500, 500}); });
    theme.style<Button>("chip", [](Button& b) { b.look().gap = 7; });
    Stage stage;
    Button& named = stage.root().make<Button>();
    named.addStyleName("chip");
    EXPECT_EQ(named.look().gap, 7);
    EXPECT_FALSE(named.look().down) << "nothing of the default is left";
    EXPECT_LT(named.width(), 500);

    Button& out = stage.root().make<Button>();
    out.themed(false);
    EXPECT_FALSE(out.look().down);
}

TEST(Theme, OverwritesWhatWasSetBeforeAndKeepsWhatIsSetAfterwards) {
    Theme theme;
    theme.style<Button>([](Button& b) { b.look().padding.top = 8; });
    Stage stage;
    Button before, insists, plain;
    before.look().padding.top = 15;
    before.validate();
    EXPECT_EQ(before.look().padding.top, 8);

    // This first validate() applies the theme; the 15 is set after it, and the second validate()
    // must not style again.
    insists.validate();
    insists.look().padding.top = 15;
    insists.validate();
    EXPECT_EQ(insists.look().padding.top, 15);

    plain.themed(false);
    plain.look().padding.top = 15;
    plain.validate();
    EXPECT_EQ(plain.look().padding.top, 15);
    EXPECT_FALSE(plain.look().up) << "it shows nothing but what its creator gave it";
}

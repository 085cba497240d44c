/*
 * Tests the text field from outside, through a stage that gets key presses and touches as in play.
 * Form turns a short script into key presses, runs a tick after each, and records what the fields
 * send and copy. The first test runs a table of scripts; the others cover limits, masked text,
 * focus and fingers. Each case has a Form of its own, so no text, clipboard or focus is carried
 * over.
 */
#include "engine/ui/TextInput.h"

#include "engine/display/Stage.h"

#include <gtest/gtest.h>

namespace {

// Two fields, one below the other. In what a test types, words such as "back" are keys, and everything else is text.
struct Form {
    Stage stage;
    TextInput& name = stage.root().make<TextInput>("Name");
    TextInput& password = stage.root().make<TextInput>("Password");
    std::string clipboard, heard;

    Form() {
        // Keeps the fields apart for touches: with their natural height of 60, y = 30 meets the
        // name and y = 230 the password.
        password.at(0, 200);
        password.masked(true);
        stage.copied.connect(stage.scope(), [this](const std::string& text) { clipboard = text; });
        for (TextInput* field : {&name, &password}) {
            // Both fields write into the same string, so it shows the order of events but not
            // which field sent them.
            field->changed.connect(stage.scope(), [this] { heard += "c"; });
            field->entered.connect(stage.scope(), [this] { heard += "e"; });
        }
    }

    // Blanks separate the words, and each word is one key press: "abc" enters three letters but
    // sends `changed` once, while "a b c" sends it three times.
    void type(std::string_view script) {
        while (!script.empty()) {
            const std::size_t end = std::min(script.find(' '), script.size());
            key(std::string(script.substr(0, end)));
            script.remove_prefix(std::min(end + 1, script.size()));
            stage.tick();
        }
    }

    void key(std::string word) {
        KeyPress press;
        // With both prefixes, "shift+" has to come first, since each is looked for once, in this
        // order.
        if (word.starts_with("shift+")) press.shift = true, word.erase(0, 6);
        if (word.starts_with("word+")) press.byWords = true, word.erase(0, 5);
        const std::pair<const char*, Key> keys[] = {
            {"left", Key::left},    {"right", Key::right},    {"home", Key::home},     {"end", Key::end},
            {"all", Key::all},      {"back", Key::backspace}, {"delete", Key::remove}, {"copy", Key::copy},
            {"cut", Key::cut},      {"paste", Key::paste},    {"tab", Key::tab},       {"enter", Key::enter},
            {"escape", Key::escape}};
        const auto* named = std::ranges::find(keys, word, [](auto& k) { return std::string(k.first); });
        if (named != std::end(keys))
            press.key = named->second;
        else
            press.text = word == "_" ? " " : word;
        // The stage hands over no clipboard by itself here, so the test puts the copied text into
        // the key press.
        if (press.key == Key::paste) press.text = clipboard;
        stage.pressKey(press);
    }
};

struct TextInputCase {
    const char* name;
    const char* script;
    const char* text;
    const char* heard;  // c: changed, e: entered
};

// Only edits add a "c", not moves of the caret. In "by words", five typed words and the x make
// six; the two moves go from 13 to 8 and then to 4, before "two". In "cutting and pasting",
// typing, cutting "bc" and pasting it at the beginning make three.
const TextInputCase textInputCases[] = {
    {"typing", "a b c", "abc", "ccc"},
    {"typing in the middle", "abc left left x", "axbc", "cc"},
    {"erasing on both sides", "abcd left left back delete", "ad", "ccc"},
    {"nothing to erase", "back delete left back", "", ""},
    {"a selection is replaced", "abcd shift+left shift+left x", "abx", "cc"},
    {"an arrow leaves a selection at its end", "abcd shift+home right x", "abcdx", "cc"},
    {"and at its beginning", "abcd all left x", "xabcd", "cc"},
    {"by words", "one _ two _ three word+left word+left x", "one xtwo three", "cccccc"},
    {"erasing a word", "one _ two word+back", "one ", "cccc"},
    {"cutting and pasting", "abc shift+left shift+left cut home paste", "bca", "ccc"},
    {"copying keeps it", "abc all copy end paste", "abcabc", "cc"},
    {"return", "abc enter", "abc", "ce"},
    {"escape ends it", "abc escape x", "abc", "c"},
    // Thai and Vietnamese marks may come one by one; each belongs to the letter before it.
    {"a letter goes with its marks", "ก ี ่ ก back back", "", "cccccc"},
    {"arrows pass letters, not marks", "e\u0302\u0301 n left left x", "xe\u0302\u0301n", "ccc"},
};

}  // namespace

TEST(TextInput, TakesKeys) {
    for (const TextInputCase& c : textInputCases) {
        SCOPED_TRACE(c.name);
        Form form;
        form.name.focus();
        form.type(c.script);
        EXPECT_EQ(form.name.text(), c.text);
        EXPECT_EQ(form.heard, c.heard);
    }
}

TEST(TextInput, RefusesForbiddenCharactersAndTooLongTexts) {
    const struct {
        const char* name;
        const char* allowed;
        int longest;
        const char* typed;
        const char* text;
    } textInputCases[] = {
        {"ranges and single characters", "0-9a-z@._-", 0, "Ann-7@x.y_!", "nn-7@x.y_"},
        {"the longest length counts letters, not marks", "", 3, "e\u0302\u0301bcd", "e\u0302\u0301bc"},
        {"lines become one", "", 0, "a\nb\tc", "abc"},
        {"broken bytes never get in", "", 0, "a\xff\xc3", "a"},
    };
    for (const auto& c : textInputCases) {
        SCOPED_TRACE(c.name);
        Form form;
        form.name.allowed(c.allowed);
        form.name.longest(c.longest);
        form.name.focus();
        // Goes by the clipboard, so that the whole text, with its line breaks and broken bytes,
        // arrives in one key press.
        form.clipboard = c.typed;
        form.type("paste");
        EXPECT_EQ(form.name.text(), c.text);
        form.name.text(c.typed);
        EXPECT_EQ(form.name.text(), c.text) << "set by the program";
    }
}

TEST(TextInput, AFullFieldKeepsWhatStandsBehindTheCaret) {
    Form form;
    form.name.longest(4);
    form.name.text("abcd");
    form.name.focus();
    form.clipboard = "xyz";
    // Deleting the "a" leaves "bcd" and room for one character, so only the "x" of "xyz" gets in.
    // The end of the old text must not be pushed out instead.
    form.type("home delete paste");
    EXPECT_EQ(form.name.text(), "xbcd");
}

TEST(TextInput, RevealsNoPassword) {
    Form form;
    form.password.focus();
    // The text is selected as a whole, so copy and cut would have something to take. Cut must
    // neither copy nor erase.
    form.type("secret all copy cut");
    EXPECT_EQ(form.clipboard, "");
    EXPECT_EQ(form.password.text(), "secret");
}

TEST(TextInput, TakesAPasswordAnewWhenThePlayerComesBackToIt) {
    Form form;
    form.password.text("wrong");
    // Touching a masked field that had no focus selects everything, so "n" replaces "wrong", and
    // "e" and "w" are added behind it.
    form.stage.press({250, 230});
    form.stage.tick();
    form.stage.release();
    form.type("n e w");
    EXPECT_EQ(form.password.text(), "new");
}

TEST(TextInput, MovesAndEndsTheFocus) {
    Form form;
    form.name.focus();
    // The second tab leaves the last field and wraps round to the first.
    form.type("a tab b tab");
    EXPECT_EQ(form.password.text(), "b");
    EXPECT_EQ(form.stage.focus(), &form.name);
    form.type("x");
    EXPECT_EQ(form.name.text(), "x") << "a field that is reached by the tab key is chosen whole";
    form.type("shift+tab");
    EXPECT_EQ(form.stage.focus(), &form.password);
    // This place is outside both fields, which ends the focus.
    form.stage.press({900, 600});
    form.stage.tick();
    EXPECT_EQ(form.stage.focus(), nullptr);
    form.password.focus();
    form.password.visible(false);
    EXPECT_EQ(form.stage.focus(), nullptr);
}

TEST(TextInput, SelectsTextByFinger) {
    Form form;
    form.name.text("one two");
    form.stage.tick();
    const auto tap = [&](double x) {
        form.stage.press({x, 30});
        form.stage.tick();
        form.stage.release();
        form.stage.tick();
    };
    tap(250);  // behind the text
    form.type("!");
    EXPECT_EQ(form.name.text(), "one two!");
    // Waits longer than the 24 ticks in which taps are counted together, so that the next tap is a
    // first one again.
    form.stage.runTicks(60);
    // Each tap takes two ticks, so the second follows in time to select "one", without the blank
    // behind it.
    tap(14), tap(14);
    form.type("x");
    EXPECT_EQ(form.name.text(), "x two!");
    form.stage.runTicks(60);
    form.stage.press({250, 30});
    form.stage.tick();
    // The finger goes from behind the text to a place left of the field, which counts as place 0.
    // This selects everything, and "y" replaces it.
    form.stage.move({-50, 30});
    form.stage.tick();
    form.type("y");
    EXPECT_EQ(form.name.text(), "y");
}

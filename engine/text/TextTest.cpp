/*
 * Checks line breaking, measuring, markup, UTF-8 reading, font lookup and painting. Several tests
 * use a made-up bitmap font with equally wide characters, so that the expected widths and breaks
 * are plain multiples of that width. Tables of cases drive the larger tests, and each case names
 * itself if it fails. Fonts are registered under an owner's address, and a test that adds one
 * removes it by the same address before it ends.
 */
#include "engine/text/Text.h"

#include "engine/display/Renderer.h"
#include "engine/display/Stage.h"
#include "engine/text/Breaks.h"
#include "engine/text/Font.h"
#include "engine/text/TextLayout.h"
#include "engine/text/Utf8.h"

#include <gtest/gtest.h>
#include <cmath>
#include <set>

namespace {

// The view is a copy that takeCharacter() shortens with each call. The loop has to test for the
// end first, because takeCharacter() mustn't get an empty view.
std::u32string characters(std::string_view text) {
    std::u32string result;
    while (!text.empty()) result += takeCharacter(text);
    return result;
}

// A font in which each character is 10 units wide, so that the ends of lines can be predicted.
BitmapFont evenFont(std::u32string_view text, double size = 10) {
    BitmapFont font{size, size, size * 0.8, {}};
    // Marks from U+0300 on that stay with the letter before them get no width, so that a stack of
    // marks takes no room in the line. A line end gets no glyph at all.
    for (const char32_t c : text)
        if (c != '\n') font.glyphs[c] = {{}, 0, 0, c >= 0x300 && staysTogether('a', c) ? 0 : size};
    return font;
}

// The text after layout, with "|" between its lines.
std::u32string broken(std::u32string_view text, int charactersALine) {
    const auto face = bitmapFace(evenFont(text));
    // The set sorts the characters and drops repeated ones. The lookup below relies on the face
    // numbering its glyphs in this order: for "ba", glyph 0 is a and glyph 1 is b. The line end is
    // left out here as in evenFont(), or the later numbers would shift.
    const std::set<char32_t> sorted(text.begin(), text.end());
    std::u32string byGlyph;
    for (const char32_t c : sorted)
        if (c != '\n') byGlyph += c;

    TextLayout layout;
    // Every character points to look 0, whose size 10 matches the font. A line of 5 characters is
    // therefore 50 units wide.
    const StyledText styled{std::u32string(text), std::vector<std::uint32_t>(text.size(), 0), {{10, 0xffffff}}};
    layout.set(styled, face, {.width = charactersALine * 10.0, .wrap = true});
    std::u32string lines;
    float y = 0;
    for (const auto& letter : layout.letters()) {
        // Only a new baseline shows that a line has ended. The first letter is exempt, as its
        // baseline may differ from the 0 that `y` starts with.
        if (!lines.empty() && letter.y != y) lines += U'|';
        y = letter.y;
        lines += byGlyph[letter.glyph];
    }
    return lines;
}

double width(std::string_view text, TextStyle style) { return Text(text, std::move(style)).width(); }

}  // namespace

TEST(Text, BreaksLinesWhereReadersExpectIt) {
    struct Case {
        const char* name;
        std::u32string_view text;
        int width;
        std::u32string_view lines;
    };
    // The number is the width of a line in characters. In the first case "one two" fills all 7,
    // and the two blanks after it stay on that line without counting. The first Thai line has 9
    // characters, but 5 of them are marks without width, which leaves 4.
    const Case cases[] = {
        {"at blanks, which hang over the end", U"one two  three", 7, U"one two  |three"},
        {"where the text says so", U"a\nb c", 9, U"a|b c"},
        {"inside a word only if it is longer than a line", U"to incredible", 5, U"to |incre|dible"},
        {"between Chinese characters", U"欢迎光临本店", 4, U"欢迎光临|本店"},
        {"but with no sign first or opening bracket last", U"请下注，（快）好", 3, U"请下|注，|（快）|好"},
        {"between Chinese and Latin", U"祝Jim好运", 4, U"祝Jim|好运"},
        {"Thai between clusters, with vowels and marks kept", U"ที่นี่เปิดแล้ว", 4, U"ที่นี่เปิ|ดแล้ว"},
        {"never before a stacked mark", U"e\u0302\u0301e\u0302\u0301e\u0302\u0301", 2,
         U"e\u0302\u0301e\u0302\u0301|e\u0302\u0301"},
    };
    for (const Case& c : cases) {
        SCOPED_TRACE(c.name);
        EXPECT_EQ(broken(c.text, c.width), c.lines);
    }
}

TEST(Text, MeasuresFiveLanguages) {
    // The expected widths are the sums of the letters' advances in the fonts' own tables, at size 100.
    struct Case {
        const char* text;
        double width;
    };
    const Case cases[] = {
        {"Place your bets", 735.7}, {"Đặt cược ngay", 687.7}, {"Pasang taruhan", 760.2},
        {"วางเดิมพันที่นี่", 567.7},      {"请下注", 300},
    };
    // The second check multiplies the result at size 20 by 5, and any rounding error with it. A
    // tolerance of 1 thus allows an error of only 0.2 units at the small size.
    for (const Case& c : cases) {
        SCOPED_TRACE(c.text);
        EXPECT_NEAR(width(c.text, {.size = 100}), c.width, 1);
        // The width is proportional to the font size, and the same on every screen.
        EXPECT_NEAR(width(c.text, {.size = 20}) * 5, c.width, 1);
    }
}

TEST(Text, ReadsMarkup) {
    const LetterLook first{20, 0x111111};
    struct Case {
        const char* name;
        const char* markup;
        std::string_view text;
        // One character for each letter: - unchanged, b bold, i italic, B both, # another colour or size.
        std::string_view looks;
    };
    // `looks` has a sign for each character that remains, line ends included: "a<br>b<BR/>c"
    // becomes five characters and needs five signs. Markup that stays visible counts too, so
    // "<b>a" needs four.
    const Case cases[] = {
        {"looks nest", "a<b>b<i>c</i></b>d", "abcd", "-bB-"},
        {"fonts change colour and size", "<font color=\"#ff0000\" size='30'>a</font>b", "ab", "#-"},
        {"a line ends", "a<br>b<BR/>c", "a\nb\nc", "-----"},
        {"unknown tags vanish, their text stays", "<p class='x'>a</p><img src='y'>b", "ab", "--"},
        {"entities", "&lt;&amp;&#65;&#x42;&nope;&", "<&AB&nope;&", "-----------"},
        {"a lone sign is itself", "1 < 2 <3", "1 < 2 <3", "--------"},
        {"what stays open shows as it is", "<b>a", "<b>a", "----"},
        {"what closes the wrong thing too", "<b><i>a</b></i>", "<b><i>a</b></i>", "---------------"},
        {"and a tag without end", "ab<b", "ab<b", "----"},
    };
    for (const Case& c : cases) {
        SCOPED_TRACE(c.name);
        StyledText read;
        readMarkup(c.markup, first, read);
        EXPECT_EQ(read.text, characters(c.text));
        std::string looks;
        // `look` holds an index into `looks` for each character. Another size or colour is
        // reported before bold and italic, so # says nothing about those two.
        for (const std::uint32_t i : read.look) {
            const LetterLook& look = read.looks[i];
            const bool other = look.size != first.size || look.colour != first.colour;
            looks += other ? '#' : look.bold && look.italic ? 'B' : look.bold ? 'b' : look.italic ? 'i' : '-';
        }
        EXPECT_EQ(looks, c.looks);
    }
}

TEST(Text, ReplacesInvalidUtf8) {
    EXPECT_EQ(characters("a\xc3\xa9\xe4\xb8\xad\xf0\x9f\x98\x80"), U"aé中😀");
    // All seven bytes are refused one by one: c0 af is a longer form of U+002F than needed, ed a0
    // 80 would be the surrogate U+D800, and e4 b8 lacks its third byte. After each refusal,
    // reading goes on at the very next byte.
    EXPECT_EQ(characters("\xc0\xaf\xed\xa0\x80\xe4\xb8"), std::u32string(7, U'\xfffd'));
}

TEST(Text, FindsFontsByNameWhateverTheCase) {
    // Only the addresses of these two count. They tell the owners apart, though the values are
    // equal.
    const int lobby = 0, game = 0;
    fonts::add("Digits", evenFont(U"12", 10), &lobby);
    fonts::add("digits", evenFont(U"1", 20), &game);
    EXPECT_TRUE(fonts::has("DIGITS"));
    // The font added last answers to the name. It was made at size 20, so it is scaled to half
    // here.
    EXPECT_EQ(Text("1", {.font = "Digits", .size = 10}).height(), 10);

    Text kept("1", {.font = "digits", .size = 10});
    EXPECT_EQ(kept.width(), 10);
    fonts::remove(&game);  // the lobby's font is used again
    EXPECT_EQ(width("12", {.font = "digits", .size = 10}), 20);
    fonts::remove(&lobby);
    EXPECT_FALSE(fonts::has("digits"));
    // No font has this name any more, yet two letters still measure 10 each: the text holds on to
    // the face that it found before.
    kept.text("11");
    EXPECT_EQ(kept.width(), 20);
}

TEST(Text, TakesMissingLettersFromTheFallback) {
    fonts::add("onlyDigits", evenFont(U"0123456789"), this);
    const TextStyle style{.font = "onlyDigits", .size = 10};
    // The two digits take 20 units, and the Chinese character from the fallback takes 10 at this
    // size.
    EXPECT_NEAR(width("88中", style), 30, 0.01);
    fonts::remove(this);
}

TEST(Text, MeasuresItsInkAtOnce) {
    Text text("Hi", {.size = 50});
    const Rect ink = text.textBounds();
    EXPECT_GT(ink.x, 1);
    EXPECT_LT(ink.right(), text.width());
    // Neither letter reaches below the baseline, so the lower edge of the ink is the baseline.
    // Half a capital at size 50 is 0.714 * 25 = 17.85 units, which leads from there to the middle
    // of the capitals.
    EXPECT_NEAR(ink.height, 50 * 0.76, 2);  // the dot of the i stands above the capitals
    // The capitals stand in the middle of the line.
    EXPECT_NEAR(ink.y + ink.height - 0.714 * 25, text.height() / 2, 0.5);

    // The bounds measured above mustn't outlive the text that they belong to.
    text.text("");
    EXPECT_TRUE(text.textBounds().empty());
    EXPECT_EQ(text.width(), 0);
}

TEST(Text, KeepsToItsBox) {
    fonts::add("even", evenFont(U"abc "), this);
    const TextStyle style{.font = "even", .size = 10, .across = Align::end, .down = Align::centre, .wrap = true};
    Text text("aaa bbb", style);
    // Without a set width there is nothing to wrap at: seven characters stand on one line.
    EXPECT_EQ(text.width(), 70);
    // Only "aaa" and its hanging blank fit into 40 units, so "bbb" makes a second line, and two
    // lines of 10 give a height of 20.
    text.width(40);  // from here on, the box grows only downwards
    EXPECT_EQ(text.height(), 20);
    text.height(100);
    EXPECT_EQ(text.width(), 40);
    EXPECT_EQ(text.height(), 100);
    fonts::remove(this);
}

TEST(Text, PaintsLettersOnWholePixels) {
    Stage stage;
    Text& text = stage.root().make<Text>("Sharp", TextStyle{.size = 19});
    // Position, font size and scale are chosen to miss the pixels: 10.3 * 1.5 is 15.45, so without
    // rounding the letters would lie between them.
    text.at(10.3, 20.7);
    Canvas canvas;
    Renderer(canvas).draw(stage.root(), Stage::size, 1.5);
    // Five letters with four corners each.
    ASSERT_EQ(canvas.vertices().size(), 5 * 4);
    for (const Vertex& vertex : canvas.vertices())
        for (const float at : {vertex.corner[0], vertex.corner[1]}) EXPECT_NEAR(at * 1.5, std::round(at * 1.5), 1e-3);
}

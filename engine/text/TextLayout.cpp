/*
 * Places the letters of a styled text in a box. divide() cuts the text into parts that one face
 * can shape, shape() gets their letters and adds up the advance of each character, and
 * breakLines() finds the lines from these sums. The three share one set of reused lists and must
 * run in this order, since each needs what came before. set() then walks through lines and parts
 * together, aligns the lines and writes the final letters and runs.
 */
#include "engine/text/TextLayout.h"

#include "engine/text/Breaks.h"

#include <hb.h>
#include <algorithm>

namespace {

constexpr double tolerance = 0.01;  // units by which a line may be too long, because of rounding errors

// Characters of one face, look and writing system, and the letters for them.
struct Part {
    std::shared_ptr<const Face> face;
    std::uint32_t look;
    std::size_t from, to;
    std::size_t firstLetter = 0, lastLetter = 0;
};

struct Cluster {
    // The sum for all letters that belong to this character. If two characters become one letter,
    // the first has the whole advance and the second has 0 and doesn't start.
    float advance = 0;
    bool starts = false;  // false: belongs to the character before this one
};

struct Line {
    std::size_t from, to;
    double width, size;  // `size`: the font size of its largest letters
};

// Lists that are reused from text to text, so that a changing number allocates nothing.
struct ReusedLists {
    std::vector<Part> parts;
    std::vector<Face::Letter> letters;
    std::vector<Cluster> clusters;  // one for each character
    std::vector<Line> lines;
};

// Digits and punctuation belong to no writing system, and count as common.
hb_script_t scriptOf(char32_t c) {
    // Setting bit 0x20 turns capitals into small letters, so one range covers both.
    if (c < 0x80) return (c | 0x20) >= 'a' && (c | 0x20) <= 'z' ? HB_SCRIPT_LATIN : HB_SCRIPT_COMMON;
    const hb_script_t script = hb_unicode_script(hb_unicode_funcs_get_default(), c);
    return script == HB_SCRIPT_INHERITED || script == HB_SCRIPT_UNKNOWN ? HB_SCRIPT_COMMON : script;
}

// Divides a text into parts of one face, look and writing system. A character and its marks always use the same face.
void divide(const StyledText& characters, const std::shared_ptr<const Face>& main, std::vector<Part>& parts) {
    const std::u32string_view text = characters.text;
    parts.clear();
    hb_script_t script = HB_SCRIPT_COMMON;
    for (std::size_t i = 0, end = 0; i < text.size(); i = end) {
        end = i + 1;
        // A line break gets no part, and the gap it leaves makes the next character begin a new
        // one.
        if (text[i] == '\n') continue;
        while (end < text.size() && staysTogether(text[end - 1], text[end])) ++end;

        const hb_script_t own = scriptOf(text[i]);
        // `script` remembers the last real writing system, so digits or a comma join the part
        // before them, and a change is still noticed after them.
        const bool sameScript = own == HB_SCRIPT_COMMON || script == HB_SCRIPT_COMMON || own == script;
        if (own != HB_SCRIPT_COMMON) script = own;

        const std::u32string_view cluster = text.substr(i, end - i);
        const std::shared_ptr<const Face> other = main->covers(cluster) ? nullptr : fonts::fallback(cluster);
        const std::shared_ptr<const Face>& face = other ? other : main;
        Part* last = parts.empty() ? nullptr : &parts.back();
        if (last && last->to == i && last->face == face && last->look == characters.look[i] && sameScript)
            last->to = end;
        else
            parts.push_back({face, characters.look[i], i, end});
    }
}

void shape(const StyledText& characters, ReusedLists& lists) {
    lists.letters.clear();
    lists.clusters.assign(characters.text.size(), {});
    for (Part& part : lists.parts) {
        const LetterLook& look = characters.looks[part.look];
        part.firstLetter = lists.letters.size();
        part.face->shape(characters.text, part.from, part.to, look.bold, lists.letters);
        part.lastLetter = lists.letters.size();
        for (std::size_t i = part.firstLetter; i < part.lastLetter; ++i) {
            Face::Letter& letter = lists.letters[i];
            const auto size = static_cast<float>(look.size);
            // From shares of the font size to units.
            letter.advance *= size, letter.x *= size, letter.y *= size;
            lists.clusters[letter.character].advance += letter.advance;
            lists.clusters[letter.character].starts = true;
        }
    }
}

// Finds the end of the line that begins at `from`. With `width` 0, only a line break in the text ends a line.
Line lineFrom(std::size_t from, const StyledText& characters, const std::vector<Cluster>& clusters, double width) {
    const std::u32string_view text = characters.text;
    Line line{from, from, 0, 0};
    // The line ends at the last break if there is one, and otherwise at the last split, as in a
    // word wider than the line.
    std::size_t lastBreak = from, lastSplit = from;
    for (std::size_t& i = line.to; i < text.size() && text[i] != '\n'; ++i) {
        if (width > 0 && i > from && clusters[i].starts) {
            if (mayBreak(text[i - 1], text[i])) lastBreak = i;
            if (maySplit(text[i - 1], text[i])) lastSplit = i;
            const std::size_t end = lastBreak > from ? lastBreak : lastSplit;
            // With 10 for each character, a width of 50 and a break allowed after the blank, "abc
            // defg" overflows at the e with 60. The end goes back to 4, before the d, and the
            // width falls to 40. A blank never ends a line by itself, and `end > from` keeps at
            // least one character in each line.
            if (!isBlank(text[i]) && line.width + clusters[i].advance > width + tolerance && end > from) {
                while (i > end) line.width -= clusters[--i].advance;
                // Blanks at the end stay in the line but don't count in its width, here 30, so
                // that they don't disturb the alignment.
                for (std::size_t last = end; last > from && isBlank(text[last - 1]);)
                    line.width -= clusters[--last].advance;
                break;
            }
        }
        line.width += clusters[i].advance;
    }
    for (std::size_t i = from; i < line.to; ++i)
        line.size = std::max(line.size, characters.looks[characters.look[i]].size);
    // An empty line has no letters to measure, so `looks` must hold at least one look, even for an
    // empty text.
    if (line.to == from) line.size = characters.looks.front().size;
    return line;
}

void breakLines(const StyledText& characters, const TextLayout::Frame& frame, ReusedLists& lists) {
    lists.lines.clear();
    const std::u32string_view text = characters.text;
    // Gives at least one line, which set() relies on. A line break at the very end adds an empty
    // line: "a\n" has two.
    for (std::size_t next = 0;;) {
        lists.lines.push_back(lineFrom(next, characters, lists.clusters, frame.wrap ? frame.width : 0));
        next = lists.lines.back().to;
        if (next == text.size()) return;
        if (text[next] == '\n') ++next;
    }
}

}  // namespace

void TextLayout::set(const StyledText& characters, const std::shared_ptr<const Face>& main, const Frame& frame) {
    static ReusedLists lists;
    divide(characters, main, lists.parts);
    shape(characters, lists);
    breakLines(characters, frame, lists);

    const auto heightOf = [&](const Line& line) { return main->lineHeight * line.size; };
    const auto toNext = [&](const Line& line) { return frame.lineHeight > 0 ? frame.lineHeight : heightOf(line); };
    double widest = 0, height = heightOf(lists.lines.back()) - toNext(lists.lines.back());
    for (const Line& line : lists.lines) widest = std::max(widest, line.width), height += toNext(line);
    size_ = {frame.width > 0 ? frame.width : widest, frame.height > 0 ? frame.height : height};

    letters_.clear();
    runs_.clear();
    // A text higher than its box gives a negative `top`, so a centred one sticks out equally above
    // and below.
    double top = (size_.height - height) * frame.down;
    auto part = lists.parts.begin();
    for (const Line& line : lists.lines) {
        auto x = static_cast<float>((size_.width - line.width) * frame.across);
        const auto y = static_cast<float>(top + main->baseline * line.size);
        for (; part != lists.parts.end() && part->from < line.to; ++part) {
            for (std::size_t i = part->firstLetter; i < part->lastLetter; ++i) {
                const Face::Letter& letter = lists.letters[i];
                // A part that crosses a line end is visited once for each line, and only the
                // letters of this line are taken.
                if (letter.character < line.from || letter.character >= line.to) continue;
                letters_.push_back({letter.glyph, x + letter.x, y + letter.y});
                x += letter.advance;
            }
            // The run stores where its letters end, and Text and ink() count on from the run
            // before, so runs must stay in the order of the letters.
            runs_.push_back({part->face, characters.looks[part->look], letters_.size()});
            if (part->to > line.to) break;  // this part continues in the next line
        }
        top += toNext(line);
    }
}

Rect TextLayout::ink() const {
    Rect all;
    std::size_t i = 0;
    for (const Run& run : runs_)
        for (; i < run.end; ++i) {
            // The face gives the rectangle as a share of the font size, relative to the pen.
            const Rect ink = run.face->ink(letters_[i].glyph);
            const double size = run.look.size;
            all = united(
                all, {letters_[i].x + ink.x * size, letters_[i].y + ink.y * size, ink.width * size, ink.height * size});
        }
    return all;
}

/*
 * Edits one line of UTF-8 text. insert() filters what is typed and, like erase(), ends in
 * replace(), which renews the text, the ends of its characters and the caret together. Positions
 * count visible characters, and `ends` turns them into byte offsets, so it must match `text_`
 * whenever a position is used.
 */
#include "engine/ui/TypedText.h"

#include "engine/text/Breaks.h"
#include "engine/text/Utf8.h"

#include <algorithm>
#include <cctype>

namespace {

// A character that belongs to the one before it takes over its end: for a letter of one byte and a
// mark of two, {1} becomes {3}.
std::vector<std::size_t> characterEnds(std::string_view text) {
    std::vector<std::size_t> ends;
    char32_t before = 0;
    for (std::string_view rest = text; !rest.empty();) {
        const char32_t c = takeCharacter(rest);
        if (!ends.empty() && staysTogether(before, c)) ends.pop_back();
        ends.push_back(text.size() - rest.size());
        before = c;
    }
    return ends;
}

bool partsWords(std::string_view character) {
    const char32_t c = takeCharacter(character);
    return isBlank(c) || (c < 0x80 && !std::isalnum(int(c)));
}

}  // namespace

void TypedText::allowed(std::string_view rule) {
    ranges.clear();
    while (!rule.empty()) {
        const char32_t from = takeCharacter(rule);
        // A hyphen at the end of the rule stands for itself: in "._-" only one byte is left after
        // the underscore.
        const bool range = rule.size() > 1 && rule.front() == '-';
        if (range) rule.remove_prefix(1);
        ranges.emplace_back(from, range ? takeCharacter(rule) : from);
    }
}

std::string TypedText::filtered(std::string_view text) const {
    std::string kept;
    while (!text.empty()) {
        std::string_view rest = text;
        const char32_t c = takeCharacter(rest);
        const bool fits = ranges.empty() || std::ranges::any_of(ranges, [c](const auto& range) {
                              return range.first <= c && c <= range.second;
                          });
        // Control characters are dropped even if a rule allows them, line breaks among them, so
        // the text stays one line.
        const bool readable = c >= ' ' && c != 0x7f && c != 0xfffd;
        if (fits && readable) kept += text.substr(0, text.size() - rest.size());
        text = rest;
    }
    return kept;
}

void TypedText::text(std::string_view text) {
    text_.clear();
    ends.clear();
    // Must come before insert(), which looks these positions up in the emptied `ends`.
    caret_ = anchor = 0;
    insert(text);
}

std::string_view TypedText::part(int from, int to) const {
    return std::string_view(text_).substr(start(from), start(to) - start(from));
}

void TypedText::select(int from, int to) {
    anchor = std::clamp(from, 0, length());
    caret_ = std::clamp(to, 0, length());
}

void TypedText::moveCaret(int to, bool extending) { select(extending ? anchor : to, to); }

// `direction` is also the step, so it must be 1 or -1. From 2 in "ab, cd", 1 skips the gap to 4
// and then the word to 6; from 4, -1 goes to 2 and then to 0.
int TypedText::wordFrom(int place, int direction) const {
    const auto parts = [&](int at) { return partsWords(part(at, at + 1)); };
    const auto skip = [&](bool gaps) {
        while (direction > 0 ? place < length() && parts(place) == gaps : place > 0 && parts(place - 1) == gaps)
            place += direction;
    };
    skip(true);
    skip(false);
    return place;
}

bool TypedText::insert(std::string_view typed) {
    const auto [from, to] = selection();
    return replace(from, to, filtered(typed));
}

bool TypedText::erase(int from, int to) { return replace(std::max(0, from), std::min(to, length()), {}); }

bool TypedText::replace(int from, int to, std::string with) {
    const std::string before = text_.substr(0, start(from)), after = text_.substr(start(to));
    std::string all = before + with + after;
    auto allEnds = characterEnds(all);
    // If the text is too long, the last of the new characters are dropped. A mark counts as part of the letter before
    // it, so it always fits.
    while (longest_ > 0 && int(allEnds.size()) > longest_ && !with.empty()) {
        const auto newEnds = characterEnds(with);
        // With a limit of 5, "wxyz" after "abc" makes 7 characters, 2 too many, so 4 - 2 = 2 are
        // kept. At least one is dropped each time, so the loop ends.
        const std::size_t keep = newEnds.size() - std::min(newEnds.size(), allEnds.size() - std::size_t(longest_));
        with.resize(keep == 0 ? 0 : newEnds[keep - 1]);
        all = before + with + after;
        allEnds = characterEnds(all);
    }
    const bool changed = all != text_;
    const std::size_t caret = before.size() + with.size();
    text_ = std::move(all);
    ends = std::move(allEnds);
    // Takes the first character that ends at or after the caret's byte. If the new text has merged
    // with what follows it, the caret thus goes behind both.
    caret_ = anchor = caret == 0 ? 0 : int(std::ranges::lower_bound(ends, caret) - ends.begin()) + 1;
    return changed;
}

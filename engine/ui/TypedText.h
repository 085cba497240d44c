// A line of text that is being edited, with caret and selection. Positions are counted in characters as people see
// them: a letter and its marks are one character.
#pragma once

#include <algorithm>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

class TypedText {
public:
    const std::string& text() const { return text_; }
    void text(std::string_view);     // leaves out characters that aren't allowed, and moves the caret to the end
    void allowed(std::string_view);  // characters and ranges, such as "0-9a-zA-Z@._-"; empty: all
    void longest(int characters) { longest_ = characters; }  // 0: no limit

    int length() const { return int(ends.size()); }
    std::string_view part(int from, int to) const;

    int caret() const { return caret_; }
    std::pair<int, int> selection() const { return std::minmax(caret_, anchor); }
    std::string_view selected() const { return part(selection().first, selection().second); }
    void select(int from, int to);                   // moves the caret to `to`
    void moveCaret(int to, bool extending = false);  // `extending` keeps the other end of the selection
    int wordFrom(int place, int direction) const;    // the end of the next word, or the beginning of the previous one

    bool insert(std::string_view);  // replaces the selection; false if nothing has changed
    bool erase(int from, int to);

private:
    std::string filtered(std::string_view) const;
    bool replace(int from, int to, std::string with);
    std::size_t start(int place) const { return place == 0 ? 0 : ends[std::size_t(place) - 1]; }

    std::string text_;
    std::vector<std::size_t> ends;  // where each character ends, in bytes
    int caret_ = 0, anchor = 0, longest_ = 0;
    std::vector<std::pair<char32_t, char32_t>> ranges;
};

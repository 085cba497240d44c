// The languages that players choose from, and how much room their letters need.
#pragma once

#include <string_view>

struct Language {
    std::string_view code, name, font;  // `name` is the language's name in logins, the same in every language
};

inline constexpr Language languages[] = {
    {"eng", "ENGLISH", "chineseFont"},
    {"zh-cn", "简体中文", "chineseFont"},
    {"vi", "VIỆT", "vietnamFont"},
    {"id", "INDONESIA", "chineseFont"},
    {"th", "THAILAND", "thaiFont"},
};

// The size of a text in points. Vietnamese, Thai and Indonesian texts may be smaller, since they are longer.
struct FontSize {
    int points = 0;
    int lessVi = 0, lessId = 0, lessTh = 0;

    constexpr int in(std::string_view language) const {
        return points - (language == "vi" ? lessVi : language == "id" ? lessId : language == "th" ? lessTh : 0);
    }
};

constexpr FontSize fontSize(int points, int vi = 1, int id = 0, int th = 1) {
    return {points, 3 * vi + 2, 3 * id, 3 * th};
}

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

// `vi`, `id` and `th` say by how many steps of 3 points the text is smaller in Vietnamese, Indonesian and Thai. In
// Vietnamese it is smaller by 2 more points.
constexpr FontSize fontSize(int points, int vi = 1, int id = 0, int th = 1) {
    return {points, 3 * vi + 2, 3 * id, 3 * th};
}

// Texts from the client's own language file, for pictures that contain words. Each text comes with a typeface that has
// the letters of its language.
#pragma once

#include "media/paint/Text.h"
#include "media/paint/Typeface.h"

#include <string>
#include <string_view>

namespace art {

struct Words {
    std::string text;
    const char* heavy;  // the name of a plain bold typeface
    bool marked;        // whether the language's letters have marks above and below
    std::string language;

    Font in(const Typeface&, double size, double track = 0) const;
    // Where to draw a label so that its visible part lies around `middle`.
    Point place(const Font&, Point middle) const;
};

Words wordsOf(std::string_view key, std::string_view language);  // `key` is a key of the client's language file

}  // namespace art

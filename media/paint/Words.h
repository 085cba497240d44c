// The client's own words, for pictures that carry them, with typefaces that have their letters.
#pragma once

#include "media/paint/Text.h"
#include "media/paint/Typeface.h"

#include <string>
#include <string_view>

namespace art {

struct Words {
    std::string text;
    const char* heavy;  // the plain typeface
    bool marked;        // letters carry marks above and below
    std::string language;

    Font in(const Typeface&, double size, double track = 0) const;
    // Where a label goes, so that what is seen lies around the middle.
    Point place(const Font&, Point middle) const;
};

Words wordsOf(std::string_view key, std::string_view language);  // a key of the client's language file

}  // namespace art

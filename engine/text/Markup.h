// Turns plain text or simple markup into characters with a size, colour and style each.
#pragma once

#include "engine/geometry.h"

#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

struct LetterLook {
    double size = 0;
    Colour colour = 0;
    bool bold = false, italic = false;
};

struct StyledText {
    std::u32string text;
    std::vector<std::uint32_t> look;  // for each character, an index into `looks`
    std::vector<LetterLook> looks;
};

// Reads <b>, <i>, <br>, <font color size> and entities. Unknown tags are removed, but their text stays. If a tag isn't
// closed, everything counts as plain text.
void readMarkup(std::string_view, const LetterLook& first, StyledText&);
void readPlain(std::string_view, const LetterLook&, StyledText&);

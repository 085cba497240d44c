// Texts as characters with a look each, plain or from simple markup.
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
    std::vector<std::uint32_t> look;  // of each character, a place in `looks`
    std::vector<LetterLook> looks;
};

// <b>, <i>, <br>, <font color size> and entities; unknown tags vanish, their text stays. Markup that doesn't close what
// it opened is taken for plain text.
void readMarkup(std::string_view, const LetterLook& first, StyledText&);
void readPlain(std::string_view, const LetterLook&, StyledText&);

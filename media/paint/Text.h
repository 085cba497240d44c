// Words in pictures, in every language that the client speaks.
#pragma once

#include <string>
#include <vector>

#include "media/paint/Shape.h"

namespace art {

namespace typeface {
constexpr const char *text = "Open Sans Bold", *heavy = "Open Sans ExtraBold",
                     *figures = "Noto Sans Display Condensed Bold",
                     *card = "Noto Serif Condensed Black";
}  // namespace typeface

struct Font {
    std::string face;
    double size;
    double track = 0;  // between letters
};

Area inkOf(const std::string& text, const Font& font);  // seen from the start of the base line
double widthOf(const std::string& text, const Font& font);
double advanceOf(const std::string& text, const Font& font);   // to where the next letter begins
Font fitted(const std::string& text, Font font, double room);  // smaller where the text would be wider
Font fitted(const std::string& text, Font font, Size room);    // smaller where it would be wider or higher, with all its marks
// In lines, broken where the language allows it.
std::vector<std::string> wrapped(const std::string& text, const Font& font, double room);

// Where a text must be put for its ink to lie around `middle`.
Point centred(const std::string& text, const Font& font, Point middle);

// The capitals' middle lies at the given height; `anchor` 0 puts the text's left end there, 1 its right end.
Shape lettering(const std::string& text, const Font& font, Point at, double anchor = .5);
Shape onBaseLine(const std::string& text, const Font& font, Point at, double anchor = .5);

struct Ink {
    Tones fill{{0, white}, {1, white}};
    Colour line = {0, 0};  // around the letters
    double lineWidth = 0;
    Colour shade = {0, .5};  // below them
    double drop = 1.2;
    Colour glow = {0, 0};
    double glowRadius = 0;
};

void label(cairo_t* c, const std::string& text, const Font& font, Point at, const Ink& ink, double anchor = .5);

// Letters of metal on a dark ground.
struct Casting {
    const Tones* metal = &metal::gold;
    Colour line = 0x1a0826;
    double lineWidth = 2;
    double edge = 2.2;  // width of the bevel
};

void castLabel(cairo_t* c, const std::string& text, const Font& font, Point at, const Casting& casting = {},
               double anchor = .5);

}  // namespace art

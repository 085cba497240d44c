// Text in pictures, in every language of the client.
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
    double track = 0;  // extra space between letters
};

// The area that the letters cover, measured from the start of the base line.
Area inkOf(const std::string& text, const Font& font);
double widthOf(const std::string& text, const Font& font);
double advanceOf(const std::string& text, const Font& font);   // the distance to where the next letter begins
// Returns the font, narrower or smaller if the text would be wider than `room`.
Font fitted(const std::string& text, Font font, double room);
// Also makes the font smaller if the text, with all its accents, is higher than `room`.
Font fitted(const std::string& text, Font font, Size room);
// Breaks a text into lines, where the language allows breaks.
std::vector<std::string> wrapped(const std::string& text, const Font& font, double room);

// Where to draw a text so that its visible part lies around `middle`.
Point centred(const std::string& text, const Font& font, Point middle);

// The middle of the capitals lies at the height of `at`. `anchor` 0 puts the text's left end there, 1 its right end.
Shape lettering(const std::string& text, const Font& font, Point at, double anchor = .5);
Shape onBaseLine(const std::string& text, const Font& font, Point at, double anchor = .5);

struct Ink {
    Tones fill{{0, white}, {1, white}};
    Colour line = {0, 0};  // the line around the letters
    double lineWidth = 0;
    Colour shade = {0, .5};  // the shadow below the letters
    double drop = 1.2;
    Colour glow = {0, 0};
    double glowRadius = 0;
};

void label(cairo_t* c, const std::string& text, const Font& font, Point at, const Ink& ink, double anchor = .5);

// The look of metal letters on a dark background.
struct MetalLettering {
    const Tones* metal = &metal::gold;
    Colour line = 0x1a0826;
    double lineWidth = 2;
    double edge = 2.2;  // width of the bevel
};

void metalLabel(cairo_t* c, const std::string& text, const Font& font, Point at, const MetalLettering& casting = {},
                double anchor = .5);

}  // namespace art

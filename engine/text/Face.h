// The letters of a bitmap font or an outline font. All measures are for font size 1, with the baseline at y = 0.
#pragma once

#include "engine/draw/Texture.h"
#include "engine/text/Font.h"

#include <cstdint>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

// How to paint a letter.
struct PaintOptions {
    double pixels = 0;  // the font size on the screen
    int quarter = 0;    // how many quarters of a pixel the letter is shifted to the right
    bool bold = false, italic = false;
    // Pixels by which the letter grows on all sides; painted beneath the letter, this makes an outline.
    double edge = 0;
};

struct PaintedLetter {
    Texture picture;  // empty for a blank
    Rect place;       // relative to the point where the letter begins on the baseline
};

class Face {
public:
    struct Letter {
        std::uint32_t glyph = 0;
        std::uint32_t character = 0;  // the position in the text of the first character that this letter shows
        float advance = 0, x = 0, y = 0;
    };

    virtual ~Face() = default;

    virtual bool has(char32_t) const = 0;
    bool covers(std::u32string_view cluster) const;  // whether the face has a character and all its marks
    // Appends the letters for the characters `from` to `to`, which are of one writing system, in the order in which
    // they stand on the line.
    virtual void shape(std::u32string_view text, std::size_t from, std::size_t to, bool bold,
                       std::vector<Letter>&) const = 0;
    virtual Rect ink(std::uint32_t glyph) const = 0;
    // The reference is valid until the next call.
    virtual const PaintedLetter& paint(std::uint32_t glyph, const PaintOptions&) const = 0;

    double lineHeight = 1.2, baseline = 0.9;  // from the top of the line
};

std::shared_ptr<const Face> bitmapFace(BitmapFont);
std::shared_ptr<const Face> outlineFace(const std::filesystem::path&);  // null if the file is unreadable
std::shared_ptr<const Face> outlineFace(std::string_view file);

// This number increases when all painted letters were dropped because their pages were full. Texts must then be painted
// again.
int paintedLettersVersion();

namespace fonts {
std::shared_ptr<const Face> find(std::string_view name);  // null if there is none
// The first fallback font that has the character with all its marks; if there is none, the first that has the
// character; otherwise the first font, which shows an empty box. Never null.
std::shared_ptr<const Face> fallback(std::u32string_view cluster);
}  // namespace fonts

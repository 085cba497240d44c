// Where letters come from: a bitmap font or an outline font. Measures are for size 1, the baseline at y = 0.
#pragma once

#include "engine/draw/Texture.h"
#include "engine/text/Font.h"

#include <cstdint>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

// How a letter is to look when it is painted.
struct LetterCut {
    double pixels = 0;  // its size on the screen
    int quarter = 0;    // quarters of a pixel that it lies right of a whole one
    bool bold = false, italic = false;
    double edge = 0;  // pixels by which it is grown all round, to lie beneath the letter as a line around it
};

struct PaintedLetter {
    Texture picture;  // none for a blank
    Rect place;       // relative to the pen
};

class Face {
public:
    struct Letter {
        std::uint32_t glyph = 0;
        std::uint32_t character = 0;  // the place in the text of the first character that it stands for
        float advance = 0, x = 0, y = 0;
    };

    virtual ~Face() = default;

    virtual bool has(char32_t) const = 0;
    bool covers(std::u32string_view cluster) const;  // a character with its marks
    // Appends the letters of a part of one script, in the order in which they stand on the line.
    virtual void shape(std::u32string_view text, std::size_t from, std::size_t to, bool bold,
                       std::vector<Letter>&) const = 0;
    virtual Rect ink(std::uint32_t glyph) const = 0;
    virtual const PaintedLetter& paint(std::uint32_t glyph, const LetterCut&) const = 0;  // holds until the next call

    double lineHeight = 1.2, baseline = 0.9;  // from the top of the line
};

std::shared_ptr<const Face> bitmapFace(BitmapFont);
std::shared_ptr<const Face> outlineFace(const std::filesystem::path&);  // null: unreadable
std::shared_ptr<const Face> outlineFace(std::string_view file);

// Counts up when painted letters were thrown away because their pages were full: texts paint themselves anew.
int paintedLettersAge();

namespace fonts {
std::shared_ptr<const Face> find(std::string_view name);  // null: none
// The first of the shared fallback that has a character with all its marks, or at least the character; otherwise the
// first of all, which shows an empty box. Never null.
std::shared_ptr<const Face> fallback(std::u32string_view cluster);
}  // namespace fonts

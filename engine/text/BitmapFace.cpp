/*
 * Turns a bitmap font into a face with measures for font size 1. The constructor scales all
 * measures and moves the pictures into a list sorted by character. A glyph number is an index into
 * this list: `shape` obtains it from `find`, while `ink` and `paint` use it unchecked, so it must
 * come from the same face.
 */
#include "engine/text/Face.h"

#include <algorithm>
#include <array>

namespace {

class BitmapFace : public Face {
public:
    explicit BitmapFace(BitmapFont font) {
        // A size that isn't positive counts as 1, which avoids a division by zero.
        const double size = font.size > 0 ? font.size : 1;
        lineHeight = font.lineHeight / size;
        baseline = font.baseline / size;
        glyphs.reserve(font.glyphs.size());
        // The map yields its characters in ascending order, and the binary search in `find` relies
        // on that.
        for (auto& [character, glyph] : font.glyphs) {
            if (character < quick.size()) quick[character] = static_cast<std::int32_t>(glyphs.size());
            // The size must be read before the picture is moved away.
            const Size picture = glyph.picture.size();
            // Offsets are from the top of the line, places from the baseline. With size 20,
            // baseline 16 and `offsetY` 6, the top is at 0.3 - 0.8 = -0.5.
            glyphs.push_back(
                {character,
                 {std::move(glyph.picture),
                  {glyph.offsetX / size, glyph.offsetY / size - baseline, picture.width / size, picture.height / size}},
                 static_cast<float>(glyph.advance / size)});
        }
    }

    bool has(char32_t character) const override { return find(character) >= 0; }

    void shape(std::u32string_view text, std::size_t from, std::size_t to, bool /*bold*/,
               std::vector<Letter>& letters) const override {
        // Characters that the font lacks are left out, without a substitute.
        for (std::size_t i = from; i < to; ++i)
            if (const int glyph = find(text[i]); glyph >= 0)
                letters.push_back(
                    {static_cast<std::uint32_t>(glyph), static_cast<std::uint32_t>(i), glyphs[glyph].advance});
    }

    Rect ink(std::uint32_t glyph) const override { return glyphs[glyph].painted.place; }
    const PaintedLetter& paint(std::uint32_t glyph, const PaintOptions& options) const override {
        static const PaintedLetter none;
        // The pictures of a bitmap font already contain their edges.
        return options.edge > 0 ? none : glyphs[glyph].painted;
    }

private:
    struct Glyph {
        char32_t character;
        PaintedLetter painted;
        float advance;
    };

    int find(char32_t character) const {
        // Characters below 128 need no search; -1 means that the font lacks the character.
        if (character < quick.size()) return quick[character];
        const auto found = std::lower_bound(glyphs.begin(), glyphs.end(), character,
                                            [](const Glyph& g, char32_t c) { return g.character < c; });
        return found != glyphs.end() && found->character == character ? static_cast<int>(found - glyphs.begin()) : -1;
    }

    std::vector<Glyph> glyphs;  // by character
    std::array<std::int32_t, 128> quick = [] {
        std::array<std::int32_t, 128> none;
        none.fill(-1);
        return none;
    }();
};

}  // namespace

std::shared_ptr<const Face> bitmapFace(BitmapFont font) { return std::make_shared<BitmapFace>(std::move(font)); }

// Divides a text into lines, and places its letters, in units. The result is the same on every screen.
#pragma once

#include "engine/text/Face.h"
#include "engine/text/Markup.h"

#include <cstdint>
#include <memory>
#include <string_view>
#include <vector>

class TextLayout {
public:
    struct Frame {
        double width = 0, height = 0;  // 0: as large as the text
        // Where the text lies in the frame: 0 at the start, 0.5 in the middle, 1 at the end.
        double across = 0, down = 0;
        double lineHeight = 0;  // distance from line to line; 0: as the font has it
        bool wrap = false;
    };
    struct Letter {
        std::uint32_t glyph = 0;
        float x = 0, y = 0;  // where the letter begins on the baseline
    };
    struct Run {  // letters with the same face and look
        std::shared_ptr<const Face> face;
        LetterLook look;
        std::size_t end = 0;  // the index after its last letter
    };

    void set(const StyledText&, const std::shared_ptr<const Face>& main, const Frame&);

    const std::vector<Letter>& letters() const { return letters_; }
    const std::vector<Run>& runs() const { return runs_; }
    Size size() const { return size_; }
    Rect ink() const;

private:
    std::vector<Letter> letters_;
    std::vector<Run> runs_;
    Size size_;
};

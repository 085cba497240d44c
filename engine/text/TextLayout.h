// A text in lines: which letters stand where, in units, whatever the screen.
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
        double across = 0, down = 0;   // where the text lies in it: 0 at the start, 0.5 in the middle, 1 at the end
        double lineHeight = 0;         // 0: the font's
        bool wrap = false;
    };
    struct Letter {
        std::uint32_t glyph = 0;
        float x = 0, y = 0;  // of the pen, on the baseline
    };
    struct Run {  // letters of one face and look
        std::shared_ptr<const Face> face;
        LetterLook look;
        std::size_t end = 0;  // the number of the letter after its last one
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

// Buttons, at rest and pressed. The client greys those that can't be used.
#pragma once

#include "media/paint/Figure.h"
#include "media/paint/Text.h"

namespace art {

// One colour for one act, in every game and on the themes' own buttons.
namespace act {
constexpr Hue start = hue::green,  // or confirm, or go on
    stop = hue::red,               // or give up, or go back
    clear = hue::red, again = hue::blue, collect = hue::blue, twice = hue::amber, automatic = hue::violet;
constexpr Hue goesByItself{0xffd8ff, 0xd858ff, 0x7a18c8};  // `automatic` while it's on
}  // namespace act

struct Button {
    Hue hue = hue::blue;
    bool pressed = false;
    const Tones* metal = &metal::gold;
    double corner = 14;
    std::string text = {};
    double size = 0;    // of the text, which gets smaller where it would be too wide
    Drawing sign = {};  // instead of the text, or beside it
};

void button(cairo_t* c, const Area& area, const Button& look);

}  // namespace art

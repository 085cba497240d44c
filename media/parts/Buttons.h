// Draws buttons, at rest and pressed. The client itself greys buttons that can't be used.
#pragma once

#include "media/paint/Figure.h"
#include "media/paint/Text.h"

namespace art {

// Each action has one colour in every game, and on the buttons of the client's themes.
namespace act {
constexpr Hue start = hue::green,  // also to confirm or to go on
    stop = hue::red,               // also to give up or to go back
    clear = hue::red, again = hue::blue, collect = hue::blue, twice = hue::amber, automatic = hue::violet;
constexpr Hue automaticOn{0xffd8ff, 0xd858ff, 0x7a18c8};  // the colour of `automatic` while it is switched on
}  // namespace act

struct Button {
    Hue hue = hue::blue;
    bool pressed = false;
    const Tones* metal = &metal::gold;
    double corner = 14;
    std::string text = {};
    double size = 0;    // size of the text, which is reduced if the text would be too wide
    Drawing sign = {};  // drawn instead of the text, or beside it
};

void button(cairo_t* c, const Area& area, const Button& look);

}  // namespace art

// Buttons, at rest and pressed. The client greys those that can't be used.
#pragma once

#include "media/paint/Figure.h"
#include "media/paint/Text.h"

namespace art {

struct Button {
    Hue hue = hue::blue;
    bool pressed = false;
    const Tones* metal = &metal::gold;
    double corner = 14;
    std::string text = {};
    double size = 0;    // of the text
    Drawing sign = {};  // instead of the text, or beside it
};

void button(cairo_t* c, const Area& area, const Button& look);

}  // namespace art

// Buttons in their three states.
#pragma once

#include "media/paint/Figure.h"
#include "media/paint/Text.h"

namespace art {

enum class State { up, down, off };

struct Button {
    Hue hue = hue::blue;
    State state = State::up;
    const Tones* metal = &metal::gold;
    double corner = 14;
    std::string text = {};
    double size = 0;    // of the text
    Drawing sign = {};  // instead of the text, or beside it
};

void button(cairo_t* c, const Area& area, const Button& look);

// The large round one with a ring of lights and two arrows around its text.
void spinButton(cairo_t* c, Point centre, double radius, const Button& look);

}  // namespace art

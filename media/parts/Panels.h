// Draws the flat parts of an interface: panels, fields and meters.
#pragma once

#include "media/paint/Figure.h"
#include "media/paint/Text.h"

namespace art {

struct Rim {
    const Tones* metal = &metal::gold;
    double width = 3;
};

constexpr Hue nightBlue{0x8fa4f0, 0x141a40, 0x05071a};

void panel(cairo_t* c, const Area& area, double corner, const Hue& hue, const Rim& rim = {}, double opacity = 1);
void field(cairo_t* c, const Area& area, double corner, const Hue& fieldHue = nightBlue);  // a sunken field for values

// A name on a coloured plate, and a field for its value to the right.
void meter(cairo_t* c, const Area& area, const std::string& name, const Hue& hue, const Rim& rim = {},
           const Hue& fieldHue = nightBlue);

// The width of the name's plate in a meter.
double meterNameWidth(const Area& area, const std::string& name);

}  // namespace art

// Everything that makes one betting table look different from the next.
#pragma once

#include "media/parts/Panels.h"
#include "media/paint/Typeface.h"

namespace art {

struct TableLook {
    std::string id;
    Colour cloth, shade;  // where the lamp falls, and at the edges
    Colour accent;        // light of what wins
    const Tones* metal;
    Tones wood;                                  // of the wheel, from where light falls to the dark
    std::function<void(Layer& plank)> rail;      // what the lower edge is made of
    std::function<void(cairo_t*)> motif;         // woven into the cloth, one of many side by side, 120 x 120
    std::function<void(Figure& figure)> marker;  // what stands on the winning number, 55 x 55
    Typeface face = typeface::history;           // of headings

    Hue glass() const { return {mix(cloth, white, .3), shade * .55, shade * .22}; }  // of panels and boxes
    Rim rim(double width) const { return {metal, width}; }
};

// The tables that have their art; null for any other.
const TableLook* tableLook(std::string_view id);

}  // namespace art

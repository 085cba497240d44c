// What makes one betting table look different from the next, of whatever family. Each family adds its own to it.
#pragma once

#include "media/paint/Typeface.h"
#include "media/parts/Panels.h"

namespace art {

using Rail = std::function<void(Layer& plank)>;
Rail wooden(Tones tones);
Rail planked(Tones tones, double width, Colour joint);
Rail marble(Colour stone, Colour vein);
Rail polished(const Hue& hue);  // lacquer, with one long reflection

constexpr Colour woven{0xffffff, .055};  // for motifs

struct TableLook {
    std::string id;
    Colour cloth, shade;  // where the lamp falls, and at the edges
    Colour accent;        // of signs and rings, and of the newest result
    const Tones* metal;
    Rail rail;                            // what the lower edge is made of
    Drawing motif;                        // woven into the cloth, one of many side by side, 120 x 120
    Typeface face = typeface::history;    // of headings

    Hue glass() const { return {mix(cloth, white, .3), shade * .55, shade * .22}; }  // of panels and boxes
    Rim rim(double width) const { return {metal, width}; }
};

}  // namespace art

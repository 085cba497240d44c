// The look of a betting table. Each family of games (cards, dice, roulette) extends this struct.
#pragma once

#include "media/paint/Typeface.h"
#include "media/parts/Panels.h"

namespace art {

using Rail = std::function<void(Layer& plank)>;
Rail wooden(Tones tones);
Rail planked(Tones tones, double width, Colour joint);
Rail marble(Colour stone, Colour vein);
Rail polished(const Hue& hue);  // lacquer with one long reflection

constexpr Colour woven{0xffffff, .055};  // the colour of motifs that are woven into the cloth

struct TableLook {
    std::string id;
    Colour cloth, shade;  // the cloth's colours in the lamplight and at the edges
    Colour accent;        // the colour of signs, rings and the newest result
    const Tones* metal;
    Rail rail;                            // material of the table's lower edge
    Drawing motif;                        // a pattern of 120 x 120 units, which is woven into the cloth again and again
    Typeface face = typeface::history;    // the typeface of headings

    Hue panelHue() const { return {mix(cloth, white, .3), shade * .55, shade * .22}; }  // colours of panels and boxes
    Rim rim(double width) const { return {metal, width}; }
};

}  // namespace art

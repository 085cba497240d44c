// Draws the frame around the reels: an enamelled band between two metal mouldings. The band's ornament repeats, and all
// other parts sit in the corners, so the client can stretch the frame as a nine-slice.
#pragma once
#include "media/paint/Figure.h"

namespace art {

constexpr double frameBand = 19;    // width of the band
constexpr double frameMargin = 32;  // room for the corners, which reach beyond the band

struct FrameLook {
    const Tones* metal;
    Tones enamel;  // colours of the band, from top to bottom
    Colour glow;
    double repeat;  // the length of one piece of ornament

    // One piece of raised metal ornament, from (0, 0) to (length, 0). The band reaches 8 units to both sides.
    std::function<Shape(double length, int index)> relief;

    // Coloured parts between the pieces of ornament, and the four corners. `inward` points to the reels.
    std::function<void(Figure&, Point place, int index)> inlay;
    std::function<void(Figure&, Point place, Point inward)> corner;

    // An ornament above the middle of the reels.
    std::function<void(Figure&, Point centre)> crest;
};

void reelFrame(cairo_t* c, const Area& reels, const FrameLook& look, const Light& light);
void reelCrest(cairo_t* c, Point centre, const FrameLook& look, const Light& light);

}  // namespace art

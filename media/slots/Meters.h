// Draws the plates of the meters that show jackpots. A plate is made of enamel and polished metal, and has a lit window
// in which the client writes the amount.
#pragma once

#include "media/slots/Machine.h"

namespace art {

struct MeterPlate {
    Area whole, field;
    Point name;
    double nameRoom;
};

MeterPlate plateOf(const SlotGame& game, const slots::Meter& meter);  // in the stage's coordinates
// Whether `meter` shows the largest jackpot, above the middle of the reels.
bool aboveReels(const SlotGame& game, const slots::Meter& meter);
// A window that is dark enough for golden digits, with light of `hue` behind them and a reflection of the sky in its
// glass.
void litWindow(cairo_t* c, const Area& area, double corner, const Hue& hue);
// The same window, with light in the game's own colours.
void litWindow(cairo_t* c, const Area& area, double corner, const SlotLook& look);
void meterGlow(cairo_t* c, const Area& whole, slots::Role role);  // light behind a meter's plate
void meterPlate(cairo_t* c, const MeterPlate& place, slots::Role role, const SlotLook& look);

}  // namespace art

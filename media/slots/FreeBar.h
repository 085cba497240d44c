// The bar of free games: a lintel in the metal and ornament of the game's frame, with golden words.
#pragma once

#include "records/slots/SlotSpec.h"
#include "media/slots/Machine.h"

namespace art {

// Colours of a counter's board: `hue` tinted with the game's own colours.
Hue counterGlass(const SlotLook& look, const Hue& hue);

void lintel(cairo_t* c, const SlotLook& look, double width, double foot);
void goldenName(cairo_t* c, const SlotLook& look, const std::string& text, double size, Point at, double room, std::string_view language);
// Golden words in rows, the first word above the others.
void goldenRows(cairo_t* c, const SlotLook& look, const std::string& text, double size, Point middle, double room, std::string_view language);
void goldenField(cairo_t* c, const SlotLook& look, const Area& at);  // behind figures that the screen writes

constexpr double ribbonWidth = 356;  // width on the stage of a counter that covers the game's name

bool isCaptioned(const slots::SlotSpec& game);  // whether its counter is a strip of words with the number before them

// The field for a counter's number: its height, and how far its middle lies above the middle of the number's place in
// the record. The field ends where the reels begin, unless the largest jackpot leaves it no room there.
struct CounterField {
    double above, high;
};
CounterField counterField(const SlotGame& game);

}  // namespace art

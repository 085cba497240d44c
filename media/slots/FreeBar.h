// The bar of free games: a lintel in the metal and ornament of the game's frame, with golden words.
#pragma once

#include "records/slots/SlotSpec.h"
#include "media/slots/Machine.h"

namespace art {

Hue counterGlass(const SlotLook& look, const Hue& hue);  // of a counter's board: that colour in the game's own light

void lintel(cairo_t* c, const SlotLook& look, double width, double foot);
void goldenName(cairo_t* c, const SlotLook& look, const std::string& text, double size, Point at, double room, std::string_view language);
// Golden words in rows, the first word above the others.
void goldenRows(cairo_t* c, const SlotLook& look, const std::string& text, double size, Point middle, double room, std::string_view language);
void goldenField(cairo_t* c, const SlotLook& look, const Area& at);  // for the figures that the screen writes

constexpr double ribbonWidth = 356;  // on the stage, of a counter that covers the game's name

bool isCaptioned(const slots::SlotSpec& game);  // its counter is a strip of words with the number before them

// Where the number of a counter stands: so far above its place's middle, and so high. It ends where the reels begin, unless the
// largest jackpot leaves it no room there.
struct CounterField {
    double above, high;
};
CounterField counterField(const SlotGame& game);

}  // namespace art

// Draws the bar that lies above the reels in free games. It has the metal and the ornament of the reels' frame, and
// golden words.
#pragma once

#include "records/slots/SlotSpec.h"
#include "media/slots/Machine.h"

namespace art {

// The colours of the board that counts free games: `hue`, tinted with the game's own colours.
Hue counterHue(const SlotLook& look, const Hue& hue);

void freeGamesBar(cairo_t* c, const SlotLook& look, double width, double foot);
void goldenName(cairo_t* c, const SlotLook& look, const std::string& text, double size, Point at, double room, std::string_view language);
// Golden words in rows, the first word above the others.
void goldenRows(cairo_t* c, const SlotLook& look, const std::string& text, double size, Point middle, double room, std::string_view language);
void goldenField(cairo_t* c, const SlotLook& look, const Area& at);  // a box for a number that the client writes

// Width on the screen of the ribbon that counts free games, after it has shrunk to half its size.
constexpr double ribbonWidth = 356;

// Whether a strip of words counts free games, with the number before the words.
bool isCaptioned(const slots::SlotSpec& game);

// The box for the number on a counter of free games. `above`: how far the box's middle lies above the number's place in
// the record. The box ends where the reels begin, unless the meter of the largest jackpot leaves no room there.
struct CounterField {
    double above, high;
};
CounterField counterField(const SlotGame& game);

}  // namespace art

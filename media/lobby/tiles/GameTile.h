// The tiles in a lobby's list of games, 180 x 180: a figure on rays of the game's colour, and the game's title.
#pragma once

#include "media/paint/Figure.h"
#include "media/paint/Typeface.h"

#include <string>
#include <vector>

namespace art {

struct TileLook {
    std::string id, title;
    std::uint32_t base, accent;
    const Tones& metal;
    void (*hero)(Figure&);  // drawn on 180 x 130 units
    Typeface face = typeface::history;
    // The title in other languages; empty: `title`.
    std::string chinese = {}, vietnamese = {}, indonesian = {}, thai = {};
};

const std::vector<TileLook>& tileLooks();
TileLook titledIn(std::string_view language, TileLook);

// Leaves room for a meter if the game pays a jackpot.
void gameTile(cairo_t* c, const TileLook& game, bool paysJackpot, Size size);
void bigGameTile(cairo_t* c, const TileLook& game, Size size);  // twice as tall as `gameTile`, with scenery
void gameTitle(cairo_t* c, const TileLook& game, Size size);  // the title alone, in the game's accent

}  // namespace art

// The tiles of a lobby's game list, 180 x 180: a hero on rays of its game's colour, and the game's title.
#pragma once

#include "media/paint/Figure.h"
#include "media/paint/Typeface.h"

#include <string>
#include <vector>

namespace art {

struct GameLook {
    std::string id, title;
    std::uint32_t base, accent;
    const Tones& metal;
    void (*hero)(Figure&);  // on 180 x 130 units
    Typeface face = typeface::history;
    // What its players call it in their lobbies; empty: the same.
    std::string chinese = {}, vietnamese = {}, indonesian = {}, thai = {};
};

const std::vector<GameLook>& gameLooks();
GameLook titledIn(std::string_view language, GameLook);

void gameTile(cairo_t* c, const GameLook& game, bool paysJackpot, Size size);  // lobbies lay a meter on it
void bigGameTile(cairo_t* c, const GameLook& game, Size size);  // twice as tall, with scenery
void gameTitle(cairo_t* c, const GameLook& game, Size size);  // by itself, in its accent

}  // namespace art

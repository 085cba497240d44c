// The tiles of a lobby's game list, 180 x 180: a hero on rays of its game's colour.
#pragma once

#include "media/paint/Figure.h"

namespace art {

struct GameLook {
    std::string id, title;
    uint32_t base, accent;
    const Tones& metal;
    void (*hero)(Figure&);
};

extern const std::vector<GameLook> gameLooks;
const GameLook* gameLook(const std::string& id);  // none: the game is still to come

void gameTile(cairo_t* c, const GameLook& game, Size size);

// The tile of a game that has no hero yet.
enum class Emblem { slot, roulette, cards, dice, race, lampRing, numbers, boards };
void plainTile(cairo_t* c, const std::string& title, uint32_t base, uint32_t accent, Emblem emblem, Size size);

}  // namespace art

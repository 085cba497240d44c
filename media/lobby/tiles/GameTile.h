// The tiles of a lobby's game list, 180 x 180: a hero on rays of its game's colour.
#pragma once

#include "media/paint/Studio.h"

namespace lobby {

using namespace art;

struct GameLook {
    std::string id, title;
    uint32_t base, accent;
    const Stops& metal;
    void (*hero)(Picture&);
};

extern const std::vector<GameLook> gameLooks;
const GameLook* gameLook(const std::string& id);   // none: the game is still to come

Layer gameTile(const GameLook& game, Size size = {180, 180});

// The tile of a game that has no hero yet.
enum class Emblem { slot, roulette, cards, dice, race, lampRing, numbers, boards };
Layer plainTile(const std::string& title, uint32_t base, uint32_t accent, Emblem emblem, Size size = {180, 180});

}  // namespace lobby

// The way from a lobby into a game.
#pragma once

#include "tour/World.h"

#include <string_view>

// Opens the game's category, turns to its page and taps its tile. False: something on that way was out of reach.
bool enterByTile(World&, std::string_view game);

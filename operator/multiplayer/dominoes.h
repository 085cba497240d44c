// Deals dominoes at tables of the game server, and writes them for messages.
#pragma once

#include "operator/multiplayer/Round.h"
#include "rules/domino/Tile.h"

namespace standin::multiplayer {
std::vector<::rules::domino::Tiles> dealTiles(Deal&, int each);  // `each` tiles for every player
Json namesOf(std::span<const ::rules::domino::Tile>);
}  // namespace standin::multiplayer

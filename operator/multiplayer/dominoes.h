// Dominoes as they are dealt and told.
#pragma once

#include "operator/multiplayer/Round.h"
#include "rules/domino/Tile.h"

namespace standin::multiplayer {
std::vector<::rules::domino::Tiles> dealTiles(Deal&, int each);  // player by player
Json namesOf(std::span<const ::rules::domino::Tile>);
}  // namespace standin::multiplayer

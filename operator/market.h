// What the lobby tells of the promotions.
#pragma once

#include "operator/Action.h"

namespace standin {
Json promotions();                    // the ids of those that run
Json tokensOf(const Player& player);  // the members `token`, `tokenb` and `tokenc`

// Whether a round waits for the player's next turn, or for the draw of what he has bet.
bool isInRound(const Player&, const SharedTables&, const multiplayer::GameServer&);

// For a poll from within a game: whether the player is called to a treasure box now. The script's outcome "treasurebox"
// earns him one. A call ends his game, so if he doesn't open the box, the next call comes only after a long while.
bool offersTreasure(Player& player, Context& context);
}  // namespace standin

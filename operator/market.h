// What the lobby tells of the promotions.
#pragma once

#include "operator/Action.h"

namespace standin {
Json promotions();                    // the ids of those that run
Json tokensOf(const Player& player);  // `token`, `tokenb` and `tokenc`

// Whether a round waits for his next turn, or for the draw of what he has bet.
bool isInRound(const Player&, const SharedTables&, const multiplayer::GameServer&);

// For a poll from within a game: whether the player is called to a treasure box now. The outcome "treasurebox" earns
// him one. The call ends his game, so it comes again only after a long while if he doesn't open the box.
bool offersTreasure(Player& player, Context& context);
}  // namespace standin

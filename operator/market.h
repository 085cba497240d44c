// The promotions, as the lobby shows them.
#pragma once

#include "operator/Action.h"

namespace standin {
Json promotions();                    // the ids of the present promotions
Json tokensOf(const Player& player);  // the members `token`, `tokenb` and `tokenc`

// Whether a round waits for the player's next turn, or for the draw that decides the player's bets.
bool isInRound(const Player&, const SharedTables&, const multiplayer::GameServer&);

// For polls during a game: whether to call the player to a treasure box now. If a test demands the outcome
// "treasurebox", the player gets a box. The call ends the game, so if the player doesn't open the box, the next call
// comes only after a long while.
bool callToTreasureBox(Player& player, Context& context);
}  // namespace standin

// The promotions that the lobby shows, and the treasure box, to which players are called during a game.
#pragma once

#include "operator/Action.h"

namespace standin {
Json promotions();                    // the ids of the present promotions
Json tokensOf(const Player& player);  // the members `token`, `tokenb` and `tokenc`

// Whether a round waits for the player's next turn, or for the draw that decides the player's bets.
bool isInRound(const Player&, const SharedTables&, const multiplayer::GameServer&);

// Called for each poll during a game. Gives the player a treasure box if the stakes since the last one suffice, or if a
// test demands the outcome "treasurebox". Returns whether the game must call the player to the box now. The call ends
// the game, so if the player doesn't open the box, the next call comes only after a long while.
bool callToTreasureBox(Player& player, Context& context);
}  // namespace standin

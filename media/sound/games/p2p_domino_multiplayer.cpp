/*
 * Registers a game with a shared world, whose sounds for tiles and bets are borrowed from the
 * chips and the click. The tile's name comes from a constant.
 */
#include "media/sound/packs/MultiplayerSounds.h"
#include "media/sound/recipes/Table.h"
#include "records/Dominoes.h"

namespace sound::p2p_domino_multiplayer {

void add(Packs& packs) {
    addMultiplayer(packs, "p2p_domino_multiplayer", world("neon"),
                   {{"deal", chipsMoved},
                    {std::string(tileFlipSound), [] { return chipPlaced(1); }},
                    {"p2p_domino_button", click},
                    {"p2p_domino_bet", [] { return chipPlaced(0); }}});
}

}  // namespace sound::p2p_domino_multiplayer

/*
 * Registers a board game with a shared world and four sounds: two made of chips and two short
 * phrases.
 */
#include "media/sound/instruments/MoreInstruments.h"
#include "media/sound/packs/MultiplayerSounds.h"
#include "media/sound/recipes/Boards.h"
#include "media/sound/recipes/Table.h"

namespace sound::p2p_chinesechess_multiplayer {

void add(Packs& packs) {
    // The lambdas keep a reference to this world and can run after `add` has returned, so it must
    // not be a local copy.
    const World& in = world("teahouse");
    addMultiplayer(packs, "p2p_chinesechess_multiplayer", in, 
                   {{"play", [] { return chipPlaced(1); }},
                    {"capture", [&in] { return phrase(in, woodBlock, {0, -3}, .06, -22); }},
                    {"check", [&in] { return phrase(in, in.runs, {5, 3, 5}, .1); }},
                    {"deal", chipsMoved}});
}

}  // namespace sound::p2p_chinesechess_multiplayer

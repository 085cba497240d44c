/*
 * Registers a ball game with a shared world. Its sounds mix struck objects: the kick is a felt
 * stroke with a whoosh .03 later, and the post is a knock with a quieter latch .01 later, heard
 * almost as one.
 */
#include "media/sound/instruments/Objects.h"
#include "media/sound/kit/Master.h"
#include "media/sound/packs/MultiplayerSounds.h"
#include "media/sound/recipes/Boards.h"
#include "media/sound/recipes/Cards.h"

namespace sound::p2p_pokergoal_multiplayer {

void add(Packs& packs) {
    const World& in = world("samurai");
    addMultiplayer(packs, "p2p_pokergoal_multiplayer", in,
                   {{"kick", [] { return effect(felt(stroke(1.6, 1, 3)).add(whoosh({1, .5, .6, 4}), .03, .5), -20, .5); }},
                    {"goal", applause},
                    {"wide", [&in] { return phrase(in, in.lead, {3, 2, 0}, .16, -20); }},
                    {"post", [] { return effect(knock(stroke(1.4, 1, 5)).add(latch(stroke(2, .8, 6)), .01, .7), -18, .6); }}});
}

}  // namespace sound::p2p_pokergoal_multiplayer

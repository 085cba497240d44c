/*
 * Registers a multiplayer game with a world of its own and one extra sound, a short cowbell call.
 * The world is static because that sound's lambda uses it without a capture, after `add` may have
 * returned.
 */
#include "media/sound/instruments/Instruments.h"
#include "media/sound/instruments/MoreInstruments.h"
#include "media/sound/packs/MultiplayerSounds.h"
#include "media/sound/recipes/Boards.h"

namespace sound::p2p_thebull_multiplayer {

void add(Packs& packs) {
    static const World in{"water meadow", 67, {0, 2, 4, 7, 9}, clarinet, guitar, pizzicato, cowBell, 62, .16, "X..x..x.", grove, "G | Cadd9 | Em7 | D",
    {"D5:1 B4:.5 D5 G5:1.5 A5:.5 | G5:1 E5:.5 G5 C6:2 | B5:1 G5:.5 E5 G5:1.5 B4:.5 | A4:1 D5 F#5:2",
     "D5:.5 G5 B5 G5 A5:1 G5 | E5:.5 G5 C6 E6 D6:2 | B5:.5 G5 E5 G5 B5:1 D6 | A5:1 F#5 A5:2"}};
    addMultiplayer(packs, "p2p_thebull_multiplayer", in, {{"banker", [] { return phrase(in, cowBell, {0, 0, 1}, .16, -22); }}});
}

}  // namespace sound::p2p_thebull_multiplayer

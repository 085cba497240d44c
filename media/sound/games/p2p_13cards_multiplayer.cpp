/*
 * Registers one multiplayer game with a world written out in place: instruments, four chords and
 * two tunes of four bars each, with no extra sounds of its own.
 */
#include "media/sound/instruments/Instruments.h"
#include "media/sound/instruments/MoreInstruments.h"
#include "media/sound/packs/MultiplayerSounds.h"

namespace sound::p2p_13cards_multiplayer {

void add(Packs& packs) {
    addMultiplayer(packs, "p2p_13cards_multiplayer",
                   {"moonlit lake", 62, {0, 2, 5, 7, 9}, flute, harp, koto, triangle, 60, .17, "x...x...", hall, "Dsus | Gadd9 | Em7 | Asus",
    {"A5:2 G5 | D5:2 B4:1 D5 | E5:2 G5:1 B5 | A5:3 E5:1",
     "D6:1 A5 G5:2 | B5:1 G5 D5:2 | G5:1 E5 D5 B4 | D5:1 E5 A5:2"}});
}

}  // namespace sound::p2p_13cards_multiplayer

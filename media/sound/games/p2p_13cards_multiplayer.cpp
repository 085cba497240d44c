#include "media/sound/instruments/Instruments.h"
#include "media/sound/instruments/Travellers.h"
#include "media/sound/packs/HostSounds.h"

namespace sound::p2p_13cards_multiplayer {

void add(Packs& packs) {
    addHost(packs, "p2p_13cards_multiplayer",
            {"moonlit lake", 62, {0, 2, 5, 7, 9}, flute, harp, koto, triangle, 60, .17, "x...x...", hall, "Dsus | Gadd9 | Em7 | Asus"});
}

}  // namespace sound::p2p_13cards_multiplayer

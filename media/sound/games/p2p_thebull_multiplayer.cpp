#include "media/sound/instruments/Instruments.h"
#include "media/sound/instruments/Travellers.h"
#include "media/sound/packs/HostSounds.h"
#include "media/sound/recipes/Boards.h"

namespace sound::p2p_thebull_multiplayer {

void add(Packs& packs) {
    static const World in{"water meadow", 67, {0, 2, 4, 7, 9}, clarinet, guitar, pizzicato, cowBell, 62, .16, "X..x..x.", grove, "G | Cadd9 | Em7 | D"};
    addHost(packs, "p2p_thebull_multiplayer", in, {{"banker", [] { return phrase(in, cowBell, {0, 0, 1}, .16, -22); }}});
}

}  // namespace sound::p2p_thebull_multiplayer

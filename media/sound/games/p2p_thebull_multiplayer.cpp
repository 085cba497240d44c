#include "media/sound/instruments/Travellers.h"
#include "media/sound/packs/HostSounds.h"
#include "media/sound/recipes/Boards.h"

namespace sound::p2p_thebull_multiplayer {

void add(Packs& packs) {
    const World& in = world("riverking");
    addHost(packs, "p2p_thebull_multiplayer", in, {{"banker", [&in] { return phrase(in, cowBell, {0, 0, 1}, .16, -22); }}});
}

}  // namespace sound::p2p_thebull_multiplayer

#include "media/sound/packs/HostSounds.h"

namespace sound::p2p_13cards_multiplayer {

void add(Packs& packs) { addHost(packs, "p2p_13cards_multiplayer", world("riverking")); }

}  // namespace sound::p2p_13cards_multiplayer

#include "media/sound/packs/HostSounds.h"

namespace sound::p2p_bigdig_multiplayer {

void add(Packs& packs) { addHost(packs, "p2p_bigdig_multiplayer", world("frontier")); }

}  // namespace sound::p2p_bigdig_multiplayer

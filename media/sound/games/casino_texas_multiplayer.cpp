#include "media/sound/packs/HostSounds.h"
#include "media/sound/recipes/Table.h"

namespace sound::casino_texas_multiplayer {

void add(Packs& packs) {
    addHost(packs, "casino_texas_multiplayer", world("frontier"), {{"bet", [] { return chipPlaced(0); }}});
}

}  // namespace sound::casino_texas_multiplayer

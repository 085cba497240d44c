#include "media/sound/packs/HostSounds.h"
#include "media/sound/recipes/Boards.h"
#include "media/sound/recipes/Table.h"

namespace sound::casino_mahjongmy_multiplayer {

void add(Packs& packs) {
    const World& in = world("riverking");
    addHost(packs, "casino_mahjongmy_multiplayer", in,
            {{"play", [] { return chipPlaced(2); }},
             {"claim", [&in] { return phrase(in, in.runs, {0, 2, 4}, .08, -21); }},
             {"deal", chipsMoved}});
}

}  // namespace sound::casino_mahjongmy_multiplayer

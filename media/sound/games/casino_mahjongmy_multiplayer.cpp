#include "media/sound/instruments/Instruments.h"
#include "media/sound/packs/HostSounds.h"
#include "media/sound/recipes/Boards.h"
#include "media/sound/recipes/Table.h"

namespace sound::casino_mahjongmy_multiplayer {

void add(Packs& packs) {
    static const World in{"coffee shop", 65, {0, 2, 4, 7, 9}, vibraphone, electricPiano, bass, brush, 60, .15, "X.xx.x", lounge, "F6 | Dm7 | Gm7 | C7"};
    addHost(packs, "casino_mahjongmy_multiplayer", in,
            {{"play", [] { return chipPlaced(2); }},
             {"claim", [] { return phrase(in, in.runs, {0, 2, 4}, .08, -21); }},
             {"deal", chipsMoved}});
}

}  // namespace sound::casino_mahjongmy_multiplayer

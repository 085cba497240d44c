#include "media/sound/instruments/Travellers.h"
#include "media/sound/packs/HostSounds.h"
#include "media/sound/recipes/Boards.h"
#include "media/sound/recipes/Table.h"

namespace sound::casino_texas_multiplayer {

void add(Packs& packs) {
    World saloon = world("frontier");
    std::swap(saloon.lead, saloon.runs);
    saloon.tonic = 60, saloon.chords = "C | F | G7 | C";
    addHost(packs, "casino_texas_multiplayer", saloon,
            {{"bet", [] { return chipPlaced(0); }},
             {"check", [saloon] { return phrase(saloon, woodBlock, {0, 0}, .13, -22); }}});  // knuckles on the table
}

}  // namespace sound::casino_texas_multiplayer

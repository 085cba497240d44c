#include "media/sound/instruments/Instruments.h"
#include "media/sound/instruments/Objects.h"
#include "media/sound/packs/HostSounds.h"
#include "media/sound/recipes/Boards.h"
#include "media/sound/recipes/Shaker.h"

namespace sound::p2p_bigsmall_multiplayer {

// A barrel organ by the savannah's wooden bars.
void add(Packs& packs) {
    World in = world("savannah");
    in.lead = accordion, in.runs = musicBox;
    addHost(packs, "p2p_bigsmall_multiplayer", in,
            {{"banker", [in] { return phrase(in, in.lead, {0, 2, 3}, .1, -21); }},
             {"shake", [] { return shaken(sized(die, 1.1), sized(knock, 1.2), 2); }},
             {"tilt", [in] { return phrase(in, in.runs, {5, 3, 0}, .08, -19); }}});
}

}  // namespace sound::p2p_bigsmall_multiplayer

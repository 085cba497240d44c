#include "media/sound/instruments/Instruments.h"
#include "media/sound/instruments/Objects.h"
#include "media/sound/instruments/MoreInstruments.h"
#include "media/sound/packs/MultiplayerSounds.h"
#include "media/sound/recipes/Boards.h"
#include "media/sound/recipes/Shaker.h"

namespace sound::p2p_bigsmall_multiplayer {

// The instruments are those of the world "savannah", with an accordion and a music box for the tunes.
void add(Packs& packs) {
    World in = world("savannah");
    in.lead = accordion, in.runs = musicBox;
    in.tunes = {"D6:1 B5 G5:.5 A5 B5:1 | B5:1 G5 E5:2 | G5:1 E5 C5:.5 D5 E5:1 | F#5:.5 A5 D6:1 A5:2",
                "B5:.5 B5 A5 G5 A5:1 D5 | G5:.5 G5 E5 D5 E5:2 | C6:.5 C6 G5 E5 G5:1 C5 | D5:.5 F#5 A5 C6 D6:2"};
    addMultiplayer(packs, "p2p_bigsmall_multiplayer", in,
                   {{"banker", [in] { return phrase(in, in.lead, {0, 2, 3}, .1, -21); }},
                    {"shake", [] { return shaken(sized(die, 1.1), sized(knock, 1.2), 2); }},
                    {"tilt", [in] { return phrase(in, in.runs, {5, 3, 0}, .08, -19); }}});
}

}  // namespace sound::p2p_bigsmall_multiplayer

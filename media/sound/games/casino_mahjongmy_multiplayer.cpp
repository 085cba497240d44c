/*
 * Hands addMultiplayer a world written out in place and three named sounds: a placed chip, moved
 * chips and a short rising phrase on the electric piano.
 */
#include "media/sound/instruments/Instruments.h"
#include "media/sound/packs/MultiplayerSounds.h"
#include "media/sound/recipes/Boards.h"
#include "media/sound/recipes/Table.h"

namespace sound::casino_mahjongmy_multiplayer {

void add(Packs& packs) {
    // Static, so that the lambda for the claim can read it without a capture, even after add has
    // returned.
    static const World in{"coffee shop", 65, {0, 2, 4, 7, 9}, vibraphone, electricPiano, bass, brush, 60, .15, "X.xx.x", lounge, "F6 | Dm7 | Gm7 | C7",
    {"A5:.5 C6:1 A5:.5 G5 F5 D5:1 | F5:.5 A5:1 F5:.5 C5:2 | Bb5:.5 D6:1 Bb5:.5 A5 G5 F5:1 | E5:.5 G5:1 Bb5:.5 C5:2",
     "C6:1.5 A5:.5 -:1 D5 | F5:1.5 D5:.5 -:1 A4 | Bb4:1.5 D5:.5 G5:1 F5 | E5:.5 C5 Bb4 G4 C5:2"}};
    addMultiplayer(packs, "casino_mahjongmy_multiplayer", in,
                   {{"play", [] { return chipPlaced(2); }},
                    {"claim", [] { return phrase(in, in.runs, {0, 2, 4}, .08, -21); }},
                    {"deal", chipsMoved}});
}

}  // namespace sound::casino_mahjongmy_multiplayer

/*
 * Turns the world frontier into a saloon in C and hands it to addMultiplayer with sounds for a bet
 * and a check.
 */
#include "media/sound/instruments/MoreInstruments.h"
#include "media/sound/packs/MultiplayerSounds.h"
#include "media/sound/recipes/Boards.h"
#include "media/sound/recipes/Table.h"

namespace sound::casino_texas_multiplayer {

void add(Packs& packs) {
    // The changes are made to a copy, and before the lambda for the check captures it. Tonic,
    // chords and tunes have to agree: 60 is the MIDI key of C, the chord that the music starts and
    // ends on.
    World saloon = world("frontier");
    std::swap(saloon.lead, saloon.runs);
    saloon.tonic = 60, saloon.chords = "C | F | G7 | C";
    saloon.tunes = {"G4:.5 C5 E5:1 G5:.5 E5 C5:1 | A4:.5 C5 F5:1 A5:2 | B5:.5 G5 F5:1 D5:.5 B4 G4:1 | C5:1 E5 C5 -",
                    "E5:1.5 G5:.5 C6:1 G5 | A5:1.5 F5:.5 C5:2 | D5:1.5 F5:.5 B5:1 D6 | C6:.5 G5 E5 G5 C5:2"};
    addMultiplayer(packs, "casino_texas_multiplayer", saloon,
                   {{"bet", [] { return chipPlaced(0); }},
                    {"check", [saloon] { return phrase(saloon, woodBlock, {0, 0}, .13, -22); }}});  // knuckles on the table
}

}  // namespace sound::casino_texas_multiplayer

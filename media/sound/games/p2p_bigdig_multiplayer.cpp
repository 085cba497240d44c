/*
 * Registers a multiplayer game that takes a shared world and adds one piece of music. The function
 * `rag` is passed on without being called, so the tune is built when the sound is asked for.
 */
#include "media/sound/instruments/Instruments.h"
#include "media/sound/instruments/MoreInstruments.h"
#include "media/sound/kit/Master.h"
#include "media/sound/kit/Song.h"
#include "media/sound/packs/MultiplayerSounds.h"

namespace sound::p2p_bigdig_multiplayer {

// Music for the end of a shift: a rag in G.
static Clip rag() {
    // Sixteen bars of four beats. C and Cm share bar 7, which is why the banjo turns E5 into Eb5
    // halfway through it. The closing D7 leads back to the G of the first bar.
    Song song(lounge, .44, 4,
              "G | E7 | A7 | D7 | G | B7 | C Cm | G ||"
              "C | G | C | G | Em | A7 | D7 | D7");
    song.extend(clarinet);
    song.notes(banjo, {-18, .1, -10},
               "D5:.5 G5 B5:1 G5:.5 B5 D6:1 | E6:.5 B5 G#5:1 E5:2 | C#5:.5 E5 A5:1 G5:.5 E5 C#5:1 | D5:.5 F#5 A5 C6 A5:1 F#5 |"
               "G5:.5 B5 D6:1 B5:.5 G5 D5:1 | D#5:.5 F#5 B5:1 A5 F#5 | E5:.5 G5 C6:1 Eb5:.5 G5 C6:1 | B5:1 D6 G5 -");
    // The last argument is the bar at which the notes begin, counted from 1, so the accordion
    // takes over after the banjo's eight bars.
    song.notes(accordion, {-18, -.12, -9},
               "C6:1.5 G5:.5 E5:1 G5 | B5:1.5 G5:.5 D5:2 | C6:1 E6:.5 C6 G5:1 E5 | D5:1 G5 B5:2 |"
               "B5:.5 G5 E5:1 G5 B5 | C#6:.5 A5 G5:1 E5 A5 | F#5:.5 A5 D6:1 C6 A5 | F#5:1 A5 C6 -",
               9);
    song.pattern(guitar, {-24, -.35, -10}, ".s.s", 1, "G3");
    song.pattern(bass, {-21, 0, -22}, "wwww", 1, "E2");
    song.pattern(brush, {-31, .2, -12}, "..x...x.", 2, "C4");
    song.pattern(woodBlock, {-34, -.3, -10}, "x..x..x.", 2, "G4");
    return music(song.loop(), -18);
}

void add(Packs& packs) { addMultiplayer(packs, "p2p_bigdig_multiplayer", world("frontier"), {{"p2p_bigdig_bgm", rag}}); }

}  // namespace sound::p2p_bigdig_multiplayer

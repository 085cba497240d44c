/*
 * Registers a multiplayer game with its own world, its own background music and a few sounds of
 * play. `add` defines the world and hands it over together with named recipes. `afternoon` doesn't
 * use that world: it sets its own chords, tunes and patterns.
 */
#include "media/sound/instruments/Instruments.h"
#include "media/sound/instruments/MoreInstruments.h"
#include "media/sound/kit/Master.h"
#include "media/sound/kit/Song.h"
#include "media/sound/packs/MultiplayerSounds.h"
#include "media/sound/recipes/Boards.h"
#include "media/sound/recipes/Cards.h"
#include "media/sound/recipes/Table.h"
#include "records/Dominoes.h"

namespace sound::p2p_gaple_multiplayer {

// Music of a late afternoon on which nobody hurries, in A.
static Clip afternoon() {
    // Two parts of eight bars, with a different lead in each. The closing E7 leads back to the A
    // of the first bar when the music loops.
    Song song(grove, .52, 4,
              "A | Bm7 | E7 | A | F#m | Bm7 | E7 | A ||"
              "D6 | C#m7 | Bm7 | F#m7 | D6 | Dm6 | A | E7");
    song.extend(clarinet);
    song.notes(vibraphone, {-18, .1, -8},
               "C#5:.5 E5 A5:1.5 G#5:.5 F#5:1 | F#5:.5 D5 B4:2 D5:1 | G#4:.5 B4 D5:1.5 C#5:.5 B4:1 | C#5:2.5 -:.5 E5 A5 |"
               "A5:.5 G#5 F#5:1.5 C#5:.5 F#5:1 | F#5:.5 E5 D5:2 B4:1 | E5:1 B5 G#5 D5 | C#5:3 -:1");
    // Bars 13 and 14 differ in a single tone: F#5 over D6 becomes F5 over Dm6. The flute enters at
    // bar 9, given as the last argument.
    song.notes(flute, {-18, -.12, -8},
               "F#5:1 A5 D6:1.5 B5:.5 | E5:1 G#5 C#6:2 | D5:1 F#5 B5:1.5 A5:.5 | A5:1 C#6 F#5:2 |"
               "B5:.5 A5 F#5 A5 D6:2 | B5:.5 A5 F5 A5 D6:2 | C#6:1 A5 E5 A5 | B5:1 G#5 D5 E5",
               9);
    song.pattern(kalimba, {-24, -.35, -9}, "0.21.2.1", 2, "A3");
    song.pattern(guitar, {-25, .35, -10}, ".s.s", 1, "E3");
    song.pattern(bass, {-21, 0, -22}, "w.ww", 1, "E2");
    song.pattern(frameDrum, {-30, .1, -12}, "X..x..x.", 2, "D3");
    return music(song.loop(), -18);
}

void add(Packs& packs) {
    // Being static, the world outlives this call, and the lambda for the pass can use it without a
    // capture.
    static const World in{"veranda", 69, {0, 2, 5, 7, 9}, vibraphone, kalimba, marimba, frameDrum, 50, .16, "x...x.x.", grove, "Asus | Bm7 | D | Asus",
    {"E5:1 A5:.5 B5 D6:1 B5 | F#5:1 B5:.5 A5 F#5:2 | A5:1 F#5:.5 E5 D5:1 F#5 | E5:1 D5 A4:2",
     "D6:1.5 B5:.5 A5:1 E5 | F#5:.5 A5 B5 D6 F#6:2 | E6:1 D6:.5 A5 F#5:1 A5 | B5:1 A5 E5:2"}};
    const auto clack = [] { return chipPlaced(1); };
    addMultiplayer(packs, "p2p_gaple_multiplayer", in,
                   {{"gaple_bgm", afternoon},
                    {"play", clack},
                    {std::string(tileFlipSound), clack},
                    {"deal_card", chipsMoved},
                    {"gaple_pass_1", [] { return phrase(in, woodBlock, {0, 0}, .13); }},
                    {"win_snd", applause}});
}

}  // namespace sound::p2p_gaple_multiplayer

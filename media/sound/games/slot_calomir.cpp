/*
 * Composes two looping pieces and registers them with the short cues of slot_calomir. The work
 * starts in add, which describes a world (scale, instruments, room, chords) and a table from cue
 * names to sound makers. The two music functions take no arguments, so they enter the table
 * through always, while the calls entries are short runs of notes.
 */
#include "media/sound/packs/SlotSounds.h"

namespace sound::slot_calomir {

// The music of the free games, in A.
static Clip freeGames() {
    // Sixteen bars of four beats at .4 make 25.6 seconds. Three tunes share them in turn: santur
    // from bar 1, flute from bar 5, koto from bar 9.
    Song song(hall, .4, 4, "A | F#m | D | E | A | F#m | Bm | A ||"
              "D | A | Bm | F#m | D | A | Bm | E");
    song.extend(strings);
    // A length holds until the next one is given: E5:.5 F#5 A5 B5 lasts two beats, and C#6:1 A5
    // fills up the bar of four.
    song.notes(santur, {-18, .1, -9},
               "E5:.5 F#5 A5 B5 C#6:1 A5 | C#6:.5 B5 A5 F#5 A5:2 | F#5:.5 A5 B5 A5 F#5:1 E5:.5 F#5 | B5:1 E5 B5:2");
    song.notes(flute, {-18, -.15, -7}, "C#6:1.5 E6:.5 C#6:1 B5 | A5:.5 B5 A5 F#5 C#5:2 | B5:1 F#5:.5 A5 B5:1 E5 | A5:3 -:1", 5);
    song.notes(koto, {-18, -.12, -8},
               "D6:1.5 C#6:.5 A5:1 F#5 | E5:.5 A5 C#6 A5 E5:2 | F#5:1 B5 D6 C#6 | A5:3 F#5:1 |"
               "F#5:.5 A5 D6 F#6 D6:1 A5 | C#6:1.5 B5:.5 A5:2 | D6:.5 C#6 B5 A5 F#5:1 B5 | G#5:1 B5 E5:2",
               9);
    song.pattern(koto, {-24, -.4, -9}, "0.21.32.", 2, "A3");
    song.pattern(bass, {-22, 0, -22}, "w-w-", 1, "E2");
    song.pattern(bigDrum, {-27, 0, -12}, "X..xX.x.", 2, "A2");
    song.pattern(triangle, {-35, .35, -10}, ".x.x", 1, "C4");
    return music(song.loop());
}

// Tense music while the player turns coins, in F sharp minor.
static Clip coinMusic() {
    Song song(hall, .34, 4, "F#m | F#m | D | E");
    song.notes(chime, {-21, .2, -6}, "F#5:2 C#5 | A5:4 | F#5:2 A5 | B5:4");
    // Eight steps at two a beat fill one bar, so the figure starts afresh with each chord and
    // meets the loop's seam evenly.
    song.pattern(koto, {-21, -.35, -9}, "01210121", 2, "F#3");
    song.pattern(strings, {-26, 0, -8}, "c---", 1, "A3");
    song.pattern(bigDrum, {-25, 0, -12}, "X.x.X.xx", 2, "F#2");
    return music(song.loop());
}

void add(Packs& packs) {
    addSlot(packs, "slot_calomir", {
        .world = {"jade hall", 69, {0, 2, 4, 7, 9}, santur, koto, koto, woodBlock, 81, .12, "X.x.xxx.", hall, "Aadd9 | F#m7 | Dadd9 | Esus"},
        .own = {{"activeBet", lineTick},
                {"freegameTrigger", freeGamesWon},
                {"batFlying", calls(flute, {5, 7, 8, 10, 12}, .06)},
                {"bowlClosing", calls(chime, {3, 2, 0, 0, 0}, .24)},
                {"coinBurst", calls(glassBell, {5, 8, 7, 10, 8, 12, 10, 13}, .09)},
                {"coinPick", lineTick},
                {"coinFlip", coverOpens},
                {"grandJPT", winBig},
                {"majorJPT", freeGamesWon},
                {"minorJPT", totalAppears},
                {"miniJPT", winMedium},
                {"coinFeatureBgMusic", always(coinMusic)},
                {"freeGameBgMusic", always(freeGames)}}});
}

}  // namespace sound::slot_calomir

/*
 * Registers a slot game with a bonus round in which covers are opened. Two pieces of music are
 * built here, one for the free games and one for the bonus. `withRevealSounds` takes the record of
 * the bonus game together with the game's own sounds, and its result becomes the slot's own list.
 */
#include "media/sound/packs/RevealSounds.h"
#include "records/slots/games/slot_bervasque.h"

namespace sound::slot_bervasque {

// The music of the free games, in F.
static Clip freeGames() {
    // Two parts of eight bars: the flute leads the first and the vibraphone the second. Csus ends
    // both and leads back to F.
    Song song(grove, .52, 4, "F | Dm | Bb | C | F | Dm | Gm | Csus ||"
              "Bb | F | Gm | C | Bb | Am | Dm | Csus");
    song.extend(choir);
    song.notes(flute, {-18, .1, -6},
               "C5:1 F5:.5 G5 A5:2 | A5:.5 C6 A5 G5 F5:1 D5 | F5:1.5 G5:.5 F5:1 D5 | C5:.5 D5 G5:3 |"
               "A5:1 C6:.5 D6 C6:2 | A5:.5 G5 F5 G5 A5:2 | G5:1 D5 F5:.5 G5 D5:1 | C5:3 -:1");
    song.notes(vibraphone, {-18, -.12, -8},
               "D6:2 Bb5:1 F5 | C6:3 A5:1 | Bb5:1 D6:.5 Bb5 G5:2 | E5:1 G5 C5:2 |"
               "D5:1.5 F5:.5 Bb5:2 | A5:1 E5 C5:2 | D5:.5 E5 F5 A5 D6:2 | G5:4",
               9);
    song.pattern(koto, {-23, -.4, -8}, "0.123.2.", 2, "F3");
    song.pattern(strings, {-27, 0, -7}, "c---", 1, "A3");
    song.pattern(bass, {-24, 0, -22}, "w-ww", 1, "E2");
    song.pattern(handDrum, {-32, .3, -10}, "x..x..x.", 2, "F3");
    return music(song.loop());
}

// Falling drops, while the player chooses a bud.
static Clip budMusic() {
    // Four bars without bass or drums. The harp's eight steps at two per beat fill one bar, so its
    // figure starts anew with each chord.
    Song song(grove, .6, 4, "Fadd9 | Dm7 | Bbadd9 | Csus");
    song.extend(horns);
    song.notes(vibraphone, {-20, .2, -5}, "A5:1 C6 G5:2 | F5:1 A5 D5:2 | F5:1 C6 D6:2 | G5:1 F5 C5:2");
    song.pattern(harp, {-24, -.4, -6}, "0123.32.", 2, "F3");
    song.pattern(choir, {-28, 0, -5}, "c---", 1, "A3");
    return music(song.loop());
}

void add(Packs& packs) {
    addSlot(packs, "slot_bervasque", {
        .world = {"pool", 65, {0, 2, 4, 7, 9}, flute, koto, harp, handDrum, 53, .16, "x..x..x.", grove, "Fadd9 | Dm7 | Bbadd9 | Csus"},
        .own = withRevealSounds(slots::bervasque::bonusGame, {
            {"freegameBgMusic", always(freeGames)},
            {"bonusGameMusic", always(budMusic)},
            {"freeSpinWin", calls(koto, {5, 7, 8, 10}, .1)}})});
}

}  // namespace sound::slot_bervasque

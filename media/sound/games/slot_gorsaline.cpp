/*
 * Composes a fast loop for the free games and registers it with a quick synthesizer run for
 * wildWin. The synthesizer leads for eight bars and the glass bell for the next eight. The world
 * is the ready-made neon one, and withRevealSounds joins the table to the bonus game's record.
 */
#include "media/sound/packs/RevealSounds.h"
#include "records/slots/games/slot_gorsaline.h"

namespace sound::slot_gorsaline {

// The music of the free games: a fast drive, in A minor.
static Clip freeGames() {
    Song song(lounge, .42, 4, "Am | F | C | G | Am | F | G | Em ||"
              "Dm | Am | F | C | Dm | Am | F | G");
    song.extend(strings);
    song.notes(synthesizer, {-18, .1, -9},
               "A4:.75 C5 E5:.5 A5:1 G5:.5 E5 | F5:.75 C5 A4:.5 C5:2 | G5:.75 E5 C5:.5 E5:1 G5 | D5:1.5 B4:.5 D5:2 |"
               "A5:.75 E5 C5:.5 E5:1 A5 | C6:.75 A5 F5:.5 A5:2 | B5:.75 G5 D5:.5 G5:1 B5 | E5:3 -:1");
    song.notes(glassBell, {-18, -.12, -8},
               "D5:3 F5:1 | E5:3 C5:1 | A5:2 G5:1 F5 | E5:1 G5 C5:2 |"
               "F5:1.5 E5:.5 D5:1 A5 | C6:1.5 B5:.5 A5:1 E5 | A5:1 C6 F5 A5 | D6:1 B5 G5 D5",
               9);
    // The chords fall on steps 0, 3 and 6, that is at beats 0, 1.5 and 3, against a bass that
    // plays on all eight steps.
    song.pattern(electricPiano, {-25, -.35, -10}, "c--c--c-", 2, "A3");
    song.pattern(bass, {-21, 0, -22}, "rrrrrrfr", 2, "E2");
    // The kick sounds on the beats and the shaker exactly between them, so shifting either by one
    // step would make them coincide.
    song.pattern(softKick, {-27, 0, -24}, "X.x.X.x.", 2, "C4");
    song.pattern(shaker, {-33, .35, -10}, ".x.x.x.x", 2, "C4");
    return music(song.loop());
}

void add(Packs& packs) {
    addSlot(packs, "slot_gorsaline", {
        .world = world("neon"),
        .own = withRevealSounds(slots::gorsaline::bonusGame, {
            {"wildWin", calls(synthesizer, {0, 2, 3, 5, 7, 8, 10}, .06)}, {"freeGame_bgMusic", always(freeGames)}})});
}

}  // namespace sound::slot_gorsaline

/*
 * Registers a slot game whose world and free games share an open sound built on sus chords. `add`
 * joins the world, the calls for wins and the tune from `freeGames`, which ignores the world and
 * is wrapped in `always` for that reason.
 */
#include "media/sound/packs/SlotSounds.h"

namespace sound::slot_balvessor {

// The music of the free games: festive, on G.
static Clip freeGames() {
    Song song(hall, .42, 4, "Gsus | C | Gsus | Dsus | Am | C | Dsus | Gsus ||"
              "Em | Am | Em | Dsus | C | Am | Dsus | Dsus");
    song.extend(clarinet);
    // The flute keeps to G, A, C, D and E. Without a B it has no third that would rub against the
    // C of Gsus.
    song.notes(flute, {-18, .1, -9},
               "G5:1.5 A5:.5 D6:2 | E6:1 C6:.5 A5 G5:2 | D5:1 G5 A5:.5 C6 D6:1 | A5:3 -:1 |"
               "A5:1.5 C6:.5 E6:2 | G6:1 E6 C6:2 | D6:.5 C6 A5:1 G5 A5 | G5:3 -:1");
    song.notes(koto, {-18, -.12, -8},
               "E5:.5 E5 G5 E5 D5:1 B4 | A4:.5 A4 C5 A4 E5:2 | E5:.5 G5 A5 G5 E5:1 D5 | A4:1 D5 A4:2 |"
               "C5:.5 C5 D5 E5 G5:1 E5 | A5:1.5 G5:.5 E5:1 C5 | D5:.5 E5 G5 A5 D5:1 A4 | D5:1 D5 D5 -",
               9);
    // The koto plays this figure as well as the tune of the second part, so it has two places and
    // two levels.
    song.pattern(koto, {-22, -.35, -10}, "0.21.12.", 2, "G3");
    song.pattern(bigDrum, {-25, 0, -14}, "X.x.X.xx", 2, "G2");
    song.pattern(cowBell, {-35, .4, -10}, ".x.x.xx.", 2, "D5");
    return music(song.loop());
}

void add(Packs& packs) {
    addSlot(packs, "slot_balvessor", {
        .world = {"harvest", 67, {0, 2, 5, 7, 9}, koto, flute, koto, bigDrum, 43, .15, "X.x.X.xx", hall, "Gsus | C | Am | Dsus"},
        .own = {{"scatterTrigger", freeGamesWon}, {"scatterWin", calls(flute, {5, 7, 8, 10}, .13)}, {"mediumWin", winMedium},
                {"freeGame_bgmusic", always(freeGames)}}});
}

}  // namespace sound::slot_balvessor

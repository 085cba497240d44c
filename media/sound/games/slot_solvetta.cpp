#include "media/sound/packs/RevealSounds.h"
#include "records/slots/games/slot_solvetta.h"

namespace sound::slot_solvetta {

// The music of the free games: a waltz in A.
static Clip freeGames() {
    Song song(hall, .36, 3, "A | A | E7 | E7 | E7 | E7 | A | A | D | D | A | F#m | Bm | E7 | A | A");
    song.extend(flute);
    song.notes(accordion, {-19, .1, -9},
               "E5:2 C#5:1 | A5:2 E5:1 | G#5:1 F#5 E5 | D5:3 | B4:1 D5 E5 | G#5:2 F#5:1 | E5:1 C#5 B4 | C#5:3");
    song.notes(santur, {-18, -.15, -9},
               "F#5:.5 F#5 F#5 F#5 A5 A5 | D6:.5 D6 D6 D6 A5 A5 | C#6:.5 C#6 A5 A5 E5 E5 | F#5:.5 F#5 F#5:2 |"
               "B5:.5 B5 F#5 F#5 D5 D5 | E5:.5 E5 G#5 G#5 B5 B5 | A5:.5 A5 A5:2 | -:3", 9);
    song.pattern(guitar, {-23, -.4, -9}, ".ss", 1, "A3");
    song.pattern(bass, {-22, 0, -22}, "w-w", 1, "E2");
    song.pattern(shaker, {-34, .35, -10}, ".xx", 1, "C4");
    return music(song.loop());
}

void add(Packs& packs) {
    addSlot(packs, "slot_solvetta", {
        .world = {"terrace", 69, {0, 2, 4, 7, 9}, santur, guitar, guitar, shaker, 60, .12, "X.xX.x", hall, "A | D | Bm7 | E7"},
        .own = withRevealSounds(slots::solvetta::bonusGame, {
            {"freebg", always(freeGames)}})});
}

}  // namespace sound::slot_solvetta

#include "media/sound/packs/RevealSounds.h"
#include "records/slots/games/slot_quorravin.h"

namespace sound::slot_quorravin {

// The music of the free games: calm, in E minor.
static Clip freeGames() {
    Song song(hall, .55, 4, "Em7 | Gadd9 | Dsus | Em7 | Cadd9 | Gadd9 | Asus | Em7 ||"
              "Am7 | Em7 | Cadd9 | G | Am7 | Em7 | Dsus | Bm7");
    song.extend(horns);
    song.notes(flute, {-18, .1, -7},
               "E5:1.5 G5:.5 A5:1 B5 | D6:1 B5:.5 A5 G5:2 | A5:1.5 G5:.5 E5:1 D5 | E5:3 -:1 |"
               "G5:1 E5:.5 G5 D6:2 | B5:1.5 A5:.5 G5:1 D5 | E5:1 A5 D5:1.5 B4:.5 | E5:3 -:1");
    song.notes(strings, {-18, -.12, -8},
               "C5:2 E5:1 G5 | B5:3 G5:1 | E5:1 G5 D5:2 | B4:2 D5 |"
               "A4:1 C5 E5:2 | G5:1.5 E5:.5 B4:2 | A4:1 D5 G5 A5 | F#5:2 D5",
               9);
    song.pattern(koto, {-21, -.35, -9}, "0.23.12.", 2, "E3");
    song.pattern(strings, {-26, 0, -8}, "c---", 1, "B3");
    song.pattern(bass, {-23, 0, -22}, "r-f-", 1, "E2");
    song.pattern(woodBlock, {-34, .35, -10}, "x..x..x.", 2, "G5");
    return music(song.loop());
}

void add(Packs& packs) {
    addSlot(packs, "slot_quorravin", {
        .world = {"study", 64, {0, 3, 5, 7, 10}, santur, koto, koto, woodBlock, 76, .16, "X..x.x..", hall, "Em7 | Gadd9 | Dsus | Em7"},
        .own = withRevealSounds(slots::quorravin::bonusGame, {
            {"freegameMusic", always(freeGames)}})});
}

}  // namespace sound::slot_quorravin

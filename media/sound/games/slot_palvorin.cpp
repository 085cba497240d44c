#include "media/sound/packs/TossSounds.h"

namespace sound::slot_palvorin {

// Music for a parade of toys, in C.
static Clip parade() {
    Song song(lounge, .25, 4, "C | G | G7 | C | F | C | G7 | C ||"
              "Am | Em | F | C | Am | Em | D7 | G7");
    song.extend(horns);
    song.notes(musicBox, {-18, .1, -9},
               "C6:1 G5:.5 G5 E5:1 G5 | B5:1 D6 G5:2 | F5:1 G5:.5 A5 B5:1 D6 | C6:1 E6 C6 - |"
               "A5:1 C6:.5 A5 F5:1 A5 | G5:1 C6:.5 G5 E5:2 | D5:.5 E5 F5:1 B5 D6 | C6:2 -");
    song.notes(celesta, {-18, -.12, -8},
               "E5:1 A5 C6 B5 | G5:1 B5 E5:2 | A5:.5 G5 F5:1 C5 F5 | E5:1 G5 C5 - |"
               "C6:1 A5:.5 B5 C6:1 E6 | B5:1 G5 E5:2 | F#5:1 A5 D6 C6 | B5:1 A5 G5 F5",
               9);
    song.pattern(pizzicato, {-22, -.25, -12}, "rcfc", 1, "C3");
    song.pattern(brush, {-30, .3, -12}, "X.xxX.x.", 2, "C4");
    song.pattern(triangle, {-35, -.4, -10}, "x...", 1, "C4");
    return music(song.loop());
}

void add(Packs& packs) {
    addSlot(packs, "slot_palvorin", {
        .world = {"toyshop", 60, {0, 2, 4, 7, 9}, musicBox, celesta, pizzicato, brush, 60, .125, "X.xxX.x.", lounge, "C | Am | F | G7"},
        .own = {{"scatterTrigger", freeGamesWon}, {"gambleBgmusic", always(parade)}, {"moveCoin", coinTossed}}});
}

}  // namespace sound::slot_palvorin

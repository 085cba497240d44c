#include "media/sound/packs/TossSounds.h"

namespace sound::slot_palvorin {

// The toys' parade, in C.
static Clip parade() {
    Song song(lounge, .25, 4, "C | G | G7 | C | F | C | G7 | C");
    song.unfold(horns);
    song.notes(musicBox, {-18, .1, -9},
               "C6:1 G5:.5 G5 E5:1 G5 | B5:1 D6 G5:2 | F5:1 G5:.5 A5 B5:1 D6 | C6:1 E6 C6 - |"
               "A5:1 C6:.5 A5 F5:1 A5 | G5:1 C6:.5 G5 E5:2 | D5:.5 E5 F5:1 B5 D6 | C6:2 -");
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

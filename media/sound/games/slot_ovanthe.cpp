#include "media/sound/packs/SlotSounds.h"

namespace sound::slot_ovanthe {

// The music of the free games: a minuet in A.
static Clip freeGames() {
    Song song(lounge, .4, 3, "A | E | F#m | D | A | D | E | A ||"
              "F#m | C#m | D | A | Bm | F#m | B7 | E");
    song.extend(flute);
    song.notes(musicBox, {-18, .1, -8},
               "E5:1 A5:.5 B5 C#6:1 | B5:1 G#5 E5 | F#5:1 A5:.5 B5 C#6:1 | D6:2 A5:1 |"
               "C#6:.5 D6 E6:1 C#6 | F#6:1 D6 A5 | B5:.5 C#6 B5:1 G#5 | A5:2 -:1");
    song.notes(flute, {-18, -.12, -8},
               "A5:1 C#6 A5 | G#5:2 E5:1 | F#5:.5 E5 D5:1 F#5 | E5:3 |"
               "D5:1 F#5 B5 | A5:1 F#5 C#5 | D#5:1 F#5 A5 | G#5:2 E5:1",
               9);
    song.pattern(harpsichord, {-24, -.35, -9}, "0cc", 1, "A3");
    song.pattern(pizzicato, {-23, 0, -16}, "r..", 1, "A2");
    song.pattern(triangle, {-37, .4, -9}, "..x", 1, "A5");
    return music(song.loop());
}

void add(Packs& packs) {
    addSlot(packs, "slot_ovanthe", {
        .world = {"aviary", 69, {0, 2, 4, 7, 9}, musicBox, flute, pizzicato, triangle, 60, .15, "x..x..", lounge, "A | F#m | D | E"},
        .own = {{"wildWin", calls(flute, {8, 10, 8, 10, 8, 12}, .07)}, {"slot_multiplierWin", calls(glassBell, {5, 7, 8, 10, 12, 13}, .09)},
                {"mediumWin", winMedium}, {"freeSpin_bgMusic", always(freeGames)}}});
}

}  // namespace sound::slot_ovanthe

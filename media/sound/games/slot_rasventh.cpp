#include "media/sound/packs/FiftySounds.h"

namespace sound::slot_rasventh {

// The music of the free games: a flute and wood blocks, in A minor.
static Clip freeGames() {
    Song song(grove, .46, 4, "Am | Am7 | G | Em7 | Am | C | Dsus | Am ||"
              "F | C | G | Am | F | C | Em7 | Em7");
    song.extend(strings);
    song.notes(flute, {-18, .1, -9}, "A5:1.5 G5:.5 E5:2 | D5:.5 E5 G5 E5 A4:2 | D5:1 G5:.5 A5 B5:1 G5 | E5:3 -:1");
    song.notes(koto, {-18, -.15, -9}, "A4:.5 C5 E5 A5 G5:1 E5 | G5:.5 A5 C6 A5 G5:2 | A5:1 G5:.5 D5 G5:1 D5 | E5:.5 C5 A4:2 -:1", 5);
    song.notes(strings, {-18, -.12, -8},
               "C6:2 A5:1 F5 | G5:1 E5 C5:2 | B4:1 D5 G5 D5 | E5:3 A4:1 |"
               "A5:.5 C6 F5 A5 C6:1 A5 | G5:1.5 E5:.5 G5:2 | B5:1 G5 E5 D5 | B4:1 E5 G5:2",
               9);
    song.pattern(harp, {-24, -.4, -9}, "0.2.1.3.", 2, "A3");
    song.pattern(bass, {-22, 0, -22}, "r..f", 1, "E2");
    song.pattern(bigDrum, {-26, 0, -12}, "X...x.x.", 2, "A2");
    song.pattern(woodBlock, {-31, .35, -10}, "..xx...x", 2, "E5");
    return music(song.loop());
}

void add(Packs& packs) {
    const World world{"sword school", 69, {0, 2, 3, 7, 10}, flute, koto, pizzicato, woodBlock, 72, .12, "X.xx..x.", grove, "Am | G | Em7 | Am7",
    {"E5:2 A5:1 C6 | B5:1.5 A5:.5 G5:2 | D5:1 E5 G5 B5 | A5:3 E5:1"}};
    addFiftyLines(packs, "slot_rasventh", world, calls(koto, {0, 3, 5, 8, 10}, .06), freeGames);
}

}  // namespace sound::slot_rasventh

#include "media/sound/packs/FiftySounds.h"

namespace sound::slot_pavrenole {

// The music of the free games, over a drone on D.
static Clip freeGames() {
    Song song(hall, .42, 4, "D | D | C | D | D | Am7 | C | D ||"
              "G | D | Am7 | Em | G | D | C | Am7");
    song.extend(choir);
    song.notes(santur, {-18, .1, -9}, "D5:.5 F#5 G5 A5 C6:1 A5 | G5:.5 A5 F#5 G5 D5:2 | E5:.5 G5 C6 G5 E5:1 C5 | D5:.25 E5 F#5:.5 D5:3");
    song.notes(flute, {-18, -.15, -9}, "A5:1.5 C6:.5 D6:2 | C6:.5 A5 G5 A5 E5:2 | G5:1 E5:.5 G5 E5:1 C5 | D5:3 -:1", 5);
    song.notes(harp, {-18, -.12, -8},
               "B5:1.5 A5:.5 G5:1 D5 | F#5:.5 A5 D6 A5 F#5:2 | C6:1.5 B5:.5 A5:1 E5 | G5:3 -:1 |"
               "D5:.5 G5 B5 D6 B5:1 G5 | A5:1 F#5:.5 E5 D5:2 | E5:1 G5 C6 G5 | A5:1 C6 E5 G5",
               9);
    song.pattern(strings, {-27, -.4, -9}, "c---", 1, "D3");
    song.pattern(koto, {-25, .25, -9}, "r.f.r.f.", 2, "D3");
    song.pattern(handDrum, {-26, 0, -12}, "X.xx.Xx.", 2, "D3");
    song.pattern(triangle, {-34, .35, -10}, "..x...x.", 2, "C4");
    return music(song.loop());
}

void add(Packs& packs) {
    const World world{"marble court", 62, {0, 2, 4, 7, 10}, santur, harp, koto, handDrum, 50, .11, "X.xx.Xx.", hall, "D | C | Am7 | D",
    {"A5:.5 B5 C6 B5 A5:2 | G5:.5 A5 G5 E5 C5:2 | E5:.5 G5 A5 C6 A5:1 G5 | F#5:1.5 E5:.5 D5:2"}};
    addFiftyLines(packs, "slot_pavrenole", world, calls(harp, {0, 2, 3, 5, 7, 8, 10}, .06), freeGames);
}

}  // namespace sound::slot_pavrenole

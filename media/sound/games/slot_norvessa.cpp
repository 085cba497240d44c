#include "media/sound/packs/FiftySounds.h"

namespace sound::slot_norvessa {

// The music of the free games, in F.
static Clip freeGames() {
    Song song(hall, .44, 4, "F | Dm7 | Bb6 | Csus | F | Am7 | Gm7 Csus | F ||"
              "Bb | Am7 | Gm7 | F | Bb | Am7 | Dm7 | Csus");
    song.extend(strings);
    song.notes(koto, {-18, .1, -9}, "C5:.5 D5 F5:1 A5:.5 G5 F5:1 | D5:.5 F5 A5 C6 A5:2 | G5:.5 F5 D5:1 F5:.5 G5 D5:1 | C5:1 G5 G5:2");
    song.notes(flute, {-18, -.15, -9}, "A5:1 C6:.5 D6 C6:1 A5 | G5:.5 A5 C6 A5 E5:2 | D5:1 F5:.5 G5 F5:1 G5 | F5:3 -:1", 5);
    song.notes(musicBox, {-18, -.12, -8},
               "D6:1 C6:.5 A5 F5:2 | E5:.5 G5 A5 C6 A5:2 | Bb5:1 D6:.5 Bb5 G5:1 D5 | A5:1.5 G5:.5 F5:1 C5 |"
               "F5:.5 G5 Bb5 D6 F6:1 D6 | C6:1 A5 E5:2 | F5:.5 A5 D6 C6 A5:1 F5 | G5:2 C5",
               9);
    song.pattern(musicBox, {-25, -.4, -9}, "..2...3.", 2, "F4");
    song.pattern(harp, {-24, .25, -9}, "r.1.2.1.", 2, "F3");
    song.pattern(bass, {-22, 0, -22}, "w.ww", 1, "E2");
    song.pattern(woodBlock, {-32, .35, -10}, "x..x.x..", 2, "C5");
    return music(song.loop());
}

void add(Packs& packs) {
    const World world{"cherry lane", 65, {0, 2, 4, 7, 9}, koto, musicBox, pizzicato, woodBlock, 72, .13, "X..x.x..", hall, "F | Dm7 | Bb6 | Csus",
    {"A5:1 F5:.5 A5 C6:2 | A5:1.5 D6:.5 C6:1 A5 | G5:.5 Bb5 D6 Bb5 G5:2 | C6:1.5 G5:.5 F5:2"}};
    addFiftyLines(packs, "slot_norvessa", world, calls(koto, {10, 8, 7, 5, 8, 10}, .08), freeGames);
}

}  // namespace sound::slot_norvessa

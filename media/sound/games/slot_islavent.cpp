#include "media/sound/packs/FiftySounds.h"

namespace sound::slot_islavent {

// The music of the free games: a calypso in C.
static Clip freeGames() {
    Song song(lounge, .38, 4, "C | F | G7 | C | C | F6 | G7 | C ||"
              "F | C | F | C | Dm7 | G7 | Dm7 | G7");
    song.extend(horns);
    song.notes(steelDrum, {-18, .1, -9}, "G5:1 -:.5 E5 G5 C6 A5:1 | A5:.5 F5 C6:1 A5 - | B5:.5 G5 D5:1 F5:.5 G5 B5:1 | C6:1.5 G5:.5 E5:2");
    song.notes(flute, {-18, -.15, -9}, "G5:1.5 A5:.5 G5:1 E5 | F5:.5 A5 D6:1 C6:2 | B5:.5 G5:1 F5:.5 D5:1 B4 | C5:3 -:1", 5);
    song.notes(marimba, {-18, -.12, -8},
               "C6:.5 A5 F5 A5 C6:1 D6 | C6:.5 G5 E5 G5 C6:2 | A5:.5 F5 A5 C6 D6:1 C6 | G5:1.5 E5:.5 C5:2 |"
               "D5:.5 F5:1 A5:.5 C6:1 A5 | B5:.5 G5:1 F5:.5 D5:2 | F5:1 A5:.5 C6 A5:1 F5 | G5:1 D5 B4 G5",
               9);
    song.pattern(guitar, {-24, -.4, -9}, ".s.ss.s.", 2, "G3");
    song.pattern(bass, {-20, 0, -22}, "r..f..r.", 2, "E2");
    song.pattern(handDrum, {-29, 0, -12}, "X..x..x.", 2, "C3");
    song.pattern(shaker, {-32, .35, -10}, "xXxXxXxX", 2, "C4");
    return music(song.loop());
}

void add(Packs& packs) {
    const World world{"windy isle", 60, {0, 2, 4, 7, 9}, steelDrum, marimba, guitar, handDrum, 55, .12, "X..x..x.", lounge, "C6 | F | G7 | C"};
    addFiftyLines(packs, "slot_islavent", world, windGust, freeGames);
}

}  // namespace sound::slot_islavent

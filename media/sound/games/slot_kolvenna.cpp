#include "media/sound/packs/FiftySounds.h"

namespace sound::slot_kolvenna {

// The music of the free games: a dance in E minor.
static Clip freeGames() {
    Song song(lounge, .36, 4, "Em | Em | Am | B7 | Em | G | Am B7 | Em ||"
              "G | D | Am | Em | G | D | Am | B7");
    song.extend(clarinet);
    song.notes(accordion, {-18, .1, -9}, "B4:.5 E5 G5 B5 G5:1 E5 | F#5:.5 G5 F#5 E5 B4:2 | C5:.5 E5 A5 C6 B5:1 A5 | F#5:1 D#5 B4:2");
    song.notes(banjo, {-18, -.15, -9}, "E5:.5 E5 G5 G5 B5:1 B5 | D6:.5 B5 G5 B5 D5:2 | C6:.5 B5 A5:1 F#5:.5 G5 A5:1 | G5:1 E5 E5 -", 5);
    song.notes(clarinet, {-18, -.12, -8},
               "D5:1 G5 B5:1.5 A5:.5 | F#5:1 A5 D5:2 | E5:1 A5 C6:1.5 B5:.5 | G5:1 B5 E5:2 |"
               "B5:1 B5:.5 A5 G5:1 D5 | A5:1 A5:.5 G5 F#5:1 D5 | C6:.5 B5 A5 G5 E5:1 A5 | B5:1 F#5 D#5 B4",
               9);
    song.pattern(guitar, {-24, -.4, -9}, ".s.s.s.s", 2, "G3");
    song.pattern(bass, {-20, 0, -22}, "wwww", 1, "E2");
    song.pattern(shaker, {-31, 0, -12}, "XxxxXxxx", 2, "C4");
    song.pattern(triangle, {-34, .35, -10}, "x...", 1, "C4");
    return music(song.loop());
}

void add(Packs& packs) {
    const World world{"winter fair", 64, {0, 2, 3, 7, 8}, accordion, banjo, pizzicato, woodBlock, 67, .1, "X.x.XxX.", lounge, "Em | Am | B7 | Em",
    {"G5:.5 F#5 E5 B4 E5:1 G5 | C6:.5 B5 A5 E5 A5:2 | D#6:.5 B5 A5 F#5 D#5:1 F#5 | G5:.5 E5 F#5 D#5 E5:2"}};
    addFiftyLines(packs, "slot_kolvenna", world, calls(marimba, {0, 3, 5, 8, 10}, .12), freeGames);
}

}  // namespace sound::slot_kolvenna

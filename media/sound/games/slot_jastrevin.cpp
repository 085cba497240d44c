#include "media/sound/packs/FiftySounds.h"

namespace sound::slot_jastrevin {

// The music of the free games: slow, in E.
static Clip freeGames() {
    Song song(grove, .52, 3, "Eadd9 | C#m7 | Amaj7 | Bsus | E | G#m7 | Aadd9 | Bsus ||"
              "A | E | F#m7 | B7 | C#m | G#m7 | A | Bsus");
    song.extend(flute);
    song.notes(glassBell, {-18, .1, -9}, "B5:1.5 G#5:.5 F#5:1 | E5:2 G#5:1 | C#6:1.5 B5:.5 G#5:1 | F#5:3");
    song.notes(celesta, {-18, -.15, -9}, "G#5:1 E5:.5 F#5 G#5:1 | B5:1 D#6 G#5 | A5:.5 B5 C#6:1 E6 | F#6:2 -:1", 5);
    song.notes(horns, {-18, -.12, -8},
               "C#5:2 E5:1 | G#5:3 | F#5:1 A5 C#6 | B5:2 A5:1 |"
               "E5:1 G#5 C#6 | B5:1 G#5 D#5 | E5:2 A5:1 | B5:3",
               9);
    song.pattern(harp, {-23, -.4, -9}, "012321", 2, "E3");
    song.pattern(choir, {-25, .25, -9}, "c--", 1, "G3");
    song.pattern(bass, {-23, 0, -22}, "r--", 1, "E2");
    song.pattern(triangle, {-35, .35, -10}, "x.....", 1, "C4");
    return music(song.loop());
}

void add(Packs& packs) {
    const World world{"pack ice", 64, {0, 2, 4, 7, 9}, glassBell, celesta, horns, frameDrum, 52, .14, "X..x..", grove, "Eadd9 | C#m7 | Amaj7 | Bsus",
    {"B5:3 E6:1 | G#5:2 C#6 | E5:1 A5 C#6:2 | F#5:1 E5 B5:2"}};
    addFiftyLines(packs, "slot_jastrevin", world, calls(horns, {-5, -2, 0, 3}, .18), freeGames);
}

}  // namespace sound::slot_jastrevin

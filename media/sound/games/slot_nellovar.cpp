#include "media/sound/packs/FiftySounds.h"

namespace sound::slot_nellovar {

// The music of the free games: a barn dance in A.
static Clip freeGames() {
    Song song(lounge, .34, 4, "A | A | D | E | A | F#m | D E | A ||"
              "D | A | D | A | Bm | F#m | B7 | E");
    song.extend(flute);
    song.notes(banjo, {-18, .1, -9}, "A4:.5 C#5 E5 A5 E5 F#5 E5 C#5 | E5:.5 A5 B5 C#6 A5:2 | F#5:.5 A5 D6 A5 F#5 E5 D5 F#5 | E5:1 G#5 B5:2");
    song.notes(accordion, {-18, -.15, -9}, "C#6:1 B5:.5 A5 E5:2 | F#5:.5 A5 C#6 A5 F#5:2 | D5:.5 F#5 A5:1 G#5:.5 E5 B4:1 | A4:1 A5:2 -:1", 5);
    song.notes(accordion, {-18, -.12, -8},
               "D5:.5 F#5 A5 F#5 D6:2 | C#6:.5 A5 E5 A5 C#6:2 | D5:.5 F#5 A5 D6 F#6:1 D6 | E6:1 C#6 A5:2 |"
               "B5:1 D6:.5 B5 F#5:1 B5 | A5:1 C#6:.5 A5 F#5:1 A5 | D#6:1 B5 A5 F#5 | G#5:.5 F#5 E5 G#5 B5:1 E6",
               9);
    song.pattern(guitar, {-24, -.4, -9}, ".s.s.s.s", 2, "E3");
    song.pattern(bass, {-20, 0, -22}, "wwww", 1, "E2");
    song.pattern(brush, {-30, 0, -12}, ".X.x.X.x", 2, "C4");
    song.pattern(cowBell, {-35, .35, -10}, "x.......", 1, "A4");
    return music(song.loop());
}

void add(Packs& packs) {
    const World world{"wheat country", 69, {0, 2, 4, 7, 9}, accordion, banjo, guitar, woodBlock, 64, .1, "X.xxX.xx", lounge, "A | D | F#m | E"};
    addFiftyLines(packs, "slot_nellovar", world, windGust, freeGames,
                  {{"wildAppear2", calls(banjo, {0, 2, 3, 5, 8}, .07)}, {"freeSpinwildAppear", calls(flute, {3, 5, 3, 8, 5, 10}, .09)}});
}

}  // namespace sound::slot_nellovar

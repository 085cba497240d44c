#include "media/sound/packs/RevealSounds.h"
#include "records/slots/games/slot_yennavor.h"

namespace sound::slot_yennavor {

// The music of the free games: a sleigh ride, in A.
static Clip freeGames() {
    Song song(grove, .44, 4, "A | D | A | E | F#m | D | E | A ||"
              "D | A | E | A | D | A | B7 | E");
    song.extend(choir);
    song.notes(flute, {-18, .1, -9},
               "E5:.5 E5 C#5:1 E5 A5 | F#5:.5 F#5 D5:1 A5:2 | E5:.5 A5 C#6:1 A5 E5 | G#5:1 E5 B4:2 |"
               "C#5:.5 F#5 A5:1 F#5 C#5 | D5:.5 F#5 A5:1 D6:2 | B5:1 G#5 E5 G#5 | A5:3 -:1");
    song.notes(clarinet, {-18, -.12, -8},
               "F#5:1.5 D5:.5 A5:2 | E5:1.5 C#5:.5 A5:2 | G#5:1 B5 E6 B5 | C#6:1 A5 E5 - |"
               "D6:.5 D6 A5 A5 F#5:1 A5 | C#6:.5 C#6 A5 A5 E5:1 A5 | B5:1 D#6 F#5:2 | E5:.5 F#5 G#5 A5 B5:1 E5",
               9);
    song.pattern(musicBox, {-25, .4, -9}, "0.2.1.3.", 2, "A4");
    song.pattern(pizzicato, {-24, -.35, -10}, ".c.c", 1, "A3");
    song.pattern(bass, {-21, 0, -22}, "wwww", 1, "E2");
    song.pattern(shaker, {-33, .3, -10}, "XxXxXxXx", 2, "C4");
    return music(song.loop());
}

void add(Packs& packs) {
    addSlot(packs, "slot_yennavor", {
        .world = {"seasons", 69, {0, 2, 4, 7, 9}, clarinet, pizzicato, marimba, woodBlock, 76, .13, "X.xx..x.", grove, "A | F#m7 | D | E",
                  {"C#6:.5 B5 A5 B5 C#6:2 | A5:.5 F#5 E5 F#5 A5:2 | D6:.5 C#6 A5:1 F#5 A5 | B5:1 G#5 E5:2"}},
        .own = withRevealSounds(slots::yennavor::bonusGame, {{"wildwin", winWild}, {"freespinBg", always(freeGames)}})});
}

}  // namespace sound::slot_yennavor

#include "media/sound/packs/RevealSounds.h"
#include "records/slots/games/slot_wystravel.h"

namespace sound::slot_wystravel {

// The music of the free games: a quick dance with banjo and accordion, in D.
static Clip freeGames() {
    Song song(lounge, .25, 4, "D | D | G | D | D | Bm | A | D ||"
              "Bm | G | D | A | Bm | G | E7 | A7");
    song.extend(strings);
    song.notes(banjo, {-18, .1, -10},
               "D5:.5 E5 F#5:1 A5 F#5 | A5:.5 B5 A5:1 F#5 D5 | B5:1 D6:.5 B5 G5:1 B5 | A5:2 F#5 |"
               "D5:.5 F#5 A5:1 D6 A5 | B5:1 F#5 D5 F#5 | E5:.5 F#5 E5:1 C#5 A4 | D5:2 -:2");
    song.notes(accordion, {-18, -.12, -8},
               "D5:1 F#5 B5:2 | B5:.5 A5 G5:1 D5 G5 | F#5:1 A5 D6:2 | C#6:.5 B5 A5:1 E5:2 |"
               "F#5:1 D5 B4 D5 | G5:1 B5 D6 B5 | G#5:1 B5 E6 D6 | C#6:1 A5 G5 E5",
               9);
    song.pattern(guitar, {-23, -.35, -10}, ".c.c", 1, "D3");
    song.pattern(bass, {-22, 0, -22}, "wwww", 1, "E2");
    song.pattern(rim, {-33, .35, -10}, "..x...xx", 2, "C4");
    return music(song.loop());
}

void add(Packs& packs) {
    addSlot(packs, "slot_wystravel", {
        .world = {"creek", 62, {0, 2, 4, 7, 9}, banjo, accordion, guitar, rim, 60, .12, "x.xx.xx.", lounge, "D | G | Bm | A"},
        .own = withRevealSounds(slots::wystravel::luckyStrike, {
            {"pickasign", calls(banjo, {3, 5, 7}, .12)}, {"dingselect", calls(glassBell, {10}, .2)},
            {"goldRush", calls(banjo, {0, 2, 3, 5, 7, 8, 10}, .08)}, {"goldFever", calls(accordion, {5, 6, 5, 6, 8, 10}, .12)},
            {"strikeitLucky", calls(chime, {5, 5, 8, 10}, .18)}, {"mediumWin", winMedium}, {"freeGame_bgmusic", always(freeGames)}})});
}

}  // namespace sound::slot_wystravel

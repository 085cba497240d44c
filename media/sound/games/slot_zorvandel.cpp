#include "media/sound/packs/SlotSounds.h"

namespace sound::slot_zorvandel {

// Music of a village band in the pits, in F.
static Clip pits() {
    Song song(grove, .36, 4, "F | C7 | C7 | F | F | Bb | C7 | F ||"
              "Dm | Am | Bb | F | Dm | Am | G7 | C7");
    song.extend(clarinet);
    song.notes(trumpets, {-18, .1, -10},
               "C5:.5 F5 A5:1 F5 C5 | E5:.5 G5 Bb5:1 G5:2 | C5:.5 E5 G5:1 E5 C5 | F5:1 A5 F5 -:1 |"
               "A5:.5 A5 C6:1 A5 F5 | D5:.5 F5 Bb5:1 F5:2 | G5:1 E5 C5 E5 | F5:2 -:2");
    song.notes(clarinet, {-18, -.12, -8},
               "F5:1 A5:.5 F5 D5:2 | E5:1 A5:.5 E5 C5:2 | D5:.5 F5 Bb5 F5 D6:1 Bb5 | A5:1 C6 F5 - |"
               "D6:.5 C6 A5 F5 D5:1 A5 | C6:.5 A5 E5 A5 C6:2 | B5:1 G5 D5 F5 | E5:.5 F5 G5 Bb5 C6:1 -",
               9);
    song.pattern(banjo, {-24, -.35, -12}, ".c.c.c.c", 2, "A3");
    song.pattern(horns, {-22, 0, -18}, "r.f.r.f.", 2, "E2");
    song.pattern(brush, {-31, .3, -12}, ".x.x.xxx", 2, "C4");
    return music(song.loop());
}

void add(Packs& packs) {
    addSlot(packs, "slot_zorvandel", {
        .world = {"downhill", 65, {0, 2, 4, 7, 9}, trumpets, banjo, pizzicato, woodBlock, 72, .11, "X.xxX.x.", grove, "F | Dm7 | Bb | C7"},
        .own = {{"scatter_win", freeGamesWon}, {"win", winSmall}, {"bonusgame_bgm", always(pits)},
                {"bonusgame_pick", calls(banjo, {5, 7, 8, 10}, .14)},
                {"freegame_trigger", calls(trumpets, {5, 5, 5, 8, 10}, .25)}}});
}

}  // namespace sound::slot_zorvandel

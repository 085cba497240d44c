#include "media/sound/packs/SlotSounds.h"

namespace sound::slot_wendrasil {

// The music of the free games: a slow waltz in E.
static Clip freeGames() {
    Song song(grove, .44, 3, "E | C#m | A | B | E | G#m | A | B7 | C#m | A | E | B | A | F#m | B7 | E");
    song.extend(horns);
    song.notes(flute, {-18, .1, -7},
               "G#5:1 B5:.5 G#5 E5:1 | G#5:2 C#5:1 | E5:.5 F#5 A5:1 C#6 | B5:3 | G#5:1 B5:.5 G#5 E6:1 | D#6:2 B5:1 | C#6:1 A5 E5 | F#5:3");
    song.notes(musicBox, {-19, -.15, -7},
               "E6:1 C#6 G#5 | A5:1 C#6 E6 | B5:1 G#5 E5 | F#5:3 | E5:1 A5 C#6 | C#6:1 A5 F#5 | B5:1 F#5 D#5 | E5:3", 9);
    song.pattern(harp, {-23, -.4, -8}, "012321", 2, "E3");
    song.pattern(strings, {-27, 0, -8}, "c--", 1, "G3");
    song.pattern(bass, {-24, 0, -22}, "w-w", 1, "E2");
    return music(song.loop());
}

void add(Packs& packs) {
    addSlot(packs, "slot_wendrasil", {
        .world = {"glasshouse", 64, {0, 2, 4, 7, 9}, flute, harp, pizzicato, shaker, 60, .14, "x.xx..", grove, "Eadd9 | C#m7 | Aadd9 | B"},
        .own = {{"scatterTrigger", freeGamesWon}, {"freeSpin_bgMusic", always(freeGames)}}});
}

}  // namespace sound::slot_wendrasil

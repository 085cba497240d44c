#include "media/sound/packs/SlotSounds.h"

namespace sound::slot_mervalot {

// The music of the free games, in E minor.
static Clip freeGames() {
    Song song(hall, .4, 3, "Em | Em | C | B7 | Em | Am | B7 | Em | G | D | Am | Em | C | Am | B7 | B7");
    song.extend(strings);
    song.notes(celesta, {-18, .1, -7},
               "B5:1 E6 B5 | G5:2 E5:1 | G5:1 C6 E6 | D#6:2 B5:1 | E6:1 B5 G5 | A5:1 C6 E6 | D#6:1 B5 F#5 | E5:3");
    song.notes(flute, {-19, -.15, -7},
               "B5:2 D6:1 | A5:2 F#5:1 | E5:1 A5 C6 | B5:3 | G5:1 E5 G5 | A5:2 C6:1 | B5:1 A5 F#5 | D#5:3", 9);
    song.pattern(marimba, {-24, -.4, -9}, "0.2131", 2, "E3");
    song.pattern(choir, {-27, 0, -6}, "c--", 1, "G3");
    song.pattern(pizzicato, {-23, 0, -16}, "w.w", 1, "E2");
    song.pattern(triangle, {-36, .35, -8}, "x.....", 1, "C4");
    return music(song.loop());
}

void add(Packs& packs) {
    addSlot(packs, "slot_mervalot", {
        .world = {"laboratory", 64, {0, 3, 5, 7, 11}, glassBell, celesta, marimba, woodBlock, 72, .14, "x..x.xx.", hall, "Em | Cmaj7 | Am6 | B7"},
        .own = {{"freeGameMusic_bg", always(freeGames)}}});
}

}  // namespace sound::slot_mervalot

#include "media/sound/packs/SlotSounds.h"

namespace sound::slot_hollomere {

// The music of the free games: a quick round dance in G, where a beat is an eighth.
static Clip freeGames() {
    Song song(grove, .2, 6, "G | C | G | D | G | C | D7 | G | Em | C | Am | D | Em | C | D7 | G");
    song.extend(choir);
    song.notes(clarinet, {-18, .1, -9},
               "G5:2 D5:1 B4:2 D5:1 | E5:1 G5 C6 E5:3 | D5:2 G5:1 B5:2 A5:1 | A5:1 F#5 D5 A4:3 |"
               "D5:1 B4 D5 G5:2 B5:1 | C6:1 G5 E5 C5:3 | F#5:1 A5 F#5 D5:2 C5:1 | B4:3 G4");
    song.notes(kalimba, {-18, -.15, -9},
               "B5:1 G5 E5 B5 G5 E5 | C6:1 G5 E5 G5:3 | A5:1 E5 C5 A5 E5 C5 | D5:1 F#5 A5 D6:3 |"
               "B5:1 G5 E5 B5 G5 E5 | E5:1 G5 C6 E6:3 | D6:1 C6 A5 F#5:2 A5:1 | G5:5 -:1", 9);
    song.pattern(accordion, {-26, -.4, -9}, "c-----", 1, "G3");
    song.pattern(pizzicato, {-22, 0, -16}, "r..f..", 1, "G2");
    song.pattern(handDrum, {-30, .3, -11}, "X.xx.x", 1, "G3");
    return music(song.loop());
}

void add(Packs& packs) {
    addSlot(packs, "slot_hollomere", {
        .world = {"hive", 67, {0, 2, 4, 7, 9}, clarinet, kalimba, pizzicato, handDrum, 55, .11, "X.xx.x", grove, "G | Cadd9 | Em7 | D"},
        .own = {{"freeSpin_bgMusic", always(freeGames)}}});
}

}  // namespace sound::slot_hollomere

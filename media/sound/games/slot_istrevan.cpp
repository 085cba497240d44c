#include "media/sound/packs/RevealSounds.h"
#include "records/slots/games/slot_istrevan.h"

namespace sound::slot_istrevan {

// The music of the free games: a rowing song on E, with a flat second.
static Clip freeGames() {
    Song song(hall, .5, 4, "E | F | E | E | Dm | F | E | E | Am | Dm | F | E");
    song.extend(strings);
    song.notes(flute, {-18, .1, -8},
               "E5:1 G#5:.5 A5 B5:2 | C6:1 A5:.5 G#5 A5:1 F5 | G#5:.5 A5 G#5 F5 E5:2 | B4:1 E5:3 |"
               "D5:1 F5:.5 G#5 A5:2 | C6:1 A5 F5 A5 | G#5:1 F5:.5 G#5 B5:2 | E5:3 -:1");
    song.notes(santur, {-19, -.15, -8}, "A5:.5 B5 C6:1 E6 C6 | D6:1 A5 F5 A5 | C6:.5 B5 A5:1 F5:2 | G#5:1 F5 E5:2", 9);
    song.pattern(harp, {-23, -.4, -9}, "0.120.21", 2, "E3");
    song.pattern(handDrum, {-28, .2, -12}, "Xx.xX.x.", 2, "E3");
    song.pattern(bass, {-23, 0, -20}, "r--f", 1, "E2");
    return music(song.loop());
}

void add(Packs& packs) {
    addSlot(packs, "slot_istrevan", {
        .world = {"river", 64, {0, 1, 4, 7, 8}, flute, santur, harp, handDrum, 52, .13, "Xx.xX.x.", hall, "E | F | Dm | E",
                  {"E5:1 F5:.5 G#5 A5:2 | C6:1 A5:.5 F5 A5:2 | F5:1 A5:.5 G#5 F5:1 D5 | E5:4",
                   "B5:1.5 G#5:.5 E5:2 | A5:.5 C6 A5 F5 C6:1 A5 | D6:1 C6:.5 A5 F5:2 | G#5:1 B5 E5:2"}},
        .own = withRevealSounds(slots::istrevan::bonusGame, {
            {"startSpin", reelStart}, {"scatterTrigger", freeGamesWon}, {"scatter", calls(santur, {5, 7, 8}, .05)},
            {"normalbgMusic", gameMusic}, {"bonusbgMusic", gambleMusic}, {"freeSpinbgMusic", always(freeGames)}})});
}

}  // namespace sound::slot_istrevan

#include "media/sound/packs/SlotSounds.h"

namespace sound::slot_talmerosk {

// The music of the free games, in A.
static Clip freeGames() {
    Song song(hall, .42, 4, "A | A | G | D | A | F#m | D | E | F#m | D | A | E | F#m | D | E | E");
    song.extend(horns);
    song.notes(synthesizer, {-19, .1, -8},
               "E5:1.5 A5:.5 C#6:2 | B5:1 A5 E5:2 | D5:1.5 G5:.5 B5:2 | A5:1 F#5 D5:2 | E5:1.5 A5:.5 C#6:1 E6 | C#6:2 A5 | F#5:1 A5 D6 A5 | B5:4");
    song.notes(glassBell, {-19, -.15, -6},
               "C#6:2 A5:1 F#5 | A5:2 D6 | C#6:1 E6 C#6 A5 | B5:4 | A5:1 C#6 F#6:2 | D6:2 A5 | G#5:1 B5 E6 B5 | G#5:3 -:1", 9);
    song.pattern(electricPiano, {-24, -.4, -8}, "01232123", 2, "A3");
    song.pattern(synthesizer, {-23, 0, -20}, "r.rr.rf.", 2, "E2");
    song.pattern(softKick, {-30, 0, -20}, "x...", 4, "C3");
    song.pattern(shaker, {-35, .35, -12}, "..x.", 4, "C4");
    return music(song.loop());
}

void add(Packs& packs) {
    addSlot(packs, "slot_talmerosk", {
        .world = {"orbit", 69, {0, 2, 4, 7, 9}, synthesizer, glassBell, electricPiano, softKick, 48, .11, "X..x..x.", hall, "A | G | D | E"},
        .own = {{"startSpin", reelStart}, {"scatterTrigger", freeGamesWon}, {"wildWin2", calls(horns, {0, 0, 3}, .2)},
                {"scatter", calls(glassBell, {5, 8, 12}, .06)}, {"freeSpinbgMusic", always(freeGames)}}});
}

}  // namespace sound::slot_talmerosk

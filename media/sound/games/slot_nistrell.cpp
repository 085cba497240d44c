#include "media/sound/packs/SlotSounds.h"

namespace sound::slot_nistrell {

// The music of the free games: a polka in B flat.
static Clip freeGames() {
    Song song(lounge, .26, 4, "Bb | F | F | Bb | Eb | Bb | F | Bb ||"
              "Gm | Dm | Eb | Bb | Gm | Cm | C7 | F7");
    song.extend(horns);
    song.notes(celesta, {-18, .1, -8},
               "F5:1 Bb5 D6 Bb5 | C6:1 A5 F5:2 | A5:.5 Bb5 C6:1 A5 F5 | Bb5:1 D6 F6:2 |"
               "G6:1 Eb6 Bb5 Eb6 | F6:1 D6 Bb5:2 | C6:.5 D6 C6:1 A5 F5 | Bb5:2 -:2");
    song.notes(clarinet, {-18, -.12, -8},
               "D5:1 G5:.5 A5 Bb5:1 D6 | A5:1 F5 A5:.5 G5 F5:1 | G5:1 Eb5:.5 F5 G5:1 Bb5 | F5:3 -:1 |"
               "D6:1 Bb5:.5 A5 G5:2 | Eb5:1 G5 C6:2 | Bb5:1 G5:.5 E5 C5:1 E5 | F5:1 A5 C6 -",
               9);
    song.pattern(clarinet, {-25, -.3, -9}, ".c.c", 1, "Bb3");
    song.pattern(pizzicato, {-22, 0, -18}, "r.f.", 1, "F2");
    song.pattern(woodBlock, {-34, .4, -10}, "x.x.", 1, "F5");
    return music(song.loop());
}

// A win's tune. The client repeats it until the next spin, so it ends in a rest.
static Recipe tuneWithPause(const Instrument& player, const char* tune) {
    return [=](const World&) {
        Song song(lounge, .26, 4, "Bb | Bb | Bb");
        song.notes(player, {-20, 0, -8}, tune);
        song.pattern(softKick, {-22, 0, -20}, "x...........", 1, "C4").pattern(triangle, {-24, .3, -8}, "x...........", 1, "C4");
        return loop(balanced(song.loop()), -20);
    };
}

void add(Packs& packs) {
    addSlot(packs, "slot_nistrell", {
        .world = {"praline", 70, {0, 2, 4, 7, 9}, celesta, clarinet, pizzicato, woodBlock, 77, .13, "x.x.x.xx", lounge, "Bb | Gm7 | Eb | F"},
        .own = {{"scatterWin", tuneWithPause(celesta, "F5:.5 Bb5 D6 F6 D6:1 F6 | Bb6:2 -:2 | -:4")},
                {"scatterWin2", tuneWithPause(glassBell, "Bb5:.5 D6 F6 G6 F6:1 D6 | Bb6:2 -:2 | -:4")},
                {"wildWin", tuneWithPause(chime, "D5:1 Bb4 C5 F4 | Bb4:2 -:2 | -:4")},
                {"mediumWin", winMedium}, {"freeSpin_bgMusic", always(freeGames)}}});
}

}  // namespace sound::slot_nistrell

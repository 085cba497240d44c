#include "media/sound/packs/SlotSounds.h"

namespace sound::slot_sarvenith {

// The music of the free games: a march in D minor.
static Clip freeGames() {
    Song song(hall, .5, 4, "Dm | Bb | C | Dm | Gm | Dm | Bb | A ||"
              "F | C | Gm | Dm | Bb | F | Gm | A");
    song.extend(clarinet);
    song.notes(horns, {-18, .1, -8},
               "D4:1.5 F4:.5 A4:2 | Bb4:1.5 A4:.5 F4:2 | G4:1 E4:.5 G4 C5:2 | A4:3 -:1 |"
               "G4:1.5 Bb4:.5 D5:2 | F5:1 D5 A4:2 | Bb4:1 D5 F5 D5 | E5:2 C#5:1 A4");
    song.notes(trumpets, {-18, -.12, -8},
               "A4:1 C5 F5:1.5 E5:.5 | G5:2 E5:1 C5 | D5:1 Bb4 G4 Bb4 | A4:3 -:1 |"
               "D5:1 F5 Bb5:1.5 A5:.5 | C6:2 A5:1 F5 | G5:1 Bb5 D5 G5 | E5:1 C#5 A4:2",
               9);
    song.pattern(strings, {-23, -.3, -9}, "0.020.01", 2, "D3");
    song.pattern(choir, {-26, .2, -7}, "c---", 1, "A3");
    song.pattern(bass, {-22, 0, -22}, "r-f-", 1, "E2");
    song.pattern(timpani, {-26, 0, -12}, "X..xX.x.", 2, "D2");
    return music(song.loop());
}

static Clip rumble() {
    Song song(hall, .5, 4, "Dm");
    song.pattern(timpani, {-26, 0, -8}, "xxXxxxxXxxxXxxxx", 4, "D2");
    song.pattern(strings, {-27, 0, -8}, "c---", 1, "D4");
    return loop(song.loop(), -26);
}

static Recipe rushOfAir(double size, double seconds) {
    return [=](const World&) { return effect(whoosh({size, seconds, .9, 3}), -23, seconds); };
}

void add(Packs& packs) {
    addSlot(packs, "slot_sarvenith", {
        .world = {"cinder", 62, {0, 3, 5, 7, 10}, horns, harp, pizzicato, timpani, 38, .16, "X..xX.x.", hall, "Dm | Bb | Gm | A"},
        .own = {{"knight", calls(trumpets, {3, 5, 8}, .14)}, {"mediumWin", winMedium}, {"scatterWin", calls(horns, {0, 3, 5, 3}, .16)},
                {"volcanoLighting", calls(timpani, {-5, -2, -5, -5}, .09)}, {"volcanoRumble", always(rumble)},
                {"dragonFlap", rushOfAir(1, .9)}, {"dragonRoar", calls(horns, {1, 0, -2}, .25)}, {"dragonBlow", rushOfAir(1.6, 1.6)},
                {"knightGrunt", calls(horns, {-2, 0}, .2)}, {"knightSwing", rushOfAir(.7, .5)}, {"knightHit", calls(chime, {8}, .3)},
                {"freeSpin_bgMusic", always(freeGames)}}});
}

}  // namespace sound::slot_sarvenith

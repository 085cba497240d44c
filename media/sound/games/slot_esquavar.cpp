/*
 * Composes the free-game loop and hands it to addFiftyLines with a world and one horn call, which
 * together make up the pack of slot_esquavar. The loop goes in as the plain function freeGames,
 * without the always wrapper.
 */
#include "media/sound/packs/FiftySounds.h"

namespace sound::slot_esquavar {

// The music of the free games, in G minor.
static Clip freeGames() {
    // Flute, marimba and horns enter at bars 1, 5 and 9 of 16. The last chord, Dm7, shares D and F
    // with the tune's return to G minor.
    Song song(grove, .44, 4, "Gm | Gm7 | F | Gm | Bb | F | Dm7 | Gm ||"
              "Eb | Bb | Cm | Gm | Eb | Bb | F | Dm7");
    song.extend(horns);
    song.notes(flute, {-18, .1, -9}, "G5:.5 Bb5:1 G5:.5 D6:2 | C6:.5 Bb5 G5 F5 G5:2 | A5:.5 C6:1 A5:.5 F5:1 C5 | D5:.5 F5 G5:3");
    song.notes(marimba, {-18, -.15, -9}, "Bb4:.5 D5 F5 Bb5 F5:1 D5 | C5:.5 F5 A5 C6 A5:2 | F5:.5 A5:1 F5:.5 D5:1 C5 | D5:.5 Bb4 G4:2 -:1", 5);
    song.notes(horns, {-18, -.12, -8},
               "G4:2 Bb4:1 Eb5 | D5:3 Bb4:1 | C5:1 Eb5:.5 C5 G4:2 | Bb4:1 G4 D4:2 |"
               "G4:1 Bb4 G5:2 | F5:1.5 D5:.5 Bb4:2 | A4:.5 C5 F5 C5 A4:1 F4 | A4:1 D5 F5 C5",
               9);
    song.pattern(kalimba, {-24, -.4, -9}, "0.21.32.", 2, "G3");
    song.pattern(bass, {-21, 0, -22}, "r..r..f.", 2, "E2");
    song.pattern(handDrum, {-27, 0, -12}, "X.xx.xX.", 2, "G3");
    song.pattern(shaker, {-33, .35, -10}, "xxXxxxXx", 2, "C4");
    return music(song.loop());
}

void add(Packs& packs) {
    // The melody at the end has four bars, one for each of the world's four chords.
    const World world{"rain forest", 67, {0, 2, 3, 7, 10}, flute, marimba, kalimba, handDrum, 55, .12, "X.xx.xX.", grove, "Gm | F | Bb | Dm7",
    {"D6:1 Bb5:.5 G5 Bb5:1 D5 | C6:1 A5:.5 F5 C5:2 | D5:1 F5:.5 Bb5 D6:2 | C6:1 A5 F5 D5"}};
    addFiftyLines(packs, "slot_esquavar", world, calls(horns, {-2, 0, -3, -5}, .13), freeGames);
}

}  // namespace sound::slot_esquavar

/*
 * Composes a boxer's entrance as the free-game loop and passes it to addFiftyLines along with a
 * world and a call of three equal chime notes. Trumpets open the loop, horns answer from bar 5,
 * and the trumpets return at bar 9 for the second half.
 */
#include "media/sound/packs/FiftySounds.h"

namespace sound::slot_farvessa {

// The music of the free games: a boxer's entrance, in D minor.
static Clip freeGames() {
    Song song(hall, .4, 4, "Dm | Dm | Bb | C | Dm | F | Gm | A ||"
              "Gm | Dm | Gm | Dm | Bb | F | Gm | A7");
    song.extend(flute);
    song.notes(trumpets, {-18, .1, -9}, "D5:1.5 D5:.5 F5:1 A5 | G5:.5 F5 D5:1 -:2 | F5:1.5 F5:.5 Bb5:1 A5:.5 G5 | E5:1 G5 C5:2");
    // Both halves end on an A chord with C#5 in the tune, here in bar 8 and again in bar 16, which
    // leads back to D minor.
    song.notes(horns, {-18, -.15, -9}, "A4:1.5 A4:.5 D5:1 F5 | A5:1.5 G5:.5 F5:1 C5 | D5:1 G5 Bb5:.5 A5 G5:1 | E5:1 C#5 A4:2", 5);
    song.notes(trumpets, {-18, -.12, -8},
               "Bb5:.5 G5 D5:1 G5 Bb5 | A5:.5 F5 D5:1 -:2 | G5:.5 Bb5 D6:1 C6:.5 Bb5 G5:1 | F5:1 A5 D5:2 |"
               "D6:.5 Bb5 F5 Bb5 D6:1 F6 | C6:.5 A5 C6 F5 A5:2 | G5:.5 G5 Bb5 G5 D6:1 Bb5 | A5:1 G5:.5 E5 C#5:2",
               9);
    song.pattern(electricPiano, {-25, -.4, -9}, "c..c..c.", 2, "A3");
    song.pattern(bass, {-20, 0, -22}, "r.rr.rf.", 2, "E2");
    song.pattern(softKick, {-27, 0, -12}, "X.x.X.x.", 2, "C4");
    song.pattern(rim, {-31, .35, -10}, "..X...Xx", 2, "C4");
    return music(song.loop());
}

void add(Packs& packs) {
    // The last chord is Asus, so the melody's final bar has D5 and no C sharp.
    const World world{"boxing ring", 62, {0, 2, 3, 7, 10}, trumpets, electricPiano, bass, bigDrum, 45, .11, "X..xX.x.", hall, "Dm7 | Bb | Gm7 | Asus",
    {"D5:.5 D5 D5:1 F5 D5 | D5:.5 D5 Bb4:1 D5:2 | G5:.5 G5 G5:1 Bb5 G5 | E5:1 D5 E5 A5"}};
    addFiftyLines(packs, "slot_farvessa", world, calls(chime, {10, 10, 10}, .14), freeGames);
}

}  // namespace sound::slot_farvessa

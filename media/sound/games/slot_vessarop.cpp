#include "media/sound/packs/RevealSounds.h"
#include "records/slots/games/slot_vessarop.h"

namespace sound::slot_vessarop {

// The music of the free games: a market band, in F.
static Clip freeGames() {
    Song song(lounge, .42, 4, "F | Gm7 | C7 | F | Dm7 | Gm7 | C7 | F ||"
              "Bb | F | Bb | F | Gm7 | Dm7 | G7 | C7");
    song.extend(flute);
    song.notes(trumpets, {-19, .1, -9},
               "A4:.5 C5 -:.5 F5:1 C5:.5 A4:1 | Bb4:.5 D5 -:.5 G5:1.5 F5:1 | E5:.5 G5 E5 C5:1 Bb4:.5 G4:1 | A4:1.5 C5:1.5 -:1 |"
               "D5:.5 F5 -:.5 A5:1 F5:.5 D5:1 | G5:.5 F5 D5 Bb4:1.5 D5:1 | C5:.5 E5 G5 Bb5:1 G5:.5 E5:1 | F5:2.5 -:1.5");
    song.notes(guitar, {-18, -.12, -8},
               "D5:.5 F5 Bb5:1 A5:.5 F5 D5:1 | C5:.5 F5 A5:1 F5:2 | Bb5:.5 Bb5 A5 F5 D5:1 F5 | A5:1.5 C6:1.5 -:1 |"
               "Bb5:.5 G5 D5 G5 Bb5:2 | A5:.5 F5 D5 F5 A5:2 | B5:.5 G5 F5 D5 B4:1 D5 | E5:.5 G5 Bb5 G5 E5:1 C5",
               9);
    song.pattern(marimba, {-22, -.4, -10}, "02.1.2.3", 2, "F3");
    song.pattern(bass, {-21, 0, -22}, "r--f--r-", 2, "E2");
    song.pattern(handDrum, {-29, .25, -12}, "x..x.xx.", 2, "G3");
    song.pattern(cowBell, {-35, -.3, -12}, "x.x.x.x.", 2, "C5");
    return music(song.loop());
}

void add(Packs& packs) {
    addSlot(packs, "slot_vessarop", {
        .world = {"market", 65, {0, 2, 4, 7, 9}, marimba, guitar, pizzicato, handDrum, 57, .12, "X..x.xX.x.x.", lounge, "F | Dm7 | Gm7 | C7"},
        .own = withRevealSounds(slots::vessarop::bonusGame, {
            {"freegame_bgMusic", always(freeGames)}})});
}

}  // namespace sound::slot_vessarop

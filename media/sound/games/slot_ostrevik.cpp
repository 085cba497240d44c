#include "media/sound/packs/SlotSounds.h"

namespace sound::slot_ostrevik {

// The music of the free games: a calm song on a scale of five tones from D.
static Clip freeGames() {
    Song song(grove, .48, 4, "D | Bm | Em | A | D | Bm | A | D | Bm | D | Em | A");
    song.extend(clarinet);
    song.notes(koto, {-18, .1, -8},
               "A5:1 F#5:.5 A5 D6:1 B5:.5 A5 | B5:1.5 A5:.5 F#5:2 | E5:.5 F#5 B5:1 A5:.5 F#5 E5:1 | A4:1 B4 E5:2 |"
               "F#5:1 A5:.5 B5 D6:1 E6 | D6:.5 B5 A5:1 B5:2 | A5:1 E5:.5 F#5 A5:1 E5 | D5:3 -:1");
    song.notes(flute, {-19, -.15, -7}, "F#5:2 B5:1 D6 | A5:3 F#5:1 | B5:1 A5 F#5 E5 | E5:3 -:1", 9);
    song.pattern(harp, {-24, -.4, -9}, "0121", 2, "D3");
    song.pattern(pizzicato, {-23, 0, -16}, "r.f.", 1, "E2");
    song.pattern(woodBlock, {-34, .35, -10}, "x..x..x.", 2, "C5");
    return music(song.loop());
}

void add(Packs& packs) {
    addSlot(packs, "slot_ostrevik", {
        .world = {"lute garden", 62, {0, 2, 4, 7, 9}, koto, guitar, pizzicato, woodBlock, 74, .12, "X.x..xx.", grove, "D | Bm7 | Em7 | A",
                  {"F#5:.5 A5 B5:1 A5 F#5 | D5:.5 F#5 A5:1 F#5:2 | E5:.5 G5 B5:1 D6 B5 | A5:1 E5 C#5 E5",
                   "D6:1 A5:.5 F#5 D5:2 | B5:1.5 F#5:.5 D5:1 F#5 | G5:1 E5:.5 G5 B5:2 | C#6:1 A5:.5 E5 A5:2"}},
        .own = {{"bgMusic", gameMusic}, {"freespinbg", always(freeGames)}, {"pickboxbg", freeGamesMusic}, {"sendgiftbg", gambleMusic},
                {"linewin", winSmall}, {"openbox", coverOpens}, {"giftOpens", winMedium}}});
}

}  // namespace sound::slot_ostrevik

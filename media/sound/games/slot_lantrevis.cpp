#include "media/sound/packs/RevealSounds.h"
#include "records/slots/games/slot_lantrevis.h"

namespace sound::slot_lantrevis {

// The music of the free games: a jig in D.
static Clip freeGames() {
    Song song(grove, .17, 6, "D | G | D | A | D | G | A | D | Bm | G | D | A | Bm | G | A | D");
    song.extend(horns);
    song.notes(flute, {-18, .1, -9},
               "D5:1 F#5 A5 D6:2 A5:1 | B5:1 G5 B5 D6:2 B5:1 | A5:1 F#5 D5 F#5 G5 A5 | E5:2 C#5:1 A4:3 |"
               "D5:1 F#5 A5 D6:2 A5:1 | B5:1 D6 B5 G5 A5 B5 | A5:1 G5 E5 C#5 D5 E5 | D5:5 -:1");
    song.notes(accordion, {-19, -.12, -9},
               "B4:2 D5:1 F#5:2 D5:1 | G5:1 F#5 E5 D5:2 B4:1 | A4:1 D5 F#5 A5:2 F#5:1 | E5:1 F#5 E5 C#5:3 |"
               "B4:2 D5:1 F#5:2 B5:1 | B5:1 A5 G5 D5 E5 G5 | E5:1 A5 G5 E5 D5 C#5 | D5:5 -:1", 9);
    song.pattern(harp, {-22, -.4, -9}, "012321", 1, "D3");
    song.pattern(bass, {-22, 0, -22}, "w--w--", 1, "E2");
    song.pattern(frameDrum, {-29, .2, -12}, "x.xx.x", 1, "D3");
    return music(song.loop());
}

void add(Packs& packs) {
    addSlot(packs, "slot_lantrevis", {
        .world = {"meadow", 62, {0, 2, 4, 7, 9}, flute, harp, pizzicato, frameDrum, 50, .13, "X.xx.xX.xxxx", grove, "D | G | Bm7 | A",
                  {"F#5:1 A5 D6:.5 A5 F#5:1 | B5:1 G5 D5:2 | D5:1 F#5 B5:.5 A5 F#5:1 | E5:1 C#5 A4:2"}},
        .own = withRevealSounds(slots::lantrevis::bonusGame, {
            {"clover", calls(flute, {5, 7, 8, 10, 8, 10}, .09)}, {"trinity", calls(harp, {5, 8, 10}, .14)},
            {"rainbow", winWild}, {"guy", calls(accordion, {5, 7, 8, 7, 5, 8, 10}, .12)},
            {"bonusgame_bgMusic", guideMusic}, {"freegame_bgMusic", always(freeGames)}})});
}

}  // namespace sound::slot_lantrevis

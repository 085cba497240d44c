/*
 * Composes a galloping loop and registers it as bonusLoop, beside a few short calls and ready-made
 * cues for slot_dervanth. The trumpets carry the first eight bars and the flute the last eight,
 * over patterns of six steps that each fill one bar.
 */
#include "media/sound/packs/SlotSounds.h"

namespace sound::slot_dervanth {

// The music of the free games: a gallop in G with a low seventh, where a beat is an eighth.
static Clip freeGames() {
    Song song(hall, .19, 6, "G | G | F | G | C | G | F | D | Em | C | G | D | Em | C | F | D");
    song.extend(horns);
    song.notes(trumpets, {-18, .1, -9},
               "G4:2 G4:1 D5:2 B4:1 | G5:3 D5 | C5:2 A4:1 F5:2 C5:1 | D5:5 -:1 |"
               "E5:2 E5:1 G5:2 E5:1 | D5:2 B4:1 G4:3 | A4:2 C5:1 F5:2 C5:1 | D5:5 -:1");
    // F natural belongs to the bars on F and F sharp to those on D: bar 15 has F5, bar 16 F#5. A
    // changed chord needs its tune changed too.
    song.notes(flute, {-18, -.12, -7},
               "G5:2 E5:1 B5:3 | C6:2 G5:1 E5:3 | D5:1 G5 A5 B5:3 | A5:3 F#5 |"
               "G5:2 B5:1 E5:3 | E5:1 G5 C6 G5:3 | A5:2 F5:1 C5:3 | D5:2 F#5:1 A5:3", 9);
    song.pattern(harpsichord, {-24, -.4, -9}, "0.23.2", 1, "G3");
    song.pattern(strings, {-25, 0, -9}, "c-----", 1, "G3");
    song.pattern(bass, {-22, 0, -22}, "r--f--", 1, "E2");
    song.pattern(frameDrum, {-26, .05, -11}, "X.xX.x", 1, "A2");
    song.pattern(woodBlock, {-33, .35, -10}, "xx.xx.", 1, "G4");
    return music(song.loop());
}

void add(Packs& packs) {
    // The entry hush ignores the world and returns a bare Clip(.05) with nothing played into it.
    addSlot(packs, "slot_dervanth", {
        .world = {"tourney", 67, {0, 2, 4, 7, 9}, trumpets, harpsichord, guitar, frameDrum, 45, .12, "X.xX.x", hall, "G | F | C | D"},
        .own = {{"hush", [](const World&) { return Clip(.05); }},
                {"iconVardel", calls(horns, {0, -2, 0, 3}, .18)},
                {"iconDervanth", calls(trumpets, {3, 5, 7, 8}, .12)},
                {"magiclamp", calls(chime, {5, 8, 10}, .2)},
                {"mediumWin", winMedium},
                {"bonusClick", freeGamesWon},
                {"bonusLoop", always(freeGames)}}});
}

}  // namespace sound::slot_dervanth

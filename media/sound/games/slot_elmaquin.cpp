#include "media/sound/packs/RevealSounds.h"
#include "records/slots/games/slot_elmaquin.h"

namespace sound::slot_elmaquin {

// The music of the free games: on D, with a flat second.
static Clip freeGames() {
    Song song(hall, .44, 4, "D | D | Eb | D | Gm | Cm | Eb | D | Gm | Gm | Cm | D | Gm | Eb | Cm | D");
    song.extend(choir);
    song.notes(clarinet, {-18, .1, -8},
               "D5:1 F#5:.5 G5 A5:2 | A5:.5 Bb5 A5 G5 F#5:2 | G5:1.5 F#5:.5 Eb5:2 | D5:3 -:1 |"
               "G5:1 Bb5:.5 A5 G5:2 | G5:1 Eb5 C5:2 | Eb5:1 G5:.5 F#5 Eb5:2 | D5:3 -:1");
    song.notes(flute, {-18, -.12, -7},
               "D6:2 Bb5:1 G5 | Bb5:.5 C6 Bb5 A5 G5:2 | C6:1.5 G5:.5 Eb5:2 | F#5:1 A5 D6:2 |"
               "D6:1 Bb5 G5:2 | Bb5:1.5 G5:.5 Eb5:2 | G5:1 Eb5 C5 Eb5 | D5:3 -:1", 9);
    song.pattern(santur, {-23, -.4, -9}, "02320232", 2, "D3");
    song.pattern(strings, {-25, 0, -8}, "r---", 1, "D3");
    song.pattern(bass, {-22, 0, -22}, "r..r..f.", 2, "D2");
    song.pattern(handDrum, {-26, .1, -11}, "Xx.xX.x.", 2, "A3");
    song.pattern(triangle, {-35, .35, -9}, ".x.x", 1, "C4");
    return music(song.loop());
}

// A single sound instead of the loop for reels that turn longer because of scatters. It lasts as long as one such reel
// turns.
static Clip tenseReelsOnce(const World& world) {
    const Clip round = tenseReels(world);
    Clip held;
    for (double at = 0; at < 3; at += double(round.size()) / rate) held.add(round, at);
    return held.cut(3).fade(.4);
}

void add(Packs& packs) {
    addSlot(packs, "slot_elmaquin", {
        .world = world("bazaar"),
        .own = withRevealSounds(slots::elmaquin::bonusGame, {
            {"scatterLoop", tenseReelsOnce},
            {"magiclamp", calls(glassBell, {5, 8, 10, 13}, .12)},
            {"elmaquin", winWild},
            {"mediumWin", winMedium},
            {"bonusLoop", always(freeGames)}})});
}

}  // namespace sound::slot_elmaquin

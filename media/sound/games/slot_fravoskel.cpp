/*
 * Registers the frontier world, a banjo spin sound and a short tune for bigWin. The tune takes
 * only the room from the world; its instruments and notes are fixed.
 */
#include "media/sound/packs/SlotSounds.h"

namespace sound::slot_fravoskel {

// A telegraph taps good news, and the saloon's band answers.
static Clip goodNews(const World& world) {
    // Three bars of four beats at .2 last 2.4, which leaves .6 of the 3 given to win for the last
    // chord to ring.
    Song song(world.room, .2, 4, "G | C | G");
    song.pattern(woodBlock, {-24, .3, -12}, "xxx.X.X.", 2, "G5", {1, 1});
    song.notes(banjo, {-18, -.1, -9}, "G4:.5 B4 D5 G5 D5 G5 B5:1 | C6:1 G5:.5 E5 G5:1 A5 | G5+B5+D6:4");
    song.notes(accordion, {-21, .2, -9}, "-:4 | E5+G5:2 E5+A5 | D5+G5:4");
    song.pattern(bass, {-22, 0, -22}, "r.f.", 1, "E2");
    return win(song.once(), -15, 3);
}

void add(Packs& packs) {
    addSlot(packs, "slot_fravoskel", {.world = world("frontier"), .own = {{"spinning", spinsWith(banjo)}, {"bigWin", goodNews}}});
}

}  // namespace sound::slot_fravoskel

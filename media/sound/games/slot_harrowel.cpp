#include "media/sound/packs/SlotSounds.h"

namespace sound::slot_harrowel {

// A clock strikes, and a waltz begins.
static Clip midnight(const World& world) {
    Song song(world.room, .24, 3, "Dm | A7 | Dm | D");
    song.notes(harpsichord, {-18, .1, -9}, "D5:.5 F5 A5:1 D6 | C#6:1 A5:.5 G5 E5:1 | F5:.5 A5 D6:1 A5 | D5+F#5+D6:3");
    song.notes(chime, {-21, -.2, -6}, "D5:3 | A4 | D5 | D5");
    song.pattern(pizzicato, {-23, 0, -12}, "rcc", 1, "D3");
    return win(song.once().dim(1.9, .5), -15, 3.6);  // softer towards the end
}

void add(Packs& packs) {
    addSlot(packs, "slot_harrowel", {.world = world("manor"), .own = {{"spinning", spinsWith(harpsichord)}, {"bigWin", midnight}}});
}

}  // namespace sound::slot_harrowel

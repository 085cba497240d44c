#include "media/sound/packs/SlotSounds.h"

namespace sound::slot_jorrelin2 {

// The lid of a treasure chest swings open, in E minor.
static Clip treasure(const World& world) {
    Song song(world.room, .17, 6, "Em | D | E");
    song.notes(accordion, {-18, .1, -9}, "E5:2 G5:1 B5:2 G5:1 | A5:2 F#5:1 D5:1 F#5 A5 | B5+E6:6");
    song.pattern(harp, {-22, -.3, -8}, "012345", 1, "E4");
    song.pattern(bigDrum, {-26, 0, -11}, "X..x..", 1, "B2");
    return win(song.once(), -15, 3.4);
}

void add(Packs& packs) {
    addSlot(packs, "slot_jorrelin2", {
        .world = {"cove", 64, {0, 3, 5, 7, 9}, accordion, harp, guitar, frameDrum, 40, .15, "X..x.x", grove, "Em | D | Em | Bm"},
        .own = {{"bigWin", treasure}}});
}

}  // namespace sound::slot_jorrelin2

#include "media/sound/packs/RevealSounds.h"
#include "records/slots/games/slot_cassiven.h"

namespace sound::slot_cassiven {

// A shot at pool: the cue, ball on ball, and the pocket.
static Clip shot() {
    Clip all = knock(stroke(.6, .9, 1)).cut(.9);
    all.add(die(stroke(.8, 1, 2)), .12, 1).add(die(stroke(.9, .5, 3)), .26, .6).add(knock(stroke(1.8, .8, 4)), .5, .9);
    return effect(std::move(all), -20, .9);
}

void add(Packs& packs) {
    addSlot(packs, "slot_cassiven", {
        .world = {"saloon", 70, {0, 2, 4, 7, 9}, electricPiano, vibraphone, bass, brush, 60, .14, "X..x.xX..x.x", lounge, "Bb6 | Gm7 | Cm7 | F7"},
        .own = withRevealSounds(slots::cassiven::bonusGame, {
            {"bonus_pick", always(shot)}})});
}

}  // namespace sound::slot_cassiven

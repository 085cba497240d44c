#include "media/sound/packs/SlotSounds.h"

namespace sound::slot_marrovex {

static Clip beamFlies() { return effect(whoosh({1, .4, 1.2, 7}), -20, .4); }
static Clip wingsBeat() { return effect(whoosh({1, 1.6, .5, 3}), -19, 1.8); }

static Clip gateShuts() {  // the gate's halves slide for a fifth of a second
    Mix mix(hall);
    mix.add(whoosh({1, .25, .7, 5}), 0, {-8, 0, -14}).add(thud(stroke(1, 1, 5)), .2, {-5, 0, -20});
    mix.add(knock(stroke(1.3, .9, 5)), .2, {0, 0, -12}).add(snap(stroke(1, .9, 5)), .2, {0, 0, -12});
    mix.add(latch(stroke(1.2, .7, 6)), .24, {-3, .1, -12});
    return effect(mix.all(), -20, .8);
}

void add(Packs& packs) {
    addSlot(packs, "slot_marrovex", {
        .world = {"cloud harbour", 62, {0, 2, 5, 7, 9}, celesta, harp, marimba, frameDrum, 50, .15, "X..x.x..", hall, "Dsus | Gadd9 | Em7 | A"},
        .own = {{"slot_sound_spin", tenseSpin},
                {"slot_sound_timer", winSmall},
                {"slot_sound_shoot", always(beamFlies)},
                {"slot_sound_door", always(gateShuts)},
                {"slot_sound_dooropen", freeGamesAppear},
                {"slot_sound_flydown", always(wingsBeat)},
                {"slot_sound_respin", tenseSpin},
                {"slot_sound_allrespingo", calls(harp, {0, 3, 5, 8, 10, 13}, .09)}}});
}

}  // namespace sound::slot_marrovex

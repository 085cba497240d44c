// The sounds of promotions' pop-ups. Each pop-up uses the instruments of one of the shared worlds (`World.h`).
#include "media/sound/instruments/Objects.h"
#include "media/sound/kit/Master.h"
#include "media/sound/packs/SoundList.h"
#include "media/sound/recipes/Slots.h"
#include "media/sound/recipes/Table.h"

namespace sound::promotions {

// Three strokes that start together, each with its own seed, make one short tick.
static Clip peg() {
    return effect(knock(stroke(.6, .8, 1)).add(snap(stroke(1, .8, 2))).add(thud(stroke(1, .3, 3))), -23, .12);
}

// The recipes keep a reference to `world` and run later, so a caller must pass a world that
// outlives the list, not a temporary one.
static SoundList wheelSounds(const World& world) {
    return {{"spinning", [&world] { return reelSpin(world, world.runs); }},
            {"peg", peg},
            {"won", [&world] { return winMedium(world); }},
            {"lose", [&world] { return doubleLost(world); }}};
}

// A draw has no pegs and no losing sound, so its list holds just the loop and the win.
static SoundList drawSounds(const World& world) {
    return {{"spinning", [&world] { return countLoop(world); }}, {"won", [&world] { return winMedium(world); }}};
}

void add(Packs& packs) {
    // Assigning a list replaces whatever the pack held under that name, so a name must not be used
    // twice here.
    packs["market_luckywheelvyd"] = wheelSounds(world("forest"));
    packs["market_luckwheel"] = wheelSounds(world("savannah"));
    packs["market_luckywheelqev"] = wheelSounds(world("ice"));
    packs["market_luckymoney"] = drawSounds(world("savannah"));
    packs["market_luckydraw"] = drawSounds(world("ocean"));
    packs["market_treasurebox"] = {{"treasureBox_open", chestOpens}};
}

}  // namespace sound::promotions

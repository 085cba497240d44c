// The sounds of promotions' pop-ups. Each pop-up uses the instruments of one of the shared worlds (`World.h`).
#include "media/sound/instruments/Objects.h"
#include "media/sound/kit/Master.h"
#include "media/sound/packs/SoundList.h"
#include "media/sound/recipes/Slots.h"
#include "media/sound/recipes/Table.h"

namespace sound::promotions {

static Clip peg() {
    return effect(knock(stroke(.6, .8, 1)).add(snap(stroke(1, .8, 2))).add(thud(stroke(1, .3, 3))), -23, .12);
}

static SoundList wheel(const World& place) {
    return {{"spinning", [&place] { return reelSpin(place, place.runs); }},
            {"peg", peg},
            {"won", [&place] { return winMedium(place); }},
            {"lose", [&place] { return doubleLost(place); }}};
}

static SoundList draw(const World& place) {
    return {{"spinning", [&place] { return countLoop(place); }}, {"won", [&place] { return winMedium(place); }}};
}

void add(Packs& packs) {
    packs["market_luckywheelvyd"] = wheel(world("forest"));
    packs["market_luckwheel"] = wheel(world("savannah"));
    packs["market_luckywheelqev"] = wheel(world("ice"));
    packs["market_luckymoney"] = draw(world("savannah"));
    packs["market_luckydraw"] = draw(world("ocean"));
    packs["market_treasurebox"] = {{"treasureBox_open", chestOpens}};
}

}  // namespace sound::promotions

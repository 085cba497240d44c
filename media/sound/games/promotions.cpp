// The promotions' pop-ups: each has the voice of another world.
#include "media/sound/packs/Sheet.h"
#include "media/sound/recipes/Slots.h"
#include "media/sound/recipes/Table.h"

namespace sound::promotions {

static Sheet wheel(const World& place) {
    return {{"spinning", [&place] { return reelSpin(place, place.runs); }},
            {"won", [&place] { return winMedium(place); }},
            {"lose", [&place] { return doubleLost(place); }}};
}

static Sheet draw(const World& place) {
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

#include "media/sound/kit/Air.h"
#include "media/sound/kit/Master.h"
#include "media/sound/packs/HostSounds.h"
#include "media/sound/recipes/Boards.h"
#include "media/sound/recipes/Slots.h"

namespace sound::fishing_castrevel2_multiplayer {

// Shots come five a second, so they are short and soft, and say nothing.
void add(Packs& packs) {
    const World& in = world("ocean");
    const auto rush = [](std::vector<Band> bands, double seconds, double lufs) {
        return [=] { return effect(air(bands, seconds, 7), lufs, seconds); };
    };
    addHost(packs, "fishing_castrevel2_multiplayer", in,
            {{"fishing_shot", rush({{190, -6, .004, .16, 1}, {620, -14, .006, .12, 1.2}, {2600, -30, .003, .06, 2}}, .2, -27)},
             {"fishing_net", rush({{1500, -16, .02, .2, 1.6}, {4200, -24, .03, .16, 1.4}}, .28, -29)},
             {"fishing_catch", [&in] { return phrase(in, in.runs, {0, 2, 3, 5}, .07, -20); }},
             {"fishing_bigcatch", [&in] { return winMedium(in); }},
             {"fishing_power", [&in] { return phrase(in, in.low, {3}, .1, -25); }}});
}

}  // namespace sound::fishing_castrevel2_multiplayer

#include "media/sound/packs/TossSounds.h"

#include <cmath>

namespace sound {

Clip coinTossed(const World& world) {
    Mix mix(world.room);
    mix.add(latch(stroke(.8, .9, 3)), 0, {-3, 0, -14});
    for (unsigned turn = 0; turn < 11; ++turn) {
        const double height = std::sin(turn * .29);
        mix.add(coin({4600 + 700 * height, .2, .8 - .35 * height, turn + 1}), .02 + turn * .085, {-2 - 8 * height, 0, -10});
    }
    mix.add(felt(stroke(1, .9, 5)), .97, {0, 0, -14});
    return effect(mix.all(), -21, 1.2);
}

}  // namespace sound

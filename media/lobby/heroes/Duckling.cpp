/*
 * Models a duckling from blended solids, body first and then the head on its own joint, and puts
 * the sculpture on the figure. Foam comes last, because it must cover the lower edge of the body,
 * which reaches below the waterline.
 */
#include "media/lobby/heroes/critters.h"
#include "media/parts/BeastHead.h"
#include "media/parts/Water.h"

namespace art::greeter {

void duckling(Figure& p) {
    constexpr Colour down = 0xffcc20, beak = 0xff7a14;
    Sculpture duck;
    Mass& fluff = duck.mass({.gloss = .02, .fuzz = .6, .flesh = .4, .relief = 1, .width = 2, .length = 5}, 10).on({});
    fluff.ball({-6, -16, 0}, {38, 24, 26}, down).limb({-34, -22, 0}, 13, {-54, -38, 0}, 3, down);
    fluff.blend(4).ball({-10, -20, 24}, {23, 13, 8}, down * .94, -.2);
    const Joint skull({20, -56, 8}, {.turn = .6, .tilt = -.06});
    fluff.on(skull).blend(8).ball({}, {26, 25, 25}, down);
    // Three thin tufts fan out on the crown; the middle one ends at {0, -36, -4} in the head's own
    // coordinates.
    for (const double lean : {-.5, 0., .5}) fluff.blend(2).limb({0, -22, 0}, 3.4, {std::sin(lean) * 14, -24 - std::cos(lean) * 12, -4}, .8, down);
    eyes(duck, fluff, skull, {.at = {13, -5, 14}, .radius = 10, .iris = 0x4a2a10, .lid = down, .open = .95, .lower = .85, .size = .82});
    duck.mass(finish::horn, 3).on(skull).ball({0, 6, 28}, {11, 4, 14}, beak).ball({0, 11, 25}, {8, 3.4, 10}, beak * .85);
    duck.put(p);
    foam(p, {{-34, 3}, {0, 6}, {28, 3}}, 3.4, 2);
}

}  // namespace art::greeter

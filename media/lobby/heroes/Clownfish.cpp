/*
 * Sculpts a clownfish whose bands are a pattern on its skin, not separate parts. The face's joint
 * is derived from the body's, so the eyes turn with the fish.
 */
#include "media/lobby/heroes/critters.h"
#include "media/parts/Eyeballs.h"

namespace art::greeter {

void clownfish(Figure& p) {
    constexpr Colour orange = 0xff7410, ink = 0x281420;
    Sculpture fish;
    const Joint swims({}, {.turn = -.35});
    Mass& skin = fish.mass({.gloss = .5, .focus = 40, .fuzz = .3, .flesh = .4}, 6).on(swims);
    skin.ball({}, {42, 29, 22}, orange).limb({-30, 0, 0}, 14, {-46, 0, 0}, 8, orange);
    skin.pattern([ink](Vec at, Colour before) {
        for (const double x : {-22., 10.}) {
            // Distance from a band's middle, which bends with height: at y 20 it lies 2.4 further
            // on. Below 5.6 the skin turns white, from there to 8 it is the dark edge.
            const double off = std::abs(at.x - x - at.y * at.y * .006);
            if (off < 8) return off > 5.6 ? ink : Colour(0xfffaf4);
        }
        return before;
    });
    for (const double side : {-1., 1.}) skin.blend(4).ball({-60, side * 12, 0}, {17, 10, 4}, orange, side * -.5).ball({-4, side * 30, 0}, {20, 9, 4}, orange, side * -.1);
    skin.ball({4, 10, 21}, {13, 8, 4}, orange * .9, .4);
    skin.blend(1).hollow({40, 9, 8}, {8, 5, 10}, 0x7a1430);
    const Joint face = swims.at({22, -4, 0}, {.turn = .75});
    eyes(fish, skin, face, {.at = {11, -4, 14}, .radius = 9.5, .iris = 0x3a2030, .lid = orange, .open = .96, .lower = .9, .size = .8});
    fish.put(p);
}

}  // namespace art::greeter

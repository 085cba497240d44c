/*
 * Paints a huge moon over the sea, seen through a round gate. Scenes for which beforeLobby holds
 * go to moonGate. The sky, moon, water and glitter are painted first without regard to the gate;
 * wall then covers what lies outside the opening, and the rabbit enters last, in front of the
 * wall.
 */
#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/Setting.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/places.h"
#include "media/parts/Scenery.h"

namespace art::hall {

namespace moonrise {

constexpr Point moon{480, 400}, gate{480, 372};
constexpr double opening = 366, horizon = 492;

void wall(Layer& picture) {
    Layer stone = picture.blank();
    painted({[](cairo_t* c) {
        // Even-odd filling turns the disc inside the plate into a hole; with the default rule the
        // wall could cover the moon.
        cairo_set_fill_rule(c, CAIRO_FILL_RULE_EVEN_ODD);
        plate(-10, -10, 980, 660)(c);
        disc(gate, opening)(c);
    }}, down(80, 600, {0x101a48, 0x0a1034, 0x04071c}))(stone);
    shadow(picture, stone, {0x02041a, .8}, {0, 4}, 12);
    stone.put(picture);
    // The joints lie 360 / 44, about 8.2 degrees, apart and run from 366 to 400 out from the
    // gate's centre.
    for (int i = 0; i < 44; ++i)  // the blocks of its rim
        drawn(curve({gate + dial(i * 2 * pi / 44, opening), gate + dial(i * 2 * pi / 44, opening + 34)}), {0x02030f, .8}, 2)(picture);
    drawn(disc(gate, opening + 34), {0x02030f, .8}, 3)(picture);
    drawn(disc(gate, opening + 2), {0xffd070, .95}, 4)(picture);
}

}  // namespace moonrise

void risingMoon(Layer& picture, Scene scene) {
    using namespace moonrise;
    if (beforeLobby(scene)) return moonGate(picture, scene);
    filled(around(moon, 560, {0xb87830, 0x5a3c54, 0x141c50}))(picture);
    glowSpot(picture, moon, 560, {0xffa030, .5});
    fullMoon(picture, moon, 302, 0xffe69a, 0xe0983c);
    sea(picture, {.horizon = horizon, .bottom = 640, .far = 0xa87038, .near = 0x0c1234, .lamp = {480, horizon - 30}, .light = 0xfff0b0, .strength = 1.2,
            .seed = 5});
    Dice waves(2);
    glitter(picture, waves, 480, horizon + 2, 570, 130, {0xfff0b0, .9}, 60);
    wall(picture);
    enter(picture, greeter::moonRabbit, {900, 566}, -.36, 0x060a24, {0xffd070, .9});
}

}  // namespace art::hall

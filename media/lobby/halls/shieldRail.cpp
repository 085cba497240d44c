/*
 * Paints a sunset seen from a ship, from back to front: sky, sun, hills, sea, a distant ship, then
 * the serpent, the crow's nest and the ship's own side. Scenes before the lobby get another
 * picture, and nothing else here runs for them. The order hides loose ends: the sea covers the
 * lower part of the sun, and rail::side covers the foot of the mast. The grading comes last and so
 * changes the figures too.
 */
#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/HallLight.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/heroes/critters.h"
#include "media/lobby/places/Longship.h"
#include "media/lobby/places/places.h"
#include "media/parts/Scenery.h"

namespace art::hall {

namespace rail {

constexpr double top = 528;

// The ship's crow's nest, with the sea king in it. `floor` is the middle of the nest's floor.
void crowsNest(Layer& picture, Point floor) {
    const auto at = [&](double x, double y) { return floor + Point{x, y}; };
    const Tones oak{0x4a2014, 0xd88a4c, 0x8a4a28, 0x3a180c};
    // Only y follows the floor. The span from x -40 to 220 is fixed and suits a nest near x 84.
    Figure mast(picture, {-40, floor.y - 20, 260, 340});
    for (const double side : {-1., 1.})
        for (const double reach : {44., 66.}) mast.mark(drawn(curve({at(side * 30, -6), at(side * reach, 290)}), 0x3a1a10, 2.6));
    // The rungs widen with the ropes: at y 260 one reaches 64.8 to each side, where the outer rope
    // is at about 62.4.
    for (double y = 26; y < 270; y += 26) mast.mark(drawn(curve({at(-32 - y * .126, y), at(0, y + 4), at(32 + y * .126, y)}), 0x3a1a10, 2));
    mast.add(matter::wood, plate(floor.x - 13, floor.y - 10, 26, 300), along(at(-13, 0), at(13, 0), oak));
    mast.outline({0x1c0608, .9}, 1);
    place(picture, mast.canvas, 4);
    // The king is cut off 30 above the floor. The basket, whose rim is at 46, is painted
    // afterwards and hides the cut. The lambda needs no cairo context, because it paints on the
    // picture, the same layer that is clipped.
    clipped(plate(0, 0, 960, floor.y - 30), [&](cairo_t*) { putHero(picture, greeter::seaKing, at(0, 44), .46, 0x1c0608, {0xffc060, .8}); })(picture);
    Figure p(picture, {floor.x - 90, floor.y - 80, 180, 100});
    p.add(matter::wood, blob({{at(-62, -46), corner}, {at(62, -46), corner}, {at(46, 0), corner}, at(0, 6), {at(-46, 0), corner}}),
          along(at(-62, 0), at(62, 0), oak), [&](cairo_t* c) {
        for (int i = -4; i <= 4; ++i) drawn(curve({at(i * 13.6, -46), at(i * 10.2, 6)}), {0x1c0a06, .7}, 1.8)(c);
    });
    for (const auto& [half, y] : {std::pair{65., -46.}, {54., -18.}})
        p.add(matter::cast(metal::oldBronze), strand({at(-half, y), at(0, y + 6), at(half, y)}, 8, 8));
    roundShield(p, at(0, -22), 21, 1);
    p.outline({0x1c0608, .95}, 1.1);
    place(picture, p.canvas, 4);
}

void side(Layer& picture) {
    Figure p(picture, {-20, top - 30, 1000, 180});
    p.add(matter::wood, plate(-20, top, 1000, 160), down(top, 640, {{0, 0x8a4424}, {.4, 0x4a2014}, {1, 0x1c0c08}}), [](cairo_t* c) {
        for (const double y : {562., 596., 630.}) {
            drawn(curve({{-20, y}, {480, y + 5}, {980, y}}), {0x0c0402, .9}, 3)(c);
            drawn(curve({{-20, y + 3}, {480, y + 8}, {980, y + 3}}), {0xe88a48, .3}, 1.4)(c);
        }
        for (int i = 0; i < 60; ++i) {  // the wood's grain
            // The remainders scatter the grain without random numbers: for i = 4, x is 669.2 and y
            // is top + 16.8.
            const double x = std::fmod(i * 167.3, 960), y = top + std::fmod(i * 31.7, 110);
            drawn(curve({{x, y}, {x + 40, y + 2}, {x + 90, y - 1}}), {0x140604, .4}, 1.2)(c);
        }
    });
    p.add(matter::wood, plate(-20, top - 12, 1000, 22, 6), down(top - 12, top + 10, {0xffc070, 0xa85428, 0x4a1c10}), [](cairo_t* c) {
        // Each wave ends 34 further on, at the height where the next begins, so the carving runs
        // on unbroken.
        for (double x = -10; x < 980; x += 34) drawn(curve({{x, top + 6}, {x + 8, top - 7}, {x + 17, top + 4}, {x + 26, top - 7}, {x + 34, top + 6}}),
                {0x3a140a, .7}, 2)(c);
    });
    p.outline({0x0c0406, .9}, 1);
    place(picture, p.canvas, 5);
}

}  // namespace rail

void shieldRail(Layer& picture, Scene scene) {
    if (beforeLobby(scene)) return longships(picture, scene);
    sky(picture, {{0, 0x5a1c5c}, {.2, 0xc02c48}, {.38, 0xf0502c}, {.47, 0xffc060}, {1, 0x2a0c18}}, {{480, 286}, 0xffb050, .8},
        {.colour = 0x6a1c38, .amount = .45, .stretch = 4.4, .lowest = 300, .seed = 17});
    constexpr Point sun{481, 290};
    painted(disc(sun, 74), around(sun, 74, {{0, 0xfffbe0}, {.8, 0xfff0a8}, {.97, 0xffd868}, {1, {0xffd060, 0}}}))(picture);
    ridge(picture, {.y = 292, .height = 34, .width = 150, .crest = 0x5a1830, .foot = 0x3a1028, .fade = 40, .roughness = .4, .seed = 6});
    sea(picture, {.horizon = 304, .bottom = 640, .far = 0xffa060, .near = 0x4a2c9a, .lamp = sun, .light = 0xffe08a, .strength = .3, .seed = 4});
    blurWater(picture, 306, .5, 0x3a1850);
    SeededRandom random(5);
    for (int i = 0; i < 190; ++i) {  // a path of sunlight on the water
        // The value near runs from 0 at the horizon to 1 just above the rail and makes the glints
        // wider and thicker. At .5 they lie at y 416 and reach 18 to 27 to each side.
        const double near = random.between(0, 1), half = 12 + 30 * near * random.between(.4, 1), reach = 34 + 70 * near;
        // Multiplying two random shares draws the glints towards the middle of the path.
        const Point at{sun.x + reach * random.between(-1, 1) * random.between(.2, 1), 308 + 216 * near};
        placed(painted(disc({0, 0}, 1), fading({0, 0}, 1, {0xffe8a0, .8})), at, half, 1.4 + 2.6 * near)(picture);
    }
    Layer ship = picture.blank();  // another ship on the horizon, above the cards and a list's arrow
    longship(ship, {882, 304}, .24, true, hue::blue);
    // The ship has a layer of its own so that the red tint falls on it alone.
    tint(ship, filled({0xd85838, .2}));
    ship.put(picture);
    jackpotLight(picture, 0x10040c, .35);
    // The sea serpent swims behind the last card or, in a list, right of the tiles.
    greeter::putCritter(picture, greeter::seaSerpent, {886, 508}, .54, 0x0c1830, {0xffc080, .7});
    rail::crowsNest(picture, {84, 250});  // above the first card or, in a list, left of the tiles
    rail::side(picture);
    grade(picture, .08, 1.1, 0);
}

}  // namespace art::hall

// The staircase by candlelight and, in free games, the roof garden under the moon.
#include "media/parts/Architecture.h"
#include "media/parts/Masonry.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_harrowel/Symbols.h"

namespace art::slot_harrowel {

static Shape lancet(Point foot, double half, double height) {
    return moved(blob({{-half, 0, corner}, {-half, half * 1.6 - height, corner}, {-half * .66, half * .6 - height}, {0, -height, corner},
                       {half * .66, half * .6 - height}, {half, half * 1.6 - height, corner}, {half, 0, corner}}), foot);
}

static void staircase(Layer& scene) {
    filled(down(0, sceneHeight, {0x58247c, 0x381450, 0x200c30}))(scene);
    for (int row = 0; row < 12; row++)
        for (int i = 0; i < 17; i++) painted(batShape({i * 60. + row % 2 * 30, row * 44. + 10}, 15), {0xd090ff, .13})(scene);
    Figure hall(scene);
    for (const double x : {190., 480., 770.}) {
        hall.add(matter::stone, lancet({x, 300}, 50, 296), 0x786898);
        hall.mark(painted(lancet({x, 292}, 40, 274), down(10, 290, {0x4878e0, 0x182868}),
                          drawn(together({curve({{x, 0}, {x, 300}}), curve({{x - 50, 70}, {x + 50, 70}}),
                                          curve({{x - 50, 170}, {x + 50, 170}})}), 0x181028, 4)));
    }
    for (const double side : {-1., 1.}) {
        const auto x = [&](double out) { return 480 + side * out; };
        for (int step = 0; step < 16; step++) {
            const double y = 200 + step * 23, inner = 440 - step * 24;
            hall.add(matter::lacquer(3), facet({{x(500), y}, {x(inner), y}, {x(inner), y + 23}, {x(500), y + 23}}),
                     down(y, y + 23, {0xe03048, 0x700c28}), drawn(curve({{x(500), y + 21}, {x(inner), y + 21}}), 0xffc850, 2));
            hall.add(matter::lacquered, together({wire({{x(inner + 8), y}, {x(inner + 8), y - 62}}, 5), oval({x(inner + 8), y - 20}, 6, 12)}), 0xd8c8e0);
        }
        hall.add(matter::lacquered, wire({{x(490), 98}, {x(80), 490}}, 10), 0x8a4424);
        candelabra(hall, {x(420), 84}, 70, metal::silver, side * .4);
        chandelier(hall, {x(270), -22}, 56, 90, metal::gold);
    }
    hall.outline({0x140620, .5});
    place(scene, hall.canvas, 3);
    for (const Point at : Line("60,30 900,30 210,30 750,30 30,380 930,380")) glowSpot(scene, at, 120, {0xff9a2e, .3});
}

static void roofGarden(Layer& scene) {
    const Lamp moon{{800, 50}, 0xb0c0ff, .8};
    sky(scene, {0x140c48, 0x483098, 0xb060a8}, moon, {.colour = 0x6850a8, .amount = .4, .stretch = 4});
    stars(scene, 150, 380);
    fullMoon(scene, moon.at, 44);
    for (const Point at : Line("780,46 720,24 190,30 240,16 862,20"))
        painted(turned(batShape(at, 26 - std::abs(at.y - 46) * .4), at, std::sin(at.x) * .4), 0x140828)(scene);
    Figure roof(scene);
    Dice random(3);
    for (const double x : {24., 936.}) {
        roof.add(matter::stone, plate(x - 44, 110, 88, 460), down(110, 570, {0x686098, 0x302850}), ashlar({x - 44, 110, 88, 460}, 34, int(x)));
        roof.add(matter::lacquer(4), facet({{x - 56, 116}, {x, 0}, {x + 56, 116}}), 0x38306c);
        roof.mark(lancet({x, 190}, 13, 54), 0xffc050);
    }
    for (double x = 10; x < 960; x += 26) roof.add(matter::cast(metal::iron), together({wire({{x, 570}, {x, 420}}, 4), leaf({x, 424}, {x, 398}, 6)}));
    place(scene, roof.canvas, 3);
    Figure roses(scene);
    for (const Point at : Line("10,240 30,310 14,380 50,450 110,490 950,240 930,310 946,380 910,450 850,490")) {
        foliage(scene, random, at, 48, 42, 120, 9, 0x08282c, 0x388878, moon.at);
        for (int i = 0; i < 2; i++) rose(roses, at + Point{random.between(-26, 26), random.between(-26, 26)}, 11, i ? 0xe8e0ff : 0xff8830, at.y);
    }
    place(scene, roses.canvas, 2);
}

void scene(cairo_t* under, bool onTheRoof) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    onTheRoof ? roofGarden(scene) : staircase(scene);
    motes(scene, 50, {0, 0}, {960, 480}, {0xffc060, 0xd0a0ff}, 3);
    grade(scene, .18, 1.06, .28);
    scene.put(under);
}

}  // namespace art::slot_harrowel

// In the orbit of a neon planet and, in free games, inside the comet's tail.
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_talmerosk/Symbols.h"

namespace art::slot_talmerosk {

static void tailStreaks(Layer& scene) {
    Dice random(7);
    for (int i = 0; i < 150; i++) {
        const double angle = random.between(0, 2 * pi), from = random.between(200, 520);
        const Point a = polar({480, 280}, angle, from), b = polar({480, 280}, angle, from * random.between(1.15, 1.6));
        added(painted(leaf(a, b, random.between(1, 4)), alpha(i % 3 ? 0x3fe8ff : 0xff78e8, .6)))(scene);
    }
}

void scene(cairo_t* under, bool inTail) {
    const Lamp light{inTail ? Point{480, 280} : Point{60, 420}, inTail ? 0x3fe8ffu : 0xff40c0u, .8};
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, inTail ? Tones{0x0c3c88, 0x1478c0, 0x281880} : Tones{0x0c0630, 0x241060, 0x401480}, light,
        {.colour = inTail ? 0x58d8f8u : 0x7a2cc0u, .amount = .4, .stretch = 1.6, .lowest = 570});
    stars(scene, 320, 570);
    if (inTail) tailStreaks(scene);
    Figure things(scene);
    if (inTail) {
        for (Point at : Line("30,60 930,50 20,330 940,280 60,470 910,450")) comet(things, at, between(at, {480, 280}, .22), 9 + std::fmod(at.y, 13));
    } else {
        glowSpot(scene, {20, 400}, 330, {0xff40c0, .45});
        ringedPlanet(things, {0, 380}, 170, -.42);
        comet(things, {900, 46}, {1010, -16}, 15);
        things.add(matter::pearl, disc({935, 330}, 52), down(280, 380, {0x8cf8ff, 0x1c58c0}),
                   painted(together({disc({915, 312}, 10), disc({944, 350}, 14), disc({950, 300}, 6)}), {0x14489c, .4}));
        things.add(matter::pearl, disc({52, 44}, 20), 0xffc860);
    }
    things.canvas.put(scene);
    grade(scene, .18, 1.1, .28);
    scene.put(under);
}

}  // namespace art::slot_talmerosk

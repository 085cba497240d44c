// The laboratory under its glass dome; in free games northern lights shine through it.
#include "media/parts/Flames.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_mervalot/Symbols.h"

namespace art::slot_mervalot {

static void northernLights(Layer& scene) {
    Layer veil(scene, {0, 0, sceneWidth, 260});
    perPixel(veil, [](double x, double y) {
        const double above = 62 + 26 * std::sin(x / 95) + 12 * std::sin(x / 41) - y, streaks = .45 + noise(x / 7, y / 160, 3);
        return alpha(mix(0x48ff98, 0xe048f0, smooth(6, 64, above)), std::min(1., smooth(-14, 2, above) * std::exp(-std::max(0., above) / 52) * streaks));
    });
    veil.put(scene);
}

static void towerWall(Figure& figure, Colour stone) {
    std::vector<Shape> ribs{wire("60,130 200,60 480,30 760,60 900,130", 5)};
    for (double x = -420; x <= 420; x += 120) ribs.push_back(wire({{480 + x, 130}, {480 + x * .9, 50}, {480 + x * .6, -20}}, 6));
    figure.add(matter::cast(metal::copper), together(ribs));
    Dice random(3);
    figure.add(matter::stone, blob("-10,-10 | 30,-10 | 50,70 130,116 | 830,116 | 910,70 930,-10 | 970,-10 | 970,580 | -10,580 |"), stone * .4, [&](cairo_t* c) {
        for (int row = 0; row < 20; row++)
            for (double x = row % 2 * -28; x < 960; x += 56) painted(plate(x + 1.5, row * 30 + 1.5, 53, 27, 4), stone * random.between(.7, 1.15))(c);
    });
}

void scene(cairo_t* under, bool freeGames) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, freeGames ? Tones{0x080828, 0x142060} : Tones{0x0c4060, 0x58c8a8, 0x58c8a8}, {{770, 26}, 0xd8ffd0, freeGames ? .1 : .6},
        {.colour = 0x88c8c0, .amount = freeGames ? 0 : .3, .lowest = 120});
    stars(scene, 140, 130);
    freeGames ? northernLights(scene) : fullMoon(scene, {770, 24}, 19);
    Figure wall(scene), shelves(scene);
    towerWall(wall, freeGames ? 0x38386c : 0x486860);
    wall.canvas.put(scene);
    const Colour brews[] = {0xff4890, 0x98ff38, 0x38c8ff, 0xffb020, 0xb058ff};
    int kind = 0;
    for (const double y : {84., 196., 300., 404., 498.})
        for (const double side : {-1., 1.}) {
            for (const double out : {456., 416., 378.}) {
                const Point foot{480 + side * out, y};
                const Colour brew = brews[++kind % 5];
                glowSpot(scene, foot - Point{0, 18}, 56, alpha(brew, .45));
                if (out == 456 && kind % 4 == 0) greenSmoke(shelves, {foot - Point{0, 60}, foot + Point{8, -74}, foot + Point{-4, -88}}, 13);
                if (y < 100 && out == 416) candle(shelves, foot, 30, 12);
                else phial(shelves, foot, out == 456 ? 54 : 42, brew, kind + kind / 3);
            }
            shelves.add(matter::wood, plate(480 + side * 430 - 76, y, 152, 10, 2), 0x8a5428);
        }
    place(scene, shelves.canvas, 3);
    motes(scene, 80, {0, 0}, {960, 500}, {0xc0ff3c, 0x78ffd8}, 3.4);
    grade(scene, .18, 1.06, .28);
    scene.put(under);
}

}  // namespace art::slot_mervalot

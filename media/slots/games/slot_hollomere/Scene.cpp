// Sunbeams fall through the oak's split trunk; at dusk, in free games, its comb glows.
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_hollomere/Symbols.h"

namespace art::slot_hollomere {

static void barkWalls(Layer& scene, Colour light, Colour dark) {
    Layer wood(scene);
    perPixel(wood, [&](double x, double y) {
        const double edge = 190 + y * .5 + 46 * noise(y / 46, x > 480 ? 3 : 9), inside = std::abs(x - 480) - edge;
        const double grain = fractalNoise(x / 9 + 2 * noise(x / 80, y / 90), y / 130, 3);
        return alpha(mix(dark, light, smooth(.25, .8, grain) * .7 + .5 * smooth(22, 0, inside)), smooth(0, 2, inside));
    });
    place(scene, wood, 4);
}

static void comb(Layer& scene, Point middle, double rx, double ry, bool glowing) {
    Dice random(int(middle.x + middle.y));
    Figure wax(scene, Area{middle.x - rx - 40, middle.y - ry - 40, 2 * rx + 80, 2 * ry + 100});
    std::vector<Shape> walls;
    std::vector<Drawing> cells;
    for (int row = -8; row <= 8; row++)
        for (int column = -6; column <= 6; column++) {
            const Point off{(column + (row & 1) * .5) * 31, row * 27.};
            if (std::hypot(off.x / rx, off.y / ry) > random.between(.85, 1.1)) continue;
            const Colour fill = random.between(0, 1) < (glowing ? .15 : .3) ? 0x78340a : glowing ? 0xffc838 : 0xf89c10;
            walls.push_back(combCell(middle + off, 20));
            cells.push_back(painted(combCell(middle + off, 14.5),
                                    around(middle + off + Point{3, 6}, 20, {{0, mix(fill, 0xfff8b0, .55)}, {.6, fill}, {1, fill * .5}})));
        }
    wax.add(matter::lacquer(3), together(walls), glowing ? 0xb86c20 : 0xffdc78, all(cells));
    honey(wax, honeyRun({middle + Point{-rx * .5, ry * .8}, middle + Point{0, ry}, middle + Point{rx * .5, ry * .8}}, 12),
          middle.y + ry * .7, middle.y + ry + 30);
    place(scene, wax.canvas, 3);
    if (glowing) glowSpot(scene, middle, ry * 1.5, {0xff9820, .35});
}

void scene(cairo_t* under, bool freeGames) {
    const Point sun{400, -10};
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, freeGames ? Tones{0x301c68, 0xb84878, 0xff9858} : Tones{0x78c8ff, 0xd8f4e0, 0xb8e070},
        {sun, freeGames ? 0xff8850u : 0xfff8c8u, .7}, {.colour = white});
    Dice random(4);
    for (double x = 240; x < 760; x += 96)
        foliage(scene, random, {x, 74 + random.between(-20, 20)}, 70, 36, 260, 8, freeGames ? 0x181438 : 0x2c7828, freeGames ? 0x58386c : 0xb8e858, sun);
    barkWalls(scene, freeGames ? 0x58301c : 0xb87438, freeGames ? 0x180a10 : 0x401c0c);
    for (const double x : {26., 934.}) {
        comb(scene, {x, 40}, 110, 76, freeGames);
        comb(scene, {x + (x < 480 ? -16 : 16), 340}, 70, 130, freeGames);
    }
    if (!freeGames) rays(scene, sun, 0xfff0b0, .4, 620);
    Figure bees(scene);
    for (int i = 0; const Point at : Line("24,178 936,166 296,34 668,40 196,14 770,12")) workerBee(bees, at, 1.25, ++i % 2 ? -.4 : .3);
    place(scene, bees.canvas, 2);
    motes(scene, 90, {0, 0}, {960, 500}, {0xffe880, 0xffb840}, freeGames ? 4.4 : 2.6);
    grade(scene, .18, 1.06, .28);
    scene.put(under);
}

}  // namespace art::slot_hollomere

// The background of the reels: honeycombs among the leaves of an oak, in sunbeams. In free games it is dusk, and the
// honeycombs glow.
#include "media/parts/Cheering.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_hollomere/Symbols.h"

namespace art::slot_hollomere {

// The crown of the oak. Gold stands out well from its leaves.
static void leafWalls(Layer& scene, SeededRandom& random, Colour dark, Colour light, Point sun) {
    for (const double side : {-1., 1.})
        for (int row = 0; row < 2; row++)
            for (double y = -10; y < 590; y += 44)
                foliage(scene, random, {480 + side * (row ? 476 : 396 + random.between(-12, 12)), y + random.between(-10, 10)}, 66, 42, 200, 12, dark, light,
                    sun);
}

// A cell, as deep as it is wide: open, sealed with wax, or full of light.
enum class Cell { open, sealed, glowing };
static void bigCell(Figure& wax, Point at, double radius, Cell kind) {
    wax.add(matter::lacquer(3), combCell(at, radius), along(at - Point{radius, radius}, at + Point{radius, radius}, {0xfff0a8, 0xe09028}));
    const Shape within = combCell(at, radius * .78);
    if (kind == Cell::sealed) return wax.add(matter::wax, within, 0xf8c868, drawn(combCell(at, radius * .5), {0xb87018, .5}, 2));
    if (kind == Cell::open) return wax.mark(painted(within, around(at + Point{0, radius * .4}, radius, {0x8c440c, 0x301004})));
    honey(wax, within, at.y - radius, at.y + radius);
    wax.lamp(at, radius * 1.3, {0xffd040, .6});
}

// Honey that runs over a cell's rim and down in a rope, with light along it.
static void honeyRope(Figure& figure, Point from, double length, double width) {
    const auto at = [&](double across, double along) { return from + Point{across * width, along * length}; };
    honey(figure, blob({at(0, -.04), at(-.8, .06), at(-.34, .28), at(-.24, .5), at(-.3, .82), at(-.62, .93), at(0, 1.04), at(.62, .93), at(.3, .82),
                        at(.24, .5), at(.34, .28), at(.8, .06)}), from.y, from.y + length);
    figure.mark(wire({at(-.3, .1), at(-.06, .5), at(-.24, .9)}, width * .14), {0xffffff, .85});
}

// The cells of the honeycombs on both sides, larger where they are nearer.
static void comb(Layer& scene, bool glowing) {
    for (const double side : {-1., 1.}) {
        Figure wax(scene);
        const auto at = [&](double out, double y) { return Point{480 + side * out, y}; };
        for (const auto& [out, y, radius, kind] : {std::tuple{462., 128., 27., 1}, {428., 150., 20., 0}, {472., 182., 31., 2}, {432., 206., 22., 1},
                                                   {466., 250., 37., 0},
                                                   {422., 262., 23., 2}, {470., 330., 46., 2}, {414., 318., 27., 1}, {416., 372., 27., 2},
                                                   {462., 428., 56., 1}, {404., 436., 32., 0}})
            bigCell(wax, at(out, y), radius, kind == 0 ? Cell::open : kind == 1 && !glowing ? Cell::sealed : Cell::glowing);
        for (const auto& [out, y, length, width] : {std::tuple{470., 190., 104., 14.}, {424., 266., 72., 11.}, {466., 344., 116., 17.}}) honeyRope(wax,
                at(out, y), length, width);
        place(scene, wax.canvas, 4);
    }
}

void scene(cairo_t* under, bool freeGames) {
    const Point sun{400, -10};
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, freeGames ? Tones{0x301c68, 0xb84878, 0xff9858} : Tones{0x78c8ff, 0xd8f4e0, 0xb8e070},
        {sun, freeGames ? 0xff8850u : 0xfff8c8u, .7}, {.colour = white});
    SeededRandom random(4);
    for (double x = 240; x < 760; x += 96)
        foliage(scene, random, {x, 74 + random.between(-20, 20)}, 70, 36, 260, 8, freeGames ? 0x181438 : 0x2c7828, freeGames ? 0x58386c : 0xb8e858, sun);
    leafWalls(scene, random, freeGames ? 0x0c1838 : 0x0c5030, freeGames ? 0x385898 : 0x88d840, sun);
    comb(scene, freeGames);
    if (!freeGames) rays(scene, sun, 0xfff0b0, .4, 620);
    motes(scene, 90, {0, 0}, {960, 500}, {0xffe880, 0xffb840}, freeGames ? 4.4 : 2.6);
    grade(scene, .18, 1.06, .08);
    placed(cheering(queenCheers, 0x28102c), {-25, 313}, .55)(scene);
    placed(cheering(bearFeasts, 0x280c04), {849, 364}, .4)(scene);
    scene.put(under);
}

}  // namespace art::slot_hollomere

// The greenhouse at noon; in free games lanterns hang among its leaves.
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_wendrasil/Symbols.h"

namespace art::slot_wendrasil {

static void palmFrond(Figure& figure, Point root, double angle, double length, const LeafColours& colours) {
    const double droop = angle > 0 ? 1 : -1;
    const Line rib{root, root + dial(angle, length * .55), root + dial(angle + droop * .35, length)};
    std::vector<Shape> blades;
    for (const Point at : placesAlong(rib, 11))
        for (const double side : {-1., 1.})
            blades.push_back(leaf(at, at + dial(angle + droop * .3 + side * .9, length * .3 * (1.15 - distance(at, root) / length * .7)), 4.4));
    figure.add(matter::leaf, together(blades), along(root, rib.back(), {{0, colours.dark}, {1, colours.light}}));
}

static void ironwork(Layer& scene, Colour paint) {
    std::vector<Shape> bars{plate(0, 96, 960, 5), plate(0, 250, 960, 5)};
    for (double x = 0; x <= 960; x += 160) {
        bars.push_back(together({plate(x - 4, 0, 8, 570), wire({{x, 96}, {x + 24, 34}, {x + 80, 10}, {x + 136, 34}, {x + 160, 96}}, 5),
                                 ring({x + 80, 96}, 26, 23)}));
        for (const double angle : {-.9, -.3, .3, .9}) bars.push_back(wire({Point{x + 80, 96} + dial(angle, 26), Point{x + 80, 96} + dial(angle, 82)}, 2.4));
    }
    Figure iron(scene);
    iron.add(matter::enamel, together(bars), paint);
    iron.canvas.put(scene);
}

static void glassLantern(Layer& scene, Point middle) {
    glowSpot(scene, middle, 96, {0xffb050, .7});
    Figure lantern(scene, Area{middle.x, middle.y, 0, 0}.grown(70));
    lantern.mark(moved(facet("-14,-16 14,-16 10,18 -10,18"), middle), around(middle, 22, {0xffffff, 0xffe080, 0xff9830}));
    lantern.add(matter::cast(metal::copper),
                moved(together({facet("0,-30 18,-15 -18,-15"), plate(-12, 17, 24, 4), wire("0,-28 0,-60", 2), wire("-14,-16 -10,18", 2),
                                wire("14,-16 10,18", 2)}), middle));
    lantern.canvas.put(scene);
}

void scene(cairo_t* under, bool freeGames) {
    const Point sun{300, 0};
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, freeGames ? Tones{0x141448, 0x483078, 0x182838} : Tones{0x68c0ff, 0xd8f8f0, 0x88d890},
        {sun, freeGames ? 0x8878d8u : 0xfffce0u, .6}, {.colour = white, .amount = freeGames ? 0 : .3, .lowest = 160});
    if (freeGames) stars(scene, 110, 130);
    ironwork(scene, freeGames ? 0x585888 : 0xf8fff8);
    Dice random(5);
    Figure plants(scene);
    const Colour blooms[] = {0xff78c0, 0xffd838, 0xfff4f8, 0xff7040};
    for (double y = 130; y < 600; y += 84)
        for (const double side : {-1., 1.}) {
            foliage(plants.canvas, random, {480 + side * 440, y + 30}, 90, 60, 260, 10, 0x063820, 0x38a048, sun);
            for (const double angle : {.25, .9}) palmFrond(plants, {480 + side * 490, y}, -side * (angle + random.between(-.15, .15)), 135, hothouse);
            for (int i = 0; i < 2; i++)
                blossom(plants, {480 + side * random.between(440, 472), y - i * 40}, random.between(11, 16), blooms[int(random.between(0, 4))]);
        }
    blur(plants.canvas, 1);  // far enough from what is played
    for (int i = 0; const Point at : Line("110,24 322,16 646,18 852,22")) butterfly(plants, at, .27, i % 2 ? .5 : -.4, 1, blooms[i % 2 * 3]), i++;
    if (freeGames) tint(plants.canvas, filled({0x100c38, .5}));
    place(scene, plants.canvas, 3);
    if (freeGames) for (const Point at : Line("50,48 910,48 22,220 938,220 22,400 938,400")) glassLantern(scene, at);
    else rays(scene, sun, 0xfffce0, .25, 520);
    motes(scene, 60, {0, 0}, {960, 500}, {0xfff8b0, 0xffb4e6}, freeGames ? 4 : 2.4);
    grade(scene, .16, 1.06, .24);
    scene.put(under);
}

}  // namespace art::slot_wendrasil

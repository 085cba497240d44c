/*
 * Paints a hall under the sea, with a great pearl on a cushion before an open shell. It works from
 * the back forwards: water and rays, a hazy reef with fish, the shell, the cushion with its
 * pearls, then a sharp reef and bubbles in front. Scenes before the lobby are handed to
 * oysterRoom. The turtle comes last, as a low host in the lobby and as a hero elsewhere.
 */
#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/HallLight.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/Shells.h"
#include "media/lobby/places/places.h"
#include "media/parts/Cloth.h"
#include "media/parts/Reef.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"

namespace art::hall {

// A reef that looks blue in the distance, and two shoals of fish.
static void reefBehind(Layer& picture) {
    Figure reef(picture, {0, 80, 960, 560});
    for (const auto& [x, height, seed] : {std::tuple{18., 360., 1}, {62., 270., 2}, {112., 330., 3}, {838., 300., 4}, {884., 380., 5}, {940., 310., 6}})
        kelp(reef, {x, 580}, height, 0x1c6478, 0x58c8a8, seed, .1 * (seed % 3));
    for (const auto& [x, height, colour] : {std::tuple{150., 190., 0xe878b8u}, {210., 120., 0xffb070u}, {770., 150., 0xb888ffu}, {820., 210., 0xff9098u}})
        coral(reef, {x, 580}, height, colour, int(x));
    // The blue and the blur are applied to the reef's canvas before it is put down, so they push
    // only the plants into the distance and leave the water behind them as it is.
    tint(reef.canvas, filled(down(100, 560, {{0, {0x2890d0, .5}}, {1, {0x1c4c98, .66}}})));
    blur(reef.canvas, 1.2);
    reef.canvas.put(picture);
    SeededRandom random(12);
    for (const auto& [middle, count, facing] : {std::tuple<Point, int, double>{{96, 206}, 9, 1}, {{858, 170}, 7, -1}})
        for (int i = 0; i < count; ++i) {
            // Fish stand in rows of three: i % 3 picks the column and i / 3 the row. Nine fill a
            // square; with seven, the last is alone at the left of the third row. The random
            // shifts stay below half the spacing of 46 by 26, so the fish keep their order.
            const Point at = middle + Point{(i % 3 - 1) * 46 + random.between(-9, 9), (i / 3 - 1) * 26 + random.between(-7, 7)};
            const double size = random.between(11, 15);
            // Turns a place on the fish, measured in body sizes, into a place in the picture. With
            // facing = -1 the x is mirrored, so one set of numbers serves both shoals: at size 12
            // the tail tip at -1.6 lies 19.2 behind the middle, to the left or to the right.
            const auto on = [&, facing = facing](double x, double y) { return LinePoint(at + Point{facing * x, y} * size, corner); };
            painted(together({oval(at, size, size * .46), facet({on(-.8, 0), on(-1.6, -.5), on(-1.35, 0), on(-1.6, .5)})}),
                    down(at.y - size * .5, at.y + size * .5, {0xffe080, 0xff9858, 0xd85888}))(picture);
            painted(disc(on(.55, -.1), size * .1), 0x1c2050)(picture);
        }
}

void litShell(Layer& picture, Scene scene) {
    // The glow and the great pearl share this point. The cushion and the small pearls have fixed
    // places of their own and do not follow it.
    constexpr Point pearlAt{480, 424};
    if (beforeLobby(scene)) return oysterRoom(picture, scene);
    filled(down(0, 640, {0x3ac0e0, 0x1c74c0, 0x10347c}))(picture);
    rays(picture, {300, -80}, 0x5ac8ff, .5, 420, 12);
    reefBehind(picture);
    pearlyValve(picture, {{480, 560}, 452, 446, 15, {0xe888c0, 0xc060b8, 0x8a48c0, 0x5c48c8, 0xb858c0, 0xe888c0}});
    shadeEdges(picture, 0x0c0a3c, .5, {480, 400});
    // Painted before the pearl, so that the light falls on the shell behind it and does not wash
    // out the pearl itself.
    glowSpot(picture, pearlAt, 250, {0xffd8f0, .5});
    Figure bed(picture, {200, 300, 560, 300});
    // The cushion is added before the pearls, which have to lie on top of it. All of them share
    // one figure and are placed together.
    bed.add(matter::silk, blob("250,560 | 280,512 380,486 480,496 580,486 680,512 710,560 | 600,590 480,596 360,590"), down(486, 590, {0x9af4ec, 0x2a9cb4, 0x0c3c74}),
            folds({480, 420}, 2.2, 260, 17, {0x0c3c74, .3}, {0xd0fff8, .18}));
    largePearl(bed, pearlAt, 88);
    for (const auto& [x, y, size] : {std::tuple{364., 500., 20.}, {398., 516., 13.}, {592., 504., 17.}, {568., 520., 11.}}) largePearl(bed, {x, y}, size);
    place(picture, bed.canvas, 5);
    motes(picture, 26, {20, 120}, {940, 520}, {0xb8f0ff}, 5);
    Figure reef(picture, {-60, 340, 1080, 300});
    coral(reef, {34, 566}, 150, 0xff5a7a, 4);
    seaFan(reef, {94, 566}, 96, 0xffa03c, 7);
    anemone(reef, {330, 560}, 26, 0xffd04a);
    anemone(reef, {628, 560}, 26, 0xff8ac8);
    for (const auto& [x, y, size] : {std::tuple{24., 300., 9.}, {46., 262., 6.}, {118., 214., 7.}, {852., 170., 10.}, {936., 250., 8.}, {918., 214., 5.}})
        bubble(reef, {x, y}, size);
    place(picture, reef.canvas, 4);
    if (scene == Scene::lobby) return lowHost(picture, greeter::pearlTurtle, -.35, 0x10103c, {0xffb0e0, .9});
    putHero(picture, greeter::pearlTurtle, {892, 536}, -.46, 0x10103c, {0xffb0e0, 1});
}

}  // namespace art::hall

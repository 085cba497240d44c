/*
 * Paints a town by a river at night, its lit windows doubled in the water. The houses gather on
 * one canvas and the light of their windows on another, and both go into the picture before the
 * water mirrors it, so whatever is to be mirrored has to be painted ahead of reflect. Lanterns and
 * the figure come later and have no mirror image. Scenes before the lobby are handed to
 * lanternTown, and the lobby itself ends early with a large host.
 */
#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/Setting.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/places.h"
#include "media/parts/Eaves.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"

namespace art::hall {

namespace riverside {

constexpr double water = 436;

void house(Figure& p, Layer& glow, double x, double half, double high) {
    const double top = water - high;
    p.add(matter::lacquer(2), plate(x - half, top, 2 * half, high), down(top, water, {0x3c2450, 0x1c1434}));
    // One row of windows for each full 62 units of height: a house 196 high gets 3 rows, one of
    // 130 gets 2, one of 66 gets 1, and one below 62 would get none.
    for (int floor = 0; floor < int(high / 62); ++floor)
        for (int i = -1; i <= 1; ++i) {
            const Area pane{x + i * half * .6 - half * .2, top + 24 + floor * 62., half * .4, 30};
            // Place and floor decide the light without chance, so the town looks the same at each
            // painting: on the lowest floor x 300 gives 100 % 5 = 0, which is lit, and x 412 gives
            // 137 % 5 = 2, which is dark.
            const bool awake = (int(x) / 3 + floor * 2 + i * 5) % 5 < 2;
            p.mark(plate(pane, 2), down(pane.y, pane.y + pane.h, awake ? Tones{0xffe080, 0xff8a20} : Tones{0x2c2a5c, 0x1c1840}));
            p.mark(drawn(together({curve({{pane.middle().x, pane.y}, {pane.middle().x, pane.y + pane.h}}), curve({{pane.x, pane.middle().y}, {pane.x + pane.w,
                    pane.middle().y}}),
                                   plate(pane, 2)}), 0x2a1028, 2.4));
            if (awake) glowSpot(glow, pane.middle(), half * 1.1, {0xff8a20, .5});
        }
    tiledRoof(p, {x, top + 12}, half * 1.24, 44, 0x24284c);
}

}  // namespace riverside

void lanternGlow(Layer& picture, Scene scene) {
    using namespace riverside;
    if (beforeLobby(scene)) return lanternTown(picture, scene);
    filled(down(0, water, {0x070a24, 0x141c54, 0x3c2c78}))(picture);
    stars(picture, 90, 240);
    Layer glow = picture.blank();
    Figure town(picture, {-80, 100, 1120, 400});
    // The tall houses at the edges come last, so that their wide roofs lap over the lower
    // neighbours.
    for (const auto& [x, half, high] : {std::tuple{300., 50., 84.}, {412., 44., 66.}, {560., 48., 72.}, {668., 52., 88.}, {190., 60., 124.}, {776., 62.,
            130.}, {64., 72., 190.}, {902., 74., 196.}})
        house(town, glow, x, half, high);
    town.outline({0x080618, .8}, .8);
    town.canvas.put(picture);
    glow.put(picture, 1, CAIRO_OPERATOR_ADD);
    painted(plate(0, water, 960, 210), down(water, 640, {0x141840, 0x05071c}))(picture);
    reflect(picture, water, .7, 5);
    shadedEdges(picture, 0x04061c, .9);
    Figure lamps(picture, {0, 60, 960, 480});
    for (const auto& [x, y, size, colour] : {std::tuple{56., 424., 44., 0xff5a1cu}, {352., 372., 9., 0xff8a2au}, {606., 366., 9.,
            0xffb040u}}) motif::silkLantern(lamps, {x, y}, size, colour);
    lamps.canvas.put(picture);
    glowSpot(picture, {56, 424}, 150, {0xff8a30, .6});
    if (scene == Scene::lobby) return largeHost(picture, greeter::lanternGirl, -1.3, 0x14081c, {0xffa040, .9}, {888, 562});
    enter(picture, greeter::lanternGirl, {900, 634}, -1.16, 0x14081c, {0xffa040, .9});
    // She holds her light before her breast.
    const Point flame{866, 506};
    Figure lotus(picture, {790, 420, 170, 130});
    // The outermost pair comes first and the middle petal last, so that the inner petals lie over
    // the outer ones.
    for (const double way : {-1.5, 1.5, -1.05, 1.05, -.55, .55, 0.})
        lotus.add(matter::petal, leaf(flame + Point{0, 22}, flame + Point{0, 22} + dial(way, 46), 13), along(flame + Point{0, 22}, flame + Point{0,
                22} + dial(way, 46), {0xfff8c0, 0xffb040, 0xff5a7a}));
    lotus.outline({0x3a0c1c, .8}, 1);
    place(picture, lotus.canvas, 3);
    glowSpot(picture, flame, 60, {0xfff0a0, 1});
    glowSpot(picture, flame - Point{0, 20}, 190, {0xff8a20, .55});
}

}  // namespace art::hall

// The cannons of the guests, and what they throw.
#include "media/multiplayer/games/fishing_castrevel2_multiplayer/Scene.h"
#include "media/parts/Coins.h"
#include "media/parts/Fittings.h"
#include "media/parts/Gems.h"
#include "media/parts/Panels.h"
#include "media/parts/Water.h"
#include "records/multiplayer/Fishing.h"

namespace art::fishing_castrevel2_multiplayer {

// A dragon's mouth of bronze; larger ones have more barrels.
void cannonBarrel(Figure& figure, int size) {
    const double half = 11 + 2.4 * size, length = 78 + 9. * size, middle = 45;
    const auto tube = [&](double y, double radius, double reach) {
        const Line shape{{18, y - radius * 1.12}, {44, y - radius}, {reach - 14, y - radius * .78}, {reach, y - radius * 1.06, corner}, {reach, y + radius * 1.06, corner}, {reach - 14, y + radius * .78}, {44, y + radius}, {18, y + radius * 1.12}};
        figure.add(matter::cast(metal::gold), blob(shape), down(y - radius, y + radius, {0xffffff, 0xffe0b0}));
        for (const double x : {.3, .55}) figure.add(matter::cast(metal::bronze), plate(lerp(18, reach, x), y - radius * 1.06, 7, radius * 2.12, 3));
        figure.add(matter::cast(metal::gold), plate(reach - 7, y - radius * 1.22, 10, radius * 2.44, 4));
        figure.mark(oval({reach + 2, y}, 2.6, radius * .84), 0x180a20);
    };
    if (size == 1) tube(middle, half, length);
    if (size == 2) tube(middle - 12, half * .74, length), tube(middle + 12, half * .74, length);
    if (size >= 3) tube(middle - 19, half * .66, length - 10), tube(middle + 19, half * .66, length - 10), tube(middle, half * .84, length);
    if (size == 4)
        for (const double side : {-1., 1.}) figure.add(matter::silk, blob({{30, middle + side * 20, corner}, {14, middle + side * 40}, {52, middle + side * 42}, {70, middle + side * 30, corner}}), 0xe0304a);
    cabochon(figure, {45, middle}, 12, 12, size == 4 ? 0xf0304a : 0x2cc8e8, metal::gold);
}

// Its wheel, seen from above; the barrel turns on it.
static void carriage(Figure& figure) {
    const Point middle{56, 50};
    figure.add(matter::lacquer(6), disc(middle, 46), around({46, 36}, 60, {0x6ab8ff, 0x1c5cc8, 0x0c2c78}));
    figure.add(matter::cast(metal::gold), ring(middle, 48, 41));
    for (int spoke = 0; spoke < 8; ++spoke) rivet(figure, polar(middle, spoke * pi / 4 + pi / 8, 34), 3.4, metal::gold);
}

static void net(Figure& figure) {
    const auto knot = [](int ring, int spoke) { return polar({64, 64}, spoke * pi / 6 + ring * .08, 58 * std::pow(ring / 5., .8)); };
    for (int spoke = 0; spoke < 12; ++spoke) {
        Line cord{{64, 64}};
        for (int ring = 1; ring <= 5; ++ring) cord.push_back(knot(ring, spoke));
        figure.mark(drawn(curve(cord), 0xfff0b0, 1.8));
        for (int ring = 1; ring <= 5; ++ring) {
            const Point from = knot(ring, spoke), to = knot(ring, spoke + 1);
            figure.mark(drawn(curve({from, between(between(from, to, .5), {64, 64}, .1), to}), 0xffe08a, ring == 5 ? 3 : 1.6));
        }
    }
    for (int spoke = 0; spoke < 12; ++spoke) bead(figure, knot(5, spoke), 3.4, 0xffc83a);
}

void addGuns(Gallery& gallery) {
    using namespace multiplayer::fishing;
    const auto add = [&](std::string_view name, std::function<void(Figure&)> draw) {
        gallery.add(name, [=](cairo_t* c, const Wanted& wanted) {
            Figure figure(c, wanted.size);
            draw(figure);
            figure.outline({0x1a0c20, .9});
            figure.canvas.put(c);
        });
    };
    for (int size = 1; size <= barrels; ++size) add(numbered(barrelPicture.key, size), [size](Figure& figure) { cannonBarrel(figure, size); });
    add(cannonPicture.key, carriage);
    add(netPicture.key, net);
    add(shotPicture.key, [](Figure& figure) {
        figure.mark(strand("26,13 14,13 1,13", 14, 1), along({0, 0}, {28, 0}, {{0, {0x8af0ff, 0}}, {1, {0xc8ffff, .8}}}));
        figure.add(matter::pearl, disc({31, 13}, 10), around({28, 9}, 14, {0xffffff, 0xffe890, 0xf0a020}));
    });
    gallery.add(flashPicture.key, [](cairo_t* c, const Wanted&) {
        painted(disc({36, 36}, 35), fading({36, 36}, 35, 0xffc850))(c);
        painted(star({36, 36}, 8, 30, 10), 0xfff8d8)(c);
    });
    gallery.add(raysPicture.key, [](cairo_t* c, const Wanted& wanted) {
        const Point middle{wanted.size.w / 2, wanted.size.h / 2};
        for (int ray = 0; ray < 14; ++ray)
            painted(leaf(middle, polar(middle, ray * pi / 7, middle.x * (ray % 2 ? .84 : .99)), 15), around(middle, middle.x, {{0, {0xffffe8, 1}}, {.5, {0xffd84a, .75}}, {1, {0xffa01c, 0}}}))(c);
        painted(disc(middle, middle.x * .7), fading(middle, middle.x * .7, {0xfff0a0, .95}))(c);
    });
    for (const auto& [name, corner] : {std::pair{namePicture.key, 16.}, {pricePicture.key, 11.}})
        gallery.add(name, [corner = corner](cairo_t* c, const Wanted& wanted) {
            panel(c, {3, 2, wanted.size.w - 6, wanted.size.h - 7}, corner, {0x7aa8f0, 0x14387c, 0x081a48}, {&metal::gold, 2}, .92);
        });
    gallery.addClip(coinPicture.key, 12, [](cairo_t* c, const Wanted& wanted) { turningCoin(c, wanted.frame, 12, wanted.size); });
}

}  // namespace art::fishing_castrevel2_multiplayer

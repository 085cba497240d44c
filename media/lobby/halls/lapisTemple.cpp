#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/Setting.h"
#include "media/lobby/places/places.h"
#include "media/parts/Ground.h"
#include "media/parts/Scenery.h"

namespace art::hall {

void lapisTemple(Layer& picture, Scene scene) {
    if (beforeLobby(scene)) return obeliskAvenue(picture, scene);
    sky(picture, {{0, 0x3a34b0}, {.26, 0xa050b0}, {.44, 0xff8a5a}, {.555, 0xffe080}, {1, 0x2a1430}}, {{480, 352}, 0xffa040, .7}, {.colour = 0xf0a0a0,
            .amount = .3, .stretch = 6, .lowest = 340, .seed = 8});
    glowSpot(picture, {430, 330}, 260, {0xff9a30, .7});
    painted(disc({430, 330}, 58), around({430, 320}, 62, {0xfffbd0, 0xffd060, 0xff8a30}))(picture);
    for (const auto& [x, half, high] : {std::tuple{250., 150., 130.}, {700., 120., 104.}, {470., 80., 66.}}) {
        painted(facet({{x - half, 358}, {x - half * .1, 358 - high}, {x + half, 358}}), 0xf0a050)(picture);
        painted(facet({{x - half * .1, 358 - high}, {x + half, 358}, {x + half * .1, 358}}), 0xa04a48)(picture);
    }
    painted(plate(0, 357, 960, 290), down(357, 600, {{0, 0xffd080}, {.1, 0xf09a4c}, {1, 0x8a3c34}}))(picture);
    clipped(plate(0, 372, 960, 200), sand({.horizon = 352, .bottom = 600, .light = {0xff9a50, .4}, .shade = {0x14061c, .5}, .size = 1, .seed = 3}))(picture);
    Figure p(picture, {-60, 60, 1080, 580});
    for (const double x : {14., 946.}) {  // columns in the shade, the last sun on one side
        const double sunny = x < 480 ? 1 : -1;
        p.add(matter::stone, plate(x - 27, 100, 54, 480), along({x + sunny * 27, 0}, {x - sunny * 27, 0}, {{0, 0xffe0a0}, {.3, 0xd88a4c}, {1, 0x6a2c3c}}));
    }
    place(picture, p.canvas, 6);
    shadedEdges(picture, 0x300c20, .4);
}

// As over the door of a temple: a sun between wings, on the bar's band of gold.
void wingedSun(cairo_t* c, Size bar) {
    const Point sun{bar.w / 2 + 50, 37};
    Figure p(c, Area{0, 0, bar.w, bar.h});
    constexpr std::uint32_t colours[] = {0xffffff, 0x14b4d8, 0xffffff, 0xe03c24};
    for (const double side : {-1., 1.}) {
        for (int row = 1; row >= 0; --row)
            for (int i = 25; i >= 0; --i) {
                const double t = i / 25., x = side * (20 + t * (row ? 268 : 190)), length = (row ? 25 : 15) * (1 - .45 * t);
                const Point root = sun + Point{x, -9 + 4 * t};
                const Colour colour = colours[(i + row) % 4];
                p.add(colour.b > .95 ? matter::forged(metal::gold, 1.6) : matter::enamel, leaf(root, root + Point{side * 17, length}, 5.6, side * 3), colour);
            }
        p.add(matter::cast(metal::gold), strand({sun + Point{side * 12, -9}, sun + Point{side * 150, -10}, sun + Point{side * 292, -3}}, 9, 3));
    }
    p.add(matter::forged(metal::gold, 3), disc(sun, 22));
    p.add(matter::gem, disc(sun, 16), around(sun - Point{5, 6}, 22, {0xffd0a0, 0xf0381c, 0x8a0c0c}));
    p.outline({0x040a2c, .95}, 1.1);
    place(c, p.canvas, 3);
}

}  // namespace art::hall

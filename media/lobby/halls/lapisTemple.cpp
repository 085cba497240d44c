#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/Setting.h"
#include "media/lobby/places/places.h"
#include "media/parts/Panels.h"
#include "media/parts/Scenery.h"
#include "media/parts/Wings.h"

namespace art::hall {

void lapisTemple(Layer& picture, Scene scene) {
    if (beforeLobby(scene)) return obeliskAvenue(picture, scene);
    sky(picture, {{0, 0x1c1040}, {.3, 0x4a1c50}, {.48, 0xb83c40}, {.555, 0xffa03c}, {1, 0x2a1430}}, {{480, 352}, 0xffa040, .7}, {.colour = 0x7a3058,
            .amount = .3, .stretch = 6, .lowest = 340, .seed = 8});
    for (const auto& [x, half, high] : {std::tuple{250., 150., 130.}, {700., 120., 104.}, {470., 80., 66.}}) {
        painted(facet({{x - half, 358}, {x - half * .1, 358 - high}, {x + half, 358}}), 0x6a2c4c)(picture);
        painted(facet({{x - half * .1, 358 - high}, {x + half, 358}, {x + half * .1, 358}}), 0x3a1838)(picture);
    }
    painted(plate(0, 357, 960, 290), down(357, 600, {{0, 0xd8602c}, {.06, 0x6a2c3c}, {1, 0x1c0c24}}))(picture);
    Figure p(picture, {-60, 60, 1080, 580});
    for (const double x : {14., 232., 728., 946.}) {  // columns in the shade, the last sun on one side
        const double sunny = x < 480 ? 1 : -1;
        p.add(matter::stone, plate(x - 27, 100, 54, 480), along({x + sunny * 27, 0}, {x - sunny * 27, 0}, {{0, 0xff9a4c}, {.16, 0x8a4050}, {1, 0x241030}}));
        for (double y = 190; y < 560; y += 92) p.add(matter::cast(metal::gold), plate(x - 30, y, 60, 8, 3));
    }
    place(picture, p.canvas, 6);
    shadedEdges(picture, 0x100620, .8);
}

// Polished stone with a band of gold, and the sun on its wings in low relief.
void wingedSun(cairo_t* c, Size bar) {
    const Point sun{bar.w / 2 + 50, bar.h * .6};
    Figure p(c, Area{0, 0, bar.w, bar.h});
    for (const double side : {-1., 1.})
        for (int row = 0; row < 3; ++row)
            for (int i = 7 - row; i >= 0; --i) {
                const double reach = (292 - row * 78) * (1 - i * .07);
                p.add(matter::forged(metal::gold, 2), leaf(sun + Point{side * 18, 0}, sun + Point{side * reach, -14. + i * 6 - row * 3}, 6.4, side * 9),
                        mix(0xc8a060, 0x8a6a50, row * .3));
            }
    p.add(matter::forged(metal::gold, 4), disc(sun, 30));
    p.add(matter::gem, disc(sun, 21), around(sun - Point{6, 8}, 28, {0xffc0a0, 0xe0301c, 0x7a0810}));
    p.outline({0x040a2c, .9}, 1);
    p.canvas.put(c, .85);
}

}  // namespace art::hall

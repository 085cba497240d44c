#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/Setting.h"
#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/places.h"
#include "media/parts/Scenery.h"
#include "media/parts/Shades.h"

namespace art::hall {

namespace peacock {

constexpr Point root{480, 566};

// Row behind row, the farthest reaching beyond the picture.
void wheel(Layer& picture) {
    Figure p(picture, {0, 0, 960, 640});
    for (const auto& [reach, count, eye] : {std::tuple{660., 25, 34.}, {520., 23, 33.}, {390., 19, 31.}, {270., 15, 27.}, {170., 11, 21.}})
        for (int i = 0; i < count; ++i) {
            const double t = i / (count - 1.) * 2 - 1, way = t * 1.62, length = reach * (1 + .18 * t * t);
            const Point tip = root + dial(way, length + eye * .6);
            p.mark(leaf(root, tip, eye * 1.15), along(root, tip, {{0, 0x06283c}, {.55, i % 2 ? 0x0c5a5cu : 0x0a4a64u}, {1, i % 2 ? 0x1c9a80u : 0x147a94u}}));
            motif::eyedFeather(p, root, way, length, eye);
        }
    p.canvas.put(picture);
}

// Breast, neck and head stand in the gap between the tiles.
void bird(Layer& picture) {
    Figure p(picture, {370, 200, 220, 440});
    const auto at = [](double x, double y) { return Point{480 + x, y}; };
    for (int i = -2; i <= 2; ++i) {  // its crown
        const Point tip = at(i * 7. - 1, 243 + i * i * 1.5);
        p.add(matter::feather, strand({at(-1, 274), tip}, 1.6, 1.6), 0x2ad0c0);
        p.add(matter::feather, oval(tip, 4, 5.4), 0x3a8aff);
    }
    p.add(matter::feather, blob("480,278 492,290 493,330 503,380 526,440 560,520 580,650 | 380,650 | 400,520 436,440 461,380 470,330 468,290"),
          along(at(-40, 0), at(44, 0), {0x4ae0ff, 0x1c6af0, 0x141c98}), [&](cairo_t* c) {
        for (double y = 300; y < 640; y += 11)
            for (double x = -94 + std::fmod(y, 22) * .5; x < 96; x += 11) drawn(arc(at(x, y), 6, .2, pi - .2), {0x8af8ff, .5}, 1.5)(c);
    });
    p.add(matter::horn, facet({at(9, 280), at(23, 288), at(9, 292)}), 0xf0c878);
    p.add(matter::feather, oval(at(0, 284), 13, 14), lit(at(-3, 280), 15, {0x5ab8ff, 0x1c5ae8, 0x10208c}));
    for (const double y : {278., 291.}) p.mark(drawn(curve({at(-4, y), at(3, y - 1), at(10, y + 1)}), white, 3));
    p.mark(disc(at(3, 284.5), 3.2), 0x0c0c24);
    p.mark(disc(at(2, 283.4), 1.1), white);
    p.outline({0x020a28, .95}, 1.2);
    place(picture, p.canvas, 4);
}

}  // namespace peacock

void peacockWheel(Layer& picture, Scene scene) {
    if (beforeLobby(scene)) return peacockGarden(picture, scene);
    filled(around(peacock::root, 800, {{0, 0x0c6a80}, {.5, 0x0a2c5c}, {1, 0x060c30}}))(picture);
    peacock::wheel(picture);
    filled(around(peacock::root, 640, {{0, {0x041c44, .1}}, {.5, {0x041c44, .78}}, {1, {0x020a28, .84}}}))(picture);  // the tiles are to shine
    shadedEdges(picture, 0x020a24, .5, {480, 380});
    glowSpot(picture, peacock::root, 380, {0x3ad0e0, .5});
    peacock::bird(picture);
    grade(picture, .06, 1.12, 0);
}

}  // namespace art::hall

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
        const Point tip = at(i * 8. - 1, 236 + i * i * 1.6);
        p.add(matter::feather, strand({at(-1, 274), tip}, 1.6, 1.6), 0x2ad0c0);
        p.add(matter::feather, oval(tip, 4, 5.4), 0x3a8aff);
    }
    p.add(matter::feather, blob("480,276 495,290 495,330 500,380 516,440 540,520 546,650 | 414,650 | 420,520 444,440 462,380 467,330 466,290"),
          along(at(-40, 0), at(44, 0), {0x38a8f4, 0x1c58dc, 0x101c80}), [&](cairo_t* c) {
        for (double y = 300; y < 640; y += 11)
            for (double x = -94 + std::fmod(y, 22) * .5; x < 96; x += 11) drawn(arc(at(x, y), 6, .2, pi - .2), {0x8ae0ff, .32}, 1.5)(c);
    });
    p.add(matter::horn, facet({at(14, 277), at(31, 287), at(13, 292)}), 0xf0c878);
    p.add(matter::feather, oval(at(1, 283), 17, 17), lit(at(-4, 278), 19, {0x5ab8ff, 0x1c5ae8, 0x10208c}));
    for (const double y : {275., 291.}) p.mark(drawn(curve({at(-4, y), at(5, y - 1), at(13, y + 1)}), white, 3.4));
    p.mark(disc(at(6, 283), 4.2), 0x0c0c24);
    p.mark(disc(at(4.6, 281.6), 1.5), white);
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

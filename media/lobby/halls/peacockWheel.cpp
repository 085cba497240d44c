#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/Setting.h"
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/places.h"
#include "media/parts/Scenery.h"
#include "media/parts/Wings.h"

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

// His neck rises between the tiles; he looks straight at the player.
void bird(Figure& p) {
    constexpr Hue neck{0x8af0ff, 0x1460e8, 0x100c7a};
    Clay(p).mass(oval({480, 598}, 104, 92), .9).finish(matter::feather, all({filled(lit({470, 560}, 110, neck)), plumage({370, 500}, {590, 660}, 16, 13,
            [](Point at) { return mix(0x3ac0ff, 0x120c8a, smooth(430, 580, at.x + at.y * .2 - 80)); })}));
    p.add(matter::feather, strand({{480, 560}, {481, 440}, {478, 340}, {480, 262}}, 60, 27), along({460, 0}, {500, 0}, {0x8af0ff, 0x1468f0, 0x140c80}),
          plumage({440, 240}, {520, 570}, 9, 8, [](Point at) { return mix(0x5ad8ff, 0x141ca0, smooth(462, 498, at.x)); }));
    const Point head{480, 244};
    for (int i = -2; i <= 2; ++i) {
        p.mark(drawn(curve({head + Point{i * 2., -14}, head + Point{i * 8., -52 + i * i * 2.}}), 0x2ac8e0, 2));
        p.add(matter::gem, disc(head + Point{i * 8.6, -56 + i * i * 2.6}, 5.6), i % 2 ? 0xffd040u : 0x28f0d8u);
    }
    Clay(p).mass(oval(head, 20, 19), .9).finish(matter::feather, filled(lit(head, 22, neck)));
    p.add(matter::cast(metal::gold), facet({head + Point{-11, -14}, head + Point{-13, -27}, head + Point{-5, -20}, head + Point{0, -31}, head + Point{5, -20},
                                            head + Point{13, -27}, head + Point{11, -14}}));
    for (const double side : {-1., 1.}) {
        p.mark(oval(head + Point{side * 9, 0}, 9, 7, side * .3), white);
        merryEye(p, {.at = head + Point{side * 8.6, -1}, .size = 7, .iris = 0xb8580c, .lid = neck.body, .hooded = .2, .lean = side * -.25});
    }
    p.add(matter::horn, blob({{head + Point{-6, 4}, corner}, head + Point{0, 0}, {head + Point{6, 4}, corner}, {head + Point{0, 18}, corner}}),
          lit(head + Point{0, 8}, 12, {0xfff4d0, 0xffb840, 0x9a5a14}));
}

}  // namespace peacock

void peacockWheel(Layer& picture, Scene scene) {
    if (beforeLobby(scene)) return peacockGarden(picture, scene);
    filled(around(peacock::root, 800, {{0, 0x0c6a80}, {.5, 0x0a2c5c}, {1, 0x060c30}}))(picture);
    peacock::wheel(picture);
    dimmed(filled(0xb0bcd8))(picture);
    shadedEdges(picture, 0x020a24, .9, {480, 380});
    glowSpot(picture, peacock::root, 330, {0x1c9ad0, .4});
    Figure p(picture, {340, 140, 280, 500});
    peacock::bird(p);
    p.outline({0x060630, .95}, 1.2);
    shadow(picture, p.canvas, {0x7af0ff, .6}, {0, 0}, 7);
    place(picture, p.canvas, 6);
    grade(picture, .06, 1.12, 0);
}

}  // namespace art::hall

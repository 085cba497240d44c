#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/places.h"
#include "media/parts/Eyes.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/parts/Wings.h"

namespace art {

namespace palace {

constexpr double terrace = 400;

void pavilion(Figure& p, double x, double half, double height) {
    const double top = terrace - height;
    const Paint marble = along({x - half, 0}, {x + half, 0}, {0xfff4e4, 0xd0dcec, 0x88a4cc});
    p.add(matter::cast(metal::gold), strand({{x, top - half * 1.4}, {x, top - half * 2}}, half * .1 + 1.5, 1));
    p.add(matter::porcelain, moved(scaled(blob("-.62,0 | -.84,-.5 -.5,-1.06 0,-1.56 | .5,-1.06 .84,-.5 .62,0 |"), {0, 0}, half, half), {x, top}),
          down(top - half * 1.5, top, {0x8af0e0, 0x1c9ab8}));
    p.add(matter::paper, plate(x - half, top, 2 * half, height), marble);
    p.add(matter::forged(metal::gold, 1.4), plate(x - half - 3, top - 2, 2 * half + 6, 5));
    const int across = std::max(1, int(half / 14));
    for (double y = top + 14; y < terrace - 30; y += 44)
        for (int i = 0; i < across; ++i)
            p.mark(moved(blob("-6,30 | -6,10 | -4,5 0,0 | 4,5 6,10 | 6,30 |"), {x + (i - (across - 1) / 2.) * 24, y}),
                   down(y, y + 30, {0xffe8a0, 0xe89a3a}));
}

void peacock(Figure& p, Point foot) {
    const auto at = [&](double x, double y) { return foot + Point{x, y}; };
    const Point root = at(0, -84);
    for (const auto& [length, count, eye] : {std::tuple{330., 25, 19.}, {268., 22, 17.}, {208., 17, 15.5}, {152., 14, 13.}})
        for (int i = 0; i < count; ++i) motif::eyedFeather(p, root, lerp(-1.72, 1.72, i / (count - 1.)), length, eye);
    p.add(matter::feather, oval(root - Point{0, 22}, 62, 74), white,
          plumage(root - Point{70, 100}, root + Point{70, 60}, 13, 11, [&](Point on) { return mix(0xe8e060, 0x1c9a4a, distance(on, root) / 100); }));
    for (const double side : {-1., 1.}) {
        p.add(matter::horn, strand({at(side * 12, -50), at(side * 15, -24), at(side * 13, 0)}, 7, 4.4), 0xb8a488);
        for (const double toe : {-11., 0., 11.}) p.add(matter::horn, wire({at(side * 13, -1), at(side * 13 + toe, 7)}, 3), 0xb8a488);
    }
    p.add(matter::silk, moved(blob("0,-40 -34,-58 -40,-98 -18,-136 -10,-180 -10,-212 2,-226 18,-220 20,-200 14,-176 22,-136 40,-98 34,-58"), foot),
          down(foot.y - 226, foot.y - 40, {0x1c9af8, 0x0c5ae0, 0x0a2490}));
    for (const double way : {-.7, -.4, -.1, .2}) {
        const Point tip = at(3, -224) + dial(way, 28);
        p.mark(drawn(curve({at(3, -224), tip}), 0xfff0b0, 1.2));
        p.add(matter::gem, oval(tip, 3.6, 5, way), 0x1c8af8);
    }
    p.add(matter::horn, moved(blob("17,-217 | 28,-213 37,-204 | 26,-205 18,-204 |"), foot), 0xf0d8a0);
    p.mark(moved(leaf({0, -214}, {18, -211}, 5.4), foot), white);
    roundEye(p, {.centre = at(9, -213), .radius = 3, .bright = 0x8a5a2c, .dark = 0x2a1408, .lid = 0x0c5ae0});
}

}  // namespace palace

void peacockGarden(Layer& picture, Scene scene) {
    using palace::terrace;
    sky(picture, {{0, 0x05264a}, {.3, 0x0b6fa8}, {.55, 0x7ad8d8}, {.64, 0xffe8b8}, {1, 0xffe8b8}}, {{620, 350}, 0xffe8c0, .4},
        {.colour = 0xa8d8f0, .amount = .25, .stretch = 5, .lowest = 320, .seed = 14});
    stars(picture, 90, 190);
    Figure far(picture, {0, 0, 960, 640});
    for (const auto& [x, half, height] : {std::tuple{640., 14., 200.}, {940., 14., 200.}, {700., 44., 100.}, {880., 44., 100.}, {790., 60., 146.}})
        palace::pavilion(far, x, half, height);
    far.canvas.put(picture);
    painted(plate(0, terrace, 960, 240), down(terrace, 640, {0x2c9a6a, 0x0c6a4c, 0x06403c}))(picture);

    Layer pool = picture;
    painted(plate(0, terrace, 960, 240), down(terrace, 640, {0x7ad8d8, 0x0b6fa8}))(pool);
    motif::mirror(pool, terrace, .7, 5);
    const Shape basin = facet({{730, terrace + 6}, {850, terrace + 6}, {990, 650}, {590, 650}});
    drawn(basin, 0xe0e4e8, 9)(picture);
    clipped(basin, [&](cairo_t* c) { pool.put(c); })(picture);

    Dice dice(9);
    for (double x = 0; x < 640; x += 36) foliage(picture, dice, {x, terrace - 8}, 38, 30, 140, 5, 0x06403c, 0x35b97c, {620, 300});
    for (int depth = 3; depth >= 0; --depth)
        for (const double zoom = std::pow(.62, depth); const double side : {-1., 1.}) {
            const Point foot{790 + side * (66 + 150 * zoom), terrace + 190 * zoom};
            painted(leaf(foot, foot - Point{0, 230 * zoom}, 26 * zoom), 0x05302c)(picture);
            foliage(picture, dice, foot - Point{0, 105 * zoom}, 25 * zoom, 108 * zoom, 600, 5 * zoom + 1, 0x05302c, 0x2ca86c, {620, 300});
        }

    Figure p(picture, {-220, 0, 1220, 680});
    palace::peacock(p, {140, 590});
    for (const auto& [x, y, size] : {std::tuple{900., 606., 30.}, {820., 624., 22.}, {730., 590., 16.}}) {
        p.add(matter::leaf, oval({x, y + size * .4}, size * 1.6, size * .45), 0x35b96c);
        for (const int step : {-2, 2, -1, 1, 0})
            p.add(matter::petal, leaf({x, y + size * .3}, Point{x, y + size * .3} + dial(step * .55, size * 1.3), size * .33),
                  down(y - size, y + size * .3, {0xff8ac0, 0xfff0f8}));
    }
    place(picture, p.canvas, 6);
    motes(picture, 50, {0, 200}, {960, 600}, {0xfff0a8, 0xb0ffe0}, 3.4);
    settle(picture, scene, 0x05264a);
}

}  // namespace art

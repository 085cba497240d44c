#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/places.h"
#include "media/parts/Eyes.h"
#include "media/parts/Ground.h"
#include "media/parts/Masonry.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/parts/Wings.h"

namespace art {

namespace palace {

constexpr double terrace = 400;

Shape arch(Point foot, double half, double height) {
    return moved(scaled(blob("-1,0 | -1,-.6 | -.7,-.84 0,-1 | .7,-.84 1,-.6 | 1,0 |"), {0, 0}, half, height), foot);
}

// Marble under a ribbed dome: niches with lamplight behind them, and bands of gold.
void pavilion(Figure& p, double x, double half, double height) {
    const double top = terrace - height;
    const Area wall{x - half, top, 2 * half, height};
    p.add(matter::cast(metal::gold), strand({{x, top - half * 1.4}, {x, top - half * 2}}, half * .1 + 1.5, 1));
    for (const double bead : {1.56, 1.7}) p.add(matter::cast(metal::gold), disc({x, top - half * bead}, half * .07 + 1));
    p.add(matter::porcelain, moved(scaled(blob("-.62,0 | -.84,-.5 -.5,-1.06 0,-1.56 | .5,-1.06 .84,-.5 .62,0 |"), {0, 0}, half, half), {x, top}),
          down(top - half * 1.5, top, {0x9af4e4, 0x2cb0c4, 0x0c6a94}), [&](cairo_t* c) {
              for (int rib = -3; rib <= 3; ++rib)
                  drawn(curve({{x, top - half * 1.54}, {x + rib * half * .27, top - half * .5}, {x + rib * half * .2, top}}),
                        {0x06486a, .5}, half * .02 + .5)(c);
          });
    p.add(matter::paper, plate(wall), along({x - half, 0}, {x + half, 0}, {0xfff0dc, 0xe4dce8, 0x8498c8}), plaster(wall, half * .3 + 3, int(x)));
    const int across = std::max(1, int(half / 13));
    const double pitch = 2 * half / across, wide = std::min(pitch * .36, 9.);
    for (double foot = terrace - 8; foot - 40 > top; foot -= 46)
        for (int i = 0; i < across; ++i) {
            const Point at{x - half + (i + .5) * pitch, foot};
            p.add(matter::lacquer(1.4), arch(at, wide + 2.6, 37), 0xf4ecf4);
            p.mark(painted(arch(at, wide, 33), down(foot - 33, foot, {0x5a2c4a, 0xe88a3a, 0xffe08a}), [&](cairo_t* c) {
                painted(arch(at + Point{-wide * .5, 0}, wide, 33), {0xfff0b0, .35})(c);
                drawn(curve({at, at - Point{0, 33}}), {0x5a2c3a, .7}, .9)(c);
            }));
        }
    for (double band = top; band < terrace; band += 46) p.add(matter::lacquer(1.2), plate(x - half - 2, band + 3, 2 * half + 4, 4), 0xf8f0f4);
    p.add(matter::forged(metal::gold, 1.4), plate(x - half - 3, top - 2, 2 * half + 6, 5));
}

// In full fan, its head turned to the right; the eyes of its feathers grow towards the rim.
void peacock(Figure& p, Point foot, double spread) {
    const auto at = [&](double x, double y) { return foot + Point{x, y}; };
    const Point root = at(0, -84);
    for (const auto& [length, count, eye] : {std::tuple{352., 11, 25.}, {304., 12, 21.}, {256., 11, 18.}, {210., 10, 15.}, {168., 9, 12.5}, {130., 8, 10.}}) {
        const double step = 2 * spread / (11 * (length > 300 ? 1 : .9));
        const int feathers = std::max(2, int(count * spread / .66));
        for (int i = 0; i < feathers; ++i) motif::eyedFeather(p, root, (i - (feathers - 1) / 2.) * step * 11 / count * (spread > 1 ? .62 : 1), length, eye);
    }
    for (const double side : {-1., 1.}) {
        for (int i = 0; i < 6; ++i)
            feather(p, {at(side * 30, -150 + i * 6), at(side * (78 - i * 6), -46 + i * 5), 11, i % 2 ? 0x6a3c20u : 0xa86a34u, i % 2 ? 0xe8b878u : 0xfff0d0u,
                        side * 4});
        p.add(matter::horn, strand({at(side * 15, -50), at(side * 18, -24), at(side * 16, 0)}, 8, 5), 0xd8a860);
        for (const double toe : {-13., 0., 13.}) p.add(matter::horn, wire({at(side * 16, -1), at(side * 16 + toe, 8)}, 3.6), 0xd8a860);
    }
    p.add(matter::silk, moved(blob("0,-34 -42,-50 -56,-96 -40,-142 -20,-178 -16,-216 -6,-242 16,-250 34,-240 36,-222 26,-202 22,-178 40,-142 56,-96 42,-50"),
                              foot),
          down(foot.y - 250, foot.y - 34, {{0, 0x2ab0ff}, {.4, 0x1470f0}, {.75, 0x1238c0}, {1, 0x0c7a7a}}),
          plumage(at(-60, -250), at(60, -30), 15, 12, [&](Point on) { return mix(0x3ad0ff, 0x1236b8, smooth(foot.y - 250, foot.y - 60, on.y)); }));
    for (const double way : {-.8, -.45, -.1, .25, .6}) {
        const Point tip = at(10, -246) + dial(way, 40);
        p.mark(drawn(curve({at(10, -246), tip}), 0xfff0b0, 1.8));
        p.add(matter::gem, oval(tip, 5.4, 8, way), 0x2ad8ff);
    }
    p.mark(moved(blob("4,-238 | 18,-246 33,-234 | 18,-236"), foot), white);
    p.mark(moved(blob("5,-220 | 18,-216 32,-224 | 18,-228"), foot), white);
    p.add(matter::horn, moved(blob("33,-236 | 48,-230 60,-216 | 46,-220 33,-222 |"), foot), 0xffd89a);
    roundEye(p, {.centre = at(19, -230), .radius = 6, .bright = 0xb86a2c, .dark = 0x3a1808, .lid = 0x0c5ae0});
    for (const Point bead : placesAlong({at(-34, -146), at(-16, -124), at(0, -118), at(16, -124), at(34, -146)}, 9))
        p.add(matter::cast(metal::gold), disc(bead, 4));
    p.add(matter::gem, moved(oval({0, -106}, 7, 10), foot), 0xff3a6a);
}

}  // namespace palace

void peacockGarden(Layer& picture, Scene scene) {
    using palace::terrace;
    sky(picture, {{0, 0x1450b8}, {.26, 0x2a9ae8}, {.46, 0x8ae8e8}, {.6, 0xfff0c0}, {1, 0xffe8b8}}, {{620, 350}, 0xffe8c0, .4},
        {.colour = 0xa8d8f0, .amount = .25, .stretch = 5, .lowest = 320, .seed = 14});
    Figure far(picture, {0, 0, 960, 640});
    for (const auto& [x, half, height] : {std::tuple{640., 14., 200.}, {940., 14., 200.}, {700., 44., 100.}, {880., 44., 100.}, {790., 60., 146.}})
        palace::pavilion(far, x, half, height);
    shadow(picture, far.canvas, {0xffe0b0, .35}, {0, 0}, 14);
    far.canvas.put(picture);
    mist(picture, 330, 420, 0xb0f0e0, .5);
    painted(plate(0, terrace, 960, 240), down(terrace, 640, {0x7ae07a, 0x2cb45a, 0x0c7a50}),
            turf({.horizon = terrace, .bottom = 640, .light = 0xc0ff9a, .shade = 0x0a5a38}))(picture);

    Layer pool = picture;
    painted(plate(0, terrace, 960, 240), down(terrace, 640, {0x7ad8d8, 0x0b6fa8}))(pool);
    reflect(pool, terrace, .7, 5);
    const Shape basin = facet({{730, terrace + 6}, {850, terrace + 6}, {990, 650}, {590, 650}});
    drawn(basin, 0xe0e4e8, 9)(picture);
    clipped(basin, [&](cairo_t* c) { pool.put(c); })(picture);

    Dice dice(9);
    for (double x = 0; x < 640; x += 36) foliage(picture, dice, {x, terrace - 8}, 38, 30, 140, 5, 0x06403c, 0x35b97c, {620, 300});
    for (int depth = 3; depth >= 0; --depth)
        for (const double zoom = std::pow(.62, depth); const double side : {-1., 1.}) {
            const Point foot{790 + side * (66 + 150 * zoom), terrace + 190 * zoom};
            contactShade(foot, 60 * zoom, 12 * zoom, {0x0a4a2c, .7})(picture);
            painted(leaf(foot, foot - Point{0, 230 * zoom}, 24 * zoom), 0x05302c)(picture);
            for (int tier = 0; tier < 9; ++tier)  // thickest in its lower third, drawn out to a tip
                foliage(picture, dice, foot - Point{0, (12 + tier * 25) * zoom}, (6 + 21 * std::sin(pi * std::pow((9 - tier) / 9.4, 2))) * zoom, 22 * zoom, 110,
                        2.4 * zoom + .8, 0x05302c, 0x2ca86c, {620, 300});
        }

    Figure p(picture, {-220, 0, 1220, 680});
    // Beside the form it has room for half a fan, below the board that waits for a small one, and among tiles for none.
    const bool waits = scene == Scene::loading;
    if (scene != Scene::lobby)
        p.stamp(placed([waits](cairo_t* c) {
            Figure bird(c, {-440, -480, 880, 520});
            palace::peacock(bird, {0, 0}, waits ? 1.5 : .6);
            place(c, bird.canvas, 6);
        }, waits ? Point{150, 622} : Point{124, 596}, waits ? .5 : .76));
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

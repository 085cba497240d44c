/*
 * Paints an avenue of obelisks that leads to a low sun, working from the sky to the foreground.
 * The sun's position and the horizon are shared constants, from which the pyramids, paving,
 * shadows and rays take their places. Obelisks and the big lotus columns are gathered in figures
 * of their own and laid on the picture when complete. Birds, treasure and the two heroes follow
 * after the finishing step, and the scene decides where the heroes stand and how big they are.
 */
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/heroes/critters.h"
#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/Treasure.h"
#include "media/lobby/places/places.h"
#include "media/parts/Ground.h"
#include "media/parts/Scenery.h"

namespace art {

namespace avenue {

constexpr Point sun{480, 318};
constexpr double horizon = 380;

void pyramid(cairo_t* c, Point foot, double height) {
    const Point tip = foot - Point{0, height};
    // The lit face is the one towards the middle, where the sun stands: for a foot at x 170 and a
    // height of 130, it runs from 52 to 156 right of the foot.
    const double sunny = foot.x < 480 ? 1 : -1;
    painted(facet({foot - Point{height * 1.2, 0}, tip, foot + Point{height * 1.2, 0}}), 0xc8845c)(c);
    painted(facet({foot + Point{sunny * height * .4, 0}, tip, foot + Point{sunny * height * 1.2, 0}}), 0xffcc8a)(c);
}

void paving(cairo_t* c) {
    const Shape road = facet({{462, horizon}, {498, horizon}, {790, 640}, {170, 640}});
    painted(road, down(horizon, 640, {0xfff0c0, 0xe6bd72, 0xb87c40}), [](cairo_t* c) {
        for (double x = -3; x <= 3; ++x) drawn(curve({{480 + x * 5, horizon}, {480 + x * 90, 640}}), {0x6a3810, .3}, 1.2)(c);
        // Each joint lies at .78 of the last one's distance from the horizon and gets thinner with
        // it, from 1.9 down, which makes the paving recede.
        for (double near = 250; near > 3; near *= .78) drawn(curve({{0, horizon + near}, {960, horizon + near}}), {0x6a3810, .3}, near / 130)(c);
    })(c);
    for (const double side : {-1., 1.})
        painted(facet({{480 + side * 17, horizon}, {480 + side * 296, 640}, {480 + side * 322, 640}}), {0x18a7ae, .85})(c);
}

void lotusColumn(Figure& p, double x) {
    // The flutes start at y 190, just below the lowest band, which ends at 182.
    p.add(matter::stone, plate(x - 36, 110, 72, 540), along({x - 36, 0}, {x + 36, 0}, {0xf0c888, 0xc88a48, 0x8a4c20}), [x](cairo_t* c) {
        for (double off = -24; off <= 24; off += 12) drawn(curve({{x + off, 190}, {x + off, 640}}), {0x57300f, .35}, 2)(c);
    });
    for (int band = 0; band < 5; ++band)
        p.add(matter::lacquer(3), plate(x - 40, 128 + band * 11, 80, 10, 4), band % 2 ? 0xf0c050 : band == 2 ? 0xd8442c : 0x18a7ae);
    // Outer petals come first, so that each inner pair overlaps them and the middle one lies on
    // top. The enamel leaf is shorter and narrower than the gold one beneath, which leaves a gold
    // rim.
    for (const int step : {-3, 3, -2, 2, -1, 1, 0}) {
        const Point root{x + step * 8, 132}, tip{x + step * 27, 16 + std::abs(step) * 3.};
        p.add(matter::forged(metal::gold, 2), leaf(root, tip, 19, step * -2));
        p.add(matter::enamel, leaf(between(root, tip, .08), between(root, tip, .92), 14, step * -2),
              down(16, 130, step % 2 ? Tones{0xfff0c8, 0xe08a3c} : Tones{0x6af0e8, 0x0c7a8a}));
    }
    p.add(matter::stone, plate(x - 90, -10, 180, 30), 0xc88a48);
}

}  // namespace avenue

void obeliskAvenue(Layer& picture, Scene scene) {
    using avenue::horizon, avenue::sun;
    sky(picture, {{0, 0x0c6a84}, {.2, 0x4aa8ac}, {.4, 0xf8c08a}, {.58, 0xffd890}, {1, 0xffd890}}, {sun, 0xffe0a0, .6},
        {.colour = 0xffc8a0, .amount = .3, .stretch = 7, .lowest = 300, .seed = 3});
    stars(picture, 40, 90);
    painted(disc(sun, 50), around(sun, 50, {{0, 0xffffff}, {.88, 0xfff0c0}, {1, {0xffe0a0, 0}}}))(picture);
    avenue::pyramid(picture, {170, horizon}, 130);
    avenue::pyramid(picture, {800, horizon}, 104);
    ridge(picture, {.y = horizon - 2, .height = 20, .width = 200, .crest = 0xf0b878, .foot = 0xe6bd72, .roughness = .05, .seed = 4});
    painted(plate(0, horizon + 8, 960, 270), down(horizon, 640, {0xf0c884, 0xd89850, 0xa86028}),
            sand({.horizon = horizon, .bottom = 640, .light = 0xfff0b8, .shade = 0x6a2c0c}))(picture);
    avenue::paving(picture);

    Figure p(picture, {0, 0, 960, 640});
    // From far to near, so that nearer obelisks cover those behind. The zoom falls by .68 a step:
    // the nearest pair stands 335 from the middle, the farthest about 33.
    for (int depth = 6; depth >= 0; --depth)
        for (const double zoom = std::pow(.68, depth); const double side : {-1., 1.}) {
            // Shadows point away from a spot just above the horizon under the sun. They go
            // straight to the picture, while the obelisks wait in the figure, so no shadow falls
            // across an obelisk.
            const Point foot{480 + side * 335 * zoom, horizon + 200 * zoom}, away = (foot - Point{480, horizon - 20}) * .9;
            painted(facet({foot - Point{44 * zoom, -8 * zoom}, foot + Point{50 * zoom, 0}, foot + away}), {0x57300f, .35})(picture);
            motif::obelisk(p, foot, 520 * zoom, 66 * zoom, depth * .11);
        }
    p.canvas.put(picture);
    rays(picture, sun, 0xfff0c0, .3, 560);
    // The area reaches past the picture's sides because the columns' top slabs do: the left one
    // starts at x -80, the right one ends at 1040.
    Figure front(picture, {-100, -20, 1160, 680});
    for (const double x : {10., 950.}) avenue::lotusColumn(front, x);
    place(picture, front.canvas, 6);
    motes(picture, 50, {0, 200}, {960, 600}, {0xfff0c8, 0xffffff}, 3);
    finishPlace(picture, scene, 0x57300f);
    Figure birds(picture, {0, 0, 960, 320});
    for (const auto& [x, y, span, lean] : {std::tuple{222., 62., 58., .1}, {278., 34., 38., 0.}, {736., 58., -62., -.1}, {688., 30., -40., 0.}})
        greeter::gull(birds, {x, y}, span, lean);
    birds.outline({0x4a3020, .7}, .9);
    place(picture, birds.canvas, 3);
    for (const double x : {262., 702.}) treasure(picture, {{x, 584}, 150, 60, int(x)});
    const bool loading = scene == Scene::loading;  // during loading, cat and queen stand below the loading board
    putHero(picture, greeter::palaceCat, {loading ? 138. : 100., 632}, loading ? .56 : .93, 0x0c0818, {0xffe0a0, .6});
    // The shade lies 10 to the right of the queen's own x in both layouts, so move the two
    // together. It must come before her, or it would darken her feet.
    contactShade({loading ? 832. : 862., 636}, loading ? 44 : 70, 9, {0x3a1808, .6})(picture);
    putHero(picture, greeter::nileQueen, {loading ? 822. : 852., 634}, loading ? .62 : 1.02, 0x1c0c08, {0xffe0a0, .6});
}

}  // namespace art

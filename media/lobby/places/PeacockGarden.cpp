/*
 * Paints a sunny garden with distant pavilions, a long pool between cypresses, flower beds and a
 * peacock. Everything is built around the terrace line: the buildings stand on it, the lawn and
 * the pool start at it, and the reflection is taken about it. The pool is made from the picture as
 * it is after the lawn, so the sky, pavilions and bushes have to be drawn before it. Cypresses,
 * fountain and flowers come later and have no mirror image. The peacock is put on last, after
 * finishPlace.
 */
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/heroes/critters.h"
#include "media/lobby/places/places.h"
#include "media/parts/Ground.h"
#include "media/parts/Masonry.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"

namespace art {

namespace palace {

// The height where the buildings meet the ground. The lawn, the pool and the cypresses are all
// placed from it.
constexpr double terrace = 400;

// The shape is drawn at unit size with its base at 0 and its tip at -1, then stretched and moved.
// So `half` is half its width, and foot the middle of its base.
Shape arch(Point foot, double half, double height) {
    return moved(scaled(blob("-1,0 | -1,-.6 | -.7,-.84 0,-1 | .7,-.84 1,-.6 | 1,0 |"), {0, 0}, half, height), foot);
}

// A pavilion of marble under a ribbed dome, with lamplight in its niches, and bands of gold.
void pavilion(Figure& p, double x, double half, double height) {
    const double top = terrace - height;
    const Area wall{x - half, top, 2 * half, height};
    // The spire starts below the dome's tip, at 1.4 of the half width against 1.56. The dome is
    // added later and hides its root.
    p.add(matter::cast(metal::gold), strand({{x, top - half * 1.4}, {x, top - half * 2}}, half * .1 + 1.5, 1));
    for (const double bead : {1.56, 1.7}) p.add(matter::cast(metal::gold), disc({x, top - half * bead}, half * .07 + 1));
    p.add(matter::porcelain, moved(scaled(blob("-.62,0 | -.84,-.5 -.5,-1.06 0,-1.56 | .5,-1.06 .84,-.5 .62,0 |"), {0, 0}, half, half), {x, top}),
          down(top - half * 1.5, top, {0x9af4e4, 0x2cb0c4, 0x0c6a94}), [&](cairo_t* c) {
              // The seven ribs meet near the tip and bulge with the dome: the outer ones reach .81
              // of the half width where the outline reaches .84.
              for (int rib = -3; rib <= 3; ++rib)
                  drawn(curve({{x, top - half * 1.54}, {x + rib * half * .27, top - half * .5}, {x + rib * half * .2, top}}),
                        {0x06486a, .5}, half * .02 + .5)(c);
          });
    p.add(matter::paper, plate(wall), along({x - half, 0}, {x + half, 0}, {0xfff0dc, 0xe4dce8, 0x8498c8}), plaster(wall, half * .3 + 3, int(x)));
    // A wide pavilion has one large gate below a row of lamplit windows, in a frame of inlaid stone; a slender tower
    // has only windows.
    const double storey = std::min(46., height * .32), bay = half > 20 ? half * .56 : 0;
    // Makes an opening in two layers: a pale arch, larger by 2.4 at each side and 3.6 at the top,
    // and the lit arch on it. What is left of the larger one is the frame.
    const auto opening = [&](Point foot, double wide, double high, const Tones& light) {
        p.add(matter::lacquer(1.4), arch(foot, wide + 2.4, high + 3.6), 0xfff4ec);
        p.mark(painted(arch(foot, wide, high), down(foot.y - high, foot.y, light), [&](cairo_t* c) {
            painted(arch(foot + Point{wide * .5, 0}, wide, high * .96), {0x3c1440, .4})(c);  // the wall's thickness
            for (double x = -wide; x < wide; x += 4) drawn(curve({foot + Point{x, 0}, foot + Point{x, -high * .24}}), {0x6a3c5a, .8}, 1)(c);
            painted(plate(foot.x - wide, foot.y - high * .26, 2 * wide, 1.6), 0xfff0e0)(c);
        }));
    };
    // A half width of 60 gives five windows and 44 gives four. The lower limit of 1 keeps a very
    // slender tower from having none, and from a division by zero in the loop below.
    const int windows = std::max(1, int(half / 11));
    for (int i = 0; i < windows; ++i)
        opening({x - half + (i + .5) * 2 * half / windows, top + storey}, std::min(half / windows * .56, 7.), storey * .66, {0x7a3c58, 0xf0a048, 0xffe8a0});
    if (bay > 0) {
        // The gate takes the height left under the windows: 146 - 46 - 14 is 86. Its frame begins
        // 7 below the storey, where the pale ledge added later covers its upper edge.
        const double tall = height - storey - 14;
        p.add(matter::lacquer(2), plate(x - bay - 5, terrace - tall - 7, 2 * bay + 10, tall + 8, 2), along({x - bay, 0}, {x + bay, 0}, {0xfffaf0, 0xd8d0e4}),
              [&](cairo_t* c) {
                  for (double y = terrace - tall; y < terrace; y += 9)
                      for (const double side : {-1., 1.}) painted(star({x + side * (bay + 1), y}, 4, 3.6, 1.5), 0x2c9cb4)(c);
              });
        opening({x, terrace}, bay * .78, tall, {0x3c2050, 0xb8583c, 0xffc868});
        for (const double side : {-1., 1.})
            if (half > 30) opening({x + side * half * .83, terrace - 4}, half * .1, tall * .56, {0x5a2c4a, 0xe88a3a, 0xffe08a});
    } else {
        // For a tower of 200, top is also 200 and the windows stand at 298 and about 358. The next
        // would be at 418, below the terrace, so the loop ends.
        for (double foot = top + 2 * storey + 6; foot < terrace; foot += storey * 1.3) opening({x, foot}, half * .3, storey * .5,
                {0x5a2c4a, 0xe88a3a, 0xffe08a});
    }
    p.add(matter::lacquer(1.2), plate(x - half - 2, top + storey + 4, 2 * half + 4, 5), 0xfff4ec);
    p.add(matter::forged(metal::gold, 1.4), plate(x - half - 3, top - 2, 2 * half + 6, 5));
    // The merlons come last, so they stand in front of the dome's foot.
    if (bay > 0)  // merlons on the wall
        for (double at = x - half; at < x + half - 3; at += 9) p.add(matter::porcelain, arch({at + 4.5, top - 2}, 3.4, 8), 0xfff8f0);
}

// A fountain in the middle of the pool.
void fountain(Layer& picture, Point bowl) {
    // Only the bowl is drawn on the figure, so the outline goes around it alone. The jets are
    // painted straight onto the picture, over the bowl.
    Figure p(picture, Area{bowl.x, bowl.y - 40, 0, 0}.grown(110));
    p.add(matter::cast(metal::gold), moved(blob("-34,-12 | 0,-7 34,-12 | 22,4 7,8 6,30 | 12,40 26,46 | 0,52 -26,46 | -12,40 -6,30 | -7,8 -22,4 |"), bowl));
    p.outline({0x0c2a4a, .8}, 1);
    place(picture, p.canvas, 3);
    for (int i = -4; i <= 4; ++i) {
        // The jets get lower towards the sides: the middle one has a `high` of 96, the outermost
        // 64. With far at 0, the middle one rises and falls in a straight line.
        const double far = i * 14., high = 96 - std::abs(i) * 8.;
        const Line jet{bowl - Point{0, 14}, bowl + Point{far * .4, -14 - high * .8}, bowl + Point{far * .8, -14 - high * .78},
                       bowl + Point{far * 1.25, 8. + std::abs(i)}};
        // A wide faint stroke below a thin bright one makes the water look soft at its edges.
        drawn(curve(jet), {0xffffff, .3}, 7)(picture);
        drawn(curve(jet), {0xe8fcff, .9}, 2.2)(picture);
        for (const Point drop : placesAlong(jet, 17)) glowSpot(picture, drop, 6, {0xffffff, .5});
    }
    // The rings are flattened to a fifth about a point 46 below the bowl, which puts their middle
    // about 37 below it. They fade as they widen, from about .53 to .13.
    for (const double wide : {30., 52., 74.}) drawn(scaled(disc(bowl, wide), bowl + Point{0, 46}, 1, .2), {0xffffff, .8 - wide / 110}, 1.8)(picture);
}

}  // namespace palace

void peacockGarden(Layer& picture, Scene scene) {
    using palace::terrace;
    sky(picture, {{0, 0x1450b8}, {.26, 0x2a9ae8}, {.46, 0x8ae8e8}, {.6, 0xfff0c0}, {1, 0xffe8b8}}, {{620, 350}, 0xffe8c0, .4},
        {.colour = 0xa8d8f0, .amount = .25, .stretch = 5, .lowest = 320, .seed = 14});
    rays(picture, {620, 350}, 0xfff4d0, .34, 620);
    Figure far(picture, {0, 0, 960, 640});
    // The slender towers come first and the largest pavilion last, so it stands in front.
    for (const auto& [x, half, height] : {std::tuple{640., 14., 200.}, {940., 14., 200.}, {700., 44., 100.}, {880., 44., 100.}, {790., 60., 146.}})
        palace::pavilion(far, x, half, height);
    // Pale and without an offset, this shadow acts as a glow behind the buildings.
    shadow(picture, far.canvas, {0xffe0b0, .35}, {0, 0}, 14);
    far.canvas.put(picture);
    mist(picture, 330, 420, 0xb0f0e0, .5);
    // The bushes have their own random sequence, so changing them leaves the cypresses and the
    // loose flowers as they are.
    SeededRandom bushes(5);  // a park that looks blue in the distance, with flowering bushes in its nearest row
    for (int row = 0; row < 3; ++row)
        for (double x = -20; x < 650; x += bushes.between(34, 62) - row * 8) {
            // Haze falls from .55 in the farthest row to .03 in the nearest, so the colours get
            // stronger towards the viewer.
            const double size = bushes.between(26, 46) - row * 9, haze = .55 - row * .26;
            const Colour bloom = row < 2 ? 0x7ad870 : std::initializer_list<Colour>{0x7ad870, 0xf890c0, 0xfff0a8}.begin()[int(x) % 3];
            foliage(picture, bushes, {x, terrace - size * .55}, size * 1.1, size, 420, size * .07 + 1, mix(0x0c4c4c, 0x8ad8e0, haze),
                    mix(bloom, 0xb8f0e0, haze),
                    {620, 260});
        }
    // The lawn covers the lower parts of the bushes, which hang below the terrace line.
    painted(plate(0, terrace, 960, 240), down(terrace, 640, {0x7ae07a, 0x2cb45a, 0x0c7a50}),
            turf({.horizon = terrace, .bottom = 640, .light = 0xc0ff9a, .shade = 0x0a5a38}))(picture);

    // This layer starts from the scene painted so far. Water is laid over its lower part and the
    // reflection added there, and only what lies inside the basin returns to the picture.
    Layer pool = picture;
    painted(plate(0, terrace, 960, 240), down(terrace, 640, {0x7ad8d8, 0x0b6fa8}))(pool);
    reflect(pool, terrace, .7, 5);
    const Shape basin = facet({{730, terrace + 6}, {850, terrace + 6}, {990, 650}, {590, 650}});
    // The pool's rim.
    for (const auto& [wide, stone] : {std::pair{25., 0x5a7a84u}, {19., 0xb0a89cu}, {13., 0xfff4e0u}}) drawn(basin, stone, wide)(picture);
    // The pool covers the inner half of the three strokes. Outside it, 6.5 of the palest stone and
    // 3 of each of the others remain, so the rim has to be painted first.
    clipped(basin, [&](cairo_t* c) { pool.put(c); })(picture);

    SeededRandom random(9);
    // The pairs go from the farthest to the nearest, each .62 times the size of the one in front.
    // zoom also sets the distance from the pool's middle line, so the rows spread along the pool's
    // sides: at zoom 1 the feet are 216 from it, at .24 about 102.
    for (int depth = 3; depth >= 0; --depth)
        for (const double zoom = std::pow(.62, depth); const double side : {-1., 1.}) {
            const Point foot{790 + side * (66 + 150 * zoom), terrace + 190 * zoom};
            contactShade(foot, 60 * zoom, 12 * zoom, {0x0a4a2c, .7})(picture);
            painted(plate(foot.x - 5 * zoom, foot.y - 24 * zoom, 10 * zoom, 26 * zoom), 0x6a4024)(picture);
            // The dark triangle fills the tree's core, so gaps between the leaves don't show the
            // lawn. The foliage over it narrows from 30 at the lowest tier to 4.4 at the highest.
            painted(facet({foot - Point{26 * zoom, 20 * zoom}, foot - Point{0, 186 * zoom}, foot - Point{-26 * zoom, 20 * zoom}}), 0x05302c)(picture);
            // A cypress. It is broad at its foot, and high enough for its tip to be visible above any board.
            for (int tier = 0; tier < 9; ++tier)
                foliage(picture, random, foot - Point{0, (30 + tier * 17) * zoom}, (30 - tier * 3.2) * zoom, 15 * zoom, 110, 2.4 * zoom + .8, 0x05302c, 0x2ca86c,
                        {620, 300});
        }

    // The line runs just outside the pool's left rim, and the clumps grow as they come nearer.
    for (double t = .06; t < 1; t += .1)  // green grows over the pool's rim
        foliage(picture, random, between({722, terrace + 12}, {574, 640}, t), 8 + 15 * t, 5 + 8 * t, 40, 2.4 + 3 * t, 0x06503c, 0x6ae07a, {620, 300});
    palace::fountain(picture, {792, 500});
    Figure p(picture, {-220, 0, 1220, 680});
    for (const auto& [x, y, size] : {std::tuple{900., 606., 30.}, {820., 624., 22.}, {730., 590., 16.}}) {
        p.add(matter::leaf, oval({x, y + size * .4}, size * 1.6, size * .45), 0x35b96c);
        // The outer petals come first and the upright one last, so it lies in front.
        for (const int step : {-2, 2, -1, 1, 0})
            p.add(matter::petal, leaf({x, y + size * .3}, Point{x, y + size * .3} + dial(step * .55, size * 1.3), size * .33),
                  down(y - size, y + size * .3, {0xff8ac0, 0xfff0f8}));
    }
    // Flower beds in the lawn.
    for (const auto& [middle, half] : {std::pair<Point, double>{{236, 494}, 66}, {{130, 556}, 124}}) {
        const double deep = half * .24;
        p.add(matter::leaf, oval(middle + Point{0, 5}, half * 1.06, deep * 1.1), 0x0c6a3c);
        for (int row = -4; row <= 4; ++row) {
            // Each row is as wide as an ellipse at its height. Dividing by 4.4 keeps y within .91,
            // so the first and last rows still have about .42 of the half width; with 4 they would
            // shrink to nothing.
            const double y = row / 4.4, wide = half * std::sqrt(1 - y * y);
            for (double x = -wide; x <= wide; x += half * .13)
                blossom(p, middle + Point{x + row % 2 * half * .06, y * deep - 4}, half * .085,
                        std::initializer_list<Colour>{0xff6ab0, 0xffffff, 0xffc82a}.begin()[std::abs(row) % 3], 5, x);
        }
    }
    // The loose flowers keep to x 560 and less, left of the pool, whose nearest corner is at 590.
    for (int i = 0; i < 34; ++i)
        blossom(p, {random.between(0, 560), random.between(560, 636)}, random.between(6, 11),
                std::initializer_list<Colour>{0xffffff, 0xff6ab0, 0xffc82a}.begin()[i % 3], 5, i);
    for (const auto& [x, y, size, colour] : {std::tuple{228., 226., 17., 0xffb02au}, {730., 560., 15., 0xff6ab0u}, {60., 214., 13., 0x6ae8ffu}})
        greeter::butterfly(p, {x, y}, size, colour);
    place(picture, p.canvas, 6);
    motes(picture, 50, {0, 200}, {960, 600}, {0xfff0a8, 0xb0ffe0}, 3.4);
    finishPlace(picture, scene, 0x05264a);
    const bool loading = scene == Scene::loading;  // during loading, the peacock stands below the loading board
    // The peacock is drawn after finishPlace, like the heroes of the other places.
    putHero(picture, greeter::stridingPeacock, loading ? Point{400, 630} : Point{138, 618}, loading ? .62 : -1, 0x04143c, {0xb0ffe0, .5});
}

}  // namespace art

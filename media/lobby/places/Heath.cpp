/*
 * Paints a heath in bloom under a rainbow, working from the sky forward to the animals in front.
 * lilacHeath sets the order: far ridges, the rows of heatherHills, then lake, path and wall on top
 * of them, mist, and last the tall thistles and the creatures. One random source runs through
 * lake, path, wall and thistledown, so a change in how many numbers one of them draws alters the
 * ones after it. heatherHills and castleKeep are declared in Heath.h for other callers as well.
 */
#include "media/lobby/heroes/Cast.h"
#include "media/parts/Shades.h"
#include "media/lobby/heroes/critters.h"
#include "media/lobby/places/Heath.h"
#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/places.h"
#include "media/parts/Ground.h"
#include "media/parts/Masonry.h"
#include "media/parts/OldTown.h"
#include "media/parts/Scenery.h"

namespace art {

namespace moor {

// A lake, with sheep that graze on its shore.
void lake(Layer& picture, SeededRandom& random) {
    painted(oval({742, 408}, 190, 13), down(396, 420, {0xfff4f0, 0xa8c0f8}))(picture);
    for (int i = 0; i < 9; ++i) {
        // The braces fix the order of the two draws, x before y. Plain function arguments would
        // leave it to the compiler.
        const Point at{random.between(560, 900), random.between(424, 446)};
        painted(oval(at, 9, 6.4), around(at - Point{3, 3}, 11, {0xffffff, 0xe4dcf4}))(picture);
        painted(oval(at + Point{i % 2 ? 9. : -9., -1}, 3.6, 3), 0x2c2434)(picture);
        for (const double x : {-4., 4.}) drawn(curve({at + Point{x, 5}, at + Point{x, 10}}), 0x2c2434, 1.6)(picture);
    }
}

// A path that winds up to the lake, with heather over its edges.
void path(Layer& picture, SeededRandom& random) {
    // The points run from far to near, and the leaves below rely on that: later ones are larger
    // and cover earlier ones.
    const Line path{{556, 420}, {506, 440}, {520, 466}, {468, 500}, {452, 560}, {500, 680}};
    const Shape ground = strand(path, 8, 150);
    painted(ground, down(420, 640, {0xf4dcc0, 0xe8c08c, 0xb8805c}), sand({.horizon = 400, .bottom = 640, .light = 0xfff0d0, .shade = 0x7a4a3c}))(picture);
    const Line places = placesAlong(path, 1.4);
    for (std::size_t i = 4; i < places.size(); ++i)
        for (const double side : {-1., 1.}) {
            // Here t is the share of the path already covered, so leaves grow from about 4 to 20
            // units.
            const double t = double(i) / double(places.size()), size = 4 + 16 * t;
            const double across = angleOf(places[i - 1], places[i]) + side * pi / 2;
            // The distance from the middle goes from 4 to 75, half of the strand's widths 8 and
            // 150, and so follows the path's edge. A wider path needs new numbers here. Half the
            // leaf's height is added so that the leaf straddles the edge.
            const Point root = polar(places[i], across, lerp(4, 75, t) + random.between(-5, 12) * t) + Point{0, size * .5};
            painted(leaf(root, root + Point{random.between(-.4, .4) * size, -size}, size * .2),
                    mix(0x6a2a9a, random.between(0, 1) > .5 ? 0xffa0e0 : 0xc890ff, random.between(0, 1)))(picture);
        }
}

// A wall of loose stones, left of the path.
void dryWall(Layer& picture, SeededRandom& random) {
    Figure p(picture, Area{0, 420, 480, 120});
    for (double x = -10; x < 420; x += 17) {
        // The wall shrinks and climbs towards the lake: at x = 0 its foot is at 516 with stones of
        // size 12, at x = 400 at 448 with size 7.2.
        const double foot = 516 - x * .17, size = 12 - x * .012;
        // Rows rise by 1.2 sizes while a stone is 1.4 sizes high, so they overlap without gaps.
        // The middle row shifts by 8, about half the step of 17, as in a real wall.
        for (int row = 0; row < 3; ++row)
            p.add(matter::stone, oval({x + row % 2 * 8 + random.between(-2, 2), foot - row * size * 1.2}, size, size * .7, random.between(-.2, .2)),
                  mix(0x8a82a8, 0xd0c4e0, random.between(0, 1)));
    }
    p.canvas.put(picture);
}

void spinyLeaf(Figure& p, Point stalk, double angle, double length) {
    Line edge{{stalk, corner}};
    // The outline goes up one side to the tip and comes down the other, so side 1 must come first
    // and t must run backwards for side -1. Otherwise the edge would cross itself.
    for (const double side : {1., -1.})
        for (int i = 1; i < 10; ++i) {
            // Odd steps are spines, even steps the notches between them. With length 100, i = 5
            // lies 24 from the midrib and 56 along it, i = 4 only 6.7 out and 40 along.
            const double t = side > 0 ? i / 10. : 1 - i / 10., wide = std::sin(t * pi) * length * (i % 2 ? .24 : .07);
            edge.push_back({stalk + dial(angle, length * (t + i % 2 * .06)) + dial(angle + pi / 2, side * wide), i % 2 == 1});
            // The tip is added once, after the last spine of the first side, and stands a tenth
            // beyond the leaf's length.
            if (i == 9 && side > 0) edge.push_back({stalk + dial(angle, length * 1.1), corner});
        }
    const Point tip = stalk + dial(angle, length);
    p.add(matter::cloth, blob(edge), along(stalk, tip, {0x2c7a4a, 0xb8e8a0}), drawn(curve({stalk, tip}), {0xe0ffe0, .7}, 2));
}

void thistle(Figure& p, Point root, Point head, double size) {
    // The middle of the stem is pushed back towards the root's side, so the stem rises steeply
    // first and leans over to the head later.
    const Line stem{root, between(root, head, .5) + Point{(root.x - head.x) * .2, 0}, head};
    p.add(matter::leaf, strand(stem, size * .3, size * .2), 0x4a9a54);
    double side = 1;
    // Leaves alternate because side flips with each one drawn. Places close to the head or above
    // it get none, which leaves the head clear.
    for (const Point at : placesAlong(stem, size * 1.5))
        if (at.y > head.y + size * .6) spinyLeaf(p, at, (side = -side) * 1.05, size * 2.3);
    motif::thistleHead(p, head, size, (head.x - root.x) * .003);
}

void thistledown(cairo_t* c, Point at, double size, double turn) {
    painted(disc(at, size), fading(at, size, {0xffffff, .5}))(c);
    // The threads spread 2 radians to either side of turn. That leaves a gap on the opposite side,
    // where the seed hangs.
    for (int i = 0; i < 17; ++i) drawn(curve({at, at + dial(turn + (i - 8) * .25, size)}), {0xffffff, .85}, .7)(c);
    painted(leaf(at, at + dial(turn + pi, size * .7), size * .07), 0x8a6a3a)(c);
}

}  // namespace moor

void heatherHills(Layer& picture, double horizon, double bottom) {
    constexpr Hue blooms[] = {{0xffc8ec, 0xd870c8, 0x7a3a90}, {0xdcc0ff, 0x9a68dc, 0x4a2c8a}, {0xffb0e0, 0xc44cb0, 0x6a2478}};
    constexpr int hills = 8;
    SeededRandom random(11);
    for (int i = 0; i < hills; ++i) {
        // From the farthest hill, t = 0, to the nearest, t = 1, haze falls from .55 to 0, leaves
        // grow from 4 to 19 and the planted depth from 20 to 110.
        const double t = i / double(hills - 1), haze = .55 * (1 - t), size = 4 + 15 * t * t, depth = 20 + 90 * t;
        const auto& [light, body, deep] = blooms[i % std::size(blooms)];
        const auto far = [haze](Colour colour) { return mix(colour, 0xe4dcff, haze); };
        const Ridge hill{.y = lerp(horizon + 8, bottom - 50, std::pow(t, 1.4)), .height = 6 + 20 * t, .width = 150 + 260 * t, .crest = far(body),
                         .foot = far(deep), .fade = depth, .roughness = 0, .seed = 30 + i};
        ridge(picture, hill);
        // Nearer hills get fewer leaves, 1200 instead of 1900, since each leaf there is larger.
        for (int bell = 0; bell < 1900 - 700 * t; ++bell) {  // heather from the hill's crest down into the shade
            // Counting bell into the height spreads the leaves evenly and paints them from top to
            // bottom, so lower ones cover upper ones. In this block the name hides the gradient
            // function down.
            const double down = (bell + random.between(0, 1)) / (1900 - 700 * t), x = random.between(-10, 970);
            const Point root{x, heightOf(hill, x) + down * depth + size * .5};
            const Colour lit = mix(light, deep, smooth(-.3, .9, down + random.between(-.4, .4)));
            painted(leaf(root, root + Point{random.between(-.35, .35) * size, -size}, size * .26), far(lit))(picture);
        }
    }
}

void castleKeep(cairo_t* c) {
    Layer castle(c, Area{-80, -150, 160, 160});
    constexpr Colour stone = 0xe8d0d4, slate = 0x5c70c8;
    // The two tall towers come before the wall, which hides their feet. The corner towers come
    // after it and hide its ends.
    roundTower(castle, {{-14, 0}, 25, 72, stone, slate, 3});
    roundTower(castle, {{20, 0}, 18, 58, stone, 0xc85878, 8});
    const Area wall{-48, -40, 96, 40};
    std::vector<Shape> merlons{plate(wall)};
    // The merlons reach 2 units into the wall and are joined with it into one shape, so a single
    // gradient runs over both.
    for (double x = wall.x + 2; x < wall.x + wall.w - 5; x += 9) merlons.push_back(plate(x, wall.y - 6, 5.4, 8));
    painted(together(merlons), down(-46, 0, {{0, 0xfff0e4}, {.5, 0xd8bcc8}, {1, 0x8c74a4}}), ashlar(wall.grown(8), 10, 4))(castle);
    roundTower(castle, {{-45, 2}, 18, 42, stone, slate, 5});
    roundTower(castle, {{45, 2}, 20, 48, stone, slate, 6});
    const Shape gate = together({plate(-10, -18, 20, 20), disc({0, -18}, 10)});
    painted(gate, down(-28, 2, {0x2c1838, 0xf0a048}))(castle);
    drawn(gate, {0x6c5070, .8}, 2)(castle);
    SeededRandom random(4);
    for (const auto& [x, size] : {std::pair{-60., 9.}, {-46., 6.}, {-28., 5.}, {24., 5.}, {33., 8.}, {58., 10.}, {66., 7.}})
        foliage(castle, random, {x, 5 - size * .5}, size * 1.2, size, 90, 1.7, 0x1c4c38, 0xb0e07c, {-60, -90});
    castle.put(c);
}

void lilacHeath(Layer& picture, Scene scene) {
    sky(picture, {{0, 0x4a6ee0}, {.3, 0x9ab4f8}, {.58, 0xf0e4ff}, {1, 0xffffff}}, {{480, 20}, 0xfffff0, .55},
        {.colour = white, .amount = .55, .stretch = 2.6, .lowest = 350, .seed = 17});
    Layer rainbow = picture.blank();
    // The rings are 10 apart but 11 wide, so no sky shows between the colours. They have a layer
    // of their own so that the blur and the half strength apply to the rainbow alone.
    for (int i = 0; const std::uint32_t colour : {0xff4a5a, 0xffa02a, 0xfff04a, 0x4ae06a, 0x3aa0ff, 0xa05af0})
        drawn(disc({520, 470}, 400 - 10 * i++), colour, 11)(rainbow);
    blur(rainbow, 4);
    rainbow.put(picture, .5);
    ridge(picture, {.y = 320, .height = 90, .width = 200, .crest = 0x9a90d8, .foot = 0xdcd0f8, .roughness = .3, .seed = 12});
    ridge(picture, {.y = 372, .height = 46, .width = 240, .crest = 0x9468cc, .foot = 0xc8b0ec, .seed = 5});
    ridge(picture, {.y = 404, .height = 16, .width = 200, .crest = 0x9ac088, .foot = 0xf0dcb0, .fade = 60, .seed = 9});
    SeededRandom random(11);
    heatherHills(picture, 412, 660);
    moor::lake(picture, random);
    moor::path(picture, random);
    moor::dryWall(picture, random);
    mist(picture, 370, 440, 0xf4ecff, .45);

    for (const auto& [x, y, size] : {std::tuple{286., 60., 24.}, {560., 40., 18.}, {706., 62., 26.}, {760., 190., 20.}, {790., 40., 15.}, {936., 96., 22.}})
        moor::thistledown(picture, {x, y}, size, random.between(-.2, .9));

    // The area is larger than the picture because the thistles root at 680 to 700, below its lower
    // edge, and their leaves spread past its sides.
    Figure p(picture, {-60, 0, 1080, 720});
    moor::thistle(p, {150, 690}, {236, 470}, 30);
    moor::thistle(p, {20, 690}, {34, 330}, 42);
    moor::thistle(p, {70, 700}, {142, 286}, 74);  // a thistle close to the viewer
    moor::thistle(p, {930, 680}, {874, 310}, 44);
    p.outline({0x1c1038, .5}, .8);
    place(picture, p.canvas, 5);
    finishPlace(picture, scene, 0x372a57);
    Figure life(picture, {0, 0, 960, 640});
    for (const auto& [x, y, size, colour] : {std::tuple{270., 216., 17., 0xff8a1au}, {704., 176., 15., 0xff5ac8u}, {238., 380., 14., 0x3a9affu}})
        greeter::butterfly(life, {x, y}, size, colour);
    life.canvas.put(picture);
    const auto putCritter = [&](greeter::DrawHero& who, Point foot, double zoom) { greeter::putCritter(picture, who, foot, zoom, 0x2a1c38, {0xffe8d0, .6}); };
    // The lambs go from far to near, with zooms that grow from .56 to .98, so a nearer one covers
    // a farther one.
    if (scene == Scene::loading) {  // a flock comes up the path, below the loading board
        putCritter(greeter::lamb, {508, 536}, .56);
        putCritter(greeter::lamb, {590, 590}, -.78);
        putCritter(greeter::lamb, {436, 622}, .98);
    } else {
        putCritter(greeter::lamb, {248, 628}, .88);
    }
    const bool loading = scene == Scene::loading;  // during loading, the cow stands beside the loading board
    putHero(picture, greeter::highlandCow, {loading ? 868. : 812., 626}, loading ? .59 : .93, 0x3a1408, {0xffe8d0, .5});
}

}  // namespace art

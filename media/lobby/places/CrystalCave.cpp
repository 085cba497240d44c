/*
 * Paints a cave as three rock walls, one inside the other, around a glowing lake. The far wall
 * comes first with the smallest opening and lightest rock; each nearer one is wider and darker,
 * and crystals stand in between. Then follow the water with its reflection, the ceiling, the shore
 * and, last, treasure and figures. The scene decides which extras appear, because buttons, words
 * or tiles need some places kept free. One random source runs through all three walls, so a change
 * in how often one wall draws from it also reshapes the walls after it.
 */
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/heroes/critters.h"
#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/Treasure.h"
#include "media/lobby/places/places.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"

namespace art {

namespace cave {

constexpr double lake = 440;

// A wall of rock with an opening, hung with stalactites. `half` is half the opening's width, `high` its height.
void vault(Layer& picture, SeededRandom& random, double half, double high, Colour lit, Colour dark) {
    // The outline runs from the left along the lake, over the arch and down to the right, then
    // back around the top of the picture. The opening is thus left out of the shape and shows what
    // was painted before.
    Line edge{{-20, lake + 4, corner}};
    for (double angle = -pi / 2; angle <= pi / 2; angle += .07) {
        // Width and height share one factor, so each point moves straight towards or away from the
        // middle of the opening's base.
        const double rough = random.between(.94, 1.06);
        const Point at{480 + std::sin(angle) * half * rough, lake + 4 - std::cos(angle) * high * rough};
        edge.push_back({at, corner});
        // Stalactites grow only within 1.1 radians of the top, where the edge is a ceiling, and
        // from about six in ten points. The tip is `half * .03` to the right, less than the usual
        // step of about `half * .07` between points there.
        if (std::abs(angle) < 1.1 && random.between(0, 1) < .6)
            edge.push_back({at + Point{half * .03, high * random.between(.05, .24)}, corner});
    }
    edge.insert(edge.end(), {{480 + half, lake + 4, corner}, {980, lake + 4, corner}, {980, -20, corner}, {-20, -20, corner}});
    Layer rock = picture.blank();
    painted(blob(edge), around({480, 380}, half * .7, half * 1.5, {{0, lit}, {1, dark}}))(rock);
    carve(rock, {.width = half * .09, .ledge = high * .3, .light = mix(lit, 0x4ff2ff, .1), .shade = dark * .7, .strength = .36, .seed = int(half)});
    innerShadow(rock, {0x4ff2ff, .4}, {0, -2}, 2.4);
    // With no offset, the shadow in a light colour becomes a glow around the opening. It goes
    // below the rock, so it has to come before `put`.
    shadow(picture, rock, {0x4ff2ff, .3}, {0, 0}, 16);
    rock.put(picture);
}

void cluster(Layer& picture, Point foot, double angle, double size, Colour colour) {
    // The seed depends on the place and size, not on the cave's random source, so adding or
    // removing a cluster leaves the others and the walls as they are.
    SeededRandom random(int(foot.x + size));
    glowSpot(picture, foot + dial(angle, size * .45), size * 1.5, alpha(colour, .26));
    Figure p(picture, Area{foot.x, foot.y, 0, 0}.grown(size * 1.3));
    // Each value is a crystal's tilt from the cluster's angle and also sets how far its base moves
    // sideways. The order is the painting order, so the last two stand in front.
    for (const double fan : {-.3, .34, 0., -.62, .68, -1., 1.05, .16, -.4}) {
        // Exact comparison works because the values come from the same literals in the list above;
        // change both together.
        const bool front = fan == .16 || fan == -.4;
        // Crystals get shorter the more they tilt. At size 100, a tilt of -.62 gives 100 * .659,
        // or about 66, before the random factor; the two in front are about 42.
        const double length = size * (front ? .42 : 1 - std::abs(fan) * .55) * random.between(.88, 1.05);
        motif::crystal(p, foot + dial(angle + pi / 2, fan * size * .16), angle + fan, length, size * .045 + length * .075, colour);
    }
    shadow(picture, p.canvas, alpha(colour, .7), {0, 0}, size * .05);
    p.canvas.put(picture);
}

}  // namespace cave

void crystalCave(Layer& picture, Scene scene) {
    using cave::cluster, cave::lake;
    constexpr Colour turquoise = 0x2ce0f0, amethyst = 0x9a7aff;
    const bool outside = scene == Scene::login || scene == Scene::loading;
    filled(around({480, 400}, 320, {0xb8fff8, 0x28b8c8, 0x0b5566}))(picture);
    SeededRandom random(15);
    cave::vault(picture, random, 170, 190, 0x1c98a8, 0x0c6274);
    if (outside)  // a lobby has buttons where these crystals stand
        for (double x : {350., 612.}) cluster(picture, {x, lake}, 0, 48, turquoise);
    cave::vault(picture, random, 300, 300, 0x0c5468, 0x073040);
    if (outside) {
        cluster(picture, {232, lake + 4}, .15, 96, amethyst);
        cluster(picture, {738, lake + 4}, -.15, 110, turquoise);
    }
    cave::vault(picture, random, 450, 420, 0x052634, 0x020c12);
    painted(plate(0, lake, 960, 200), down(lake, 640, {0x0e7888, 0x04242e}))(picture);
    // The far clusters and walls are already painted at this point, while the ceiling, shore and
    // near clusters are not, so the reflection can only work with the former.
    reflect(picture, lake, .75, 5);
    mist(picture, 400, 480, 0x8afff4, .3);

    Figure ceiling(picture, {0, -20, 960, 260});
    // No crystals hang in the left corner of a lobby, where words stand.
    for (int i = scene == Scene::home || scene == Scene::lobby ? 3 : 0; i < 10; ++i) {
        // Five crystals hang at each side, up to x = 210 on the left and from 713 on the right,
        // which leaves the middle free. The remainder spreads the lengths without a random source:
        // `high` is 34, 87 and 57 for the first three.
        const double x = i < 5 ? 14 + i * 49. + i % 2 * 9 : 724 + (i - 5) * 52. - i % 2 * 11, high = 34 + i * 53 % 83, wide = 15 + high * .22;
        motif::crystal(ceiling, {x, -10}, pi, high * 1.25, wide * .5, i % 3 ? turquoise : amethyst);
        ceiling.lamp({x, high * 1.2}, 14, {0x8afff4, .8});
    }
    ceiling.canvas.put(picture);
    cluster(picture, {70, 590}, .2, 290, turquoise);
    cluster(picture, {900, 596}, -.2, 260, turquoise);
    cluster(picture, {214, 630}, .3, 110, amethyst);
    Figure shore(picture, {0, 500, 960, 140});
    const Shape rocks = facet("-10,566 50,556 110,572 150,600 230,614 290,650 -10,650");
    shore.addPair(matter::stone, rocks, down(556, 640, {0x14586a, 0x04161d}));
    shore.canvas.put(picture);
    motes(picture, 130, {0, 40}, {960, 600}, {0x8afff4, 0xc8b8ff}, 4.5);
    finishPlace(picture, scene, 0x04161d);
    if (scene == Scene::login) painted(plate(0, lake, 960, 200), down(lake, 640,
          {{0, {0x021820, 0}}, {.2, {0x021820, .6}}, {1, {0x021820, .5}}}))(picture);  // darker below the brand's name
    if (outside)  // a heap of treasure at each side
        for (const double x : {96., 880.}) treasure(picture, {{x, 574}, 230, 80, int(x)});
    if (scene == Scene::login) {  // crystals and gold below the name
        for (const double x : {352., 618.}) cluster(picture, {x, 640}, x < 480 ? -.2 : .2, 74, amethyst);
        treasure(picture, {{484, 600}, 156, 34, 3});
    }
    if (scene == Scene::lobby) treasure(picture, {{480, 494}, 190, 36, 3});  // below the tiles of a list
    if (scene == Scene::loading) {
        cluster(picture, {434, 608}, 0, 126, amethyst);
        treasure(picture, {{500, 586}, 150, 44, 3});
    }
    constexpr Colour line = 0x1c0834, light{0x8afcff, .7};
    if (outside) {
        // The dragon shrinks with the room that is left: .95 for login, .62 for loading, .42 for
        // home and .32 in the other scenes.
        const bool loading = scene == Scene::loading;  // during loading, the dragon stands beside the loading board
        putHero(picture, greeter::dragon, {loading ? 876. : 826., 630}, loading ? .62 : .95, line, light);
        greeter::putCritter(picture, greeter::hatchling, {206, 624}, 1.1, 0x0c1438, {0xffe090, .8});
    } else if (scene == Scene::home) {
        putHero(picture, greeter::openGeode, {62, 545}, .5, line, light);
        putHero(picture, greeter::dragon, {897, 545}, .42, line, light);
    } else
        putHero(picture, greeter::dragon, {910, 545}, .32, line, light);  // below the arrow of a list
}

}  // namespace art

/*
 * Paints a waterfall seen through a gap in dark jungle leaves, with a rainbow, flowers,
 * butterflies and two macaws. jungleWindow() works from the distant foliage to the fall, its pool
 * and spray, then the light, and last the leaves, flowers and birds close to the viewer. Scenes
 * before the lobby go to waterfall() instead. The middle of the picture around x = 480 is kept
 * clear for the fall, and the near leaves are mirrored about it.
 */
#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/HallLight.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/heroes/critters.h"
#include "media/lobby/places/places.h"
#include "media/paint/Noise.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"

namespace art::hall {

namespace jungle {

void fall(Layer& picture) {
    constexpr double half = 150;
    // The water widens as it falls, from 135 on each side of the middle at the top to 165 at the
    // foot.
    painted(facet({{480 - half * .9, 60}, {480 + half * .9, 60}, {480 + half * 1.1, 490}, {480 - half * 1.1, 490}}),
            along({480 - half * 1.1, 0}, {480 + half * 1.1, 0}, {0x1c9aa0, 0x4accc4, 0x8ae8dc, 0x5ad4cc, 0x2ab0a8}))(picture);
    SeededRandom random(8);
    // A separate layer lets the threads be blurred together without softening the edges of the
    // fall beneath.
    Layer threads = picture.blank();
    for (int i = 0; i < 150; ++i) {
        const double x = random.between(-1, 1), top = random.between(40, 380), length = random.between(60, 260);
        // The threads spread outwards with the fall, and their ends stop at its foot: one from 300
        // with length 250 would end at 550 and is cut to 490. Every third thread is dark, the
        // others are white.
        painted(strand({{480 + x * half, top}, {480 + x * half * 1.04, top + length * .5}, {480 + x * half * 1.08, std::min(490., top + length)}},
                       random.between(1, 6), 1),
                i % 3 ? Colour(0xffffff, .3) : Colour(0x0c8a94, .3))(threads);
    }
    blur(threads, 1.1);
    threads.put(picture);
}

// The sun's rainbow in a waterfall's spray.
void rainbow(Layer& picture) {
    constexpr std::uint32_t bands[] = {0xff5a7a, 0xffa83a, 0xfff05a, 0x6af08a, 0x5ac8ff, 0xb88aff};
    Layer bow = picture.blank();
    for (int i = 0; const std::uint32_t colour : bands) {
        const Paint light = down(200, 530, {{0, {colour, .34}}, {.6, {colour, .3}}, {1, {colour, 0}}});
        // Radii go from 350 down to 290 in steps of 12. The lines are 13 wide, so neighbouring
        // bands overlap by one unit and leave no gap.
        drawn(arc({480, 560}, 350 - i++ * 12., pi, 2 * pi), light, 13)(bow);
    }
    blur(bow, 4);
    bow.put(picture);
}

// Flowers in bloom, in places without tiles.
void flowers(Layer& picture) {
    Figure p(picture, {-40, 60, 1040, 560});
    for (const auto& [x, y, size, colour] : {std::tuple{22., 508., 27., 0xff3a8au}, {74., 540., 19., 0xffb028u}, {112., 556., 13., 0xff6ab0u},
                                             {936., 500., 27., 0xffb028u}, {888., 536., 20., 0xff3a8au}, {846., 556., 13., 0xfff0a0u}})
        blossom(p, {x, y}, size, colour);
    greeter::butterfly(p, {136, 430}, 13, 0x3ab8ff);
    greeter::butterfly(p, {842, 400}, 12, 0xffa028);
    p.outline({0x14081c, .9}, 1);
    place(picture, p.canvas, 4);
}

// Leaves close to the viewer, nearly black.
void leaves(Layer& picture) {
    Figure p(picture, {-60, 40, 1080, 620});
    const auto big = [&](Point stalk, double angle, double length, double half, double bend) {
        const Point tip = stalk + dial(angle, length);
        p.add(matter::leaf, leaf(stalk, tip, half, bend), along(stalk, tip, {0x06180f, 0x0c3420, 0x124a2c}), [&](cairo_t* c) {
            // The middle vein passes beside the straight line from stalk to tip, pushed out at a
            // right angle by half the bend, so that it curves with the leaf.
            drawn(curve({stalk, between(stalk, tip, .5) + polar({0, 0}, angleOf(stalk, tip) + pi / 2, bend * .5), tip}), {0x2a8a50, .7}, 2.4)(c);
            for (double t = .12; t < .92; t += .11)
                for (const double side : {-1., 1.}) drawn(curve({between(stalk, tip, t), between(stalk, tip, t + .12) + polar({0, 0}, angleOf(stalk,
                        tip) + side * pi / 2, half)}), {0x020a06, .5}, 2)(c);
        });
    };
    for (const double side : {-1., 1.}) {
        // Mirrors a distance from the left edge: -24 stays -24 on the left and becomes 984 on the
        // right. Angle and bend change sign with side for the same reason.
        const auto x = [&](double in) { return side < 0 ? in : 960 - in; };
        big({x(-24), 640}, -side * .5, 230, 56, side * 24);
        big({x(-20), 540}, -side * 1.1, 150, 44, side * 16);
        big({x(40), 660}, -side * .2, 180, 46, side * 18);
        big({x(150), 650}, -side * .7, 116, 26, side * 10);
        big({x(-30), 400}, -side * 1.5, 92, 27, side * 9);
    }
    p.outline({0x020805, .9}, 1);
    place(picture, p.canvas, 9);
}

}  // namespace jungle

void jungleWindow(Layer& picture, Scene scene) {
    using namespace jungle;
    if (beforeLobby(scene)) return waterfall(picture, scene);
    filled(down(60, 500, {0x3a9a6c, 0x146c58, 0x06383a}))(picture);
    SeededRandom random(3);
    // Clusters run from y 80 down to about 471, so lower ones cover those above.
    for (int i = 0; i < 64; ++i) {
        const double x = random.between(-20, 980), y = 80 + i * 6.2;
        // Keeps x from 290 to 670 free, a little more than the fall's widest part, 315 to 645. The
        // random x is already drawn by then, so a different limit also changes how later clusters
        // look.
        if (std::abs(x - 480) < 190) continue;
        foliage(picture, random, {x, y}, 80, 54, 260, 9, 0x063c30, mix(0x1c8048, 0x5ab858, random.between(0, .5)), {480, -60});
    }
    jackpotLight(picture, 0x021a14, .3);
    fall(picture);
    // The pool starts at 484 and covers the fall's lower edge at 490. The spray, centred on 486,
    // later softens this seam.
    painted(plate(0, 484, 960, 170), down(484, 600, {0xa8fff0, 0x18a0a0, 0x064848}))(picture);
    // The ripples have their own generator, so changes to the foliage leave them as they are.
    SeededRandom ripples(5);
    glitter(picture, ripples, 480, 494, 590, 380, {0xffffff, .8}, 60);
    rainbow(picture);
    vapour(picture, {.middle = {480, 486}, .halfWidth = 290, .halfHeight = 40, .lit = white, .shaded = 0x8ae8e0, .strength = .8, .seed = 4});
    shadeEdges(picture, 0x021a14, .8);
    glowSpot(picture, {480, 300}, 300, {0xb0fff0, .3});
    for (const auto& [x, strength] : {std::pair{250., .3}, {420., .34}, {600., .24}}) beam(picture, {x - 190, 40}, 34, {x + 110, 560}, 130, {0xfff4a0,
            strength}, 10);
    drawn(curve({{-20, 250}, {40, 246}, {124, 260}}), 0x2a140a, 17)(picture);
    // A branch that doesn't reach the tiles.
    painted(strand({{990, 216}, {920, 208}, {870, 214}, {826, 206}}, 17, 4), 0x2a140a)(picture);
    // The order matters here: flowers lie on the dark leaves, and the macaws are put over both.
    leaves(picture);
    flowers(picture);
    putHero(picture, greeter::scarletMacaw, {92, 374}, .56, 0x04140c, {0xfff0a0, .6});
    putHero(picture, greeter::goldenMacaw, {874, 306}, -.45, 0x04140c, {0xfff0a0, .6});
    grade(picture, .06, 1.08, 0);
}

}  // namespace art::hall

/*
 * Paints a poodle in a ball gown in layers on one Figure, each call covering what came before. The
 * fan and the arm that holds it go behind the gown, the second arm in front, and a woolly collar
 * then hides where neck and shoulders meet the silk. The head comes last, tilted a little round
 * the neck. Both arms come from one helper.
 */
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/heroes.h"
#include "media/paint/Noise.h"
#include "media/parts/Cloth.h"
#include "media/parts/Faces.h"
#include "media/parts/Gems.h"
#include "media/parts/Wings.h"

namespace art::greeter {

namespace poodle {

constexpr Hue wool{0xffffff, 0xfffafd, 0xe4b4d6}, gown{0xffb8e4, 0xf0388c, 0x70084c}, trim{0xfff8e0, 0xffdca0, 0xa86a50};

void head(Figure& p) {
    const Point face{0, -306};
    // Ears go in before the skull so that it covers their upper inner edges.
    for (const double side : {-1., 1.}) {
        fleece(p, face + Point{side * 56, 10}, 17, 38, 15, wool);
        bead(p, face + Point{side * 60, 68}, 7, 0x6af0ff);
    }
    Clay(p).mass(blob({face + Point{-44, -30}, face + Point{0, -46}, face + Point{44, -30}, face + Point{42, 8}, face + Point{22, 42}, face + Point{-22, 42}, face + Point{-42, 8}}), .75)
        .mass(oval(face + Point{0, 24}, 29, 23), .9).finish(matter::fur, all({filled(lit(face - Point{8, 8}, 66, wool)), dab(face + Point{0, 6}, 11, 30, alpha(white, .9))}));
    for (const double side : {-1., 1.}) {
        const Point eye = face + Point{side * 22, -10};
        merryEye(p, {.at = eye, .size = 15, .iris = 0x2a9ad8, .lid = 0xe08ac0, .gaze = {.08, 0}, .hooded = .15});
        // Lashes fan outwards on both sides because side flips the angle. Each tip is turned .12
        // further than its root, which gives the curl.
        for (const double lash : {.55, .9, 1.25}) p.mark(leaf(eye + dial(side * lash, 13), eye + dial(side * (lash + .12), 24), 2, side), 0x3a1430);
        p.smudge(oval(face + Point{side * 32, 14}, 9, 6), {0xff6a9c, .6}, 3);
    }
    laugh(p, {.lip = {face + Point{-18, 28}, face + Point{-9, 33}, face + Point{0, 29}, face + Point{9, 33}, face + Point{18, 28}}, .depth = 15, .teeth = 0});
    p.add(matter::wax, blob({face + Point{-13, 11}, face + Point{0, 7}, face + Point{13, 11}, face + Point{6, 21}, face + Point{0, 23}, face + Point{-6, 21}}), lit(face + Point{-4, 11}, 14, {0x9a7a90, 0x3a1c34, 0x140812}));
    fleece(p, face + Point{0, -66}, 38, 26, 17, wool);
    bow(p, face + Point{34, -88}, 30, 0xff4a9c);
}

// An arm in a narrow silk sleeve, with a ball of fur above the paw.
void arm(Figure& p, const Line& bones) {
    // bones must hold shoulder, elbow and paw, in that order. The sleeve ends 42% of the way down
    // the forearm: with the elbow at (-80,-204) and the paw at (-42,-170), that is about
    // (-64,-190).
    const Point paw = bones.back(), cuff = between(bones[1], paw, .42);
    const double angle = angleOf(bones[1], paw);
    p.add(matter::silk, together({disc(bones[0], 17), strand({bones[0], bones[1], cuff}, 34, 22)}), lit(bones[1] - Point{8, 12}, 60, gown));
    p.add(matter::fur, together({strand({cuff, paw}, 20, 24), disc(paw, 15)}), lit(paw - Point{4, 4}, 24, wool));
    for (const double aside : {-5., 4.}) p.mark(drawn(curve({polar(paw, angle + aside * .12, 4), polar(paw, angle + aside * .08, 15)}), alpha(0x8a4a80, .8), 1.8));
    // One disc of 17 with eight of 11 set round it at a distance of 15 makes a bumpy ball about 26
    // in radius. It is finished once as a whole, so the light runs over it in one piece, and it
    // hides the seam between silk and fur.
    Clay ball(p);
    ball.mass(disc(cuff, 17));
    for (int i = 0; i < 8; ++i) ball.mass(disc(cuff + dial(i * pi / 4, 15), 11), .9);
    ball.finish(matter::fur, filled(lit(cuff - Point{6, 8}, 40, wool)));
}

}  // namespace poodle

// A poodle at a ball, who fans herself with ostrich feathers.
void roofPoodle(Figure& p) {
    using namespace poodle;
    // The feathers, their sticks and the first arm all meet in this point, so the fan can be moved
    // by changing it alone, as long as the elbow still suits.
    const Point grip{96, -262};
    for (const int i : {-4, 4, -3, 3, -2, 2, -1, 1, 0})
        feather(p, {grip, grip + dial(.28 + i * .24, 84 - std::abs(i) * 2.), 14, i % 2 ? 0xff8ac8u : 0xffd0a0u, white, i * .8});
    for (const int i : {-4, -2, 0, 2, 4}) p.mark(drawn(curve({grip, grip + dial(.28 + i * .24, 58)}), 0xffe0a0, 1.8));
    arm(p, {{36, -236}, {78, -214}, grip});
    p.add(matter::silk, blob("-34,-250 34,-250 | 44,-206 32,-172 | 66,-118 98,-56 116,-8 | 60,4 0,8 -60,4 -116,-8 | -98,-56 -66,-118 -32,-172 | -44,-206"), across({-70, -230}, {90, 0}, gown),
          [&](cairo_t* c) {
        folds({0, -210}, .8, 300, 13, alpha(gown.deep, .55), {0xffffff, .35})(c);
        // The generator is made afresh with a fixed seed inside the painting step, so the sequins
        // stay put however often the gown is painted.
        SeededRandom random(5);
        for (int i = 0; i < 1700; ++i)
            painted(disc({random.between(-120, 120), random.between(-260, 6)}, .6 + i % 3 * .3), i % 3 ? Colour{0xffffff, .6} : alpha(gown.deep, .5))(c);
    });
    ruffle(p, "-118,-14 -60,-2 0,2 60,-2 118,-14", 20, trim.body);
    ribbon(p, {{-36, -176}, {0, -168}, {36, -176}}, 15, trim.body);
    bow(p, {12, -170}, 24, trim.body);
    // Drawn after the gown and its sash, this arm crosses in front, with the paw at the left end
    // of the sash.
    arm(p, {{-36, -236}, {-80, -204}, {-42, -170}});
    fleece(p, {0, -248}, 34, 10, 13, wool);
    for (const Point at : placesAlong("-28,-240 0,-222 28,-240", 9)) pearl(p, at, 4.6);
    posed(p, head, {0, -260}, {0, -262}, .06);
}

}  // namespace art::greeter

/*
 * Paints an otter in a boat who holds up a lit lantern. Tail and body go first, then the lantern
 * and the arm that lifts it, scarf, head and hat, the boat with its cargo, and the second arm over
 * the rim. Head and hat are drawn upright about their own fixed points and then tilted by posed().
 * The raised lantern, its glow and its wire all hang from `fist`, so moving that point moves them
 * together with the paw.
 */
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/places/Motifs.h"
#include "media/parts/Faces.h"

namespace art::greeter {

namespace otter {

constexpr Hue coat{0xf0b478, 0xb06c38, 0x54281c}, cream{0xfffaec, 0xf8dcb4, 0xb07c54}, straw{0xfff4c0, 0xf0c460, 0xa0641c}, scarf{0xff9a7a, 0xe0303c, 0x700c28};

// An arm whose paw closes over a thing, with four round fingers in the direction `angle`.
void arm(Figure& p, const Line& bones, double angle) {
    // The last point is the paw, and bones[1] places the light, so at least two points are needed.
    const Point paw = bones.back();
    p.add(matter::fur, together({disc(bones[0], 23), strand(bones, 46, 32), disc(paw, 19)}), lit(bones[1] - Point{10, 20}, 92, coat));
    for (const double aside : {-15., -5., 5., 15.}) {
        // Fingers stand side by side across `angle`, 10 apart. The two inner ones reach 17.75 from
        // their roots and the outer ones 15.25, which rounds off the paw.
        const Point root = polar(paw, angle + pi / 2, aside);
        p.add(matter::fur, wire({polar(root, angle, 2), polar(root, angle, 19 - std::abs(aside) * .25)}, 11.5), lit(root, 20, coat));
    }
}

void head(Figure& p) {
    const Point face{0, -236};
    // The ears come before the skull. Their centres lie almost on its edge, since at 22 above the
    // middle the oval is about 57.5 wide to a side, so roughly half of an ear shows.
    for (const double side : {-1., 1.})
        p.add(matter::fur, disc(face + Point{side * 58, -22}, 15), lit(face + Point{side * 58, -28}, 18, coat), painted(disc(face + Point{side * 58, -19}, 8), 0xe89a8a));
    Clay(p).mass(oval(face, 64, 50), .8).mass(oval(face + Point{-22, 20}, 34, 26), .8).mass(oval(face + Point{22, 20}, 34, 26), .8)
        .finish(matter::fur, all({filled(lit(face - Point{8, 10}, 78, coat)), painted(together({oval(face + Point{-21, 22}, 32, 23), oval(face + Point{21, 22}, 32, 23), oval(face + Point{0, 36}, 30, 18)}), cream.body),
                                  dab(face + Point{-10, 14}, 34, 16, alpha(white, .7))}));
    for (const double side : {-1., 1.}) {
        merryEye(p, {.at = face + Point{side * 27, -9}, .size = 15, .iris = 0x8a4a18, .lid = coat.body, .gaze = {.12, 0}, .hooded = .05});
        p.smudge(oval(face + Point{side * 48, 16}, 10, 7), {0xff6a50, .5}, 3);
        // The three whiskers fan out: their roots lie at y 15.5, 19.5 and 23.5, their tips at 12,
        // 24.8 and 37.6.
        for (const double fall : {-5., 3., 11.}) p.mark(drawn(curve({face + Point{side * 34, 18 + fall * .5}, face + Point{side * 60, 15 + fall}, face + Point{side * 82, 20 + fall * 1.6}}), {0xfffaf0, .9}, 1.6));
    }
    laugh(p, {.lip = {face + Point{-25, 23}, face + Point{-12, 29}, face + Point{0, 25}, face + Point{12, 29}, face + Point{25, 23}}, .depth = 21, .teeth = .16});
    p.add(matter::wax, blob({face + Point{-17, 3}, face + Point{0, -2}, face + Point{17, 3}, face + Point{8, 15}, face + Point{0, 18}, face + Point{-8, 15}}), lit(face + Point{-4, 4}, 18, {0x8a7078, 0x3a2028, 0x140a10}));
}

// A hat of palm leaves, tied below the chin.
void hat(Figure& p) {
    const Point top{4, -364};
    const Line brim{{-92, -268}, {-44, -282}, {0, -286}, {44, -282}, {92, -268}};
    p.add(matter::cloth, blob("4,-366 | -44,-310 -92,-268 | -44,-264 0,-262 44,-264 92,-268 | 50,-312 |"), across({-70, -330}, {80, -270}, straw), [&](cairo_t* c) {
        // Weave lines are the brim's curve drawn in towards the top. At t = .44 the left end lies
        // at about (-38, -322), on the way from (4, -364) to (-92, -268).
        for (double t = .16; t < 1; t += .14)
            drawn(curve({between(top, {-92, -268}, t), between(top, {0, -260}, t), between(top, {92, -268}, t)}), {0x8a5418, .5}, 1.6)(c);
        for (double x = -80; x < 81; x += 20) drawn(curve({top, {x, -262}}), {0x8a5418, .25}, 1.2)(c);
    });
}

}  // namespace otter

// An otter who ferries lanterns, and holds up the finest of them.
void lanternOtter(Figure& p) {
    using namespace otter;
    p.add(matter::fur, together({strand({{-20, -50}, {-84, -58}, {-120, -92}, {-128, -140}}, 50, 18), disc({-128, -140}, 9)}), lit({-100, -90}, 70, coat));
    Clay(p).mass(blob("-40,-216 40,-216 58,-160 70,-90 66,-20 | -66,-20 | -70,-90 -58,-160"), .75).finish(matter::fur, all({filled(lit({-14, -130}, 120, coat)),
            dab({0, -110}, 62, 150, cream.body), dab({0, -120}, 44, 110, alpha(cream.light, .8))}));
    // The light's centre falls at (120, -136). The wire ends 34 above it, a distance equal to the
    // lantern's size, so the two numbers change together.
    const Point fist{118, -220}, light = fist + Point{2, 84};
    p.lamp(light, 96, {0xff8a3a, .7});
    p.add(matter::cast(metal::gold), wire({fist, light - Point{0, 34}}, 4));
    motif::silkLantern(p, light, 34, 0xff3a2a);
    // Painted after the wire, so the fingers close over its upper end.
    arm(p, {{48, -172}, {84, -184}, fist}, .5);
    p.add(matter::silk, strand("-48,-196 -24,-182 4,-178 30,-184 50,-198", 24, 24), across({-50, -200}, {50, -170}, scarf));
    posed(p, head, {0, -200}, {0, -204}, -.05);
    // The hat is posed apart from the head, with its own shift and a slightly stronger tilt.
    // Whoever moves the head has to move the hat too.
    posed(p, hat, {0, -266}, {-4, -276}, -.07);
    // More lanterns lie in the otter's boat.
    for (const auto& [x, y, size, silk] : {std::tuple{84., -66., 19., 0xffa928u}, {-104., -62., 16., 0x28c8a8u}, {52., -52., 20., 0xf0409au}}) motif::silkLantern(p, {x, y}, size, silk);
    // The hull comes after the body and hides its lower edge, which ends at y -20 while the rim
    // hangs near -28 in the middle.
    p.add(matter::wood, blob("-154,-56 | -104,-38 -30,-27 50,-29 128,-56 | 106,2 60,20 -70,22 -120,6 |"), across({-120, -40}, {100, 20}, {0xf0a868, 0x9a4c24, 0x3a160c}),
          [](cairo_t* c) { for (const double y : {-10., 4.}) drawn(curve({{-142, y - 22}, {-30, y}, {120, y - 20}}), {0x2a0c08, .6}, 2.4)(c); });
    p.add(matter::wood, strand("-156,-58 -104,-39 -30,-27 50,-29 130,-58", 10, 10), 0xd89050);
    // This arm waits until the rim is painted so that its paw can rest on top.
    arm(p, {{-50, -168}, {-80, -112}, {-58, -54}}, 1.5);
    // The lantern's glow comes in two parts: lamp() before the lantern is drawn, and this shine
    // after everything else, so that it also falls on the otter and the boat.
    p.shine(light, 130, {0xff9a4a, .4});
}

}  // namespace art::greeter

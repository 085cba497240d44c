/*
 * Paints an octopus at the stove, tossing noodles from a pan into a bowl, with a ladle and a
 * pepper mill in two more arms. The kitchen helpers each draw one thing at given places, and
 * wokCook sets the order, which makes the overlaps work. Flames and noodles lie at the back, pan
 * and bowl hide the tips of the arms that carry them, and the body hides the roots of all the
 * arms. The head comes last. The fire and dish points tie flames, noodles, pan and bowl together.
 */
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Cloth.h"
#include "media/parts/Faces.h"
#include "media/parts/Flames.h"

namespace art::greeter {

namespace kitchen {

constexpr Hue skin{0xb8fff0, 0x1cb8b4, 0x064a5c}, suckers{0xfff4e0, 0xffc8a8, 0xb86a6a};

// A tentacle. `inner` is the side with the suckers.
void tentacle(Figure& p, const Line& path, double width, double inner) {
    p.add(matter::hide, strand(path, width, 7), lit(path[0] - Point{10, 20}, 130, skin));
    const Line places = placesAlong(path, 15);
    // Skips the root and the last place, since each sucker needs a neighbour on both sides for its
    // direction. With three places or fewer there are no suckers.
    for (std::size_t i = 2; i + 1 < places.size(); ++i) {
        // Follows the same taper as the strand. For width 40 at place 5 of 20, the share is .25
        // and the arm is 31.75 wide there, so the sucker sits about 8.6 off the middle with a dark
        // disc of radius 6.2. Change the 7 here and above together.
        const double share = double(i) / double(places.size()), wide = lerp(width, 7, share), along = angleOf(places[i - 1], places[i + 1]);
        const Point at = polar(places[i], along + inner * pi / 2, wide * .27);
        p.mark(disc(at, wide * .17 + .8), suckers.deep);
        // Smaller and shifted up and left, so the dark disc shows as a shadow at the lower right.
        p.mark(disc(at - Point{.5, .5}, wide * .14 + .5), suckers.light);
    }
}

// The tip of a tentacle, which curls around a thing.
void hold(Figure& p, Point at, double size, double upright) {
    // Two slanting bands across the thing, one on either side of `at`. They must be drawn after
    // the thing they hold, or the grip would vanish behind it.
    for (const double turn : {.42, -.42})
        p.add(matter::hide, wire({at + dial(upright + pi / 2, size) + dial(upright, size * (turn - .2)), at + dial(upright, size * turn),
              at - dial(upright + pi / 2, size) + dial(upright, size * (turn + .2))}, size * .74), lit(at, size * 1.4, skin));
}

void noodles(Figure& p, Point from, Point to, double high) {
    for (int i = 0; i < 13; ++i) {
        Line noodle;
        // Nine points for each noodle, with t from 0 to 1; the step of .125 is exact, so the end
        // is reached.
        for (double t = 0; t <= 1.001; t += .125)
            noodle.push_back(between(from + Point{(i % 5 - 2) * 9., 0}, to + Point{(i % 4 - 1.5) * 8., 0}, t) -
                             Point{0, (high + i % 7 * 6.4 - 18) * std::sin(pi * t) + 3.4 * std::sin(t * 15 + i * 2.)});
        // The dark line is 2 wider than the bright one over it, which leaves an outline of 1 on
        // each side and keeps crossing noodles apart.
        p.mark(drawn(curve(noodle), 0x9a4a10, 6.2));
        p.mark(drawn(curve(noodle), i % 2 ? 0xfff0a8u : 0xffd060u, 4.2));
    }
}

// Only the fire and its glow; the metal is drawn by pan(), after the noodles. Outer flames are
// lower and lean outwards, by .36 at x = -30 and 30.
void wok(Figure& p, Point pan) {
    for (const auto& [x, high] : {std::pair{-30., 50.}, {-12., 74.}, {12., 82.}, {30., 54.}}) flame(p, pan + Point{x, 8}, high, x * .012);
    p.lamp(pan - Point{0, 20}, 90, {0xff9a3a, .6});
}

void pan(Figure& p, Point at) {
    p.add(matter::cast(metal::steel), moved(blob("-46,-8 | 0,4 46,-8 | 38,14 20,26 0,29 -20,26 -38,14"), at), 0x8890b0);
    p.add(matter::cast(metal::steel), strand({at - Point{46, 8}, at + Point{0, 5}, at + Point{46, -8}}, 6, 6));
}

void bowl(Figure& p, Point at) {
    p.add(matter::porcelain, moved(blob("-38,-10 | 0,0 38,-10 | 32,14 16,26 -16,26 -32,14"), at),
          across(at - Point{40, 10}, at + Point{40, 20}, {white, 0xfff0e8, 0xb8a0b8}),
          drawn(moved(curve("-38,4 0,14 38,4"), at), 0xe0283c, 5));
    p.add(matter::porcelain, strand({at - Point{39, 10}, at + Point{0, 1}, at + Point{39, -10}}, 6, 6), white);
}

void head(Figure& p) {
    // Puts the origin of the face at y -176, so the whole head can be moved by this one number.
    const auto at = [](double x, double y) { return Point{x, y - 176}; };
    Clay(p).mass(blob({at(-72, 4), at(-84, -50), at(-52, -106), at(0, -122), at(52, -106), at(84, -50), at(72, 4), at(58, 46), at(0, 66), at(-58, 46)}), .8)
        .finish(matter::hide, all({filled(lit(at(-16, -40), 110, skin)), dab(at(-50, 16), 15, 9, {0xff8a9a, .5}), dab(at(50, 16), 15, 9, {0xff8a9a, .5}),
              dab(at(40, -84), 9, 6, alpha(skin.light, .5)), dab(at(56, -68), 6, 5, alpha(skin.light, .5))}));
    for (const double side : {-1., 1.}) {
        merryEye(p, {.at = at(side * 29, -14), .size = 23, .iris = 0xff9a20, .lid = mix(skin.body, skin.deep, .3), .gaze = {.1, -.14}, .hooded = .1,
                     .lean = side * -.08});
        p.add(matter::hide, strand({at(side * 12, -42), at(side * 32, -50), at(side * 52, -39)}, 8, 5), skin.deep);
    }
    laugh(p, {.lip = {at(-30, 20), at(0, 28), at(30, 20)}, .depth = 28, .teeth = .24});
    // The cook's headband, knotted at the side.
    ribbon(p, {at(74, -62), at(96, -72), at(112, -58)}, 11, 0xffffff);
    ribbon(p, {at(74, -58), at(94, -52), at(106, -34)}, 11, 0xffffff);
    // Drawn over the inner ends of both ribbons, and the disc after it makes the knot that joins
    // them.
    p.add(matter::cloth, blob({{at(-83, -46), corner}, at(0, -66), {at(83, -46), corner}, {at(74, -78), corner}, at(0, -96), {at(-74, -78), corner}}),
          across(at(-80, -90), at(80, -50), {0xffffff, 0xfff4f0, 0xb8a8c8}), painted(disc(at(0, -80), 12), 0xe8202c));
    p.add(matter::cloth, disc(at(79, -61), 9), 0xfff4f0);
}

}  // namespace kitchen

// An octopus who cooks. Noodles fly from the wok into a bowl, and two other arms hold a ladle and a pepper mill.
void wokCook(Figure& p) {
    using namespace kitchen;
    const Point fire{72, -338}, dish{-76, -326};
    wok(p, fire);
    noodles(p, fire - Point{0, 2}, dish - Point{0, 4}, 74);
    tentacle(p, {{46, -120}, {96, -150}, {112, -222}, {96, -284}, {76, -316}}, 40, -1);
    tentacle(p, {{-46, -120}, {-98, -146}, {-116, -214}, {-100, -272}, {-80, -304}}, 40, 1);
    // Has to follow the arms: the right one ends at y -316, inside the pan, which reaches down to
    // -338 + 29 = -309. The bowl does the same for the left arm.
    pan(p, fire);
    bowl(p, dish);
    p.add(matter::cast(metal::steel), wire("-92,-66 -106,-158", 6), 0xb0b8d0);  // a ladle
    p.add(matter::cast(metal::steel), oval({-108, -168}, 16, 13, -.2), 0xc0c8e0);
    p.add(matter::wood, blob("92,-160 | 96,-136 92,-96 | 118,-96 | 114,-136 118,-160 |"),
          across({92, -160}, {120, -96}, {0xf0b070, 0xa8582c, 0x4a200c}));  // a pepper mill
    p.add(matter::cast(metal::gold), disc({105, -166}, 9));
    tentacle(p, {{40, -84}, {76, -78}, {94, -94}, {106, -116}}, 34, -1);
    tentacle(p, {{-40, -84}, {-76, -76}, {-92, -90}, {-100, -112}}, 34, 1);
    hold(p, {105, -120}, 15, .04);
    // The slant nearly follows the ladle's handle, which leans 14 sideways over a height of 92,
    // about .15.
    hold(p, {-99, -114}, 11, -.14);
    // Four lower arms, two on each side, bring the number to eight.
    for (const auto& [x, inner] : {std::pair{-1., -1.}, {1., 1.}}) {
        tentacle(p, {{x * 34, -70}, {x * 66, -30}, {x * 100, -12}, {x * 118, -24}, {x * 110, -42}, {x * 98, -36}}, 40, inner);
        tentacle(p, {{x * 16, -64}, {x * 24, -24}, {x * 46, -8}, {x * 66, -10}, {x * 72, -24}}, 38, inner);
    }
    Clay(p).mass(blob("-56,-150 56,-150 60,-100 46,-56 0,-40 -46,-56 -60,-100"), .7).finish(matter::hide, filled(lit({-16, -110}, 90, skin)));
    p.add(matter::cloth, blob("-50,-124 0,-112 50,-124 | 56,-90 48,-42 | 0,-30 -48,-42 | -56,-90"), lit({-14, -96}, 70, {0xff8a6a, 0xe0242c, 0x7a0820}),
          folds({0, -130}, .8, 110, 6, {0x5a0418, .4}, {0xffb0a0, .3}));
    head(p);
}

}  // namespace art::greeter

/*
 * Paints the turtle from back to front, so the order of the calls decides what covers what: hind
 * flippers, shell, belly, the pearl's light, the pearl, neck, front flippers, glints, necklace and
 * head. `treasure` is the pearl's centre, and the light, the glints and the shading of the front
 * flippers are all measured from it. Paired parts are drawn twice with a side of -1 and 1 that
 * mirrors their x.
 */
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/places/Shells.h"
#include "media/parts/Faces.h"
#include "media/parts/Gems.h"
#include "media/parts/Scales.h"

namespace art::greeter {

namespace turtle {

constexpr Hue skin{0xd0fff0, 0x34c8a8, 0x0a5a6c}, shell{0xffb468, 0xe05a34, 0x6a1c34}, belly{0xfff0b8, 0xf8cc80, 0xb0704c};
constexpr Matter wet{.depth = .8, .ambient = .68, .gloss = .5, .focus = 14, .rim = 1};

Drawing freckles(Point from, Point to) { return spots(26, from, to, 2.4, 6, {0x0c6a70, .4}); }

void flipper(Figure& p, const Line& outline, Point light) {
    // One point serves both as the centre of the light and of the freckles' square, so it should
    // lie near the middle of the outline, which must fit within 60 units of it.
    p.add(wet, blob(outline), lit(light, 76, skin), freckles(light - Point{60, 60}, light + Point{60, 60}));
}

constexpr Point treasure{0, -118};

// A flipper in the pearl's light: broad and flat, with scales that grow towards its tip. It bends around the pearl.
void armFlipper(Figure& p, double side) {
    const auto at = [side](double x, double y, bool sharp = false) { return LinePoint({side * x, y}, sharp); };
    const Shape paddle = blob({at(40, -238), at(74, -236), at(112, -206), at(134, -156), at(128, -100), at(98, -58), at(56, -36), at(16, -36, corner),
                               at(34, -62), at(62, -84), at(78, -116), at(76, -156), at(58, -192)});
    // The stops are shares of 160 around the pearl, whose radius is 70. The brightest one, at 64,
    // hides just under its edge, and the plain skin colour is reached at about 118.
    p.add(wet, paddle, around(treasure, 160, {{.4, 0xfffbd8}, {.56, 0xb8ffe0}, {.74, skin.body}, {1, mix(skin.body, skin.deep, .7)}}), [&](cairo_t* c) {
        const Line bones{at(70, -214), at(98, -178), at(107, -136), at(94, -92), at(64, -62), at(36, -48)};
        const Line middles = placesAlong(bones, 20);
        for (std::size_t i = 0; i < middles.size(); ++i)
            for (const double aside : {-12., 0., 12.}) {
                // The direction of the run at this place, taken from the place before it. The
                // first has none before it and looks ahead to the second, so there must be at
                // least two places. It hides the outer `side`, but `at` holds its own copy of
                // that.
                const double side = angleOf(middles[i ? i - 1 : 0], middles[i ? i : 1]);
                // Three scales lie abreast; the outer two are moved 12 * .4 = 4.8 along the run,
                // which makes each row a chevron.
                painted(oval(polar(middles[i], side + pi / 2, aside) + dial(side + pi / 2, std::abs(aside) * .4), 8.4, 5.2, side), {0x0c6a70, .5})(c);
            }
        drawn(paddle, alpha(skin.light, .9), 5)(c);
    });
}

void carapace(Figure& p) {
    p.add(matter::horn, oval({0, -152}, 122, 136), lit({-20, -200}, 190, shell), [](cairo_t* c) {
        // 22 steps of pi / 11 make one full turn. The grooves start 2 units inside the ring drawn
        // below and end 2 beyond the shell's edge, so no gap shows at either end.
        for (int i = 0; i < 22; ++i) {
            const Point direction = dial(i * pi / 11, 1);
            drawn(curve({{direction.x * 96, -152 + direction.y * 110}, {direction.x * 124, -152 + direction.y * 138}}), {0x7a2840, .8}, 4)(c);
        }
        drawn(oval({0, -152}, 98, 112), {0x7a2840, .7}, 4)(c);
    });
}

void head(Figure& p) {
    const Point at{0, -300};
    Clay(p).mass(oval(at, 66, 58), .8).mass(oval(at + Point{-26, 22}, 38, 30), .8).mass(oval(at + Point{26, 22}, 38, 30), .8)
        .finish(wet, all({filled(lit(at - Point{10, 14}, 84, skin)), dab(at + Point{0, 28}, 52, 26, alpha(0xf0ffd8, .8)), spots(12, at - Point{50, 56}, at + Point{50, -30}, 3, 6, {0x0c6a70, .4})}));
    for (const double side : {-1., 1.}) {
        // The gaze isn't multiplied by `side`, so both eyes look the same way.
        merryEye(p, {.at = at + Point{side * 30, -8}, .size = 19, .iris = 0x8a4ad0, .lid = skin.body, .gaze = {.1, .04}, .hooded = .08});
        p.smudge(oval(at + Point{side * 44, 18}, 10, 7), {0xff6a8a, .6}, 3);
        p.mark(oval(at + Point{side * 6, 9}, 2.4, 3), skin.deep);
    }
    laugh(p, {.lip = {at + Point{-32, 22}, at + Point{-16, 30}, at + Point{0, 32}, at + Point{16, 30}, at + Point{32, 22}}, .depth = 20, .teeth = 0});
    for (const auto& [x, y, r] : {std::tuple{-40., -46., 6.}, {-24., -54., 7.5}, {24., -54., 7.5}, {40., -46., 6.}}) pearl(p, at + Point{x, y}, r);
    p.add(matter::wax, star(at + Point{0, -62}, 5, 24, 11, 0), 0xff8a5a);
    pearl(p, at + Point{0, -61}, 7);
}

}  // namespace turtle

// A turtle who hugs a large pearl.
void pearlTurtle(Figure& p) {
    using namespace turtle;
    for (const double side : {-1., 1.})
        flipper(p, {{side * 40, -66}, {side * 84, -52}, {side * 112, -12}, {side * 100, 2}, {side * 62, -6}, {side * 30, -30}}, {side * 70, -36});
    carapace(p);
    p.add(matter::wax, oval({0, -140}, 88, 108), lit({-16, -170}, 130, belly), [](cairo_t* c) {
        for (const double y : {-200., -160., -120., -80.}) drawn(curve({{-90, y - 8}, {0, y + 6}, {90, y - 8}}), {0xb07a50, .7}, 3)(c);
        drawn(curve({{0, -250}, {0, -30}}), {0xb07a50, .7}, 3)(c);
    });
    // The light falls on the belly, so it comes after that and before the pearl, which must stay
    // clear of it.
    p.shine(treasure, 150, {0xffe8b0, .55});
    p.lamp(treasure, 120, {0xffe8c0, .35});
    largePearl(p, treasure, 70);
    Clay(p).mass(blob("-40,-290 40,-290 54,-246 76,-226 54,-204 0,-212 -54,-204 -76,-226 -54,-246"), .7)
        .finish(wet, filled(lit({-10, -250}, 90, skin)));
    // After the pearl, because the flippers' tips reach over its lower edge: the point 34, -62 is
    // about 65 from its centre.
    for (const double side : {-1., 1.}) armFlipper(p, side);
    for (const auto& [x, y, size] : {std::tuple{-34., -168., 22.}, {52., -92., 13.}, {26., -184., 10.}})
        p.mark(star(treasure + Point{x, y + 118}, 4, size, size * .16), white);
    for (const Point at : placesAlong("-44,-246 -24,-222 0,-214 24,-222 44,-246", 13)) pearl(p, at, 6.8);
    posed(p, head, {0, -260}, {0, -262}, .06);
}

}  // namespace art::greeter

#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/Setting.h"
#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/places.h"
#include "media/paint/Noise.h"
#include "media/parts/Folk.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"

namespace art::hall {

namespace ball {

// A blue hall, in which far lights swim. Strings of cut glass hang between the tiles.
void night(Layer& picture) {
    constexpr double floor = 506;
    filled(around({480, 300}, 620, {0x6a78ff, 0x3c46c8, 0x1c2078}))(picture);
    Dice dice(6);
    for (int i = 0; i < 46; ++i) {
        const Point at{dice.between(40, 920), dice.between(120, 560)};
        const double size = dice.between(4, 19), strength = dice.between(.1, .4);
        painted(disc(at, size), around(at, size, {{0, {0xffa828, strength}}, {.85, {0xffc040, strength * 1.5}}, {1, {0xffc040, 0}}}))(picture);
    }
    painted(plate(0, floor, 960, 140), down(floor, 640, {0x5058d0, 0x181a60}))(picture);
    Figure p(picture, {0, 60, 960, 560});
    for (const double x : {262., 480., 698.}) {
        glowSpot(picture, {x, 320}, 150, {0xffb850, .4});
        p.add(matter::cast(metal::gold), strand({{x, 60}, {x, 486}}, 2.4, 2.4));
        for (int drop = 0; drop < 8; ++drop) {
            const Point hook{x, 116 + drop * 52.};
            p.lamp(hook + Point{0, 20}, 26, {0xfff0c0, .6});
            motif::crystal(p, hook, pi, 38, 15, drop % 2 ? 0xffb0d8 : 0xffe8a0);
            p.add(matter::cast(metal::gold), disc(hook, 6));
        }
    }
    p.outline({0x14184c, .8}, 1);
    place(picture, p.canvas, 3);
    reflect(picture, floor + 14, .5, 0);
}

// From ceiling to floor, gathered in folds; `way` points into the hall.
void drape(Layer& picture, double edge, double way, double held = 46) {
    const auto x = [&](double in) { return edge + way * in; };
    Figure p(picture, {0, 60, 960, 520});
    const Shape cloth = blob({{x(-20), 60, corner}, {x(70), 60, corner}, {x(62), 160}, {x(held), 262}, {x(58), 430}, {x(66), 580, corner}, {x(-20), 580,
            corner}});
    p.add(matter::silk, cloth, along({x(0), 0}, {x(70), 0}, {0x5a0416, 0xb81030, 0xf0304a}), [&](cairo_t* c) {
        for (int i = 0; i < 6; ++i) {
            const double in = 4 + i * 11.5;
            drawn(curve({{x(in), 50}, {x(in * .94), 200}, {x(in * .74), 300}, {x(in * .86), 430}, {x(in * .96), 590}}), {0x2a0010, .62}, 6)(c);
            drawn(curve({{x(in + 5), 50}, {x((in + 5) * .94), 200}, {x((in + 5) * .74), 300}, {x((in + 5) * .86), 430}, {x((in + 5) * .96), 590}}), {0xff90a0,
                    .4}, 2.4)(c);
        }
    });
    const Line hem{{x(70), 60}, {x(62), 160}, {x(held), 262}, {x(58), 430}, {x(66), 580}};
    for (const Point at : placesAlong(hem, 8)) p.add(matter::cast(metal::gold), strand({at, at + Point{way * 9, 7}}, 5, 3));
    p.add(matter::cast(metal::gold), strand(hem, 6, 6));
    p.outline({0x14020a, .9}, 1);
    shadow(picture, p.canvas, {0x02020c, .8}, {way * 8, 4}, 9);
    p.canvas.put(picture);
}

// In a golden mask, half hidden.
void guest(Layer& picture) {
    const Face face{.centre = {24, 238}, .size = 44, .skin = 0xffcca8, .lips = 0xe0142c, .iris = 0x1c9ae0, .eyeSize = .9, .smile = .9, .skull = Skull::round,
                    .turn = .3, .wing = 1.6};
    const Hair hair{hairHue::auburn, Cut::bun, .2};
    Figure p(picture, {-60, 140, 200, 460});
    hairBehind(p, face, hair);
    p.add(matter::silk, blob("-60,330 | -30,312 16,318 44,322 58,350 | 48,430 62,600 | -60,600 |"), down(310, 590, {0x9a6aff, 0x5a2ac8, 0x3a1a9a}));
    neck(p, face, 326, 30);
    art::face(p, face);
    const auto at = [&](double x, double y) { return Node(onHead(face, x, y)); };
    p.add(matter::forged(metal::gold, 3), Shape{[&](cairo_t* c) {
        cairo_set_fill_rule(c, CAIRO_FILL_RULE_EVEN_ODD);
        blob({at(-1.1, -.2), at(-.7, -.56), at(0, -.4), at(.72, -.6), {at(1.34, -.86), corner}, at(1.08, .1), at(.56, .52), at(.14, .3), at(0, .14),
                at(-.14, .3), at(-.6, .5)})(c);
        for (const double side : {-1., 1.}) oval(at(side * .47, .04), 13.5, 14.5)(c);
    }});
    for (const double x : {.3, .6, .9}) p.add(matter::gem, disc(at(x, -.46 - x * .14), 2.6), 0xff2a5a);
    hairBefore(p, face, hair);
    p.outline({0x10081c, .95}, 1.2);
    shadow(picture, p.canvas, {0xffc890, .7}, {0, 0}, 7);
    place(picture, p.canvas, 4);
}

// Her fingers around the curtain's edge.
void hand(Layer& picture) {
    Figure p(picture, {-40, 280, 180, 120});
    p.add(matter::skin, blob("38,318 54,320 62,336 60,352 50,364 36,362"), 0xf4b890);
    for (const auto& [y, tip] : {std::pair{360., 17.}, {349., 12.}, {337., 10.}, {325., 14.}}) {
        p.add(matter::skin, together({strand({{44, y - 5}, {30, y - 3}, {tip, y + 1}}, 13, 13), disc({tip, y + 1}, 6.5), disc({44, y - 5}, 6.5)}), 0xffcca8);
        p.add(matter::lacquered, oval({tip - 1.5, y + 1}, 4, 3.4), 0xf0183c);
    }
    p.outline({0x10081c, .95}, 1.2);
    place(picture, p.canvas, 3);
}

}  // namespace ball

void midnightBall(Layer& picture, Scene scene) {
    if (beforeLobby(scene)) return mirrorHall(picture, scene);
    ball::night(picture);
    shadedEdges(picture, 0x04061c, .6);
    beam(picture, {480, 110}, 380, {480, 600}, 820, {0xffc878, .16}, 24);
    // She looks around the curtain.
    ball::guest(picture);
    ball::drape(picture, -30, 1, 40);
    ball::hand(picture);
    ball::drape(picture, 960, -1);
    grade(picture, .08, 1.1, 0);
}

}  // namespace art::hall

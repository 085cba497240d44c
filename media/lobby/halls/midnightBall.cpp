#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/Setting.h"
#include "media/lobby/heroes/Shades.h"
#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/places.h"
#include "media/paint/Noise.h"
#include "media/parts/Cloth.h"
#include "media/parts/Folk.h"
#include "media/parts/Plants.h"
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

// In a golden mask, slim enough for the gap between the screen's edge and the tiles.
void guest(Layer& picture) {
    const Face face{.centre = {33, 238}, .size = 30, .skin = 0xffcca8, .lips = 0xe0142c, .iris = 0x1c9ae0, .eyeSize = 1, .smile = .9, .skull = Skull::round,
                    .turn = .15, .wing = 1.6};
    const Hair hair{hairHue::auburn, Cut::bun, .2};
    Figure p(picture, {-60, 140, 200, 460});
    hairBehind(p, face, hair);
    neck(p, face, 287, 20);
    p.add(matter::silk, blob("3,290 | 18,285 34,297 50,285 | 65,290 | 60,324 52,360 | 58,440 70,600 | -2,600 | 10,440 16,360 8,324 |"),
          across({0, 300}, {70, 520}, {0xc8a0ff, 0x7a3ce8, 0x3a1a9a}), folds({34, 352}, .3, 260, 6, {0x24107a, .6}, {0xe8d0ff, .5}));
    art::face(p, face);
    const auto at = [&](double x, double y) { return Node(onHead(face, x, y)); };
    p.add(matter::forged(metal::gold, 2), Shape{[&](cairo_t* c) {
        cairo_set_fill_rule(c, CAIRO_FILL_RULE_EVEN_ODD);
        blob({at(-1.1, -.2), at(-.7, -.56), at(0, -.4), at(.72, -.6), {at(1.24, -.8), corner}, at(1.08, .1), at(.56, .52), at(.14, .3), at(0, .14),
                at(-.14, .3), at(-.6, .5)})(c);
        for (const double side : {-1., 1.}) oval(at(side * .47, .04), 10, 10.4)(c);
    }});
    for (const double x : {-.9, -.6, -.3, .3, .6, .9}) p.add(matter::gem, disc(at(x, -.46 - std::abs(x) * .06), 1.8), 0xff2a5a);
    hairBefore(p, face, hair);
    p.add(matter::silk, strand({{34, 356}, {35, 404}}, 3, 2), 0x2a9a4c);
    rose(p, {34, 350}, 12, 0xff2a5a);
    for (const double side : {-1., 1.}) {  // in long gloves, her fingers around its stem
        const auto at = [&](double x, double y) { return Point{34 + side * x, y}; };
        p.add(matter::silk, strand({at(25, 296), at(28, 322), at(27, 350)}, 12, 9), 0xe4dcf8);
        p.add(matter::silk, strand({at(28, 348), at(18, 362), at(9, 372)}, 9.5, 7), 0xf8f4ff);
        for (const double finger : {0., 1., 2.})
            p.add(matter::silk, strand({at(9, 371 + finger * 3.4), at(3, 369 + finger * 4), at(-2, 371 + finger * 4)}, 4, 3.2), 0xf8f4ff);
        p.add(matter::cast(metal::gold), strand({at(13, 363), at(17, 369)}, 2.4, 2.4));
    }
    p.outline({0x10081c, .95}, 1.2);
    shadow(picture, p.canvas, {0xffc890, .7}, {0, 0}, 7);
    place(picture, p.canvas, 4);
}

}  // namespace ball

void midnightBall(Layer& picture, Scene scene) {
    if (beforeLobby(scene)) return mirrorHall(picture, scene);
    ball::night(picture);
    shadedEdges(picture, 0x04061c, .6);
    beam(picture, {480, 110}, 380, {480, 600}, 820, {0xffc878, .16}, 24);
    ball::drape(picture, -30, 1, 40);
    ball::guest(picture);
    ball::drape(picture, 960, -1);
    grade(picture, .08, 1.1, 0);
}

}  // namespace art::hall

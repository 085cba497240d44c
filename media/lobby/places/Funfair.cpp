#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/places.h"
#include "media/parts/Ground.h"
#include "media/parts/Scenery.h"

namespace art {

namespace fair {


// By night it is a ring of lamps.
void bigWheel(Layer& picture, Point hub, double radius, double ground) {
    constexpr std::uint32_t iron = 0x1c1240;
    for (const double side : {-1., 1.}) painted(strand({hub, {hub.x + side * 104, ground}}, 12, 20), iron)(picture);
    for (int i = 0; i < 20; ++i) drawn(curve({hub, hub + dial(i * pi / 10, radius)}), iron, i % 2 ? 2. : 4.)(picture);
    for (const double share : {1., .84, .4}) drawn(disc(hub, radius * share), iron, 7)(picture);
    for (int i = 0; i < 10; ++i) {
        const Point at = hub + dial(i * pi / 5 + .16, radius) + Point{0, 30};
        painted(blob({{at + Point{-21, -6}, corner}, {at + Point{21, -6}, corner}, at + Point{15, 15}, at + Point{-15, 15}}), 0x2c1a50)(picture);
    }
    glowSpot(picture, hub, radius * 1.5, {0xff8040, .22});
    for (int i = 0; i < 40; ++i) {
        const Point at = hub + dial(i * pi / 20, radius);
        glowSpot(picture, at, 26, i % 2 ? Colour{0xffa030, .7} : Colour{0xff4a6a, .8});
        painted(disc(at, 6.4), around(at, 7, {0xffffff, i % 2 ? 0xffe890u : 0xffa0a8u}))(picture);
    }
    glowSpot(picture, hub, 74, {0xffb040, .9});
    painted(star(hub, 8, 30, 14), around(hub, 30, {0xffffff, 0xffe890, 0xff8a3a}))(picture);
}

void tent(Figure& p, Point foot, double half, Colour stripe) {
    const double eaves = foot.y - half * .62, peak = foot.y - half * 1.42;
    const auto colour = [&](int i) { return i % 2 ? Colour(0xfff8ec) : stripe; };
    const auto x = [&](double i, double wide) { return foot.x - std::cos(i * pi / 13) * half * wide; };
    const auto bow = [&](double i) { return std::sin(i * pi / 13) * half * .07; };
    p.add(matter::cloth, [&](cairo_t* c) {
        for (int i = 0; i < 13; ++i)
            painted(facet({{x(i, .9), eaves}, {x(i + 1, .9) + .5, eaves}, {x(i + 1, .96) + .5, foot.y + bow(i + 1)},
                           {x(i, .96), foot.y + bow(i)}}), colour(i + 1))(c);
    });
    const double sill = foot.y + half * .07;
    p.mark(blob({{foot.x, eaves + half * .16, corner}, {foot.x + half * .1, sill - half * .24}, {foot.x + half * .28, sill, corner},
                 {foot.x - half * .28, sill, corner}, {foot.x - half * .1, sill - half * .24}}),
           down(eaves, sill, {0x2a0618, 0x7a1c1c, 0xffb84a}));
    p.add(matter::silk, [&](cairo_t* c) {
        for (int i = 0; i < 13; ++i) {
            const double waist = lerp(peak, eaves, .58);
            painted(blob({{foot.x, peak, corner}, {x(i + 1, .4), waist}, {x(i + 1, 1) + .5, eaves + bow(i + 1), corner},
                          {x(i + .5, 1), eaves + bow(i + .5) + half * .1}, {x(i, 1), eaves + bow(i), corner}, {x(i, .4), waist}}), colour(i))(c);
        }
    });
    for (int i = 0; i <= 26; ++i) p.mark(disc({x(i / 2., 1), eaves + bow(i / 2.)}, half * .017), 0xffd84a);
    p.add(matter::cast(metal::gold), together({plate(foot.x - 1.5, peak - half * .28, 3, half * .3), disc({foot.x, peak}, half * .04)}));
    p.add(matter::silk, moved(scaled(blob("0,0 | .4,-.04 1,.2 | .4,.34 0,.46 |"), {0, 0}, half * .3, half * .3), {foot.x, peak - half * .28}), 0xffc82a);
}

// Dark boards under a round top, on which the name's lamps shine.
void signboard(Figure& p) {
    const Shape board = blob("222,440 | 300,424 480,408 660,424 738,440 | 738,572 | 660,584 480,592 300,584 222,572 |");
    for (const double x : {262., 698.}) p.add(matter::lacquer(3), plate(x - 7, 560, 14, 90), 0xf4f6ff);
    p.add(matter::forged(metal::gold, 6), scaled(board, {480, 500}, 1.02, 1.07));
    p.add(matter::lacquer(4), board, down(410, 590, {0x2456b8, 0x142c78, 0x0a1848}), [](cairo_t* c) {
        for (int i = -9; i <= 9; ++i) painted(facet({{480, 640}, {480 + i * 60. - 13, 380}, {480 + i * 60. + 13, 380}}), {0x6aa8ff, .16})(c);
    });
    for (const Point at : placesAlong("222,440 300,424 480,408 660,424 738,440 738,572 660,584 480,592 300,584 222,572 222,440", 27)) {
        p.lamp(at, 13, {0xffd060, .6});
        p.mark(disc(at, 4.6), 0xfffbe0);
    }
}

}  // namespace fair

void funfair(Layer& picture, Scene scene) {
    sky(picture, {{0, 0x120838}, {.3, 0x34186e}, {.52, 0x9a3478}, {.66, 0xff7a4a}, {.73, 0xffc070}, {1, 0xffc070}}, {{480, 470}, 0xffa060, .3},
        {.colour = 0x5a2a78, .amount = .3, .stretch = 5, .lowest = 420, .seed = 14});
    stars(picture, 130, 280);
    ridge(picture, {.y = 446, .height = 30, .width = 120, .crest = 0x4a1c58, .foot = 0x7a3460, .roughness = .2, .seed = 3});
    painted(plate(0, 466, 960, 180), down(466, 640, {0x6a4a50, 0x2c4a44, 0x0c2430}),
            turf({.horizon = 466, .bottom = 640, .light = 0xd8a860, .shade = 0x0c2030}))(picture);
    fair::bigWheel(picture, {150, 262}, 190, 520);
    for (const auto& [foot, half, stripe] : {std::tuple{Point{826, 530}, 196., 0xe5283cu}, {{96, 596}, 112., 0x1f6ae0u}}) {  // lit from inside
        contactShade(foot + Point{0, half * .06}, half * 1.1, half * .14, {0x0c0820, .8})(picture);
        Figure p(picture, {0, 0, 960, 640});
        fair::tent(p, foot, half, stripe);
        tint(p.canvas, filled(around(foot - Point{0, half * .5}, half * 1.3, {{0, {0xffc050, .25}}, {.5, {0xc8502c, .3}}, {1, {0x1c0c48, .75}}})));
        place(picture, p.canvas, 5);
        glowSpot(picture, foot - Point{0, half * .42}, half * 1.1, {0xff9030, .5});
    }
    if (scene == Scene::login) {
        Figure near(picture, {0, 0, 960, 640});
        fair::signboard(near);
        place(picture, near.canvas, 5);
        glowSpot(picture, {480, 500}, 420, {0xff6a30, .34});
        painted(oval({480, 640}, 330, 40), around({480, 640}, 330, {{0, {0xff8a40, .6}}, {1, {0xff5a30, 0}}}))(picture);
    }
    motif::bulbString(picture, motif::sagging({420, -12}, {980, 40}, 56), 38, 6);
    settle(picture, scene, 0x1c0c3c);
    enter(picture, scene, {{greeter::ringmaster, {796, 630}, .95}, 0x200820, {0xffb060, 1}});
}

}  // namespace art

#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/Setting.h"
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/places/places.h"
#include "media/paint/Noise.h"
#include "media/parts/Faces.h"
#include "media/parts/Ground.h"
#include "media/parts/Scenery.h"
#include "media/parts/Wings.h"

namespace art::hall {

namespace kestrel {

constexpr Point sun{480, 214};
constexpr Hue rust{0xffd8a0, 0xe08038, 0x5a2414}, breast{0xffffff, 0xffe8c0, 0xb87840}, cap{0xc8d8fc, 0x6a84c0, 0x28345c}, horn{0xfff4a0, 0xffb818, 0x9a5408};

// Folded like a cloak, its longest feathers crossing below.
void wing(Figure& p, double side) {
    const auto at = [&](double x, double y) { return Point{480 + side * x, y}; };
    for (int i = 0; i < 8; ++i)
        feather(p, {at(112 - i * 4, 330 + i * 12), at(78 - i * 9, 562 - i * 6), 16, 0x1c1218, mix(0x4a2c28, rust.deep, i / 7.), side * 9});
    for (int row = 0; row < 5; ++row)
        for (int i = 0; i < 5; ++i) {
            const Point root = at(58 + i * 15 - row * 1., 266 + row * 42 + i * 5);
            feather(p, {root, root + Point{side * (9 - row * 5), 74}, 17, mix(rust.deep, 0x3a1810, .3), (i + row) % 2 ? rust.body : mix(rust.body, rust.light,
                    .55), 0});
            p.mark(leaf(root + Point{side * 4, 44}, root + Point{side * 3, 62}, 5), {0x2a1010, .8});
        }
}

// It holds the name in its talons.
void leg(Figure& p, Point foot) {
    p.add(matter::feather, moved(blob("-26,-78 24,-78 25,-44 11,-10 -11,-10 -25,-44"), foot), lit({470, 400}, 170, breast));
    for (const int toe : {-1, 0, 1}) {
        p.add(matter::horn, strand({foot - Point{0, 14}, foot + Point{toe * 14., 4}, foot + Point{toe * 18., 18}}, 14, 10), lit(foot, 22, horn));
        p.add(matter::horn, leaf(foot + Point{toe * 18., 14}, foot + Point{toe * 19., 34}, 5), 0x1c1820);
    }
}

void bird(Figure& p) {
    for (const double side : {-1., 1.}) wing(p, side);
    for (const double side : {-1., 1.}) leg(p, {480 + side * 34, 548});
    Clay(p).mass(blob("410,300 430,258 480,240 530,258 550,300 550,400 530,476 498,510 462,510 430,476 410,400"), .8).finish(matter::feather,
            all({filled(lit({470, 380}, 150, breast)), [](cairo_t* c) {
        for (int row = 0; row < 12; ++row)
            for (int i = -6; i <= 6; ++i) {
                const Point at{480 + i * 17. + row % 2 * 8, 300. + row * 19};
                painted(leaf(at, at + Point{0, 14}, 3.4 + row * .14), {0x6a3018, .8})(c);
            }
    }}));
}

void head(Figure& p) {
    const Point at{482, 208};
    Clay(p).mass(oval(at, 62, 57), .9).mass(oval(at + Point{2, 40}, 54, 34), .7).finish(matter::feather, all({filled(lit(at, 70, cap)),
            dab(at + Point{-12, 40}, 58, 28, breast.light), dab(at + Point{-10, 44}, 50, 22, breast.light), plumage(at - Point{70, 66}, at + Point{70, 10},
                    12, 9,
                    [](Point place) { return mix(cap.light, cap.deep, smooth(420, 560, place.x + place.y * .3 - 40)); })}));
    for (const double side : {-1., 1.}) p.mark(leaf(at + Point{side * 34 - 8, 8}, at + Point{side * 40 - 8, 58}, 9), 0x28304c);  // its moustache
    const Point bill = at + Point{-14, 22};
    p.add(matter::horn, blob({{bill + Point{-19, -12}, corner}, bill + Point{0, -20}, {bill + Point{19, -12}, corner}, bill + Point{14, 8}, {bill + Point{-3,
            36}, corner},
                              bill + Point{-14, 10}}), down(bill.y - 20, bill.y + 36, {{0, 0xffd838}, {.34, 0xffc020}, {.5, 0x90a0c4}, {1, 0x141a30}}));
    for (const double x : {-7., 7.}) p.mark(disc(bill + Point{x, -8}, 2.4), 0x6a3808);
    merryEye(p, {.at = at + Point{-42, -4}, .size = 16, .iris = 0xffc81c, .lid = cap.deep, .gaze = {-.1, .05}, .hooded = .12, .lean = .2});
    merryEye(p, {.at = at + Point{24, -4}, .size = 19, .iris = 0xffc81c, .lid = cap.deep, .gaze = {-.1, .05}, .hooded = .12, .lean = -.2});
    p.mark(drawn(curve({at + Point{-64, -20}, at + Point{-44, -30}, at + Point{-26, -22}}), 0x18203c, 6));
    p.mark(drawn(curve({at + Point{4, -22}, at + Point{26, -33}, at + Point{50, -24}}), 0x18203c, 6));
}

// Her young look out where no game stands.
void nest(Figure& p, Point at) {
    Dice dice(12);
    for (const auto& [x, size, turn] : {std::tuple{-34., 32., -5.}, {36., 29., 6.}}) {
        const Point chick = at + Point{x, -34};
        Clay(p).mass(oval(chick + Point{0, 34}, size * 1.1, size), .8).mass(disc(chick, size), .9).finish(matter::fur, filled(lit(chick, size * 1.3,
                {0xffffff, 0xf8f0e8, 0xb8a8b8})));
        for (int i = -1; i <= 1; ++i) p.add(matter::feather, leaf(chick + Point{i * 5., -size + 4}, chick + Point{i * 10., -size - 11.}, 4), white);
        for (const double side : {-1., 1.}) {
            const Point eye = chick + Point{side * size * .44 + turn, -3};
            p.mark(disc(eye, size * .2), 0x14101c);
            p.mark(disc(eye - Point{2, 2}, size * .07), white);
        }
        p.add(matter::horn, blob({{chick + Point{turn - 7, 5}, corner}, chick + Point{turn, 1}, {chick + Point{turn + 7, 5}, corner}, {chick + Point{turn,
                18}, corner}}), 0xffb020);
    }
    for (int i = 0; i < 90; ++i) {  // twigs
        const double x = dice.between(-88, 88), y = dice.between(0, 34) - x * x * .0016;
        p.add(matter::wood, strand({at + Point{x - 24, y}, at + Point{x, y + dice.between(-5, 9)}, at + Point{x + 24, y + dice.between(-9, 5)}}, 5, 2),
              mix(0x5a3018, 0xd8a060, dice.between(0, 1)));
    }
}

}  // namespace kestrel

void sunKestrel(Layer& picture, Scene scene) {
    using namespace kestrel;
    if (beforeLobby(scene)) return sunriseCrests(picture, scene);
    sky(picture, {{0, 0x3a58b8}, {.3, 0xb880b8}, {.52, 0xffa060}, {.7, 0xffd890}, {1, 0x1c2450}}, {sun, 0xffd070, .9},
        {.colour = 0xc87880, .amount = .2, .stretch = 5, .lowest = 380, .seed = 3});
    for (int i = 0; i < 18; ++i)
        added(painted(facet({sun, sun + dial(i * pi / 9 - .07, 900), sun + dial(i * pi / 9 + .07, 900)}), fading(sun, 620, {0xffd880, .3})))(picture);
    ridge(picture, {.y = 436, .height = 120, .width = 170, .crest = 0x8a84c8, .foot = 0x4a54a0, .fade = 130, .roughness = .6, .seed = 12});
    ridge(picture, {.y = 540, .height = 70, .width = 130, .crest = 0x4458b4, .foot = 0x1c2c74, .fade = 90, .roughness = .6, .seed = 21});
    shadedEdges(picture, 0x0a0c30, .3);
    glowSpot(picture, sun, 300, {0xffb848, .6});
    painted(disc(sun, 118), around(sun, 118, {{0, 0xfffce8}, {.8, 0xfff0a8}, {.97, 0xffd050}, {1, {0xffc030, 0}}}))(picture);
    ridge(picture, {.y = 602, .height = 14, .width = 210, .crest = 0xa8cc50, .foot = 0x2c7a48, .fade = 70, .roughness = .05, .seed = 6});
    grass(picture, {.blades = 900, .y = 646, .rise = 4, .shortest = 10, .longest = 32, .tip = 0xa8d850, .foot = 0x1c6a34});
    if (scene == Scene::lobby) return;
    contactShade({796, 612}, 110, 13, {0x0c2c14, .7})(picture);
    Figure young(picture, {680, 470, 240, 150});
    nest(young, {796, 574});
    young.outline({0x1c0c14, .95}, 1.2);
    place(picture, young.canvas, 5);
    cairo_save(picture);  // clear of the cards beside it
    cairo_translate(picture, 480 * .12, 48);
    cairo_scale(picture, .88, .88);
    Figure p(picture, {320, 120, 320, 480});
    bird(p);
    head(p);
    p.outline({0x1c0c14, .95}, 1.5);
    shadow(picture, p.canvas, {0xffe0a0, .9}, {0, 0}, 8);
    place(picture, p.canvas, 6);
    cairo_restore(picture);
}

}  // namespace art::hall

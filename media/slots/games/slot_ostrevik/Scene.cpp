// The garden behind the moon gate, at noon and by the light of lanterns.
#include "media/parts/Ground.h"
#include "media/parts/Masonry.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/parts/Treasure.h"
#include "media/slots/games/slot_ostrevik/Symbols.h"

namespace art::slot_ostrevik {

void butterfly(Figure& figure, Point centre, double size, double beat) {
    const auto put = [&](const Shape& shape, double wide) { return moved(turned(scaled(shape, {0, 0}, size * wide, size), {0, 0}, .3), centre); };
    for (double side : {-1., 1.}) {
        const double wide = side * (1 - .6 * beat);
        figure.add(matter::petal, put(blob("0,0 | .6,.1 .7,.55 .3,.7"), wide), 0xffb838);
        figure.add(matter::petal, put(blob("0,0 | .3,-.6 .9,-.75 .9,-.15"), wide), around(centre, size, {0xe0ffff, 0x2898f8}),
                   painted(put(disc({.68, -.45}, .12), wide), white));
    }
    figure.add(matter::fur, put(oval({0, .05}, .09, .45), 1), 0x302048);
}

void lantern(Figure& figure, Point hook, double cord, double radius, double sway) {
    const Point middle = hook + dial(pi + .04 * sway, cord + radius);
    figure.mark(drawn(curve({hook, middle}), 0x401810, 1.6));
    silkTassel(figure, middle + Point{0, radius}, radius * 1.5, 0xffc040, sway);
    figure.add(matter::cast(metal::gold), plate(middle.x - radius * .42, middle.y - radius * 1.08, radius * .84, radius * 2.16, 2));
    figure.add(matter::enamel, oval(middle, radius, radius * .92), around(middle, radius, {0xffe080, 0xff5028, 0xc01020}),
               drawn(together({oval(middle, radius * .3, radius * .92), oval(middle, radius * .68, radius * .92)}), {0x900c10, .5}, 1.2));
}

static void garden(Layer& scene, bool night) {
    const Lamp light{{480, 150}, night ? 0xc898ffu : 0xfff4d0u, .6};
    sky(scene, night ? Tones{0x140c40, 0x48206c, 0x983868} : Tones{0x58b8f0, 0xc8ecf8, 0xfff0e0}, light,
        {.colour = night ? 0x582c78u : 0xffffffu, .amount = .35, .lowest = 240});
    if (night) stars(scene, 100, 200);
    ridge(scene, {.y = 250, .height = 70, .width = 100, .crest = night ? 0x382860u : 0x78b0b8u, .foot = night ? 0x582c68u : 0xd0e8d8u});
    ridge(scene, {.y = 370, .height = 20, .crest = night ? 0x1c3848u : 0x68b858u, .foot = night ? 0x0c1828u : 0x1c6838u, .seed = 4});
}

static void moonGate(Layer& scene, bool night) {
    Figure wall(scene);
    wall.add(matter::paper, plate(-10, 70, 980, 510), down(70, 570, night ? Tones{0x886098, 0x48284c} : Tones{0xfff8ec, 0xe8c8b0}),
             plaster({-10, 70, 980, 510}, 26, 4));
    wall.add(matter::stone, disc({480, 320}, 236), night ? 0x584878 : 0x8898a8, drawn(star({480, 320}, 28, 300, 100), {0x202030, .4}, 1.4));
    Layer opening = wall.canvas.blank();
    painted(disc({480, 320}, 212), white)(opening);
    wall.canvas.merge(opening, CAIRO_OPERATOR_DEST_OUT);
    for (double x = -4; x < 970; x += 20) wall.add(matter::lacquered, plate(x, 50, 19, 32, 8), night ? 0x28485c : 0x288878);
    place(scene, wall.canvas, 5);
}

static void plumBoughs(Layer& scene) {
    Figure tree(scene);
    Dice random(9);
    for (const Line& bough : {Line("-10,520 26,400 12,260 40,130 110,30 220,8"), Line("970,520 940,420 952,280 930,110 850,24 750,6")}) {
        tree.add(matter::wood, strand(bough, 22, 4), 0x5a3020);
        for (const Point at : placesAlong(bough, 22))
            blossom(tree, at + Point{random.between(-20, 20), random.between(-14, 14)}, random.between(8, 13), mix(0xff78a8, 0xffe0ec, random.between(0, 1)));
    }
    place(scene, tree.canvas, 3);
}

static void lanternRow(Layer& scene, std::initializer_list<Point> hung) {
    Figure figure(scene);
    for (const Point at : hung) {
        glowSpot(scene, at + Point{0, 20}, 110, {0xff8030, .5});
        lantern(figure, {at.x, 0}, at.y, 20, 0);
    }
    figure.canvas.put(scene);
}

void scene(cairo_t* under, bool night) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    garden(scene, night);
    moonGate(scene, night);
    plumBoughs(scene);
    if (night) lanternRow(scene, {{26, 110}, {26, 240}, {930, 320}});
    grade(scene, .18, 1.06, .3);
    scene.put(under);
}

// Slabs in rows that grow towards the viewer.
static Drawing flagstones(double top, double bottom, int seed) {
    return [=](cairo_t* c) {
        constexpr double vanishing = -260;
        Dice dice(seed);
        double next = top;
        for (int row = 0; next < bottom; row++) {
            const double y = next;
            next = y + (y - vanishing) * .078;
            for (int i = -7; i < 7; i++) {
                const auto joint = [&](int number, double at) { return Point{480 + (number + row % 2 * .5) * (at - vanishing) * .24, at}; };
                const Line slab{joint(i, y), joint(i + 1, y), joint(i + 1, next), joint(i, next)};
                painted(facet(slab), alpha(mix(0x54407c, 0xc4a4cc, dice.between(0, 1)), .5))(c);
                drawn(curve({slab[3], {slab[0], corner}, slab[1]}), {0xf0d8ff, .3}, 1.6)(c);
                drawn(curve({slab[1], {slab[2], corner}, slab[3]}), {0x180c30, .7}, 2.4)(c);
            }
        }
    };
}

void terrace(cairo_t* under) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    garden(scene, true);
    fullMoon(scene, {632, 34}, 26);
    Figure steps(scene);
    steps.add(matter::lacquered, together({plate(-10, 66, 980, 9), plate(-10, 104, 980, 7)}), 0xc83028);
    for (double x = 20; x < 960; x += 92) steps.add(matter::lacquered, together({plate(x - 6, 56, 12, 76), disc({x, 52}, 9)}), 0xd83830);
    const auto tread = [&](double top, double bottom, int seed) {
        steps.add(matter::stone, plate(-10, top, 980, bottom - top), down(top, bottom, {0x9078a8, 0x705888}), flagstones(top, bottom, seed));
    };
    tread(126, 210, 3);
    tread(326, 580, 8);
    constexpr Area wall{-10, 210, 980, 120};  // on which the sign hangs
    steps.add(matter::stone, plate(wall), down(wall.y, wall.y + wall.h, {0x7c5c90, 0x382450}), ashlar(wall, 62, 5));
    steps.add(matter::stone, plate(-10, 203, 980, 13, 4), 0xc4acd0);
    Dice random(3);
    for (const auto& [x, wide] : {std::pair{96., 88.}, {250., 46.}, {716., 50.}, {868., 86.}}) {  // azaleas along its foot
        foliage(steps.canvas, random, {x, 322}, wide, 34, int(wide) * 5, 8, 0x0c2838, 0x3c9068, {480, 100});
        for (int i = 0; i < wide / 6; i++)
            blossom(steps, {x + random.between(-.85, .85) * wide, 318 + random.between(-24, 16)}, random.between(6, 10), i % 3 ? 0xff5c98 : 0xffc0d8);
    }
    steps.add(matter::cloth, facet("70,400 890,400 980,580 -20,580"), down(400, 570, {0x8a1430, 0xc82840}), [](cairo_t* c) {
        drawn(facet("84,412 876,412 960,590 0,590"), 0xffc860, 4)(c);
        drawn(facet("98,422 862,422 938,600 22,600"), {0xffc860, .5}, 2)(c);
        for (int row = 0; row < 4; row++)
            for (int i = -4; i <= 4; i++) {
                const double y = 440 + row * (30 + row * 5), size = 8 + row * 2.4;
                painted(star({480 + (i + row % 2 * .5) * (84 + row * 9), y}, 5, size, size * .5), {0xffa0a8, .22})(c);
            }
    });
    steps.canvas.put(scene);
    constexpr struct { Point at; double wide; } feet[] = {{{128, 152}, 58}, {{316, 168}, 72}, {{544, 180}, 84}, {{800, 202}, 100},
                                                          {{168, 510}, 116}, {{476, 534}, 122}, {{792, 552}, 126}};
    for (const auto& [at, wide] : feet) contactShade(at, wide, wide * .2, {0x0c0420, .85})(scene);
    for (const double x : {40., 920.}) contactShade({x, 372}, 230, 56, {0xff9050, .5})(scene);  // lamplight on the stone
    plumBoughs(scene);
    lanternRow(scene, {{40, 230}, {920, 230}});
    grade(scene, .2, 1.06, .4);
    scene.put(under);
}

void pavilion(cairo_t* under) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    garden(scene, true);
    moonGate(scene, true);
    glowSpot(scene, {480, 260}, 220, {0xffd8a0, .5});
    placed([](cairo_t* c) { drawnSymbol(c, herself).put(c); }, {292, 96}, 2.5)(scene);
    Figure table(scene);
    table.add(matter::lacquer(6), facet("90,400 870,400 960,580 0,580"), down(400, 570, {0x781420, 0xc03030}),
              drawn(facet("100,412 860,412 940,590 20,590"), 0xffc860, 3));
    place(scene, table.canvas, 4);
    plumBoughs(scene);
    lanternRow(scene, {{130, 150}, {210, 220}, {750, 220}, {830, 150}});
    grade(scene, .2, 1.06, .36);
    scene.put(under);
}

}  // namespace art::slot_ostrevik

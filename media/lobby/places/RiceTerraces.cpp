#include "media/lobby/heroes/Cast.h"
#include "media/lobby/heroes/critters.h"
#include "media/lobby/places/Paddies.h"
#include "media/lobby/places/places.h"
#include "media/parts/Ground.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"

namespace art {

namespace paddy {

// A kite in the shape of a bird, made of paper and bamboo, with light shining through. Its string runs above the
// login's form to `hand`.
void birdKite(Figure& p, Point at, double size, Point hand) {
    const auto laid = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, size, size), {0, 0}, -.3), at); };
    const auto on = [&](double x, double y) { return at + polar({0, 0}, -.3, x * size) + polar({0, 0}, -.3 + pi / 2, y * size); };
    constexpr std::uint32_t ribbons[] = {0xff3a4a, 0xffc82a, 0x14b8d8};
    for (const int i : {-1, 0, 1})
        p.add(matter::silk, strand({on(i * .1, .4), on(i * .3, 1), on(i * .2 - .2, 1.5), on(i * .5, 2.1), on(i * .4 - .3, 2.6)}, size * .13, size * .05),
              ribbons[i + 1]);
    const Matter sheet{.depth = .3, .ambient = 1.05, .diffuse = .25, .gloss = .2, .rim = .3};
    for (const double side : {-1., 1.}) {
        const Shape wing = scaled(blob(".08,-.3 | .6,-.66 1.3,-.62 1.72,-.1 | 1.44,-.04 1.3,.26 | 1.06,.08 .86,.36 | .64,.14 .44,.4 | .08,.3 |"), {0, 0},
                                  side, 1);
        p.add(sheet, laid(wing), around(at, size * 1.7, {0xfffbd0, 0xffc83a, 0xff5a2a, 0xd01c4a}), [&](cairo_t* c) {
            for (const double x : {.44, .86, 1.3, 1.7})
                drawn(laid(scaled(curve({{.08, -.2}, {x * .7, -.3}, {x, .1}}), {0, 0}, side, 1)), {0x7a2410, .7}, size * .025)(c);
            for (const auto& [x, y] : {std::pair{.5, -.2}, {.94, -.26}, {1.3, -.2}}) {
                painted(laid(disc({side * x, y}, .13)), 0x14b8d8)(c);
                painted(laid(disc({side * x, y}, .06)), 0xfffbe0)(c);
            }
        });
    }
    p.add(sheet, laid(blob("0,-.9 .16,-.6 .2,0 .1,.5 0,.64 -.1,.5 -.2,0 -.16,-.6")), around(at, size * .9, {0xfff0a0, 0xff7a2a, 0xd0203a}));
    for (const double side : {-1., 1.}) p.mark(laid(disc({side * .08, -.6}, .05)), 0x1c1020);
    p.add(matter::paper, laid(facet("-.07,-.8 .07,-.8 0,-1.06")), 0xffe04a);
    p.mark(drawn(curve({at, between(at, hand, .36) + Point{0, 24}, between(at, hand, .7) + Point{0, 22}, hand}), {0x6a3a1c, .9}, 1.8));
    p.add(matter::wood, disc(at, 4), 0x8a4a24);
}

// A path of trodden earth between two fields, with grass on its rim.
void dike(Layer& picture, SeededRandom& random, double middle) {
    const auto laid = [&](const char* points) { return moved(blob(points), {middle, 0}); };
    Figure p(picture, Area{middle - 200, 560, 400, 100});
    p.add(matter::cloth, laid("-190,598 -90,592 40,592 104,600 142,616 160,650 | -190,650 |"), down(592, 640, {0xd8a868, 0x9a6430, 0x5a3418}));
    for (int i = 0; i < 70; ++i) {
        const double x = random.between(-180, 150), y = 598 + std::max(0., x - 60) * .24;
        p.mark(leaf({middle + x, y + 4}, {middle + x + random.between(-5, 5), y - random.between(5, 14)}, 2.2), i % 2 ? 0x58ac2c : 0x9ad83a);
    }
    place(picture, p.canvas, 4);
}

void bamboo(Figure& p, SeededRandom& random, Point foot, double lean, double width) {
    for (int joint = 0; joint < 8; ++joint) {
        const auto at = [&](int i) { return foot + Point{lean * i * (6 + i), -92. * i}; };
        const Point top = at(joint + 1);
        p.add(matter::horn, strand({at(joint), top}, width, width * .94), along(at(joint), top, {0x4a9a1c, 0xa8d83a, 0x7ac02a}));
        p.add(matter::horn, oval(top, width * .6, 3.4, lean * .2), 0xe0e88a);
        for (int i = 0; joint > 2 && i < 3; ++i)
            greenLeaf(p, top, top + dial((lean > 0 ? 1 : -1) * random.between(.9, 2.4), random.between(56, 96)), 7.5, {0x1c5a14, 0x9ae03a}, random.between(-6, 6));
    }
}

}  // namespace paddy

void riceTerraces(Layer& picture, Scene scene) {
    sky(picture, {{0, 0x2a9ae8}, {.28, 0x7cd0f8}, {.5, 0xc4ecfc}, {1, 0xf0ffc0}}, {{330, 250}, 0xfffbd8, .3},
        {.colour = white, .amount = .42, .stretch = 3, .lowest = 300, .seed = 23});
    volcano(picture, {{615, 380}, 1, {0x6a98c0, 0x8ac0c0, 0xd8f0d0}, 0xc8e0e0, 0x5a88b0});
    ridge(picture, {.y = 338, .height = 40, .width = 170, .crest = 0x7ac090, .foot = 0xd0f0c0, .seed = 13});
    SeededRandom random(9);
    paddies(picture, {.top = 352, .bottom = 566, .water = {{0, 0xf4fce8}, {.3, 0xb4ecf4}, {.7, 0x58bce0}, {1, 0x2e8ccc}},
                      .rim = {0xc4f05a, 0x58ac2c, 0x245c1c}, .haze = 0xdcf4d8, .sun = {330, 250}, .glint = {0xffffff, .8}});
    mist(picture, 320, 384, 0xfffff0, .45);
    rays(picture, {330, 250}, 0xfff8c0, .13, 520);

    Figure p(picture, {-60, -120, 1080, 800});
    stiltHut(p, {708, 354}, .56);
    const bool loading = scene == Scene::loading;
    const Point foot{loading ? 91. : 142., 618};
    const double size = loading ? .72 : 1.08;
    paddy::birdKite(p, {808, 150}, 78, foot + Point{92, -338} * size);  // its string ends in the orangutan's fist
    paddy::bamboo(p, random, {6, 690}, .4, 24);
    paddy::bamboo(p, random, {950, 680}, -.1, 24);
    p.outline({0x123008, .4}, .7);
    p.canvas.put(picture);
    finishPlace(picture, scene, 0x23480f);
    constexpr Colour line = 0x123008, light{0xfffbd0, .7};
    for (const auto& [x, y, zoom] : {std::tuple{632., 630., .6}, {568., 632., .46}, {522., 631., .44}, {478., 632., .42}})
        greeter::putCritter(picture, greeter::duckling, {x, y}, zoom, line, light);
    contactShade({850, 620}, 110, 12, {0x0c2410, .6})(picture);
    putHero(picture, greeter::waterBuffalo, {loading ? 872. : 850., 618}, loading ? -.58 : -.86, line, light);
    paddy::dike(picture, random, foot.x + 20);
    contactShade(foot, 110, 12, {0x1c1408, .8})(picture);
    putHero(picture, greeter::kiteRunner, foot, size, line, light);
}

}  // namespace art

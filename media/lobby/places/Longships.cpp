#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/places.h"
#include "media/paint/Clay.h"
#include "media/parts/Cloth.h"
#include "media/parts/Scenery.h"

namespace art {

namespace {

const Matter gilt = matter::cast(metal::gold);

// Her prow rears up beside us: a carved dragon, the sun behind its teeth.
void prow(cairo_t* picture, bool manned) {
    constexpr std::uint32_t dark = 0x1c0810;
    Figure back(picture, Area{-60, -40, 420, 740});
    back.add(matter::silk, blob("-60,-40 | 250,-40 | 262,90 236,250 | 120,318 20,330 -60,312 |"), along({-60, 0}, {260, 0}, {0x7a1428, 0xd8382c, 0xff8a4a}),
             [](cairo_t* c) {
        for (const double x : {-30., 84., 198.})
            painted(blob({{x - 26, -40, corner}, {x + 30, -40, corner}, {x + 42, 130}, {x + 20, 330, corner}, {x - 30, 330, corner}, {x - 14, 130}}),
                    along({-60, 0}, {260, 0}, {0x8a4a58, 0xd0906c, 0xe8b078}))(c);
        folds({100, -500}, .5, 900, 9, {0x5a0c1c, .3}, {0xffb070, .12})(c);
    });
    standInLight(back.canvas, 1, {0xffe090, .9}, {dark, .55});
    back.canvas.put(picture);

    Figure p(picture, Area{-60, 0, 420, 700});
    const Line spine{{262, 690}, {214, 590}, {166, 490}, {138, 396}, {140, 304}, {166, 226}};
    for (const char* curl : {"112,250 60,232 28,258 40,290 62,280", "96,340 50,332 22,362 38,390 56,380", "108,430 66,430 44,456 58,478 74,468"})
        p.add(gilt, strand(curl, 26, 5), 0xe8a060);
    const Line knot = placesAlong(spine, 5);
    const auto braid = [&](double side) {
        Line line;
        for (std::size_t i = 1; i < knot.size(); ++i)
            line.push_back(polar(knot[i], angleOf(knot[i - 1], knot[i]) + pi / 2, side * std::sin(double(i) * .19) * (38 - double(i) * .14)));
        return curve(line);
    };
    Clay(p).mass(strand(spine, 134, 92), .9).finish(matter::wood, all({filled(along({70, 0}, {220, 0}, {0x4a1c14, 0x9a4a24, 0xd87a3a})),
            drawn(braid(1), dark, 19), drawn(braid(1), 0xe8a03c, 11), drawn(braid(-1), dark, 19), drawn(braid(-1), 0xe8a03c, 11)}));
    for (const char* horn : {"126,160 92,108 46,104 34,140 58,150", "104,204 62,176 26,190 26,224 48,226"}) p.add(gilt, strand(horn, 34, 6));
    p.add(matter::enamel, blob("176,250 | 214,206 276,196 | 268,272 220,284 |"), along({180, 0}, {270, 0}, {0x2a0410, 0x9a1420}));
    p.add(matter::wax, strand("190,262 226,258 250,236 274,240", 20, 5), 0xff5a4a);
    for (const auto& [x, y, long_] : {std::tuple{216., 208., 22.}, {233., 203., 19.}, {249., 201., 21.}, {265., 202., 32.}})
        p.add(matter::porcelain, facet({{x - 8, y - 4}, {x + 8, y - 4}, {x + 2, y + long_}}), 0xfff4d8);
    for (const auto& [x, y, long_] : {std::tuple{214., 274., 16.}, {232., 282., 20.}, {252., 276., 26.}})
        p.add(matter::porcelain, facet({{x - 7, y + 4}, {x + 7, y + 4}, {x + 3, y - long_}}), 0xfff4d8);
    const Paint oak = along({90, 130}, {290, 290}, {0x6a2818, 0xb85a28, 0xf09a4a});
    Clay(p).mass(blob("138,262 | 184,250 | 208,272 236,284 | 266,268 | 274,292 244,320 200,324 150,312 |"), .8).finish(matter::wood, filled(oak));
    Clay(p).mass(blob("90,266 86,204 112,154 160,130 204,136 | 232,158 | 256,148 280,164 288,194 | 278,212 | 246,204 212,216 190,240 | 172,290 126,302"), .75)
        .swell(oval({262, 172}, 20, 15), 9).swell(oval({180, 172}, 40, 26), 8)
        .crease(all({drawn(curve("208,216 236,196 272,196"), white, 5), drawn(curve("112,180 120,230 150,262"), white, 6),
                drawn(curve("134,172 142,216 168,244"),
                white, 5)}), 8).finish(matter::wood, filled(oak));
    p.add(gilt, strand("138,166 178,138 236,168", 20, 7));
    p.add(matter::gem, blob("166,182 | 190,164 220,176 | 198,194 |"), 0xffd81a);
    p.mark(oval({196, 179}, 4, 12), dark);
    p.add(gilt, disc({266, 172}, 8));
    p.add(gilt, strand("166,314 206,326 236,344 226,362", 16, 4));
    p.outline({dark, .9}, 1.4);
    standInLight(p.canvas, 1, 0xffd880, {dark, .6}, 4);
    place(picture, p.canvas, 8);

    if (manned) enter(picture, greeter::raiderAtBow, {78, 604}, 1, dark, {0xffb060, .9});
    Figure hull(picture, Area{-60, 400, 420, 300});
    hull.add(matter::wood, blob("-60,478 | 30,492 100,512 152,538 | 172,600 206,700 | -60,700 |"), along({-40, 480}, {200, 620}, {0x3a1410, 0x7a3a1c,
            0xb8682c}),
             [](cairo_t* c) {
        for (const double y : {40., 84., 130.}) drawn(curve({{-60, 484 + y}, {40, 498 + y}, {130, 528 + y}, {220, 570 + y}}), {0x1c0810, .8}, 4)(c);
    });
    hull.add(gilt, strand("-60,476 30,490 100,510 154,538", 15, 11));
    for (const auto& [x, y, size] : {std::tuple{-12., 566., 56.}, {84., 578., 48.}}) {
        hull.add(matter::enamel, disc({x, y}, size), size > 50 ? Paint(0x1c3a6a) : Paint(0xc81c28));
        for (const double way : {.5, .5 + pi / 2}) hull.mark(drawn(curve({Point{x, y} + dial(way, size), Point{x, y} - dial(way, size)}), 0xffd890, size * .2));
        hull.add(matter::forged(metal::gold, 4), ring({x, y}, size + 2, size - 7));
        hull.add(gilt, disc({x, y}, size * .3));
    }
    hull.outline({dark, .9}, 1.2);
    standInLight(hull.canvas, 1, {0xffc070, .9}, {dark, .6});
    place(picture, hull.canvas, 5);
}

}  // namespace

void longships(Layer& picture, Scene scene) {
    constexpr double horizon = 398;
    constexpr Point sun{816, 326};
    sky(picture, {{0, 0x1c1040}, {.16, 0x54144c}, {horizon / 1180, 0xc0203c}, {horizon / 800, 0xff6a2a}, {horizon / 660, 0xffd070}, {1, 0xffd070}},
        {sun, 0xffc060, .7},
        {.colour = 0x6a1438, .amount = .5, .stretch = 5, .lowest = horizon, .seed = 17});
    painted(disc(sun, 108), around(sun, 108, {{0, 0xfffbe0}, {.8, 0xfff0a8}, {.97, 0xffd868}, {1, {0xffd060, 0}}}))(picture);
    ridge(picture, {.y = horizon - 18, .height = 60, .width = 130, .crest = 0xa83448, .foot = 0xff9a5a, .seed = 5});
    sea(picture, {.horizon = horizon, .bottom = 640, .far = 0xff9a5a, .near = 0x143a6a, .lamp = {sun.x, horizon}, .light = 0xffe0a0, .strength = 1,
            .seed = 12});
    mist(picture, horizon - 48, horizon + 42, 0xffc080, .5);
    placed(all({painted(blob("-46,-8 | -24,4 24,4 46,-8 | 54,-30 | 58,-8 38,18 -38,18 -58,-8 | -54,-32 |"), 0x2a0c1c),
                painted(blob("-36,-72 | 0,-66 36,-72 | 44,-36 32,-8 | 0,-2 -32,-8 | -44,-36 |"), 0x3a1020), painted(plate(-2, -86, 4, 90), 0x2a0c1c)}),
           {816, horizon + 4}, .72)(picture);  // another follows, far away
    const bool waits = scene == Scene::loading;  // the name is larger then
    placed([waits](cairo_t* c) { prow(c, !waits); }, {waits ? -84. : -16., 14})(picture);
    motes(picture, 70, {0, 200}, {960, 620}, {0xffb060, 0xffe0a0}, 3.4);
    settle(picture, scene, 0x1c090d);
}

}  // namespace art

#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/places.h"
#include "media/paint/Clay.h"
#include "media/parts/Cloth.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"

namespace art {

namespace {

const Matter gilt = matter::cast(metal::gold);

// The carved head on the stem, looking right, with its neck's end at 0,0.
void dragonHead(Figure& p, const std::function<Shape(const Shape&)>& laid, const Tones& scales) {
    const auto painted = [&](double top, double bottom) { return down(top, bottom, scales); };
    for (const char* horn : {"2,-40 -18,-58 -44,-56 -52,-70", "-4,-28 -26,-38 -46,-32 -56,-40"}) p.add(gilt, laid(strand(horn, 13, 2)));
    p.add(matter::lacquer(4), laid(blob("-15,10 | -20,-14 -16,-38 6,-54 28,-50 | 42,-48 58,-44 76,-52 86,-44 84,-32 74,-26 | 48,-24 24,-18 | 18,-2 16,10 |")),
          painted(-400, -290));
    p.add(matter::lacquer(3), laid(blob("12,-14 | 34,-14 54,-12 72,-18 | 68,-6 50,2 24,4 12,10 |")), painted(-400, -290));
    p.add(matter::enamel, laid(blob("22,-16 | 48,-20 70,-22 | 56,-12 34,-12 |")), 0x7a0c1c);
    for (const double x : {34., 46., 58., 69.}) p.add(matter::porcelain, laid(facet({{x - 4, -26}, {x + 4, -26}, {x, -15}})), 0xfff8e0);
    p.add(gilt, laid(strand("20,-46 32,-56 46,-50", 7, 3)));
    p.add(matter::gem, laid(oval({34, -41}, 6.4, 5)), 0xffd81a);
    p.mark(laid(oval({36, -41}, 1.8, 4.4)), 0x2a0808);
    p.add(gilt, laid(disc({78, -43}, 4)));
}

// Coming towards us, some 260 wide and 400 high; `foot` is where its stem cuts the water.
void longship(Layer& picture, Point foot, double size, bool toLeft, const Hue& stripe) {
    Figure p(picture, Area{foot.x, foot.y - 170 * size, 0, 0}.grown(260 * size));
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, toLeft ? -size : size, size), foot); };
    const auto fromTop = [&](double top, double bottom, const Tones& tones) { return down(foot.y + top * size, foot.y + bottom * size, tones); };
    const auto both = [&](const Matter& matter, const Shape& shape, const Paint& paint) {
        for (const double side : {-1., 1.}) p.add(matter, laid(scaled(shape, {0, 0}, side, 1)), paint);
    };
    const Tones oak{0xe09a54, 0xa85a2c, 0x5a2818};

    p.add(matter::wood, laid(strand("0,-60 0,-372", 11, 7)), 0x8a4a24);
    p.add(matter::silk, laid(blob("0,-370 | 24,-378 44,-362 70,-368 | 52,-354 44,-346 22,-352 0,-350 |")), 0xffc83a);
    const Shape sail = blob("-112,-326 | -60,-318 0,-316 60,-318 112,-326 | 128,-250 118,-190 100,-146 | 50,-128 0,-122 "
                            "-50,-128 -100,-146 | -118,-190 -128,-250");
    p.add(matter::silk, laid(sail), fromTop(-330, -120, {0xffffff, 0xfff0d8, 0xd8a088}), [&](cairo_t* c) {
        for (int i = -3; i <= 3; i += 2)
            painted(laid(blob({{i * 17. - 9, -330, true}, {i * 17. + 9, -330, true}, {i * 20. + 11, -230}, {i * 15. + 8, -116, true},
                               {i * 15. - 8, -116, true}, {i * 20. - 11, -230}})),
                    fromTop(-330, -120, {{0, stripe.light}, {.4, stripe.body}, {1, stripe.deep}}))(c);
        for (const double side : {-1., 1.})
            painted(laid(blob({{side * 130, -330, true}, {side * 84, -330, true}, {side * 98, -230}, {side * 72, -116, true}, {side * 130, -116, true}})),
                    fromTop(-330, -120, {{0, stripe.body}, {.5, stripe.deep}, {1, stripe.deep * .6}}))(c);
        painted(laid(plate(-140, -336, 280, 26)), {0x3a0818, .3})(c);
    });
    p.add(matter::forged(metal::gold, 3 * size), laid(ring({0, -226}, 42, 34)));  // the sun's wheel
    for (int i = 0; i < 8; ++i) p.add(gilt, laid(leaf(Point{0, -226} + dial(i * pi / 4, 6), Point{0, -226} + dial(i * pi / 4, 37), 6)));
    p.add(matter::gem, laid(disc({0, -226}, 10)), 0xff4a2a);
    p.add(matter::wood, laid(wire("-122,-326 0,-330 122,-326", 11)), 0xa8602c);
    for (const char* rope : {"-118,-322 -100,-90", "118,-322 100,-90", "0,-366 -112,-326", "0,-366 112,-326"})
        p.mark(drawn(laid(curve(rope)), 0x4a2a1c, 1.6 * size));

    const auto aboard = [&](greeter::Hero& who, Point at, double zoom) { p.stamp(starring(who, foot + at * size, zoom * size, 0x1c0810)); };
    aboard(greeter::raiderAtOar, {92, -84}, .42);
    aboard(greeter::raiderWithHorn, {-88, -80}, .44);
    aboard(greeter::raiderWithAxe, {34, -62}, .52);
    both(matter::wood, strand("74,-50 112,-16 146,18", 5, 4), 0xc88a4a);
    both(matter::wood, strand("54,-40 84,-4 108,26", 5, 4), 0xc88a4a);
    both(matter::wood, blob("0,-78 | 40,-84 84,-96 122,-112 | 112,-64 82,-22 40,4 0,18 |"), fromTop(-110, 16, oak));
    for (int plank = 0; plank < 5; ++plank) {
        const double drop = plank * 17.;
        for (const double side : {-1., 1.})
            p.mark(drawn(laid(curve({{0, -64 + drop}, {side * 44, -70 + drop * .9}, {side * (116 - plank * 9), -98 + drop * .95}})), {0x3a1410, .75},
                         2.2 * size));
    }
    both(gilt, strand("0,-80 42,-86 86,-98 124,-115", 6, 5), white);
    for (const double side : {-1., 1.})
        for (int i = 0; i < 3; ++i) {
            const Point at{side * (99 - i * 31), -84 + i * 9.};
            const double round = 15 + i * 2.5;
            p.add(matter::enamel, laid(disc(at, round)), i % 2 ? Paint(0xffc23a) : Paint(stripe.body));
            for (const double way : {0., pi / 2})
                p.mark(drawn(laid(curve({at + dial(way + .6, round), at - dial(way + .6, round)})), i % 2 ? stripe.body : Colour(white), 4 * size));
            p.add(matter::forged(metal::gold, 2 * size), laid(ring(at, round + 1, round - 3)));
            p.add(gilt, laid(disc(at, 5)));
        }
    p.add(matter::wood, laid(strand("0,22 0,-40 -6,-96 -16,-128 -6,-156", 26, 21)), fromTop(-160, 20, oak), [&](cairo_t* c) {
        for (double y = -140; y < 14; y += 30) drawn(laid(curve({{-26, y}, {-4, y + 8}, {18, y}})), {0xffd060, .85}, 4 * size)(c);
    });
    dragonHead(p, [&](const Shape& shape) { return laid(moved(scaled(shape, {0, 0}, .86, .86), {-6, -152})); }, {0xffb04a, 0xd85a1c, 0x7a1c14});
    p.outline({0x1c0810, .95}, 1.5);
    shadow(picture, p.canvas, {0xff9a4a, .6}, {0, 0}, 7);
    place(picture, p.canvas, 5);

    Figure wake(picture, Area{foot.x, foot.y, 0, 0}.grown(190 * size));
    for (const double side : {-1., 1.})
        foam(wake, {foot + Point{side * 4 * size, 14 * size}, foot + Point{side * 62 * size, 10 * size}, foot + Point{side * 128 * size, 32 * size}},
             9 * size, int(side) + 4);
    wake.canvas.put(picture, .95);
}

// Her prow rears up beside us: a carved dragon, the sun behind its teeth.
void prow(cairo_t* picture, bool manned) {
    constexpr std::uint32_t dark = 0x1c0810;
    Figure back(picture, Area{-60, -40, 420, 740});
    back.add(matter::silk, blob("-60,-40 | 250,-40 | 262,90 236,250 | 120,318 20,330 -60,312 |"), along({-60, 0}, {260, 0}, {0x7a1428, 0xd8382c, 0xff8a4a}),
             [](cairo_t* c) {
        for (const double x : {-30., 84., 198.})
            painted(blob({{x - 26, -40, corner}, {x + 30, -40, corner}, {x + 42, 130}, {x + 20, 330, corner}, {x - 30, 330, corner}, {x - 14, 130}}),
                    along({-60, 0}, {260, 0}, {0xa86a70, 0xffc890, 0xfff0c0}))(c);
        folds({100, -500}, .5, 900, 9, {0x5a0c1c, .4}, {0xffe0a0, .25})(c);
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
    // A lobby's sea begins above its tiles, so that the ships are seen beside the jackpot.
    const bool tiled = scene == Scene::lobby;
    const double horizon = tiled ? 268 : 398;
    const Point sun = tiled ? Point{480, 132} : Point{816, 326};
    sky(picture, {{0, 0x1c1040}, {.16, 0x54144c}, {horizon / 1180, 0xc0203c}, {horizon / 800, 0xff6a2a}, {horizon / 660, 0xffd070}, {1, 0xffd070}},
        {sun, 0xffc060, .7},
        {.colour = 0x6a1438, .amount = .5, .stretch = 5, .lowest = horizon, .seed = 17});
    painted(disc(sun, 108), around(sun, 108, {{0, 0xfffbe0}, {.8, 0xfff0a8}, {.97, 0xffd868}, {1, {0xffd060, 0}}}))(picture);
    ridge(picture, {.y = horizon - 18, .height = 60, .width = 130, .crest = 0xa83448, .foot = 0xff9a5a, .seed = 5});
    if (tiled) sideRocks(picture, {.y = horizon + 6, .rise = 210, .free = 190, .width = 80, .crest = 0x7a2450, .foot = 0xc84a4a, .seed = 4});
    sea(picture, {.horizon = horizon, .bottom = 640, .far = 0xff9a5a, .near = 0x143a6a, .lamp = {sun.x, horizon}, .light = 0xffe0a0, .strength = 1,
            .seed = 12});
    mist(picture, horizon - 48, horizon + 42, 0xffc080, .5);
    if (tiled) {  // beside the jackpot
        longship(picture, {886, 292}, .34, true, {0x8ab4ff, 0x2a4cb8, 0x10205c});
        longship(picture, {78, 258}, .4, false, hue::red);
    } else {  // she follows, far away
        placed(all({painted(blob("-46,-8 | -24,4 24,4 46,-8 | 54,-30 | 58,-8 38,18 -38,18 -58,-8 | -54,-32 |"), 0x2a0c1c),
                    painted(blob("-36,-72 | 0,-66 36,-72 | 44,-36 32,-8 | 0,-2 -32,-8 | -44,-36 |"), 0x3a1020), painted(plate(-2, -86, 4, 90), 0x2a0c1c)}),
               {816, horizon + 4}, .72)(picture);
        const bool waits = scene == Scene::loading;  // the name is larger then
        placed([waits](cairo_t* c) { prow(c, !waits); }, {waits ? -84. : -16., 14})(picture);
    }
    motes(picture, 70, {0, 200}, {960, 620}, {0xffb060, 0xffe0a0}, 3.4);
    settle(picture, scene, 0x1c090d);
}

}  // namespace art

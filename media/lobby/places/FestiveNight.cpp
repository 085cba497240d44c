#include "media/lobby/places/places.h"

#include "media/lobby/places/Treasure.h"
#include "media/paint/Noise.h"
#include "media/paint/Figure.h"
#include "media/parts/Coins.h"
#include "media/parts/Folk.h"
#include "media/parts/Fur.h"

namespace art {

namespace {

const Size made{960, 640};
const Tones night{{0, 0xffd0ff}, {.1, 0xd070ff}, {.28, 0x9a3cf0}, {.55, 0x5a1cc0}, {.80, 0x34108a}, {1, 0x1c0858}};

struct Burst {
    Point source;
    double reach, rays;
};

Burst burst(Scene scene) {
    switch (scene) {
        case Scene::home:
        case Scene::login:
            return {{480, 130}, 660, .34};
        case Scene::loading:
            return {{480, 210}, 620, .40};
        case Scene::lobby:
            return {{480, 130}, 700, .34};
    }
    return {};
}

// Wide and narrow rays in turn; the noise makes each a little different.
double ray(double angle, double distance) {
    double wave = std::cos(angle * 22) + .5 * std::cos(angle * 9 + 1);
    double uneven = noise(angle * 7 + 50, distance / 900, 4);
    return smooth(-.5, .9, wave + uneven - .5);
}

void sky(Layer& layer, const Burst& from) {
    perPixel(layer, [&](double x, double y) {
        const Point away = Point{x, y} - from.source;
        const double distance = std::hypot(away.x, away.y * 1.12), far = distance / from.reach;
        const double beam =
            from.rays * ray(std::atan2(away.y, away.x), distance) * std::exp(-1.6 * far) * smooth(20, 150, distance);
        const double mist = .10 * (fractalNoise(x / 190, y / 130, 4, 9) - .5);
        const Colour colour = toneAt(night, std::clamp(far + mist, 0., 1.));
        return mix(colour, mix(colour, 0xd0a0ff, .5) * 1.25, beam);
    });
}

// Lamps far out of focus.
void bokeh(cairo_t* c, int count, double strength, int seed) {
    Dice dice(seed);
    const uint32_t colours[] = {0xffc85a, 0xff7ac8, 0xb488ff, 0xffe8b0};
    for (int i = 0; i < count; i++) {
        Point at{dice.between(0, made.w), dice.between(40, made.h)};
        if (std::abs(at.x - 480) < 210) continue;  // the form stands here
        double radius = dice.between(8, 34);
        const Colour rim{colours[i % 4], strength * dice.between(.35, 1)}, inside = alpha(rim, rim.a * .55);
        added(painted(disc(at, radius),
                      around(at, radius, {{0, inside}, {.8, inside}, {.94, rim}, {1, alpha(rim, 0)}})))(c);
    }
}

void glitter(cairo_t* c, int count, int seed) {
    Dice dice(seed);
    for (int i = 0; i < count; i++) {
        Point at{dice.between(0, made.w), dice.between(0, made.h)};
        double size = .5 + 2 * std::pow(dice.between(0, 1), 3);  // few large ones
        added(all({painted(disc(at, size * 3), fading(at, size * 3, {0xffe0a0, .6})),
                   painted(star(at, 4, size * 2.4, size * .4), {0xfff6d8, .9})}))(c);
    }
}

struct Drifting {
    Point at;
    double radius;
    CoinPose pose;
    double blur;
};

void drift(cairo_t* c, const std::vector<Drifting>& coins) {
    for (const Drifting& coin : coins) {
        Layer layer(c, Area{coin.at.x, coin.at.y, 0, 0}.grown(coin.radius * 1.4 + coin.blur * 3));
        starCoin(layer, coin.at, coin.radius, coin.pose);
        blur(layer, coin.blur);
        shadow(c, layer, {0x0c0628, .5}, {3, 8}, 6);
        layer.put(c);
    }
}

// The nearest and the farthest coins are out of focus.
const std::vector<Drifting> allAround{
    {{214, 92}, 13, {.8, .4, .2}, 1},     {{742, 84}, 12, {.7, 2.4, -.2}, 1},  {{286, 214}, 11, {1, 1.2, .3}, .8},
    {{690, 236}, 12, {.9, -.6, .2}, .8},      {{62, 66}, 21, {.9, .9, .1}, .4},
    {{906, 60}, 20, {.95, 2.2, -.1}, .4}, {{38, 352}, 40, {.75, .3, .2}, 2.4}, {{930, 330}, 42, {.8, 2.9, -.2}, 2.6},
};

// A moon kite of the peninsula: broad wings above, a crescent below, all of it cut paper in bloom. It flies at `at`,
// leaning by `lean`; `size` is half its span.
void moonKite(Layer& picture, Point at, double size, double lean, Colour paper, Colour bloom) {
    Figure p(picture, Area{at.x, at.y, 0, 0}.grown(size * 2.5));
    const auto laid = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, size, size), {0, 0}, lean), at); };
    const Matter gold = matter::forged(metal::gold, size * .03);
    const auto sheet = [&](const Shape& edge, const Shape& inner, Colour colour) {
        p.add(gold, laid(edge));
        p.add(matter::paper, laid(inner), around(at, size * 1.2, {{0, mix(colour, white, .35)}, {.5, colour}, {1, colour * .55}}));
    };
    const auto flower = [&](Point heart, double reach, Colour colour) {
        for (int i = 0; i < 6; ++i) {
            const Point root = heart + dial(i * pi / 3, reach * .2), tip = heart + dial(i * pi / 3, reach);
            p.add(matter::enamel, laid(leaf(root, tip, reach * .3)), i % 2 ? mix(colour, white, .4) : colour);
        }
        p.add(matter::cast(metal::gold), laid(disc(heart, reach * .22)));
    };
    p.add(matter::wood, laid(strand("0,-.98 0,1.2", .05, .04)), 0xc88a3c);
    for (const double side : {-1., 1.})  // and long ribbons behind
        p.add(matter::silk, laid(strand({{side * .2, 1.1}, {side * .46, 1.42}, {side * .2, 1.72}, {side * .5, 2.06}}, .16, .03)),
              side < 0 ? bloom : mix(paper, white, .3));
    for (const double side : {-1., 1.}) {  // tassels at the tips
        p.add(matter::silk, laid(strand({{side * 1.02, -.28}, {side * 1.1, .02}, {side * 1.04, .34}}, .05, .14)), bloom);
        p.add(matter::silk, laid(strand({{side * .74, .24}, {side * .92, .5}, {side * .9, .84}}, .04, .12)), bloom);
    }
    const Shape moon{[](cairo_t* c) {
        cairo_arc(c, 0, .5, .8, -.42, pi + .42);
        cairo_arc_negative(c, 0, .2, .72, pi - .05, .05);
        cairo_close_path(c);
    }};
    sheet(moon, scaled(moon, {0, 1.06}, .94, .84), paper);
    const Shape wings = blob("-1.1,-.3 | -.7,-.56 -.3,-.6 0,-.54 .3,-.6 .7,-.56 1.1,-.3 | .7,-.06 .3,.02 0,.08 -.3,.02 -.7,-.06");
    sheet(wings, scaled(wings, {0, -.27}, .94, .84), paper);
    sheet(leaf({0, .14}, {0, -1.02}, .15), leaf({0, .08}, {0, -.92}, .1), bloom);
    flower({0, -.28}, .25, bloom);
    for (const double side : {-1., 1.}) {
        flower({side * .43, -.3}, .17, bloom);
        p.add(gold, laid(leaf({side * .62, -.29}, {side * 1., -.3}, .05, side * .03)));
        flower({side * .46, .98}, .13, bloom);
    }
    flower({0, 1.12}, .15, bloom);
    p.outline({0x14062c, .9}, 1.2);
    shadow(picture, p.canvas, {0x0c0628, .7}, {5, 12}, 9);
    shadow(picture, p.canvas, {0xffc868, .5}, {0, 0}, 7);
    p.canvas.put(picture);
}

// The tiger that guards the gold: head, chest and paws around 0,0 between its eyes, some 240 wide.
void tiger(Figure& p) {
    const Tones coat{{0, 0xffc05a}, {.5, 0xff9020}, {1, 0xc8500c}};
    const Colour ink = 0x2a100c;
    p.add(matter::fur, blob("0,20 -70,30 -104,90 -112,190 112,190 104,90 70,30"), down(20, 190, coat), [&](cairo_t* c) {
        painted(oval({0, 130}, 46, 80), 0xfff4e0)(c);
        for (const double side : {-1., 1.})
            for (int i = 0; i < 5; ++i) painted(leaf({side * 118, 70. + i * 26}, {side * (58 - i % 2 * 10), 84. + i * 24}, 6.4, side * 5), ink)(c);
    });
    p.twins(matter::fur, disc({56, -56}, 26), 0xf08a1c);
    p.twins(matter::fur, disc({55, -53}, 16), 0xffc0b0);
    p.add(matter::fur, blob("0,-76 -46,-66 -76,-28 -80,8 | -104,26 -84,34 | -98,50 -72,54 | -40,76 0,84 40,76 | "
                               "72,54 98,50 | 84,34 104,26 | 80,8 76,-28 46,-66"),
          around({-14, -30}, 116, coat), all({[&](cairo_t* c) {
              for (const double side : {-1., 1.}) {
                  painted(blob({{side * 16, 22}, {side * 50, 16}, {side * 110, 20}, {side * 100, 62}, {side * 50, 84}, {side * 10, 84}}), 0xfff6e6)(c);
                  painted(oval({side * 34, -26}, 20, 13, side * .4), 0xfff2d8)(c);
                  for (const char* stripe : {"106,2 74,4 60,12", "104,-22 78,-18 62,-6", "110,40 84,38 70,44", "96,64 74,56 60,58"})
                      painted(scaled(strand(stripe, 11, 1.4), {0, 0}, side, 1), ink)(c);
                  painted(scaled(strand("12,-78 16,-58 13,-44", 8, 1.6), {0, 0}, side, 1), ink)(c);
                  painted(scaled(strand("34,-74 36,-60 28,-48", 9, 1.6), {0, 0}, side, 1), ink)(c);
              }
              painted(strand("0,-80 0,-52 0,-34", 8, 1.6), ink)(c);
          }, hairs(2400, {-106, -80}, {106, 86}, {.colours = {0xffd890, 0xc8600c}, .length = 7, .strength = .28, .direction = awayFrom({0, 10})})}));
    p.add(matter::fur, oval({0, 62}, 25, 17), 0xfff6e8);
    p.mark(blob("-17,50 | 0,54 17,50 | 11,66 0,71 -11,66"), 0xa8203c);
    p.twins(matter::porcelain, facet("8,50 15,50 12,62"), white);
    p.twins(matter::fur, oval({18, 42}, 24, 17, .2), 0xfffaf0);
    for (const double side : {-1., 1.})
        for (const Point dot : Line{"16,38 24,43 18,48"}) p.mark(disc({side * dot.x, dot.y}, 1.5), 0x6a3a2c);
    p.add(matter::lacquered, blob("-15,20 | 0,15 15,20 | 9,32 0,37 -9,32"), 0xff7a8a);
    for (const double side : {-1., 1.}) {
        roundEye(p, {.centre = {side * 34, -4}, .radius = 14.5, .bright = 0xb8f05a, .dark = 0x1c8a4a, .lid = 0xff9020, .pupil = .5, .rimWidth = 3.4});
        p.mark(drawn(curve({{side * 14, -10}, {side * 32, -24}, {side * 54, -14}}), ink, 4.6));
    }
    whiskers(p, {0, 40}, 74);
    // Crowned, since all of this is his.
    p.add(matter::forged(metal::gold, 3.4), blob("-40,-66 | -48,-108 -24,-88 | 0,-124 24,-88 | 48,-108 40,-66 | 0,-74"));
    for (const Point at : Line{"-47,-108 0,-122 47,-108"}) p.add(matter::gem, disc(at, 6.4), 0xff3a5a);
    for (const Point at : Line{"-22,-78 0,-82 22,-78"}) p.add(matter::gem, disc(at, 5), at.x == 0 ? 0x3ab0ffu : 0x3af08au);
    p.twins(matter::fur, blob("46,146 96,140 116,160 116,186 100,196 60,196 42,184 38,162"), down(140, 196, {0xffb04a, 0xf08a1c, 0xfff0d8}));
    for (const double side : {-1., 1.})
        for (const double x : {64., 80., 96.}) p.mark(drawn(curve({{side * x, 170}, {side * (x + 1), 192}}), {0x6a2c0c, .8}, 3));
}

}  // namespace

void festiveNight(Layer& picture, Scene scene) {
    const bool calm = scene == Scene::lobby;
    sky(picture, burst(scene));
    bokeh(picture, 60, .20, 5);
    glitter(picture, 110, 8);
    drift(picture, allAround);
    // Beside the tiles, below the word mark of those who wait, or beside the form.
    const auto [left, right, size] = calm ? std::tuple{Point{92, 168}, Point{868, 168}, 64.}
        : scene == Scene::loading ? std::tuple{Point{92, 326}, Point{870, 322}, 76.} : std::tuple{Point{134, 250}, Point{832, 214}, 97.};
    moonKite(picture, left, size, -.24, 0xd8204a, 0xffc83a);
    if (scene == Scene::loading) moonKite(picture, right, size * .93, .2, 0x1c6ad8, 0xff8ac0);
    const double top = calm ? 400 : 488;
    if (scene != Scene::loading) {
        const auto [at, zoom] = calm ? std::pair{Point{884, 178}, .58} : std::pair{Point{838, 350}, .98};
        motif::guest(picture, tiger, at, zoom, 0x3a0c1c, {0xffd060, .8});
    }
    treasure(picture, {{60, top}, 250, 640 - top, 11});
    const double seat = calm ? 278 : top;  // for the tiger's paws
    treasure(picture, {{900, seat}, 250, 640 - seat, 23});
    grade(picture, .10, 1.1, .16);
}

}  // namespace art

#include "media/lobby/places/places.h"

#include "media/lobby/places/Treasure.h"
#include "media/paint/Noise.h"
#include "media/paint/Figure.h"
#include "media/parts/Coins.h"

namespace art {

namespace {

const Size made{960, 640};
const Tones night{{0, 0xc890ff}, {.12, 0x9a5cf0}, {.30, 0x6a34cc}, {.55, 0x3e1c92}, {.80, 0x1e0c54}, {1, 0x0c0628}};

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
            return {{480, 120}, 560, .16};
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

// In the lobby they keep to the edges and to the dark.
const std::vector<Drifting> aside{
    {{34, 128}, 17, {.8, .4, .2}, .8},      {{928, 122}, 19, {.7, 2.4, -.2}, .8},  {{52, 250}, 13, {1, 1.2, .3}, 1.2},
    {{912, 236}, 12, {.9, -.6, .2}, 1.2},   {{66, 488}, 21, {.62, .5, .3}, .5},    {{900, 494}, 22, {.7, 2.7, -.3}, .5},
    {{196, 520}, 11, {1.05, 1.1, .2}, 1.3}, {{770, 516}, 11, {.85, -.5, .2}, 1.3},
};

// A moon kite of the peninsula: broad wings above, a crescent below, all of it cut paper in bloom. It flies at `at`,
// leaning by `lean`; `size` is half its span.
void moonKite(Layer& picture, Point at, double size, double lean, Colour paper, Colour bloom) {
    Figure p(picture, Area{at.x, at.y, 0, 0}.grown(size * 1.9));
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

}  // namespace

void festiveNight(Layer& picture, Scene scene) {
    const bool calm = scene == Scene::lobby;
    sky(picture, burst(scene));
    bokeh(picture, calm ? 26 : 60, calm ? .10 : .20, 5);
    glitter(picture, calm ? 40 : 110, 8);
    drift(picture, calm ? aside : allAround);
    // Beside the tiles, below the word mark of those who wait, or beside the form.
    const auto [left, right, size] = calm ? std::tuple{Point{52, 196}, Point{908, 190}, 45.}
        : scene == Scene::loading ? std::tuple{Point{92, 326}, Point{870, 322}, 76.} : std::tuple{Point{134, 250}, Point{832, 214}, 97.};
    moonKite(picture, left, size, -.24, 0xd8204a, 0xffc83a);
    moonKite(picture, right, size * .93, .2, 0x1c6ad8, 0xff8ac0);
    if (!calm) {
        treasure(picture, {{70, 492}, 250, 170, 11});
        treasure(picture, {{896, 486}, 250, 176, 23});
    }
    grade(picture, .10, 1.06, calm ? .45 : .30);
}

}  // namespace art

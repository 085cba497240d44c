#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/places.h"

#include "media/lobby/places/Treasure.h"
#include "media/paint/Noise.h"
#include "media/paint/Figure.h"
#include "media/parts/Coins.h"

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

}  // namespace

void festiveNight(Layer& picture, Scene scene) {
    const bool calm = scene == Scene::lobby;
    sky(picture, burst(scene));
    bokeh(picture, 60, .20, 5);
    glitter(picture, 110, 8);
    drift(picture, allAround);
    const double top = calm ? 470 : 520;
    for (const double x : {60., 900.}) treasure(picture, {{x, top}, 250, 640 - top, int(x) % 31});
    grade(picture, .10, 1.1, .16);
    enter(picture, scene, {Room::strips, {hero::coinTiger, {810, 616}, 1}, {hero::luckyTrader, {134, 622}, 1}, 0x3a0c1c, {0xffd060, .8}});
}

}  // namespace art

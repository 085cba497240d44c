/*
 * Paints a violet night with rays, blurred lamps, glitter and drifting coins, for three kinds of
 * screen. `festiveNight` builds it from back to front in units of 960 x 640 and grades the colours
 * at the end. The scene chooses where the rays start, how much is strewn about, which list of
 * coins is used and whether treasure lies in the lower corners. Fixed seeds place the lamps and
 * the glitter.
 */
#include "media/lobby/FestiveNight.h"

#include "media/lobby/Coin.h"
#include "media/lobby/Treasure.h"

namespace lobby {

using namespace art;

namespace {

// Positions in the lists and scenes below are in these units, whatever size is asked for.
const Size made{960, 640};
const Stops night{{0, hex(0xc890ff)},   {.12, hex(0x9a5cf0)}, {.30, hex(0x6a34cc)},
                  {.55, hex(0x3e1c92)}, {.80, hex(0x1e0c54)}, {1, hex(0x0c0628)}};

struct Burst { P source; double reach, rays; };

// The lobby's rays are less than half as strong as the login's: .16 against .34.
Burst burst(Scene scene) {
    switch (scene) {
        case Scene::login:   return {{480, 130}, 660, .34};
        case Scene::loading: return {{480, 210}, 620, .40};
        case Scene::lobby:   return {{480, 120}, 560, .16};
    }
    return {};
}

// Wide and narrow rays in turn; the noise makes each a little different.
double ray(double angle, double distance) {
    double wave = std::cos(angle * 22) + .5 * std::cos(angle * 9 + 1);
    double uneven = noise(angle * 7 + 50, distance / 900, 4);
    return smooth(-.5, .9, wave + uneven - .5);
}

void sky(Layer& l, const Burst& from) {
    uint32_t* pixel = l.px();
    for (int row = 0; row < l.H; row++) {
        for (int column = 0; column < l.W; column++) {
            double x = (column + .5) / l.k - from.source.x, y = (row + .5) / l.k - from.source.y;
            // Stretching `y` makes the glow a little wider than it is high.
            double distance = std::hypot(x, y * 1.12), far = distance / from.reach;
            // Rays fade in between 20 and 150 units from the source, so they don't meet in a hard
            // point there, and die away outwards: at `reach` the exponential leaves about a fifth.
            double beam = from.rays * ray(std::atan2(y, x), distance) * std::exp(-1.6 * far) * smooth(20, 150, distance);
            double mist = .10 * (fbm(column / l.k / 190, row / l.k / 130, 4, 9) - .5);
            C colour = ramp(night, std::clamp(far + mist, 0., 1.));
            colour = mix(colour, mul(mix(colour, hex(0xd0a0ff), .5), 1.25), beam);
            // Brightened rays can exceed 1, so values are clamped before they are rounded; without
            // that they would spill into the next colour's bits.
            auto byte = [](double v) { return uint32_t(std::clamp(v, 0., 1.) * 255 + .5); };
            pixel[size_t(row) * l.W + column] = 0xff000000 | byte(colour.r) << 16 | byte(colour.g) << 8 | byte(colour.b);
        }
    }
    // Needed after pixels are written directly, before cairo draws on the layer again.
    l.dirty();
}

// Lamps far out of focus.
void bokeh(cairo_t* c, int count, double strength, unsigned seed) {
    Dice dice(seed);
    const uint32_t colours[] = {0xffc85a, 0xff7ac8, 0xb488ff, 0xffe8b0};
    for (int i = 0; i < count; i++) {
        P at{dice.between(0, made.w), dice.between(40, made.h)};
        // Keeps x from 270 to 690 free. Lamps that fall there aren't replaced, so `count` is an
        // upper limit.
        if (std::abs(at.x - 480) < 210) continue;  // the form stands here
        double radius = dice.between(8, 34);
        // The rim is stronger than the inside, as with a lamp seen through a lens out of focus.
        C rim = hex(colours[i % 4], strength * dice.between(.35, 1)), inside = al(rim, rim.a * .55);
        const Stops blurred{{0, inside}, {.8, inside}, {.94, rim}, {1, al(rim, 0)}};
        added(c, [&](cairo_t* c) { fill(c, disc(at, radius), round(at, radius, blurred)); });
    }
}

void glitter(cairo_t* c, int count, unsigned seed) {
    Dice dice(seed);
    for (int i = 0; i < count; i++) {
        P at{dice.between(0, made.w), dice.between(0, made.h)};
        // The cube keeps most sizes small: a throw of .5 gives .75, and only a throw near 1 comes
        // close to 2.5.
        double size = .5 + 2 * std::pow(dice.between(0, 1), 3);  // few large ones
        added(c, [&](cairo_t* c) {
            fill(c, disc(at, size * 3), fading(at, size * 3, hex(0xffe0a0, .6)));
            fill(c, spark(at, 4, size * 2.4, size * .4), plain(0xfff6d8, .9));
        });
    }
}

struct Drifting { P at; double radius; CoinPose pose; double blur; };

void drift(cairo_t* c, const std::vector<Drifting>& coins) {
    for (const Drifting& coin : coins) {
        // Room for the coin's edge and its blur, which would otherwise be cut off: radius 40 with
        // blur 2.4 gets 63.2 units each way.
        double room = coin.radius * 1.4 + coin.blur * 3;
        Layer l(coin.at.x - room, coin.at.y - room, 2 * room, 2 * room);
        starCoin(l.c, coin.at, coin.radius, coin.pose);
        if (coin.blur > 0) blur(l, coin.blur);
        // Made from the blurred coin and before the coin is put down, so the shadow is as soft as
        // the coin and lies below it.
        shadow(c, l, hex(0x0c0628, .5), 3, 8, 6);
        l.put(c);
    }
}

// The nearest and the farthest coins are out of focus.
const std::vector<Drifting> around{
    {{214, 92},  13, {.8, .4, .2},   1},   {{742, 84},  12, {.7, 2.4, -.2},  1},
    {{286, 214}, 11, {1, 1.2, .3},   .8},  {{690, 236}, 12, {.9, -.6, .2},   .8},
    {{120, 196}, 26, {.62, .5, .3},  0},   {{848, 170}, 28, {.7, 2.7, -.3},  0},
    {{212, 330}, 19, {1.05, 1.1, 0}, 0},   {{766, 352}, 20, {.85, -.5, .4},  0},
    {{62, 66},   21, {.9, .9, .1},   .4},  {{906, 60},  20, {.95, 2.2, -.1}, .4},
    {{38, 352},  40, {.75, .3, .2},  2.4}, {{930, 330}, 42, {.8, 2.9, -.2},  2.6},
};

// In the lobby they keep to the edges and to the dark.
const std::vector<Drifting> aside{
    {{34, 128},  17, {.8, .4, .2},    .8},  {{928, 122}, 19, {.7, 2.4, -.2},  .8},
    {{52, 250},  13, {1, 1.2, .3},    1.2}, {{912, 236}, 12, {.9, -.6, .2},   1.2},
    {{66, 488},  21, {.62, .5, .3},   .5},  {{900, 494}, 22, {.7, 2.7, -.3},  .5},
    {{196, 520}, 11, {1.05, 1.1, .2}, 1.3}, {{770, 516}, 11, {.85, -.5, .2},  1.3},
};

}  // namespace

Layer festiveNight(Scene scene, Size size) {
    return atSize(made, size, [&] {
        Layer l = sheet(made);
        Burst from = burst(scene);
        // Must come first, since it overwrites the pixels of the whole sheet.
        sky(l, from);
        bool calm = scene == Scene::lobby;
        // The lobby gets fewer lamps at half the strength, and no treasure, so that its picture
        // stays quiet.
        bokeh(l.c, calm ? 26 : 60, calm ? .10 : .20, 5);
        glitter(l.c, calm ? 40 : 110, 8);
        drift(l.c, calm ? aside : around);
        if (!calm) {
            treasure(l.c, {{70, 492}, 250, 170, 11});
            treasure(l.c, {{896, 486}, 250, 176, 23});
        }
        grade(l, .10, 1.06, calm ? .45 : .30);
        return l;
    });
}

}  // namespace lobby

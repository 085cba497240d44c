#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/Setting.h"
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/places/places.h"
#include "media/paint/Noise.h"
#include "media/parts/Scenery.h"
#include "media/parts/Wings.h"

namespace art::hall {

namespace sunrise {

constexpr Point sun{112, 166};

// Against the light.
void reeds(Layer& picture, double from, double to, double rise, int seed) {
    Dice dice(seed);
    for (int i = 0; i < 74; ++i) {
        const double x = dice.between(from, to), near = std::abs(x - 480) / 480, high = rise * dice.between(.35, 1) * near * near, lean = dice.between(-26, 26);
        const Colour dark = mix(0x1c4c20, 0x6aa034, dice.between(0, 1));
        painted(leaf({x, 660}, {x + lean, 640 - high}, dice.between(3, 6), lean * .5), dark)(picture);
        if (i % 6) continue;
        const Point head{x + lean * .6, 610 - high};
        drawn(curve({{x, 660}, {x + lean * .2, 640 - high * .5}, head}), dark, 3.4)(picture);
        painted(strand({head + Point{-1, 44}, head}, 15, 13), along(head - Point{8, 0}, head + Point{9, 0}, {0x2a140a, 0x4a2410, 0xc87830}))(picture);
        drawn(curve({head, head - Point{1, 22}}), dark, 2.4)(picture);
    }
}

// Its wings beat up, its neck is drawn in, its legs trail behind.
void risingHeron(cairo_t* picture) {
    constexpr Hue plume{0xffffff, 0xa8b8dc, 0x3c4c78}, horn{0xffe890, 0xff9a20, 0xa85008};
    Figure p(picture, {-20, 60, 300, 230});
    const auto wing = [&](Point shoulder, double from, double to, double length, Colour tip, Colour covert) {
        for (int row = 0; row < 3; ++row)
            for (int i = 10 - row; i >= 0; --i) {
                const double t = i / 10., way = lerp(from, to, t), reach = length * (1 - .3 * row) * (1 - .36 * t * t);
                feather(p, {shoulder + dial(way, 6), shoulder + dial(way, reach), length * .08, row == 0 ? tip * .6 : covert * .75,
                            row == 0 ? mix(tip, covert, i % 2 * .2) : mix(covert, white, row * .16 + i % 2 * .16), -length * .05});
            }
    };
    wing({142, 186}, .62, -.5, 92, 0x4a5c90, 0x8aa0d0);
    for (const double y : {0., 5.}) p.add(matter::horn, strand({{72, 204 + y}, {40, 212 + y}, {4, 213 + y}}, 5, 3.4), lit({40, 206}, 40, horn));
    for (int i = 0; i < 5; ++i) feather(p, {{84, 200. + i}, {42. + i * 3, 196. + i * 5}, 6, 0x34446c, i % 2 ? 0x8aa0d0 : 0x5a6ea4});
    Clay(p).mass(blob("60,204 92,186 132,180 162,188 166,202 140,214 98,216"), .9).finish(matter::feather, filled(lit({116, 194}, 56, plume)));
    wing({124, 190}, -.12, -1.46, 112, 0x1c2848, 0x6a84bc);
    const Line neck{{154, 196}, {178, 206}, {184, 188}, {166, 174}, {180, 160}};
    p.add(matter::feather, strand(neck, 25, 13), along({156, 0}, {190, 0}, {0xffffff, 0xf0f4ff, 0xa0b0d4}));
    for (const double fall : {0., 7.}) p.add(matter::silk, strand({{184, 150}, {160, 146 + fall}, {136, 152 + fall * 1.4}}, 6, 1.2), 0x1c2444);
    Clay(p).mass(oval({186, 154}, 16, 10, .1), .9).finish(matter::feather, filled(lit({184, 152}, 17, {white, 0xf8f8ff, 0xa8b4d8})));
    p.add(matter::feather, blob("173,150 | 184,142 201,149 | 186,151 |"), 0x1c2444);
    p.add(matter::horn, blob("199,148 | 222,152 248,162 | 222,163 199,160 |"), along({199, 148}, {246, 164}, {0xffe890, 0xff9a20, 0xc85a10}));
    merryEye(p, {.at = {192, 152}, .size = 5, .iris = 0xffc81c, .lid = white, .gaze = {.3, .1}, .hooded = .1});
    p.outline({0x1c2444, .9}, 1.1);
    shadow(picture, p.canvas, {0xfff0b0, .9}, {0, 0}, 6);
    p.canvas.put(picture);
}

}  // namespace sunrise

void marshSunrise(Layer& picture, Scene scene) {
    using namespace sunrise;
    if (beforeLobby(scene)) return morningMarsh(picture, scene);
    sky(picture, {{0, 0x3aa0d0}, {.22, 0xa0dcc0}, {.42, 0xffdc80}, {.6, 0xfff4b8}, {1, 0x3a4a2c}}, {sun, 0xffd070, .8},
        {.colour = 0xfff0d0, .amount = .3, .stretch = 5, .lowest = 380, .seed = 14});
    ridge(picture, {.y = 356, .height = 26, .width = 130, .crest = 0x8cc070, .foot = 0x5a9850, .fade = 50, .seed = 5});
    sea(picture, {.horizon = 380, .bottom = 640, .far = 0xd8e890, .near = 0x1c7a68, .lamp = {270, 350}, .light = 0xffe0a0, .strength = .9, .seed = 12});
    limelight(picture, 0x0a1c18, .2);
    Dice ripples(3);
    glitter(picture, ripples, 400, 508, 566, 230, {0xffe8a8, .85}, 46);
    glowSpot(picture, sun, 330, {0xffb048, .5});
    painted(disc(sun, 104), around(sun, 104, {{0, 0xfffbe0}, {.7, 0xffec9c}, {.94, 0xffd060}, {1, {0xffc040, 0}}}))(picture);
    placed([](cairo_t* c) { risingHeron(c); }, {8, 41}, .8)(picture);
    reeds(picture, -10, 170, 190, 3);
    reeds(picture, 780, 970, 360, 8);
    grade(picture, .1, 1.12, .1);
}

}  // namespace art::hall

#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/Setting.h"
#include "media/lobby/places/places.h"
#include "media/paint/Noise.h"
#include "media/parts/Herons.h"
#include "media/parts/Scenery.h"

namespace art::hall {

namespace sunrise {

constexpr Point sun{122, 178};

// Against the light, almost black.
void reeds(Layer& picture, double from, double to, double rise, int seed) {
    Dice dice(seed);
    for (int i = 0; i < 74; ++i) {
        const double x = dice.between(from, to), near = std::abs(x - 480) / 480, high = rise * dice.between(.35, 1) * near * near, lean = dice.between(-26, 26);
        const Colour dark = mix(0x0a1c14, 0x24381c, dice.between(0, 1));
        painted(leaf({x, 660}, {x + lean, 640 - high}, dice.between(3, 6), lean * .5), dark)(picture);
        if (i % 6) continue;
        const Point head{x + lean * .6, 610 - high};
        drawn(curve({{x, 660}, {x + lean * .2, 640 - high * .5}, head}), dark, 3.4)(picture);
        painted(strand({head + Point{-1, 44}, head}, 15, 13), along(head - Point{8, 0}, head + Point{9, 0}, {0x2a140a, 0x4a2410, 0xc87830}))(picture);
        drawn(curve({head, head - Point{1, 22}}), dark, 2.4)(picture);
    }
}

void risingHeron(Layer& picture) {
    Figure p(picture, {-20, 60, 300, 230});
    const Posture put{{46, 96}, 1.2, .04};
    for (const double y : {100., 108.}) {  // its legs trail behind
        p.add(matter::horn, put(strand({{52, y}, {22, y + 8}, {-14, y + 8}}, 4.4, 3)), 0xb86a28);
        p.add(matter::horn, put(strand({{-12, y + 8}, {-24, y + 13}}, 3.4, 1.6)), 0xb86a28);
    }
    heron(p, {.plumes = {0xe8f0ff, 0x6a86b4, 0x1c2c50}, .wing = {0xb8ccf0, 0x4a669c, 0x141e40}, .beak = 0xffa828, .crest = 0x1c2c50, .lift = .9, .call = .6},
            put);
    p.outline({0xffd880, .9}, 1.2);  // of sunlight
    shadow(picture, p.canvas, {0xffe8a0, .8}, {0, 0}, 7);
    p.canvas.put(picture);
}

}  // namespace sunrise

void marshSunrise(Layer& picture, Scene scene) {
    using namespace sunrise;
    if (beforeLobby(scene)) return morningMarsh(picture, scene);
    sky(picture, {{0, 0x1c5060}, {.2, 0x7a9a78}, {.4, 0xffb850}, {.6, 0xffe8a0}, {1, 0x3a4a2c}}, {sun, 0xffd070, .8},
        {.colour = 0xd88a50, .amount = .3, .stretch = 5, .lowest = 380, .seed = 14});
    ridge(picture, {.y = 356, .height = 26, .width = 130, .crest = 0x8a7040, .foot = 0x5a5230, .fade = 50, .seed = 5});
    sea(picture, {.horizon = 380, .bottom = 640, .far = 0xffc060, .near = 0x12343a, .lamp = {270, 350}, .light = 0xffe0a0, .strength = .9, .seed = 12});
    limelight(picture, 0x0a1c18, .6);
    Dice ripples(3);
    glitter(picture, ripples, 400, 508, 566, 230, {0xffe8a8, .85}, 46);
    glowSpot(picture, sun, 330, {0xffb048, .5});
    painted(disc(sun, 104), around(sun, 104, {{0, 0xfffbe0}, {.7, 0xffec9c}, {.94, 0xffd060}, {1, {0xffc040, 0}}}))(picture);
    risingHeron(picture);
    reeds(picture, -10, 170, 190, 3);
    reeds(picture, 780, 970, 360, 8);
    grade(picture, .1, 1.12, .1);
}

}  // namespace art::hall

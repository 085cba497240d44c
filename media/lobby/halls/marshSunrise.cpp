#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/Setting.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/heroes/critters.h"
#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/places.h"
#include "media/paint/Noise.h"
#include "media/parts/Scenery.h"

namespace art::hall {

namespace sunrise {

constexpr Point sun{112, 166};

// What grows at the water's edge on both sides, and between and below the tiles.
void shore(Layer& picture) {
    Dice dice(5);
    Figure p(picture, {-60, 200, 1080, 440});
    for (const auto& [x, y, size, blooms] : {std::tuple{365., 520., 25., true}, {595., 512., 21., true}, {250., 547., 30., false}, {452., 548., 36., false}, {520., 541., 17., false},
                                             {712., 547., 32., false}})
        motif::waterLily(p, {x, y}, size, blooms);
    for (int i = 0; i < 15; ++i) {
        const bool left = i % 2;
        const double off = dice.between(0, 1), x = 104 * off;
        motif::bulrush(p, {left ? x - 14 : 974 - x, 580}, lerp(300, 120, off) * dice.between(.8, 1.1), (left ? 1 : -1) * dice.between(-6, 22), 0);
    }
    p.outline({0x14280c, .8}, .9);
    place(picture, p.canvas, 5);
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
    shore(picture);
    grade(picture, .1, 1.12, .1);
    constexpr Colour ink = 0x141c38, light{0xfff0b0, .9};
    enter(picture, greeter::risingHeron, {77, 238}, .42, ink, light);
    enter(picture, greeter::fishingHeron, {898, 548}, -.38, ink, light);
    greeter::joins(picture, greeter::frogKing, {60, 546}, -.5, ink, light);
}

}  // namespace art::hall

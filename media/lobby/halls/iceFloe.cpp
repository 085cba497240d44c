#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/Setting.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/heroes/critters.h"
#include "media/lobby/places/Skerries.h"
#include "media/lobby/places/places.h"
#include "media/parts/Ground.h"
#include "media/parts/Scenery.h"

namespace art::hall {

namespace northern {

// Somebody rests on it.
void floe(Layer& picture, Point middle, double size, greeter::Hero& who, double zoom) {
    placed([](cairo_t* c) {
        Figure p(c, Area{-90, -20, 180, 70});
        p.add(matter::glass, blob("-74,2 | 74,2 | 60,20 | 30,28 -8,24 | -50,30 | -66,16 |"), down(0, 30, {0xb8f0ff, 0x3a9ad0}));
        p.add(matter::wax, blob("-76,2 -50,-9 -10,-12 40,-10 76,0 50,8 10,6 -40,10"), down(-12, 10, {0xffffff, 0xc8e8fc}));
        p.outline({0x0a2448, .8}, 1);
        place(c, p.canvas, 3);
    }, middle, size)(picture);
    contactShade(middle, 60 * zoom, 7 * zoom, {0x3a78b0, .7})(picture);
    enter(picture, who, middle + Point{-2, 1}, zoom, 0x0a2448, {0xa0ffe0, .5});
}

}  // namespace northern

void iceFloe(Layer& picture, Scene scene) {
    if (beforeLobby(scene)) return moonlitSkerries(picture, scene);
    filled(down(90, 360, {0x0c1450, 0x1c2c90, 0x2a6ac0}))(picture);
    stars(picture, 90, 300);
    northernLights(picture, 318, 1500);
    ridge(picture, {.y = 348, .height = 40, .width = 110, .crest = 0x8ac0e8, .foot = 0x1c4a7a, .fade = 40, .roughness = .6, .seed = 9});
    sea(picture, {.horizon = 362, .bottom = 640, .far = 0x2a8ac8, .near = 0x0c2c78, .lamp = {480, 340}, .light = 0xa0ffe0, .strength = .7, .seed = 4});
    // Each behind tiles of a full page.
    enter(picture, greeter::whale, {644, 468}, .74, 0x0a2448, {0xa0ffe0, .5});
    northern::floe(picture, {480, 486}, .9, greeter::dozingPup, .9);
    northern::floe(picture, {826, 512}, 1.2, greeter::jugglingSeal, .78);
    shadedEdges(picture, 0x020a20, .4);
}

void snowyEdge(cairo_t* c, Size bar) {
    constexpr double top = 34;
    Figure p(c, Area{-20, 0, bar.w + 40, bar.h + 20});
    p.add(matter::glass, plate(-20, top + 8, bar.w + 40, bar.h), down(top, bar.h, {0x8ad8f8, 0x2a7ab8, 0x0c3468}), [&](cairo_t* c) {
        Dice dice(3);
        for (int i = 0; i < 26; ++i) {  // cracks and light in the ice
            const Point at{dice.between(0, bar.w), dice.between(top + 20, bar.h)};
            drawn(curve({{at, corner}, {at + Point{dice.between(10, 40), dice.between(-12, 12)}, corner}, {at + Point{dice.between(40, 80), dice.between(-20,
                    20)}, corner}}), {0xe8fcff, .35}, 1.4)(c);
        }
    });
    for (double x = 6; x < bar.w; x += 23) {
        const double length = 13 + 13 * std::abs(std::sin(x * .7));
        p.add(matter::glass, facet({{x - 6, top + 12}, {x + 6, top + 12}, {x, top + 14 + length}}), 0xb8f0ff);
    }
    Line snow{{-20, top + 18, corner}};
    for (double x = -20; x <= bar.w + 20; x += 24) snow.push_back({x, top - 6 + 4 * std::sin(x * .05) + 3 * std::sin(x * .17)});
    snow.push_back({bar.w + 20, top + 18, corner});
    for (double x = bar.w + 20; x >= -20; x -= 24) snow.push_back({x, top + 13 + 5 * std::sin(x * .21)});
    p.add(matter::wax, blob(snow), down(top - 12, top + 20, {0xffffff, 0xe8f6ff, 0xa8d0f0}));
    p.mark(plate(60, 41, 220, 26, 13), along({60, 0}, {280, 0}, {{0, {0x06182c, .85}}, {.5, {0x06182c, .7}}, {1, {0x06182c, 0}}}));  // the player's name
    p.stamp(starring(greeter::sealPup, {800, 102}, .6, 0x0a2448));  // he has come up to see who is playing
    p.outline({0x0a2448, .85}, 1.1);
    p.canvas.put(c);
}

}  // namespace art::hall

#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/places.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"

namespace art {

namespace garden {

struct Gate {
    Point middle;
    double opening;
};

void pagoda(Layer& picture, Point foot) {
    for (int floor = 0; floor < 5; ++floor) {
        const double half = 30 - floor * 4., y = foot.y - floor * 22;
        painted(plate(foot.x - half * .55, y - 22, half * 1.1, 24), 0x101a44)(picture);
        painted(blob({{foot.x - half - 6, y - 22, corner}, {foot.x - half * .6, y - 20}, {foot.x, y - 30, corner},
                      {foot.x + half * .6, y - 20}, {foot.x + half + 6, y - 22, corner}, {foot.x, y - 13}}), 0x0a1234)(picture);
        painted(plate(foot.x - 2.5, y - 11, 5, 8), 0xffd890)(picture);
    }
    drawn(curve({{foot.x, foot.y - 116}, {foot.x, foot.y - 138}}), 0x0a1234, 2)(picture);
}

void wall(Layer& picture, const Gate& in) {
    const auto& [gate, opening] = in;
    Layer plaster = picture.blank();
    perPixel(plaster, [&in](double x, double y) {
        const double out = distance({x, y}, in.middle) - in.opening;
        if (out < 0) return Colour{0, 0};
        return mix(0x4a5a98, 0x10183c, smooth(0, 240, out)) * (.9 + .2 * fractalNoise(x / 50, y / 50, 3));
    });
    plaster.put(picture);
    Figure p(picture, Area{0, 0, 960, 640});
    const int stones = int(opening / 12);
    for (int i = 0; i < stones; ++i) {
        const double from = i * 2 * pi / stones + .004, to = (i + 1) * 2 * pi / stones - .004, half = (from + to) / 2;
        p.add(matter::stone,
              blob({{polar(gate, from, opening - 4), corner}, polar(gate, half, opening - 4), {polar(gate, to, opening - 4), corner},
                    {polar(gate, to, opening + 30), corner}, polar(gate, half, opening + 30), {polar(gate, from, opening + 30), corner}}),
              around(gate, opening - 4, opening + 30, {0xc8cce0, 0x6a76a8, 0x4a568c}));
    }
    p.canvas.put(picture);
}

void plumBranch(Layer& picture) {
    Figure p(picture, Area{0, 0, 960, 640});
    const Line boughs[] = {"970,30 900,60 | 830,74 760,116 700,120", "900,60 872,120 | 850,160 846,196"};
    const double widths[] = {22, 9};
    for (int i = 0; const Line& bough : boughs) p.add(matter::wood, strand(bough, widths[i++], 2.5), 0x3a2434);
    Dice dice(5);
    for (const Line& bough : boughs)
        for (const Point along : placesAlong(bough, 24)) {
            const Point at = along + Point{dice.between(-12, 12), dice.between(-14, 14)};
            if (dice.between(0, 1) < .3)
                p.add(matter::petal, disc(at, 4), 0xe85a86);
            else
                blossom(p, at, dice.between(9, 15), mix(0xffb0c8, 0xfff0f0, dice.between(0, 1)), 5, dice.between(0, 1));
        }
    p.canvas.put(picture);
}

}  // namespace garden

void moonGate(Layer& picture, Scene scene) {
    const bool login = scene == Scene::login;  // its scroll hides the middle
    const Point moon = login ? Point{826, 262} : Point{480, 250};
    sky(picture, {0x070d2c, 0x121c48, 0x2a3a7a, 0x16224e}, {moon, 0xf6ead0, .5}, {.colour = 0x8a98c8, .amount = .15, .stretch = 5});
    stars(picture, 160, 420);
    glowSpot(picture, moon, 360, {0xf6ead0, .4});
    ridge(picture, {.y = 440, .height = 44, .width = 110, .crest = 0x24326a, .foot = 0x3c4c8c, .seed = 3});
    garden::pagoda(picture, {188, 468});
    ridge(picture, {.y = 478, .height = 16, .width = 150, .crest = 0x101a40, .foot = 0x18244e, .seed = 9});
    sea(picture, {.horizon = 496, .bottom = 640, .far = 0x2c3c78, .near = 0x0a1234, .lamp = moon, .light = 0xf6ead0});
    garden::wall(picture, login ? garden::Gate{{640, 320}, 560} : garden::Gate{{480, 320}, 340});
    fullMoon(picture, moon, login ? 134 : 186, 0xfff6dc, 0xd8d0c0);
    garden::plumBranch(picture);
    settle(picture, scene, 0x080d22);
    if (!login) return enter(picture, greeter::moonRabbit, {164, 506}, .62, 0x141a48, {0xfff0c8, .7});  // upon the board that waits
    for (const auto& [x, y, half] : {std::tuple{900., 588., 92.}, {770., 592., 84.}, {834., 578., 128.}})
        painted(motif::cloudScroll({x, y}, half), down(y - half * .5, y + half * .4, {{0, 0xe8ecff}, {.6, 0x98a4dc}, {1, {0x4a5aa0, .9}}}),
                motif::cloudCurls({x, y}, half, {0x5a6ab0, .6}))(picture);
    Dice dice(7);
    for (int i = 0; i < 40; ++i) {  // gold dust rises across the moon
        const double t = i / 40.;
        const Point at{866 + 30 * std::sin(t * 4) * t + dice.between(-1, 1) * (6 + t * 34), 520 - t * 340};
        glowSpot(picture, at, 9, {0xffc040, .8 - t * .5});
        painted(star(at, 4, dice.between(2, 6), 1.2, i), {0xfff4b0, 1 - t * .4})(picture);
    }
    enter(picture, greeter::moonRabbit, {822, 566}, .62, 0x141a48, 0xfffbe0);
}

}  // namespace art

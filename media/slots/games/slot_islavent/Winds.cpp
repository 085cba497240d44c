#include "media/parts/Cheering.h"
#include "media/parts/Folk.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Reef.h"
#include "media/parts/Water.h"
#include "media/parts/Whirlwind.h"
#include "media/slots/games/slot_islavent/Symbols.h"

namespace art::slot_islavent {

// A wind's eyes and its laugh, on its upper rings and under a sun hat.
static void windFace(Figure& figure, Point at, double phase, Colour hatband) {
    eyePair(figure, {.centre = at, .radius = 9, .bright = 0x58c8ff, .dark = 0x183890, .lid = 0xd8f0ff, .pupil = .55, .closed = moment(phase, .5, .3)}, 34);
    for (const double side : {-1., 1.}) figure.smudge(disc(at + Point{side * 32, 16}, 8), {0xff7090, .7}, 2);
    figure.mark(painted(moved(blob({{-20, 15, corner}, {0, 18}, {20, 15, corner}, {12, 33 + 4 * pulse(phase, 2)},
                                    {-12, 33 + 4 * pulse(phase, 2)}}), at), 0x601838,
                        all({painted(oval(at + Point{0, 36}, 11, 8), 0xff7088), painted(plate(at.x - 16, at.y + 13, 32, 9, 3), white)})));
    const auto hat = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, -.08 + .08 * swing(phase, 2)), at + Point{0, -28}); };
    figure.add(matter::cloth, hat(oval({0, 0}, 68, 13)), 0xffdc80, drawn(hat(together({oval({0, 0}, 58, 10), oval({0, 0}, 46, 7)})), {0xa86818, .5}, 1));
    figure.add(matter::cloth, hat(blob("-31,0 | -26,-22 0,-29 26,-22 31,0 | 0,5")), 0xffe498, drawn(hat(curve("-32,-5 0,0 32,-5")), hatband, 9));
    blossom(figure, at + Point{26, -36}, 12, 0xff5880);
}

void laughingWind(Figure& figure, double phase) {
    const Funnel funnel{{75, 50}, 316, 64, {0xffffff, 0xa8e4f8, 0x5088d8}, phase};
    foam(figure, "34,368 75,364 116,368", 11);
    whirlwind(figure, funnel);
    for (int i = 0; i < 5; i++) {
        const double share = .32 + i * .13;
        const Point at = funnel.middleAt(share) + Point{(funnel.halfWidthAt(share) + 12) * swing(phase + i * .4), 0};
        i % 2 ? greenLeaf(figure, at, polar(at, i + fullTurn * phase, 26), 7) : scallop(figure, at, 15, i + fullTurn * phase, 0xffa078);
    }
    windFace(figure, {75, 66}, phase, 0xf04858);
}

// One of a wind's arms: a breeze that blows along `path`.
static void windArm(Figure& figure, const Line& path, const Hue& hue) {
    figure.add(matter::silk, together({strand(path, 25, 15), disc(path.back(), 10)}),
               along(path.front(), path.back(), {{0, hue.body}, {.5, hue.light}, {1, hue.body}}),
               drawn(rungs(path, 30, 20, 5, .5), alpha(hue.deep, .6), 3));
}

constexpr Hue breeze{0xffffff, 0xe4f8ff, 0x70b0e8};

// A whirlwind that leans forwards, with sand flying from its foot. It is transparent.
void strollingWind(Figure& figure, double phase) {
    const double hop = 7 * pulse(phase, 2);
    {
        const Leaning body(figure, {.centre = {75, 380}, .size = 0}, -.01 + .04 * swing(phase));
        whirlwind(figure, {{75, 66 - hop}, 306, 60, breeze, phase});
        fade(figure.canvas, filled(down(130 - hop, 200 - hop, {{0, white}, {1, {0xffffff, .45}}})));
        windFace(figure, {77, 82 - hop}, phase, 0xff5880);
    }
    foam(figure, "40,380 75,374 110,380", 9);
    figure.outline({0x183868, .8}, 1.6);
    for (int i = 0; i < 5; i++) {
        const double gone = std::fmod(phase + i * .2, 1.);
        figure.smudge(disc({56 - 44 * gone, 378 - 26 * gone}, 5 + 9 * gone), {0xffe8b0, .8 * (1 - gone)}, 2);
    }
}

static void ukulele(Figure& figure, Point middle, double turn) {
    const auto placed = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, turn), middle); };
    figure.add(matter::wood, placed(together({plate(20, -6, 84, 12, 3), plate(98, -11, 26, 22, 6)})), 0x8a4418);
    figure.add(matter::lacquer(4), placed(together({oval({0, 0}, 37, 33), oval({32, 0}, 27, 25)})),
               around(middle - Point{10, 14}, 64, {0xffd070, 0xf08828, 0xb84c10}));
    figure.mark(placed(disc({26, 0}, 11)), 0x401808);
    figure.mark(placed(plate(-22, -11, 7, 22, 2)), 0x6a2c10);
    for (const double y : {-4.5, -1.5, 1.5, 4.5}) figure.mark(drawn(placed(curve({{-18, y}, {112, y}})), 0xfff8e0, 1.2));
    blossom(figure, polar(middle, turn + 2.3, 24), 12, 0xff5880);
}

// A whirlwind that makes music beside the amount won.
void windPlays(Figure& figure) {
    figure.stamp(placed([](cairo_t* c) {
        Figure wind(c, Area{-60, -40, 260, 440});
        constexpr Hue air{0xffffff, 0xb8ecfc, 0x5890e0};
        whirlwind(wind, {{80, 72}, 320, 70, {0xffffff, 0xa8e4f8, 0x5088d8}, .2});
        windArm(wind, {{140, 126}, {176, 160}, {156, 186}}, air);
        ukulele(wind, {56, 224}, -.34);
        windArm(wind, {{20, 126}, {-20, 186}, {40, 226}}, air);
        windFace(wind, {80, 92}, .25, 0xf04858);
        for (const auto& [x, y, size] : {std::tuple{2., 22., 1.2}, {176., 96., .9}}) {
            wind.add(matter::lacquered, together({oval({x, y}, 11 * size, 8 * size, -.4),
                                                  wire({{x + 10 * size, y - 3}, {x + 10 * size, y - 40 * size}}, 4 * size),
                                                  strand({{x + 10 * size, y - 40 * size}, {x + 24 * size, y - 30 * size}, {x + 24 * size, y - 16 * size}},
                                                         8 * size, 3 * size)}), size > 1 ? 0xff5878 : 0xffc028);
        }
        wind.canvas.put(c);
    }, {20, 24}, .92));
}

void toucanToasts(Figure& figure) {
    zoomed(figure, {75, 75}, {224, 270}, 1.2, [](Figure& figure) { coconutDrink(figure, 0); });
    figure.stamp(placed(mirrored([](cairo_t* c) {
        Figure bird(c, Area{-10, -10, 170, 150});
        toucan(bird, .25);
        bird.canvas.put(c);
    }), {112, 44}, 1.24));
}

}  // namespace art::slot_islavent

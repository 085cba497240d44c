#include "media/parts/Cheering.h"
#include "media/parts/Creatures.h"
#include "media/parts/Folk.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Reef.h"
#include "media/parts/Water.h"
#include "media/parts/Whirlwind.h"
#include "media/slots/games/slot_islavent/Symbols.h"

namespace art::slot_islavent {

// Air in rings, one upon the other, with streaks that wind around it.
static Mass& spun(Sculpture& sculpture, const Funnel& funnel) {
    constexpr int rings = 13;
    Mass& air = sculpture.mass({.gloss = .5, .focus = 16, .fuzz = .6, .flesh = .2, .glow = .12}, 9);
    for (int i = 0; i <= rings; i++) {
        const double share = double(i) / rings, half = funnel.halfWidthAt(share) * (i % 2 ? .95 : 1);
        const Point middle = funnel.middleAt(share);
        air.ball({middle.x, middle.y, 0}, {half, funnel.height / rings * (i ? .9 : .4), half * .8}, i % 2 ? funnel.hue.body : mix(funnel.hue.body, white, .5));
    }
    return air.pattern([funnel](Vec p, Colour before) {
        if (before.b < .3) return before;  // his mouth
        const double around = std::atan2(p.x - funnel.top.x, p.z + 4), streak = std::sin(around * 1.6 + p.y * .1 - fullTurn * funnel.phase);
        return streak > .72 ? white : streak < -.8 ? mix(before, funnel.hue.deep, .55) : before;
    });
}

// Eyes and a laugh on its upper rings, under a sun hat.
static void windFace(Sculpture& sculpture, Mass& air, Point at, double phase, Colour hatband) {
    const Joint face({at.x, at.y, 0}, {.turn = .12, .tilt = .03 * swing(phase, 2)});
    air.on(face);
    for (const double side : {-1., 1.}) air.dye({side * 35, 15, 34}, {10, 8, 20}, {0xff6890, .8}, 1);
    const double near = air.front({17, 0}).z;
    grin(sculpture, air, face, {.at = {0, 13}, .half = 20, .open = .8 + .2 * pulse(phase, 2), .deep = .35});
    eyes(sculpture, air, face, {.at = {18, -3, near - 8}, .radius = 14, .iris = 0x1878f0, .lid = 0xb8e4ff, .open = .9 - 1.2 * moment(phase, .5, .3), .lower = .74, .size = .74});
    const Joint hat = face.at({0, -32, 0}, {.nod = .1, .tilt = -.08 + .08 * swing(phase, 2)});
    sculpture.mass(finish::cloth, 4).on(hat).ball({0, 0, 0}, {68, 5, 56}, 0xffd878).ball({0, -9, 0}, {31, 22, 30}, 0xffe498).pattern([hatband](Vec p, Colour before) {
        const double far = std::hypot(p.x, p.z * 1.2);
        return p.y < -5 && p.y > -13 ? hatband : far > 36 && std::sin(far * .9) > .8 ? before * .8 : before;
    });
}

static void hatFlower(Figure& figure, Point face) { blossom(figure, face + Point{24, -40}, 12, 0xff5880); }

void laughingWind(Figure& figure, double phase) {
    const Funnel funnel{{75, 50}, 316, 64, {0xffffff, 0x98dcff, 0x3c88e8}, phase};
    foam(figure, "34,368 75,364 116,368", 11);
    Sculpture sculpture;
    windFace(sculpture, spun(sculpture, funnel), {75, 66}, phase, 0xf04858);
    sculpture.put(figure);
    hatFlower(figure, {75, 66});
    for (int i = 0; i < 5; i++) {
        const double share = .32 + i * .13;
        const Point at = funnel.middleAt(share) + Point{(funnel.halfWidthAt(share) + 12) * swing(phase + i * .4), 0};
        i % 2 ? greenLeaf(figure, at, polar(at, i + fullTurn * phase, 26), 7) : scallop(figure, at, 15, i + fullTurn * phase, 0xffa078);
    }
}

// Two breezes for arms, each around something from the beach.
static void windArm(Figure& figure, const Line& way, const Hue& hue) {
    figure.add(matter::silk, together({strand(way, 25, 15), disc(way.back(), 10)}),
               along(way.front(), way.back(), {{0, hue.body}, {.5, hue.light}, {1, hue.body}}),
               drawn(rungs(way, 30, 20, 5, .5), alpha(hue.deep, .6), 3));
}

constexpr Hue breeze{0xffffff, 0xc8f0ff, 0x60a8f0};

// Leans into his own draught; sand flies from his foot. What he passes is seen through him.
void strollingWind(Figure& figure, double phase) {
    const double hop = 7 * pulse(phase, 2);
    {
        const Leaning body(figure, {.centre = {75, 380}, .size = 0}, -.01 + .04 * swing(phase));
        Sculpture sculpture;
        windFace(sculpture, spun(sculpture, {{75, 66 - hop}, 306, 60, breeze, phase}), {77, 82 - hop}, phase, 0xff5880);
        sculpture.put(figure);
        fade(figure.canvas, filled(down(120 - hop, 190 - hop, {{0, {0xffffff, .85}}, {1, {0xffffff, .3}}})));
        hatFlower(figure, {77, 82 - hop});
    }
    foam(figure, "40,380 75,374 110,380", 9);
    figure.outline({0x183868, .8}, 1.6);
    for (int i = 0; i < 5; i++) {
        const double gone = std::fmod(phase + i * .2, 1.);
        figure.smudge(disc({56 - 44 * gone, 378 - 26 * gone}, 5 + 9 * gone), {0xffe8b0, .8 * (1 - gone)}, 2);
    }
}

static void ukulele(Figure& figure, Point middle, double turn) {
    const auto put = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, turn), middle); };
    figure.add(matter::wood, put(together({plate(20, -6, 84, 12, 3), plate(98, -11, 26, 22, 6)})), 0x8a4418);
    figure.add(matter::lacquer(4), put(together({oval({0, 0}, 37, 33), oval({32, 0}, 27, 25)})),
               around(middle - Point{10, 14}, 64, {0xffd070, 0xf08828, 0xb84c10}));
    figure.mark(put(disc({26, 0}, 11)), 0x401808);
    figure.mark(put(plate(-22, -11, 7, 22, 2)), 0x6a2c10);
    for (const double y : {-4.5, -1.5, 1.5, 4.5}) figure.mark(drawn(put(curve({{-18, y}, {112, y}})), 0xfff8e0, 1.2));
    blossom(figure, polar(middle, turn + 2.3, 24), 12, 0xff5880);
}

// It plays to them: the wind has always known the tune.
void windPlays(Figure& figure) {
    zoomed(figure, {0, 0}, {20, 24}, .92, [](Figure& wind) {
        constexpr Hue air{0xffffff, 0xb8ecfc, 0x5890e0};
        Sculpture sculpture;
        windFace(sculpture, spun(sculpture, {{80, 72}, 320, 70, {0xffffff, 0x98dcff, 0x3c88e8}, .2}), {80, 92}, .25, 0xf04858);
        sculpture.put(wind);
        hatFlower(wind, {80, 92});
        windArm(wind, {{140, 126}, {176, 160}, {156, 186}}, air);
        ukulele(wind, {56, 224}, -.34);
        windArm(wind, {{20, 126}, {-20, 186}, {40, 226}}, air);
        for (const auto& [x, y, size] : {std::tuple{2., 22., 1.2}, {176., 96., .9}}) {
            wind.add(matter::lacquered, together({oval({x, y}, 11 * size, 8 * size, -.4),
                                                  wire({{x + 10 * size, y - 3}, {x + 10 * size, y - 40 * size}}, 4 * size),
                                                  strand({{x + 10 * size, y - 40 * size}, {x + 24 * size, y - 30 * size}, {x + 24 * size, y - 16 * size}},
                                                         8 * size, 3 * size)}), size > 1 ? 0xff5878 : 0xffc028);
        }
    });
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

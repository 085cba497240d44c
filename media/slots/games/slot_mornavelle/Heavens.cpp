#include "media/parts/JollyFace.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_mornavelle/Symbols.h"

namespace art::slot_mornavelle {

void sunRays(Figure& figure, Point centre, double radius, int count, double turn) {
    std::vector<Shape> straight, waving;
    for (int i = 0; i < count; i++) {
        const double step = 2 * pi / count, a = (i + turn) * step, b = a + step / 2;
        straight.push_back(facet({centre + dial(a - step * .42, radius * .55), centre + dial(a, radius), centre + dial(a + step * .42, radius * .55)}));
        waving.push_back(strand({centre + dial(b, radius * .5), centre + dial(b + .07, radius * .7), centre + dial(b - .05, radius * .82),
                                 centre + dial(b + .03, radius * .96)},
                                radius * step * .5, 1));
    }
    figure.add(matter::enamel, together(waving), around(centre, radius, {0xffd040, 0xff8a14, 0xe8380c}));
    figure.add(matter::chased(metal::gold, radius * .1), together(straight));
}

void glint(Figure& figure, Point centre, double radius) {
    if (radius < 1) return;
    figure.mark(disc(centre, radius * .7), fading(centre, radius * .7, {0xffffff, .8}));
    figure.mark(star(centre, 4, radius, radius * .13), white);
}

void eclipse(Figure& figure, double phase) {
    const Point middle{75, 60};
    sunRays(figure, middle, 58, 12, smooth(0, 1, phase));
    figure.add(matter::glass, disc(middle, 39), around(middle, 39, {0xffffff, 0xffffff, 0xffe070}));
    const Point moon = middle + Point{-2 + 9 * swing(phase), 2};
    figure.add(matter::gem, disc(moon, 34), around(moon - Point{12, 12}, 48, {0x6a3cd8, 0x24106a, 0x0c0428}),
               spots(26, {36, 22}, {114, 98}, .6, 1.3, {0xffffff, .85}));
    figure.add(matter::cast(metal::silver), crescent(moon, 27, pi * .75, .35));
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 118});
    figure.outline({0x34100a, .95});
    glint(figure, {101, 34}, 20 + 10 * pulse(phase, 2));
}

void comet(Figure& figure, double phase) {
    const Point head{50, 70};
    int number = 0;
    for (Point tip : Line("100,4 144,72 124,5 146,44 144,12")) {
        const double wave = 4 * swing(phase, 2) * (number % 2 ? 1 : -1);
        const Tones tones = number++ < 2 ? Tones{0x9a7cff, 0x8438e0, 0xff58c0} : Tones{0xffffff, 0x48d8ff, 0x1c58e8};
        figure.add(matter::glass, strand({head, between(head, tip, .5) + Point{-5 + wave, -7 + wave}, tip}, 56, 1), along(head, tip, tones));
    }
    figure.add(matter::glass, disc(head, 34), around(head, 34, {0xffffff, 0xc8f8ff, 0x28a0f8}));
    figure.add(matter::chased(metal::gold, 14), star(head, 5, 41, 18, -.2 + 2 * pi / 5 * smooth(0, 1, phase)));
    for (Point at : Line("22,20 128,90 62,12")) figure.add(matter::chased(metal::gold, 3), star(at, 4, 8 + 3 * pulse(phase, 3), 3));
    nameplate(figure, "WILD", wildGreen, metal::gold, {75, 118});
    figure.outline({0x0c1450, .95});
}

void sunFace(Figure& figure, double phase) {
    const Point middle{75, 67};
    sunRays(figure, middle, 65, 10, smooth(0, 1, phase));
    constexpr Colour gold = 0xffb820;
    const Joint joint({middle.x, middle.y, 0}, {.turn = .16 * swing(phase), .nod = -.04});
    Sculpture sun;
    Mass& face = sun.mass({.gloss = .7, .focus = 26, .fuzz = .2, .flesh = .5, .glow = .12}, 6).on(joint).ball({}, {40, 40, 26}, gold);
    for (const double side : {-1., 1.}) {
        face.ball({side * 21, 10, 18}, {10, 9, 8}, gold);
        face.blend(3).chain({{{side * 7, -22, 22}, 2.4}, {{side * 17, -25, 20}, 3}, {{side * 28, -17, 14}, 1.4}}, 0xe87c08);  // his brows
    }
    face.blend(4).limb({0, -10, 25}, 3, {0, 2, 30}, 5.4, gold);
    jollyFace(sun, face, joint, {.middle = {0, 3}, .size = 27, .blush = 0xff5c20, .closed = moment(phase, .5, .25), .laughs = pulse(phase, 2)}, 0xf09810);
    sun.mass(finish::metal, 0).on(joint).ring({}, 40, 2.6, 0xffd860);
    sun.put(figure);
    figure.outline({0x4a1604, .95});
}

// She sleeps in profile, in the arms of the night.
void moonFace(Figure& figure, double phase) {
    constexpr Colour pearl = 0xe8f0ff;
    const Joint joint({75, 67, 0}, {.tilt = -.14 + .14 * swing(phase)});
    Sculpture moon;
    moon.mass({.gloss = .9, .focus = 50, .fuzz = .5, .flesh = .3}, 0).on(joint).ball({}, {57, 57, 24}, 0x2038b0).pattern([](Vec at, Colour before) {
        const double column = std::round(at.x / 13), row = std::round(at.y / 13), shift = 4 * std::sin(column * 5.1 + row * 7.7);
        return std::hypot(at.x - column * 13 - shift, at.y - row * 13 + shift * .7) < 1.2 ? white : before;
    });
    Mass& face = moon.mass({.gloss = .7, .focus = 24, .fuzz = .3, .flesh = .5, .glow = .06}, 3).on(joint)
        .plate(blob("25,-58 | -13,-62 -49,-40 -62,0 -49,40 -13,62 29,57 45,41 | 19,41 1,33 -4,25 0,20 | -6,17 | -1,13 -3,8 | 9,3 | -3,-11 -5,-27 5,-46"), 14, 34, 14, pearl);
    for (const auto& [x, y, size] : {std::tuple{-45., 19., 5.}, {-27., 43., 7.}, {-31., -41., 5.5}, {-50., -8., 3.4}}) face.hollow({x, y, 34}, {size, size, 5}, 0xa8b8ec);
    face.dye({-21, 9, 30}, {11, 9, 10}, 0xff9cc0, .9);
    face.ball({-21, -9, 29}, {10, 7, 5}, 0xc8d4ff);  // a lid over the dream
    Mass& ink = moon.mass(finish::lacquer, 0).on(joint);
    ink.chain({{{-31, -10, 32}, 1}, {{-21, -3, 34}, 1.6}, {{-11, -9, 32}, 1}}, 0x283480).chain({{{-32, -23, 31}, 1}, {{-21, -28, 32}, 1.8}, {{-9, -23, 31}, 1}}, 0x5868b8);
    for (const double x : {-28., -21., -14.}) ink.limb({x, -4, 33}, .9, {x + (x + 21) * .3, 3, 33}, .5, 0x283480);
    moon.mass(finish::metal, 1).on(joint).plate(star({31, -11}, 5, 17 + 3 * pulse(phase, 3), 7.4), 26, 9, 3, 0xffc838);
    moon.put(figure);
    figure.outline({0x0c1040, .95});
}

}  // namespace art::slot_mornavelle

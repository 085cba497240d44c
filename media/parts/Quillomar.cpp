#include "media/parts/Quillomar.h"

#include "media/parts/Eyeballs.h"
#include "media/parts/Motion.h"

namespace art {

namespace {

constexpr Colour herBack = 0x2458d8, herWingTip = 0x40c8ff, herStars = 0x54f0e0;

// Both wings, about the middle of her back.
Shape wings() {
    const Shape right = blob("-4,-34 14,-31 34,-30 54,-21 | 75,4 | 55,2 39,10 25,23 12,36 -4,44");
    return together({right, mirrored(right, 0)});
}

// On her wings and down her back; the outer ones rise with the beat.
void constellation(Figure& figure, double shimmer, double beat) {
    Line right{{83, 72}, {99, 62}, {114, 54}, {130, 52}};
    for (Node& at : right) at.y -= 8 * beat * smooth(20, 56, at.x - 75);
    const Line left = mirrored(right, 75);
    const Point tail{75, 86};
    figure.shine(drawn(together({curve(right), curve(left), curve({right[0], tail, left[0]})}), alpha(herStars, .6), 1));
    for (const Line& side : {left, right, Line{tail}})
        for (const Point at : side) glowingStar(figure, at, 2.6 * (1 + .35 * shimmer * std::sin(at.x)));
}

}  // namespace

void glowingStar(Figure& figure, Point at, double size, Colour colour) {
    figure.shine(
        painted(disc(at, size * 3),
                around(at, size * 3, {{0, alpha(colour, .85)}, {.4, alpha(colour, .3)}, {1, alpha(colour, 0)}})));
    figure.mark(star(at, 4, size * 1.7, size * .5), 0xffffff);
}

void quillomar(Figure& figure, double phase) {
    const double beat = swing(phase, 2);
    Sculpture manta;
    manta.lamp.rim = herStars;
    const Joint middle({75, 59, 0}, {.nod = -.06});
    Mass& body = manta.mass({.gloss = .5, .focus = 22, .fuzz = .3, .flesh = .2}, 13).on(middle);
    body.plate(wings(), -4, 9, 4.5, herBack, {16 * beat, 0}).ball({0, 0, 2}, {27, 38, 19}, herBack);
    for (const double side : {-1., 1.}) {
        body.blend(7).chain({{{side * 17, -30, 6}, 7.5}, {{side * 24, -41, 10}, 6}, {{side * 20, -50, 14}, 3.4}}, herBack);
        body.dye({side * 74, 4, 0}, {40, 30, 60}, herWingTip, 1).dye({side * 22, -54, 10}, {14, 14, 30}, herWingTip, .9);
    }
    body.dye({0, 22, 20}, {15, 22, 22}, 0x78b8ff, .9);
    eyes(manta, body, middle, {.at = {15, -17, 15}, .radius = 10.5, .iris = 0xffb020, .lid = 0x4888f4, .open = .84 - 1.2 * moment(phase, .5, .2),
                               .lower = .74, .wide = 1.04, .size = .8});
    body.on(middle).blend(.8).hollow(blob("-15,0 | -6,4 0,5 6,4 15,0 | 9,11 0,14 -9,11"), 60, 12, 0x5c1448);
    manta.mass(finish::wet, 0).on(middle).ball({0, 11, 14}, {7, 3.6, 5}, 0xff7898);
    manta.put(figure);
    constellation(figure, pulse(phase, 4), beat);
}

}  // namespace art

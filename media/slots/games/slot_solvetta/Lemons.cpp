#include "media/slots/games/slot_solvetta/Lemons.h"

#include "media/parts/JollyFace.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_solvetta/Symbols.h"

namespace art::slot_solvetta {

void lemon(Figure& figure, Point centre, double halfLength, double turn) {
    const Matter peel{.depth = .85, .ambient = .78, .diffuse = .52, .gloss = .5, .focus = 14, .rim = .6, .bump = 1};
    const Shape fruit = blob("1,0 .95,.1 .83,.2 .68,.45 .38,.64 0,.69 -.38,.64 -.68,.44 -.83,.18 -.92,.08 -.94,0 -.92,-.08 -.83,-.18 "
                             "-.68,-.44 -.38,-.64 0,-.69 .38,-.64 .68,-.45 .83,-.2 .95,-.1");
    const Point reach{halfLength, halfLength};
    figure.add(peel, moved(turned(scaled(fruit, {0, 0}, halfLength, halfLength), {0, 0}, turn), centre),
               around(centre - reach * .25, halfLength * 1.3, {0xfffa9a, 0xffe028, 0xe8a008}),
               spots(int(halfLength * halfLength / 9), centre - reach, centre + reach, .4, .9, {0xc88a04, .35}));
}

void merryLemon(Figure& figure, Point centre, double halfLength, double turn, double closed, double laughs) {
    const double u = halfLength;
    Sculpture fruit;
    const Joint joint({centre.x, centre.y, 0}, {.turn = .2, .tilt = turn});
    Mass& peel = fruit.mass({.gloss = .6, .focus = 30, .fuzz = .2, .flesh = .4, .relief = .5, .width = 2.4, .length = 2.4}, .16 * u).on(joint);
    peel.ball({}, Vec{.86, .7, .68} * u, 0xffdc18);
    for (const double side : {-1., 1.}) peel.limb(Vec{side * .66, 0, 0} * u, .26 * u, Vec{side * .97, .02, 0} * u, .07 * u, 0xffd010);
    jollyFace(fruit, peel, joint, {.middle = {0, .04 * u}, .size = .44 * u, .blush = 0xff8020, .closed = closed, .laughs = laughs}, 0xffe850);
    fruit.put(figure);
}

void lemonTwig(Figure& figure, Point at, double angle, double size) {
    for (double side : {-.6, .6}) greenLeaf(figure, at, polar(at, angle + side, size * 1.9), size * .42, lemonGreen, side * 3);
    lemon(figure, polar(at, angle, size * .6), size, angle);
}

void crownedLemonAlone(Figure& figure, double phase) {
    const double hop = 5 * pulse(phase, 2);
    for (double angle : {-1.15, 1.15, -.6, .6, 0.}) {
        const Point foot{75 + angle * 17, 38 - hop};
        greenLeaf(figure, foot, foot + dial(angle * (.8 + .04 * hop), 38 - 3 * std::abs(angle)), 9.5, lemonGreen, angle * -3);
    }
    merryLemon(figure, {75, 69 - hop * .4}, 64, -.1 + .08 * swing(phase, 2), moment(phase, .25, .2), pulse(phase, 2));
    for (double side : {-1., 1.})
        for (int i = 2; i >= 0; i--) {
            const Point foot{75 + side * (4 + i * 11), 35 - i * i * -.9 - hop * .6};
            greenLeaf(figure, foot, foot + Point{side * 19, -4}, 5, lemonGreen);
        }
    blossom(figure, {75, 33 - hop * .6}, 12, 0xfff4f8, 5, .4 * swing(phase));
}

void crownedLemon(Figure& figure, double phase) {
    crownedLemonAlone(figure, phase);
    nameplate(figure, "WILD", wildGreen, metal::gold);
    figure.outline({0x3c2802, .95});
}

}  // namespace art::slot_solvetta

// Six whole fruits on the shelves; the one that is picked is cut in two.
#include "media/parts/Citrus.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_vessarop/Fruit.h"
#include "media/slots/games/slot_vessarop/Symbols.h"

namespace art::slot_vessarop {

struct Whole {
    Colour peel, flesh;
    double wide;  // for each unit of its height
};

static void wholeFruit(Figure& figure, const Whole& fruit, double hop) {
    const Point middle{75, 78 - 5 * hop};
    figure.add(rind, oval(middle, 50 * fruit.wide, 50), around(middle + Point{-16, -20}, 84, {{0, mix(fruit.peel, 0xfff8b0, .5)}, {.45, fruit.peel}, {1, fruit.peel * .5}}),
               spots(320, {10, 20}, {140, 130}, .4, 1, alpha(fruit.peel * .5, .4)));
    for (double side : {-.6, 1.}) greenLeaf(figure, middle + Point{0, -46}, middle + Point{side * 44, -62}, 9, summerGreen, side * -4);
    figure.outline(alpha(fruit.peel * .2, .95));
}

static void cutFruit(Figure& figure, const Whole& fruit, double t) {
    const double apart = smooth(.2, .8, t);
    if (t < .3) {
        wholeFruit(figure, fruit, 0);
        return figure.mark(leaf({104, 4}, between({104, 4}, {46, 130}, .2 + t * 2.6), 3.4), white);
    }
    for (double side : {-1., 1.}) {
        citrusSlice(figure, {75 + side * 31 * apart, 82 + side * 4}, 41, fruit.peel, fruit.flesh);
        for (double out : {.3, .7, 1.1}) flyingDrop(figure, Point{75, 70} + dial(side * out, 44 + 20 * t), side * out - pi / 2, 1 + 4 * pulse(t), fruit.flesh);
    }
    figure.outline(alpha(fruit.peel * .2, .95));
}

void dressStage(SlotLook& look) {
    look.bonusScene = cuttingShelves;
    for (const Whole& fruit : {Whole{0xff8a14, 0xffb028, 1}, {0x4ab820, 0xb8f060, 1.08}, {0xff7a68, 0xff5a6a, 1.1},
                              {0xffd820, 0xfff070, 1.2}, {0x9a34d8, 0xe070f0, .96}, {0xe81c38, 0xff4858, 1.02}})
        look.covers.push_back({[fruit](Figure& figure, double phase) { wholeFruit(figure, fruit, pulse(phase)); },
                               [fruit](Figure& figure, double t) { cutFruit(figure, fruit, t); }});
}

}  // namespace art::slot_vessarop

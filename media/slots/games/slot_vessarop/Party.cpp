// Who celebrates what is won: the pineapple king, and a pomegranate that is full of rubies.
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Gems.h"
#include "media/parts/Limbs.h"
#include "media/slots/games/slot_vessarop/Fruit.h"
#include "media/slots/games/slot_vessarop/Symbols.h"

namespace art::slot_vessarop {

static void ruby(Figure& figure, Point at, double size, double turn) {
    const auto laid = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, size, size), {0, 0}, turn), at); };
    figure.add(matter::gem, laid(facet("-.6,-.7 .6,-.7 1,-.1 0,1 -1,-.1")), down(at.y - size, at.y + size, {0xff90a0, 0xf01840, 0x8c0420}));
    figure.mark(laid(facet("-.5,-.6 .3,-.6 .1,-.2 -.6,-.1")), {0xffffff, .75});
}

void kingCheers(Figure& figure) {
    figure.add(matter::silk, blob("40,176 92,164 146,176 176,240 186,344 | 4,344 | 14,240"), down(170, 340, {0xff5068, 0xc01038, 0x680420}),
               folds({92, 60}, .8, 300, 12, {0x400010, .4}, {0xffb0b0, .3}));
    const Colour glove = 0xfffaf0;
    const auto limb = [&](Point shoulder, Point elbow, Point hand, double side) {
        figure.add(matter::silk, together({strand({shoulder, elbow}, 28, 24), disc(elbow, 12), strand({elbow, hand}, 24, 30)}), 0xe01c40,
                   drawn(curve({polar(hand, angleOf(elbow, hand) + pi / 2, 20), polar(hand, angleOf(elbow, hand) - pi / 2, 20)}), 0xfff4e8, 14));
        figure.add(matter::skin, openHand({polar(hand, angleOf(elbow, hand), -2), angleOf(elbow, hand), 36, glove, side, .26}));
    };
    limb({38, 196}, {16, 160}, {26, 116}, -1);
    limb({148, 200}, {180, 184}, {172, 142}, 1);
    zoomed(figure, {75, 82}, {92, 148}, 1.42, [&](Figure& figure) { pineappleAlone(figure, .25); });
    figure.add(matter::fur, blob("36,206 60,222 92,228 124,222 148,206 156,226 124,248 92,254 60,248 28,226"), 0xfffaf0);
    for (const Point at : Line("46,226 70,236 92,240 114,236 138,226")) figure.mark(leaf(at, at + Point{0, 9}, 2.4), 0x281018);
    cabochon(figure, {92, 246}, 11, 11, 0x20c878, metal::gold);
}

void rubiesBurst(Figure& figure) {
    zoomed(figure, {75, 77}, {214, 204}, 1.45, [&](Figure& figure) { pomegranate(figure, .5); });
    const struct { Point at; double size, turn; } flying[] = {
        {{170, 60}, 15, .4}, {{212, 34}, 20, -.3}, {{258, 64}, 16, .6}, {{284, 26}, 11, 0}, {{186, 104}, 12, 1}, {{282, 112}, 19, -.5}, {{134, 134}, 17, .3},
        {{106, 190}, 13, -.6}, {{124, 246}, 20, .2}, {{90, 270}, 15, .9}, {{238, 98}, 13, 0}};
    for (const auto& [at, size, turn] : flying) ruby(figure, at, size, turn);
}

}  // namespace art::slot_vessarop

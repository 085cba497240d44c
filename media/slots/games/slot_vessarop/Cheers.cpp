// The figures that cheer beside the amount won: a crowned pineapple with a glass, and a laughing pomegranate whose
// seeds are rubies.
#include "media/parts/Cheering.h"
#include "media/parts/Citrus.h"
#include "media/parts/Cloth.h"
#include "media/parts/Gems.h"
#include "media/parts/Limbs.h"
#include "media/slots/games/slot_vessarop/Fruit.h"
#include "media/slots/games/slot_vessarop/Symbols.h"

namespace art::slot_vessarop {

// The unit outline is sized and turned about the origin and moved last; a turn after the move
// would swing the stone away from its place. The gradient is measured from the stone's centre and
// not passed through laid(), so the pale end stays uppermost whatever the turn.
static void ruby(Figure& figure, Point at, double size, double turn) {
    const auto laid = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, size, size), {0, 0}, turn), at); };
    figure.add(matter::gem, laid(facet("-.6,-.7 .6,-.7 1,-.1 0,1 -1,-.1")), down(at.y - size, at.y + size, {0xff90a0, 0xf01840, 0x8c0420}));
    figure.mark(laid(facet("-.5,-.6 .3,-.6 .1,-.2 -.6,-.1")), {0xffffff, .75});
}

// Built from back to front: robe, raised arm, pineapple, then the collar, which hides where the
// fruit meets the robe. The glass and the arm that holds it come last, in front of the body.
void kingCheers(Figure& figure) {
    figure.add(matter::silk, blob("40,176 92,164 146,176 176,240 186,344 | 4,344 | 14,240"), down(170, 340, {0xff5068, 0xc01038, 0x680420}),
               folds({92, 60}, .8, 300, 12, {0x400010, .4}, {0xffb0b0, .3}));
    const Colour glove = 0xfffaf0;
    // The disc rounds the bend where the two strands meet. The cuff runs 20 units to either side
    // of the hand, at right angles to the forearm, so it stays square to the wrist for any elbow
    // and hand.
    const auto sleeve = [&](Point shoulder, Point elbow, Point hand) {
        figure.add(matter::silk, together({strand({shoulder, elbow}, 32, 28), disc(elbow, 14), strand({elbow, hand}, 28, 32)}), 0xe01c40,
                   drawn(curve({polar(hand, angleOf(elbow, hand) + pi / 2, 20), polar(hand, angleOf(elbow, hand) - pi / 2, 20)}), 0xfff4e8, 14));
    };
    sleeve({38, 196}, {12, 166}, {24, 120});
    figure.add(matter::skin, openHand({{24, 122}, -1.4, 46, glove, -1, .26}));
    zoomed(figure, {75, 82}, {92, 148}, 1.42, [&](Figure& figure) { pineappleAlone(figure, .25); });
    figure.add(matter::fur, blob("36,206 60,222 92,228 124,222 148,206 156,226 124,248 92,254 60,248 28,226"), 0xfffaf0);
    for (const Point at : Line("46,226 70,236 92,240 114,236 138,226")) figure.mark(leaf(at, at + Point{0, 9}, 2.4), 0x281018);
    cabochon(figure, {92, 246}, 11, 11, 0x20c878, metal::gold);
    // The glass that the pineapple raises.
    figure.add(matter::lacquered, wire("164,176 172,126 184,118", 5), 0xff4878);
    // The juice plate spans x 130 to 190 while the glass spans 138 to 182, so its sides never show
    // as edges. Its top at y 160 is the level of the drink, 14 below the rim.
    figure.add(matter::glass, blob("138,146 | 182,146 | 176,204 | 144,204 |"), 0xe8fcff,
               painted(plate(130, 160, 60, 50), down(160, 204, {0xffe048, 0xff8a14})));
    citrusSlice(figure, {140, 146}, 17, 0xff8a14, 0xffb028);
    sleeve({146, 204}, {182, 244}, {170, 210});
    // Drawn after the glass and the sleeve so that the fingers close over both.
    figure.add(matter::skin, fist({{172, 204}, -2.6, 40, glove, 1}));
}

void rubiesBurst(Figure& figure) {
    constexpr Point middle{214, 204};
    // The point 75,77 of the small drawing lands on the middle, enlarged 1.45 times. The foot of
    // the calyx, at y 36, comes to about 145, below the body's top at 126, so the body must be
    // drawn afterwards to cover it.
    zoomed(figure, {75, 77}, middle, 1.45, [](Figure& figure) { pomegranateTop(figure, 1); });
    figure.add(matter::lacquered, blob("214,126 262,138 292,184 286,238 250,276 214,282 178,276 142,238 136,184 166,138"),
               around(middle - Point{24, 34}, 128, {{0, 0xff7080}, {.4, 0xe01c3c}, {1, 0x700420}}));
    figure.mark(painted(blob("176,216 | 196,224 214,226 232,224 252,216 | 244,246 214,260 184,246"), 0x58041c,
                        all({painted(oval({214, 258}, 24, 16), 0xff7890), painted(blob("178,214 | 196,222 214,224 232,222 250,214 | 232,234 214,236 196,234"), white)})));
    for (const double side : {-1., 1.}) {
        // The shift of 4 is added after mirroring, so both eyes move left together, to x 185 and
        // 235.
        livelyEye(figure, middle + Point{side * 25 - 4, -28}, 17, 0x38a050, 0xd81c38, {-.3, .05}, .1);
        figure.mark(drawn(curve({middle + Point{side * 38 - 4, -50}, middle + Point{side * 25 - 4, -59}, middle + Point{side * 12 - 4, -56}}), 0x58081c, 5));
        figure.smudge(disc(middle + Point{side * 56 - 3, 0}, 10), {0xffa0a0, .7}, 3);
    }
    // Places are in the figure's own units and not relative to the middle, so moving the fruit
    // leaves the stones where they are.
    const struct { Point at; double size, turn; } flying[] = {
        {{170, 60}, 15, .4}, {{212, 34}, 20, -.3}, {{258, 64}, 16, .6}, {{284, 26}, 11, 0}, {{186, 104}, 12, 1}, {{282, 112}, 19, -.5}, {{134, 134}, 17, .3},
        {{106, 190}, 13, -.6}, {{124, 246}, 20, .2}, {{90, 270}, 15, .9}, {{238, 98}, 13, 0}};
    for (const auto& [at, size, turn] : flying) ruby(figure, at, size, turn);
}

}  // namespace art::slot_vessarop

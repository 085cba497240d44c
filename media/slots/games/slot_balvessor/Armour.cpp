/*
 * Draws armour, a war horse and a banner, all from layered plates and cloth whose order of adding
 * decides what covers what. The crescent helmet is the shared piece: it takes a callback for
 * whatever is worn inside, so the same code holds a living face or an empty mask. The symbols turn
 * `phase` into small movements such as a nod, a toss of the head or a billow. Moving groups pass
 * each shape through one local function, which keeps their parts together.
 */
#include "media/parts/Faces.h"
#include "media/parts/Eyes.h"
#include "media/parts/Fur.h"
#include "media/parts/Gems.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_balvessor/Symbols.h"

namespace art::slot_balvessor {

// Draws a helmet around its wearer in three steps: neck guard, then `wearer`, then bowl, brim and
// crest. The callback has to add its parts to the same figure, so that they cover the guard and
// are covered by the brim. Shapes are given in helmet units with the brow at the origin, and
// `laid` scales them before it moves them.
void crescentHelmet(Figure& figure, Point brow, double size, const Tones& lacquer, Colour lacing, const std::function<void()>& wearer) {
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), brow); };
    const Paint paint = down(brow.y - 30 * size, brow.y + 44 * size, lacquer);
    // The lowest and widest plate goes first, so each plate overlaps the one beneath it.
    // Half-widths run from 49.2 for `lame` 3 down to 33 for `lame` 0.
    for (int lame = 3; lame >= 0; lame--) {
        const double y = lame * 9., wide = 33 + lame * 5.4;
        figure.add(matter::lacquer(2), laid(blob({{5 - wide, y - 2, corner}, {wide - 5, y - 2, corner}, {wide, y + 11, corner}, {0, y + 6},
                                                  {-wide, y + 11, corner}})), paint, [&](cairo_t* c) {
            // `laid` scales the shape but not the stroke, so the line width is multiplied by
            // `size` here.
            for (double x = 4 - wide; x < wide; x += 6) drawn(laid(curve({{x * .92, y + 1}, {x, y + 9}})), lacing, 2 * size)(c);
        });
    }
    wearer();
    figure.add(matter::lacquered, laid(blob("-30,2 | -24,-20 0,-30 24,-20 30,2 |")), paint, [&](cairo_t* c) {
        for (double x = -24; x <= 24; x += 8) drawn(laid(curve({{0, -30}, {x * .8, -18}, {x, 2}})), {0xffd860, .7}, 1)(c);
    });
    figure.add(matter::lacquer(2), laid(blob("-32,-3 | 0,-7 32,-3 | 28,5 | 0,3 -28,5 |")), 0x282030);
    for (const double side : {-1., 1.}) {
        // Scaling x by -1 mirrors the wing about the brow before `laid` places it.
        figure.add(matter::forged(metal::gold, 2), laid(scaled(blob("27,-4 | 44,-10 | 48,8 | 31,13 |"), {0, 0}, side, 1)));
        figure.mark(laid(crest({side * 38, 2}, 6)), 0xa01810);
    }
    figure.add(matter::chased(metal::gold, 3), laid(blob("-42,-46 | -24,-26 0,-20 24,-26 42,-46 | 30,-17 0,-7 -30,-17")));
    // This stone does not pass through `laid`, so its offset and radii are scaled by hand: at size
    // .92 it sits 11.04 units above the brow.
    cabochon(figure, brow - Point{0, 12 * size}, 5 * size, 5 * size, 0xf02030, metal::gold);
}

void lord(Figure& figure, double phase) {
    const Face him{.centre = {75, 64}, .size = 20, .skin = 0xf4c090, .iris = 0x583018, .closed = moment(phase, .5, .2),
                   .smile = .2 + .7 * pulse(phase), .man = true, .turn = .3, .frown = .8};
    // The star has 16 rays, pi / 8 apart. Turning by pi / 8 over one phase brings each ray to its
    // neighbour's place, so the loop closes without a jump.
    figure.add(matter::enamel, disc({75, 62}, 55), around({75, 62}, 55, {0xfffbe0, 0xf6e4b4, 0xe8b858}),
               painted(star({75, 62}, 16, 90, 20, pi / 8 * phase), {0xffffff, .5}));
    figure.add(matter::lacquered, blob("40,114 | 46,92 104,92 110,114 |"), 0xc81818);
    // The lowest shoulder plate, moved by (-4, 14), goes first and the unmoved one last, on top.
    for (int lame = 2; lame >= 0; lame--)
        figure.addPair(matter::lacquer(2), moved(facet("18,92 46,84 48,94 16,102"), {-lame * 2., lame * 7.}), 0xe02818,
                       drawn(moved(curve("16,101 48,93"), {-lame * 2., lame * 7.}), 0xffd860, 2.6));
    // Face, moustache and beard are drawn in the callback, because they have to lie over the neck
    // guard yet under the brim.
    crescentHelmet(figure, {75, 47}, .92, {0xff5838, 0xc81414, 0x780810}, 0xffd860, [&] {
        face(figure, him);
        figure.addPair(matter::fur, strand({{74, 76}, {65, 77}, {57, 84 - 5 * pulse(phase, 2)}}, 4.6, 1), 0x181020);
        figure.add(matter::fur, strand("75,88 75,100", 8, 1.5), 0x181020);
    });
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 118});
    figure.outline({0x240608, .95});
}

void helmet(Figure& figure, double phase) {
    // The nod moves only what hangs on the brow point; the plates below and the mask in the
    // callback keep their fixed coordinates.
    const double nod = 3 * pulse(phase, 2);
    for (int lame = 2; lame >= 0; lame--)
        figure.add(matter::lacquer(2), blob({{54. - lame * 4, 100. + lame * 7, corner}, {96. + lame * 4, 100. + lame * 7, corner},
            {99. + lame * 4, 110. + lame * 7, corner}, {75, 115. + lame * 7}, {51. - lame * 4, 110. + lame * 7, corner}}), 0x2858c8);
    crescentHelmet(figure, {75, 58 + nod}, 1.2, {0x5890f8, 0x2040b0, 0x101860}, 0xfff4e0, [&] {
        // The dark plate goes first as the hollow of the helmet. The eyes then glow on it,
        // brightening towards white, and the steel mask covers what lies below them.
        figure.mark(plate(48, 56, 54, 30), 0x080410);
        figure.markPair(painted(facet("55,68 70,72 67,76 58,74"), mix(0xffc030, white, pulse(phase, 3))));
        figure.add(matter::cast(metal::steel), blob("47,72 | 60,80 70,78 | 75,71 | 80,78 90,80 103,72 | 98,98 75,114 52,98"));
        figure.add(matter::cast(metal::steel), blob("75,72 | 82,88 75,91 68,88"));
        figure.mark(painted(blob("61,102 | 75,95 89,102 | 75,104"), 0x180408, painted(plate(64, 94, 22, 5.4), 0xffd860)));
        figure.addPair(matter::fur, strand("74,93 62,93 52,100", 5.4, 1), white);
    });
    figure.outline({0x080820, .95});
}

void warHorse(Figure& figure, double phase) {
    const double rear = -.1 * pulse(phase, 2);
    // Turns a shape of the head about (62, 56), where it joins the neck. A part that skips this
    // function stays behind when the horse tosses its head.
    const auto head = [&](const Shape& shape) { return turned(shape, {62, 56}, rear); };
    const Paint coat = along({40, 10}, {110, 124}, {0x8890c0, 0x404468, 0x1c1c38});
    // Locks are rooted on a circle of radius 56 and added from the lowest up, so upper ones fall
    // over lower ones. The neck comes next and covers their roots. The tips swing by three times
    // the head's angle.
    for (int i = 7; i >= 0; i--) {
        const Point root = polar({84, 84}, -1.85 - i * .2, 56);
        lock(figure, {root, polar(root, -2.75 - i * .13 - rear * 3, 25), 7.5, 4, 0xa8b0d0, white});
    }
    figure.add(matter::silk, blob("86,40 64,26 38,44 24,84 20,128 | 98,128 | 86,100 82,76"), coat);
    figure.add(matter::silk, head(leaf({82, 32}, {88, 5}, 5.4)), 0x303050);
    figure.add(matter::silk, head(blob("76,22 60,34 58,58 70,74 90,76 108,92 126,94 135,80 124,60 100,32")), coat,
               painted(head(strand("90,32 108,52 126,78", 9, 5)), 0xf4f4ff));
    figure.add(matter::silk, head(leaf({70, 32}, {66, 5}, 6)), coat, painted(head(leaf({70, 29}, {67, 12}, 2.4)), 0xc07890));
    lock(figure, {{76, 24}, {98, 34}, 6, -4, 0xa8b0d0, white});
    // The eye's centre is a plain point, so the turn is worked out by hand: it lies 26 units right
    // of the pivot and moves by about 26 * `rear`. At -.1 its y is 47.4, which matches the lids
    // turned by `head`.
    eyeIn(figure, {.centre = {88, 50 + rear * 26}, .radius = 4, .bright = 0xe09030, .dark = 0x381808, .lid = 0x404468},
          head(almond({95, 53}, {80, 47}, 4.6, 4)));
    figure.mark(head(together({oval({127, 79}, 2.6, 4, -.4), wire("126,90 114,85", 1.4)})), 0x080410);
    figure.add(matter::silk, head(together({wire("121,64 110,76 104,88", 4.6), wire("68,34 76,64 108,80", 4.6)})), 0xf03820);
    figure.add(matter::cast(metal::gold), head(together({ring({108, 80}, 5.4, 2.4), disc({75, 60}, 5)})));
    // Tassels are added before the strap, which then hides their upper ends.
    for (const Point at : placesAlong("26,92 56,106 90,104", 9))
        figure.add(matter::silk, strand({at, at + Point{3 * swing(phase, 2), 22}}, 5, 10), down(92, 128, {0xff7030, 0xffb838}));
    figure.add(matter::silk, wire("24,90 56,105 89,103", 8), 0xf03820);
    figure.add(matter::cast(metal::gold), crest({58, 105}, 10));
    figure.outline({0x080414, .95});
}

void backBanner(Figure& figure, double phase) {
    // The whole banner leans about (60, 128), near the foot of the pole. Every shape needs this
    // call, also those painted inside the cloth, or it would come loose.
    const auto leant = [&](const Shape& shape) { return turned(shape, {60, 128}, .1 + .05 * swing(phase, 2)); };
    const double blow = 4 * swing(phase, 3);
    figure.add(matter::silk, leant(strand({{34, 16}, {22, 30}, {24 + blow, 52}, {12, 72}}, 7, 2)), 0xffd048);
    // The corners only lean, while the points between them also move with `blow`. The two on the
    // free edge go opposite ways, 106 + `blow` and 102 - `blow`, and so form a wave.
    figure.add(matter::silk, leant(blob({{42, 16, corner}, {102, 16, corner}, {106 + blow, 46}, {102 - blow, 78}, {110, 110, corner},
                                         {76, 106 + blow}, {42, 110, corner}})), down(14, 114, {0x38d0a0, 0x087868}), [&](cairo_t* c) {
        painted(leant(together({plate(40, 88, 80, 6), plate(40, 98, 80, 3)})), 0xfff4d8)(c);
        painted(leant(disc({74, 52}, 25)), 0xfff4d8)(c);
        painted(leant(crest({74, 52}, 22)), 0xd82018)(c);
    });
    figure.add(matter::wood, leant(together({wire("36,130 36,10", 6), wire("32,13 108,11", 4.6)})), 0xe8c068);
    // These loops follow the pole and the crossbar in the order of adding, so the cloth seems to
    // be wrapped around both.
    for (double y = 24; y < 110; y += 19) figure.add(matter::cloth, leant(plate(31, y, 14, 6, 2)), 0xfff4d8);
    for (double x = 52; x < 104; x += 21) figure.add(matter::cloth, leant(plate(x, 8, 6, 11, 2)), 0xfff4d8);
    figure.add(matter::cast(metal::gold), leant(together({disc({36, 10}, 5.4), disc({109, 11}, 4)})));
    figure.outline({0x08201c, .95});
}

}  // namespace art::slot_balvessor

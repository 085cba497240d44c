/*
 * Draws a chest heaped with coins for the given phase, from back to front. The lid and its lining
 * come first, then coins and gems, then the planks and fittings that hide the foot of the heap.
 * One pulse moves both the lid and the strength of the shine.
 */
#include "media/parts/Gems.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_jorrelin/Symbols.h"

namespace art::slot_jorrelin {

void seaChest(Figure& figure, double phase) {
    const Matter gold = matter::forged(metal::gold, 2.4);
    const double lid = 14 + 9 * pulse(phase, 2);
    const Shape cover = blob({{26, 60, corner}, {18, lid + 14}, {30, lid}, {120, lid}, {132, lid + 14}, {124, 60, corner}});
    figure.add(gold, cover);
    figure.add(matter::cloth, scaled(cover, {75, 36}, .88, .78), around({75, 58}, 60, {0x58f0d8, 0x0c8c88, 0x063c4c}));
    // The upper row goes first, so that lower coins overlap it: row 2 has 3 coins at x 60.5, 75
    // and 89.5, row 0 has 7 from 31.5 to 118.5.
    for (int row = 2; row >= 0; row--)
        for (int i = 0; i < 7 - row * 2; i++) figure.add(gold, oval({75 + (i - (6 - row * 2) / 2.) * 14.5, 61. - row * 9}, 10, 7, std::sin(i * 5. + row)));
    cutGem(figure, "75,24 85,31 85,43 75,50 65,43 65,31", 0xf0184c);
    cutGem(figure, "104,44 113,50 108,61 98,58 96,48", 0x28a0ff);
    for (int plank = 0; plank < 3; plank++)
        figure.add(matter::lacquer(2), plate(20 + plank, 66 + plank * 15, 110 - plank * 2, 15, 2), down(66, 112, {0xb8642c, 0x5a2410}));
    figure.addPair(gold, plate(28, 66, 11, 44));
    figure.add(gold, plate(16, 63, 118, 9, 3));
    figure.add(gold, blob("63,68 | 87,68 | 87,88 75,99 | 63,88"));
    figure.mark(together({disc({75, 80}, 3.6), facet("73.6,81 76.4,81 78,91 72,91")}), 0x200c04);
    beadString(figure, "40,54 44,72 50,86 57,74 56,56", 3, {0xfff4ec});
    figure.shine({75, 50}, 50, {0xfff0a0, .15 + .45 * pulse(phase, 2)});
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 118});
    figure.outline({0x241004, .95});
}

}  // namespace art::slot_jorrelin

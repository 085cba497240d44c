/*
 * Fills in the caller's SlotLook: colours, symbol drawings, win figures and three lambdas that
 * shape the frame and the background pattern. The functions in the symbol table are stored, not
 * called, and so is scene; cheering() and winScenery() run here and their results are kept.
 * Nothing set here depends on an earlier assignment.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Gems.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_undravelplus/Symbols.h"

namespace art::slot_undravelplus {

void dress(SlotLook& look) {
    look.reelMaterial = reelMaterial::canvas;
    look.base = 0x3c0c34;  // plum, because red costumes and curtains wouldn't stand out from the tile's red
    look.reels = 0x3c2484;
    look.symbols = {{"S1", inn}, {"W1", plaque}, {"A", singer}, {"B", matchmaker}, {"C", painter}, {"D", storyteller}, {"E", wineJar},
                    {"F", shoes}, {"G", foldingFan}, {"H", hairpin}};
    look.winner = cheering(starCheers, 0x30081c);
    look.companion = cheering(scholarCheers, 0x08103c);
    look.winScenery = winScenery();
    look.scene = scene;
    look.frame.enamel = {0xd02838, 0x980c20, 0x5c0410};
    look.frame.repeat = 22;
    look.frame.relief = [](double length,
                           int) { return together({leaf({2, 0}, {length / 2, -5}, 2.6, -2), leaf({2, 0}, {length / 2, 5}, 2.6, 2),
                                                   disc({length / 2 + 5, 0}, 3)}); };
    look.frame.corner = [](Figure& figure, Point at, Point) {
        for (int i = 0; i < 8; i++) figure.add(matter::cast(metal::gold), leaf(at, polar(at, i * pi / 4, 22), 7));
        pearl(figure, at, 9);
    };
    look.pattern = [](Point centre, double size) {
        std::vector<Shape> petals;
        // Five discs .42 of the size from the centre, with a radius of .3, reach .72 of it and
        // overlap, so they join into one flower.
        for (int i = 0; i < 5; i++) petals.push_back(disc(polar(centre, i * 2 * pi / 5 - pi / 2, size * .42), size * .3));
        return together(petals);
    };
}

}  // namespace art::slot_undravelplus

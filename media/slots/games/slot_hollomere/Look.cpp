/*
 * Fills in the game's SlotLook with its symbols, colours, frame and win pictures. Drawings are
 * handed over as functions for the look to call, and combCell gives frame, pattern and line box
 * the same hexagon.
 */
#include "media/parts/Cheering.h"
#include "media/slots/games/slot_hollomere/Symbols.h"

namespace art::slot_hollomere {

void dress(SlotLook& look) {
    look.base = 0x4c2408;  // darker than the tile's colour, so that the honey stands out
    look.symbols = {{"S1", goldenHive}, {"W1", queenBee}, {"A", bearCub}, {"B", honeyJar}, {"C", sunflower}, {"D", drummer}, {"E", honeyDipper}};
    look.reels = 0x389044;
    look.reelMaterial = reelMaterial::combs;
    look.ranks = letters::covered(letters::baked(0xc88a3c), matter::glass, {0xffe070, 0xf8a818, 0xc86808}, 6, 11);
    // The colour is the one that queenBee uses for her outline.
    look.winner = cheering(queenCheers, 0x28102c);
    look.companion = cheering(bearFeasts, 0x280c04);
    look.winScenery = winScenery();
    look.scene = scene;
    look.frame.enamel = {0xd87808, 0x984808, 0x602808};
    look.frame.repeat = 15;
    look.frame.relief = [](double length, int) { return combCell({length / 2, 0}, 7); };
    look.frame.corner = [](Figure& figure, Point place, Point inward) {
        figure.add(matter::forged(metal::gold, 3), combCell(place, 21));
        honey(figure, combCell(place, 16), place.y - 16, place.y + 16);
        workerBee(figure, place + Point{0, 3}, 1.1, inward.x * .3);
    };
    look.pattern = [](Point centre, double size) { return combCell(centre, size * .9); };
    // The cell is turned before it is widened, since the other order would skew it. Its size
    // follows the box's height alone.
    look.lineBox = [](Point middle, double, double h) { return scaled(turned(combCell(middle, h * .6), middle, pi / 6), middle, 1.25, 1); };
}

}  // namespace art::slot_hollomere

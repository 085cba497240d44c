/*
 * Fills in the look of this slot: colours and materials as values, and the symbols, scene, frame
 * details and line boxes as functions that do the drawing. dress is the entry point and leaves the
 * two cheering figures to setCheeringFigures.
 */
#include "media/parts/Maple.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_quenmarel/Symbols.h"

namespace art::slot_quenmarel {

// The leaves take sway with opposite signs, so they tilt against each other, and both are placed
// from the right end of the foot.
static void fallenLeaves(Figure& figure, const Foot& foot) {
    const double sway = .12 * swing(foot.phase, 2);
    figure.add(matter::leaf, mapleLeaf({foot.right - 5, foot.y - 8}, 13, .5 + sway), 0xffa028);
    figure.add(matter::leaf, mapleLeaf({foot.right - 22, foot.y - 2}, 10, -.5 - sway), 0xf04820);
}

void dress(SlotLook& look) {
    setCheeringFigures(look);
    look.winScenery = winScenery();
    look.base = 0x5a1812;
    look.symbols = {{"S1", signalLamp}, {"W1", wildEngine}, {"A", stationmistress}, {"B", stationClock}, {"C", suitcase}, {"D", teaTrolley},
                    {"E", ticketPunch}};
    look.reels = 0x144a34;
    look.reelMaterial = reelMaterial::quilt;
    look.ranks = letters::enamelled(metal::brass);
    look.ranks.foot = fallenLeaves;
    look.scene = scene;
    look.frame.enamel = {0x20a880, 0x0c6850, 0x08402c};
    look.frame.repeat = 14;
    // Centred on the middle of the length: for 100 the plate runs from 47.6 to 52.4.
    look.frame.relief = [](double length, int) { return plate(length / 2 - 2.4, -7, 4.8, 14, 1); };
    look.frame.corner = [](Figure& figure, Point place, Point inward) { figure.add(matter::leaf, mapleLeaf(place, 25, inward.x > 0 ? -.7 : .7), 0xff7020); };
    look.pattern = [](Point centre, double size) { return mapleLeaf(centre, size * .6, .4); };
    look.lineBox = [](Point middle, double w, double h) { return plate(middle.x - w / 2, middle.y - h / 2, w, h, 3); };
}

}  // namespace art::slot_quenmarel

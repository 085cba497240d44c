/*
 * Fills in the look of the slot: it ties symbol codes to their drawings, sets the cheering figures
 * and the scenery, and gives the frame, the pattern and the line boxes their shapes as small
 * functions.
 */
#include "media/parts/Cheering.h"
#include "media/slots/games/slot_jurrevain/Symbols.h"

namespace art::slot_jurrevain {

void dress(SlotLook& look) {
    look.base = 0x144c88;
    look.symbols = {{"S1", loopingBiplane}, {"W1", pilot}, {"B", radioOperator}, {"A", seaplane}, {"C", flightMap}, {"D", wingedBadge}};
    look.reelMaterial = reelMaterial::sheets;
    look.ranks = letters::strips(metal::steel);
    look.reels = 0x2c78c0;  // the sky in which the aviators fly
    look.winner = cheering(pilotCheers, 0x241008);
    look.companion = cheering(operatorCheers, 0x240c10);
    look.winScenery = winScenery();
    look.scene = scene;
    look.frame.enamel = {0xfffaf0, 0xe8e0d8};
    look.frame.repeat = 24;
    look.frame.relief = [](double length, int) { return disc({length / 2, 0}, 1.7); };
    // Lozenges with an odd index are red and the others blue, so the colours alternate along the
    // frame.
    look.frame.inlay = [](Figure& figure, Point place, int index) { figure.mark(moved(facet("-2,-7 8,-7 2,7 -8,7"), place),
        index % 2 ? 0xe82030 : 0x1850d0); };
    look.frame.corner = [](Figure& figure, Point place, Point) {
        figure.add(matter::forged(metal::silver, 3), disc(place, 18));
        figure.add(matter::enamel, disc(place, 14), 0x1850d0, painted(star(place, 5, 12, 5), white));
    };
    // The angles 0, 2.1 and -2.1 are close to thirds of a turn, which makes an even propeller of
    // three leaves.
    look.pattern = [](Point centre, double size) { return together({leaf(centre, centre + dial(0, size), size * .2),
        leaf(centre, centre + dial(2.1, size), size * .2), leaf(centre, centre + dial(-2.1, size), size * .2)}); };
    // The width passed in is ignored: a box of height 20 is always 30 wide.
    look.lineBox = [](Point middle, double, double h) { return plate(middle.x - h * .75, middle.y - h / 2, h * 1.5, h, 3); };
}

}  // namespace art::slot_jurrevain

/*
 * Gives the slot its look by filling in a SlotLook that belongs to the caller. Icon names are tied
 * to the functions that draw them, and colours, cheering figures and scenery are set beside them.
 * The frame's and pattern's lambdas capture nothing, so they work from their arguments alone.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Gems.h"
#include "media/slots/games/cslot_tarquessel/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::cslot_tarquessel {

void dress(SlotLook& look) {
    look.cloth = 0x1c6c5c;
    look.reels = 0x1c5090;
    look.symbols = {{"icon_scatter", dragonEgg},  {"icon_wild", smallDragon},    {"icon_ferrobin", ironRobin},
                    {"icon_lomacet", mossBadger}, {"icon_vasprolt", waterOtter}, {"icon_gribelon", griffinCub}};
    look.reelMaterial = reelMaterial::scales;
    look.ranks = letters::porcelain(white, metal::gold);
    look.winner = cheering(joyfulBadger, 0x0c1820);
    look.companion = cheering(flyingDragon, 0x0c1820);
    look.scene = scene;
    look.winScenery = winScenery();
    look.frame.enamel = {0x58e0ac, 0x1c8c6c, 0x0a4c44};
    look.frame.glow = 0x7cf0c8;
    look.frame.repeat = 22;
    // An arrowhead about the middle of the length: for 22, the back corners are at x 3, the notch
    // at 8 and the tip at 17.
    look.frame.relief = [](double length,
                           int) { return blob({{length / 2 - 8, -6, corner}, {length / 2 + 6, 0, corner}, {length / 2 - 8, 6, corner}, {length / 2 - 3, 0}}); };
    look.frame.corner = [](Figure& figure, Point at, Point) {
        figure.add(matter::forged(metal::gold, 4), disc(at, 21));
        cabochon(figure, at, 13, 13, 0x2fc890, metal::gold);
    };
    look.pattern = [](Point centre, double size) { return crescent(centre, size * .5, -pi / 2, .4); };
}

}  // namespace art::cslot_tarquessel

/*
 * Fills in the look of the slot: colours, symbols, frame and the figures that cheer. `dress` draws
 * nothing itself; it stores drawing functions and small lambdas to be called later. `winScenery`
 * is the exception among the scenes, as it is called here and its result is stored.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Fittings.h"
#include "media/parts/Gems.h"
#include "media/slots/games/slot_brennark/Symbols.h"

namespace art::slot_brennark {

void dress(SlotLook& look) {
    look.reelMaterial = reelMaterial::canvas;
    look.cloth = 0x7c2418;
    look.reels = 0x5c3098;
    // Each key is paired with the function that draws that symbol, so a new symbol needs both.
    look.symbols = {{"S1", crescentBlade}, {"W1", warFlag}, {"A", strategist}, {"B", swordsman}, {"C", general}, {"D", captain},
                    {"E", drummer}, {"F", charger}, {"G", featherFan}, {"H", hornBow}};
    look.winner = cheering(cheeringTessalin, 0x180808);
    look.companion = cheering(cheeringCorbaxe, 0x180808);
    look.scene = scene;
    look.winScenery = winScenery();
    look.bonusScene = bonusScene;
    look.frame.enamel = {0xc84028, 0x8c1c14, 0x480c0c};
    look.frame.glow = 0xffb060;
    look.frame.repeat = 24;
    // A diamond 16 long and 10 high, centred on the given length.
    look.frame.relief = [](double length, int) { return facet({{length / 2 - 8, 0}, {length / 2, -5}, {length / 2 + 8, 0}, {length / 2, 5}}); };
    look.frame.corner = [](Figure& figure, Point at, Point) {
        figure.add(matter::forged(metal::bronze, 4), disc(at, 19));
        cabochon(figure, at, 10, 10, 0xf04a30, metal::gold);
        // Eight rivets, an eighth of a turn apart, at 15 from the centre of a disc with a radius
        // of 19.
        for (int i = 0; i < 8; i++) rivet(figure, at + dial(i * pi / 4, 15), 2, metal::gold);
    };
    look.pattern = [](Point centre, double size) { return together({facet({centre - Point{0, size * .7},
        centre + Point{size * .22, size * .1}, centre - Point{size * .22, -size * .1}}), wire({centre, centre + Point{0, size * .7}}, size * .08)}); };
    look.lineBox = [](Point middle, double w,
                      double h) { return moved(facet({{-w / 2, -h / 2}, {w / 2, -h / 2}, {w / 2, h * .2}, {0, h / 2}, {-w / 2, h * .2}}), middle); };
}

}  // namespace art::slot_brennark

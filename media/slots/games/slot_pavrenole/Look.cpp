/*
 * Fills in the slot's look: which drawing stands for which symbol, the colours and materials of
 * the reels, the background, the ornaments of the frame and the shape of the line boxes. Functions
 * are stored here and not called, except for those that build a value, such as winScenery.
 */
#include "media/parts/Gems.h"
#include "media/parts/Ranks.h"
#include "media/slots/TallWild.h"
#include "media/slots/games/slot_pavrenole/Symbols.h"

namespace art::slot_pavrenole {

void dress(SlotLook& look) {
    // This gets the whole look, so it stays first: whatever the lines below assign takes
    // precedence.
    setCheeringFigures(look);
    look.winScenery = winScenery();
    look.base = 0x064844;
    look.symbols = {{"S1", handMirror}, {"W1", upperThird(peacock, metal::gold, 0x081428)}, {"A", princess}, {"B", tigerCub},
                    {"C", mangoes}, {"D", ankleBells}, {"E", jasmineGarland}};
    // Metal and ground colour are the same as for W1 above, so change both together.
    look.standingWild = standing(standingPeacock, metal::gold, 0x081428);
    look.reels = 0x5a1450;
    look.reelMaterial = reelMaterial::tiles;
    look.ranks = letters::enamelled(metal::gold);
    look.scene = scene;
    look.frame.enamel = {0x3868f0, 0x1838b8, 0x101c70};
    look.frame.repeat = 18;
    look.frame.relief = [](double, int) { return blob("9,-7 | 15,1 13,6 5,6 3,1"); };
    look.frame.inlay = [](Figure& figure, Point at, int index) { bead(figure, at, 2.4, index % 2 ? 0xf82050 : 0x20d890); };
    look.frame.corner = [](Figure& figure, Point at, Point) { oilLamp(figure, at, 15); };
    // The shape is drawn around (0, 0) at size 1, so it must be scaled before it is moved; the
    // other way round, the position would be scaled too. With size 10 at (100, 50) the tip lies at
    // (100, 43).
    look.pattern = [](Point at, double size) { return moved(scaled(blob("0,-.7 | .4,0 .3,.45 -.3,.45 -.4,0"), {0, 0}, size, size), at); };
    look.lineBox = [](Point at, double w,
                      double h) { return moved(scaled(blob("-.52,0 | -.34,-.48 .34,-.48 .52,0 | .34,.48 -.34,.48"), {0, 0}, w, h * .86), at); };
}

}  // namespace art::slot_pavrenole

#include "media/parts/Treasure.h"
#include "media/slots/games/slot_orvissant/Symbols.h"

namespace art::slot_orvissant {

void dress(SlotLook& look) {
    cheer(look);
    look.base = 0x600a14;  // darker than the tile's, or the red symbols drown in it
    look.symbols = {{"S1", dancingLion}, {"W1", laughingMask}, {"A", redLantern}, {"B", coinString}, {"C", longNoodles}, {"D", firecrackers}, {"E", luckSign}};
    look.reels = 0x0e3a4a;
    look.face.ranks = typeface::romance.ranks;  // its own leave no room for light
    look.face.swell = 3.6;
    look.ranks = letters::lantern(0x5a1410);
    look.scene = scene;
    look.frame.enamel = {0xf03030, 0xc01020, 0x880818};
    look.frame.repeat = 22;
    look.frame.relief = [](double, int) { return wire("0,5 | 17,5 | 17,-5 | 5,-5 | 5,0 | 11,0", 2); };
    look.frame.corner = [](Figure& figure, Point place, Point) { holedCoin(figure, place, 18, metal::gold, pi / 4); };
    look.pattern = [](Point centre, double size) { return together({ring(centre, size * .8, size * .66), star(centre, 4, size * .4, size * .28)}); };
    look.lineBox = [](Point middle, double,
                      double h) { return together({oval(middle, h * .72, h * .45), plate(middle.x - h * .3, middle.y - h * .52, h * .6, h * 1.04, 2)}); };
}

}  // namespace art::slot_orvissant

/*
 * Fills in the look of the slot: which function draws each symbol, the letters of the ranks, the
 * reels, the frame and the marks for the lines. Most of it is stored as functions, which draw
 * later from the place and size they are handed. The rank letters start from a ready enamelled
 * look, of which only the paint of the face is replaced.
 */
#include "media/parts/Treasure.h"
#include "media/slots/games/slot_orvissant/Symbols.h"

namespace art::slot_orvissant {

// Letters like lacquered signs with golden edges, and a cloud on each.
static RankLook shopSigns() {
    RankLook look = letters::enamelled(metal::gold);
    look.face.paint = [](const RankLetter& letter) {
        const auto [x, y, w, h] = letter.ink;
        // The cloud is centred across the ink and sits at .62 of its height, clear of the light
        // band between .08 and .24. Its curls have fixed sizes and don't grow with the letter.
        const Point cloud{x + w * .5, y + h * .62};
        return all({filled(down(y, y + h, {{0, mix(letter.hue.light, letter.hue.body, .4)}, {.4, letter.hue.body}, {1, letter.hue.deep}})),
                    painted(plate(x, y + h * .08, w, h * .16), {0xffffff, .34}),
                    drawn(together({curve({cloud + Point{-34, 8}, cloud + Point{-14, -6}, cloud + Point{0, 4}, cloud + Point{14, -8}, cloud + Point{36, 8}}),
                                    arc(cloud + Point{-14, 2}, 5, 0, 5), arc(cloud + Point{14, 0}, 6, 0, 5)}), {0xffe090, .85}, 2.6)});
    };
    return look;
}

void dress(SlotLook& look) {
    setCheeringFigures(look);
    look.winScenery = winScenery();
    look.base = 0x600a14;  // darker than the tile's colour, so that the red symbols stand out
    // S1 is the symbol whose plate says SCATTER, and W1 the one that says WILD.
    look.symbols = {{"S1", dancingLion}, {"W1", laughingMask}, {"A", redLantern}, {"B", coinString}, {"C", longNoodles}, {"D", firecrackers}, {"E", luckSign}};
    look.reels = 0x0e3a4a;
    // The title's typeface leaves no room for light and shade on the letters.
    look.face.rankFace = typeface::romance.rankFace;
    look.face.swell = 3.6;
    look.reelMaterial = reelMaterial::silk;
    look.ranks = shopSigns();
    look.scene = scene;
    look.frame.enamel = {0xf03030, 0xc01020, 0x880818};
    look.frame.repeat = 22;
    // One key of a fret, 17 wide for a repeat of 22, so a gap stays between neighbours. It is the
    // same at every place.
    look.frame.relief = [](double, int) { return wire("0,5 | 17,5 | 17,-5 | 5,-5 | 5,0 | 11,0", 2); };
    look.frame.corner = [](Figure& figure, Point place, Point) { holedCoin(figure, place, 18, metal::gold, pi / 4); };
    look.pattern = [](Point centre, double size) { return together({ring(centre, size * .8, size * .66), star(centre, 4, size * .4, size * .28)}); };
    // A lantern shape sized by the height alone; the width is ignored. For a height of 20 the oval
    // is 28.8 by 18, and the upright plate, 20.8 high, sticks out as caps above and below.
    look.lineBox = [](Point middle, double,
                      double h) { return together({oval(middle, h * .72, h * .45), plate(middle.x - h * .3, middle.y - h * .52, h * .6, h * 1.04, 2)}); };
}

}  // namespace art::slot_orvissant

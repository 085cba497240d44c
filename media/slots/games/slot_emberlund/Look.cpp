/*
 * Fills in the look of one slot game: colours, symbols, letters, frame, scenes and the extra
 * pictures of its stage. Most of it is data and function references, which are called later, when
 * something has to be drawn. The ninja poses are shared: waitingNinja turns a pose into symbol
 * art, which serves both the covers and the player picture.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Maple.h"
#include "media/slots/games/slot_emberlund/Symbols.h"

namespace art::slot_emberlund {

using Pose = void(Figure&, const Hue& suit, Colour scarf, double phase);

// Binds suit and scarf to a pose and adds the outline. Suit and scarf are copied, because callers
// pass temporaries that are gone when the art is drawn. The pose is a function, which cannot be
// copied but lives as long as the program, so a reference is enough.
static SymbolArt waitingNinja(Pose& pose, const Hue& suit, Colour scarf) {
    return [=, &pose](Figure& figure, double phase) {
        pose(figure, suit, scarf, phase);
        figure.outline({0x0c0814, .95});
    };
}

static void stagePictures(Gallery& gallery, const SlotGame&) {
    gallery.add("doorLeft", [](cairo_t* c, const Wanted& wanted) { paperDoor(c, wanted.size); });
    // The right door is the left one mirrored about its own middle. That puts the half moon at its
    // left edge, where the two doors meet.
    gallery.add("doorRight", [](cairo_t* c, const Wanted& wanted) { mirrored([&](cairo_t* c) { paperDoor(c, wanted.size); }, wanted.size.w / 2)(c); });
    gallery.add("player", [](cairo_t* c, const Wanted& wanted) { symbolAt(c, waitingNinja(crouchingNinja, nightSuit, 0xf02430), 0, wanted.size); });
    gallery.add("sword", [](cairo_t* c, const Wanted& wanted) {
        Figure figure(c, wanted.size);
        longSword(figure, {20, wanted.size.h - 20}, {wanted.size.w - 12, 26});
        figure.outline({0x0c0814, .95}, 2);
        place(c, figure.canvas, 4);
    });
    // The frames are turned by 0, 30 and 60 degrees.
    gallery.addClip("shinikun_", 3, [](cairo_t* c, const Wanted& wanted) { symbolAt(c, spinningStar, wanted.frame * pi / 6, wanted.size); });
    // Takes the middle of each fifth, .1, .3, .5, .7 and .9, and so skips the very start and end
    // of the burst.
    gallery.addClip("explode_", 5, [](cairo_t* c, const Wanted& wanted) { symbolAt(c, smokeBurst, (wanted.frame + .5) / 5, wanted.size); });
}

void dress(SlotLook& look) {
    look.base = 0x2c1228;           // a dark base, like embers behind glass
    look.reels = 0x2c3c84;
    look.metal = &metal::silver;  // iron is too dark around letters and buttons
    look.cloth = 0x8a1c2c;
    look.symbols = {{"iconScatter", smokeBall}, {"iconWild", redScarf}, {"iconBonus", crossedSwords}, {"iconSrk", throwingStar}, {"iconCoin", squareHoledCoin}};
    look.face.swell = 5.4;  // with thicker letters, the hole in the A would close
    look.reelMaterial = reelMaterial::planks;
    look.ranks = letters::embers(0x684858);
    look.winner = cheering(leapingNinja, 0x100814);
    look.companion = cheering(juggler, 0x100814);
    look.scene = scene;
    look.winScenery = winScenery();
    look.bonusScene = bonusScene;
    look.covers = {{waitingNinja(craneNinja, hue::green, 0xff8020)}, {waitingNinja(crouchingNinja, hue::violet, 0x58f0e0)},
                   {waitingNinja(throwingNinja, {0xffffff, 0xe0e4f0, 0x8890b0}, 0x2868e8)}, {waitingNinja(peepingNinja, hue::blue, 0xffd040)}};
    look.more = stagePictures;
    look.frame = {.metal = &metal::iron,
                  .enamel = {0xff7830, 0xc82c14, 0x68100c},
                  .glow = 0xff5c20,
                  .repeat = 20,
                  .relief = [](double length, int) { return star({length / 2, 0}, 4, 8, 2.8, .4); },
                  .inlay = {},
                  .corner = [](Figure& figure, Point place, Point) { figure.add(matter::chased(metal::silver, 6), star(place, 4, 27, 9, pi / 4)); },
                  .crest = [](Figure& figure, Point centre) {
                      // Each sword runs from one side to the other, and they cross about 17 above
                      // the centre. The leaf comes after them and covers the crossing.
                      for (double side : {-1., 1.}) longSword(figure, centre + Point{side * 110, 6}, centre + Point{-side * 90, -36});
                      figure.add(matter::leaf, mapleLeaf(centre - Point{0, 14}, 34), 0xff5c20);
                  }};
    look.pattern = [](Point centre, double size) { return mapleLeaf(centre, size * .8, .5); };
    // The shape runs from -1 to 1 both ways, so half the width and height are the right scales: a
    // box of 300 by 60 uses 150 and 30.
    look.lineBox = [](Point middle, double w, double h) { return moved(scaled(facet("0,-1 1,-.5 .85,1 -.85,1 -1,-.5"), {0, 0}, w / 2, h / 2), middle); };
}

}  // namespace art::slot_emberlund

/*
 * Fills in the look of one slot, from cheering figures and win scenery to symbols, reels and
 * frame. Pictures are stored as functions, and the lambdas among them capture nothing, so they can
 * be called long after dress has returned.
 */
#include "media/parts/Lamplighters.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_marrovex/Symbols.h"

namespace art::slot_marrovex {

void dress(SlotLook& look) {
    setCheeringFigures(look);
    look.winScenery = winScenery();
    look.cloth = 0x6c2420;
    look.symbols = {{"S1", eveningStar}, {"W1", wildMarrovex}, {"A", lampOnCloud}, {"B", silverMoth}, {"C", oilCan}, {"D", matchbox}, {"E", weatherBalloon}};
    look.reels = 0x2c2860;
    look.reelMaterial = reelMaterial::night;
    look.ranks = letters::strips(metal::brass);
    look.scene = [](cairo_t* c, bool freeGames) { scene(c, freeGames ? brastel.coat : Hue{0xffc078, 0xe0589c, 0x3038a8}); };
    look.frame = {.metal = &metal::brass,
                  .enamel = {0x2c7ca0, 0x18506c, 0x0c2c40},
                  .glow = 0x7cdcff,
                  .repeat = 26,
                  .relief = [](double length, int) { return together({leaf({1, 5}, {length - 3, -5}, 4, 2), wire({{0, 6}, {length - 4, -5}}, 1.4)}); },
                  .inlay = {},
                  .corner = [](Figure& figure, Point place, Point) { handLamp(figure, place - Point{0, 27}, 1.15, 0xffd860); },
                  .crest = [](Figure& figure, Point centre) {
                      // The long, low feathers come first, with tips 101 to the side and 5 up, and
                      // the short, steep ones last, at 44 and 26, so that the inner feathers
                      // overlap the outer. The star then hides their roots.
                      for (const double side : {-1., 1.})
                          for (int i = 3; i >= 0; i--)
                              feather(figure, {centre + Point{side * 16, 4}, centre + Point{side * (44. + i * 19), -26. + i * 7}, 11,
                                               0xc89858, 0xfff0d0, side * -4});
                      figure.add(matter::chased(metal::gold, 8), star(centre - Point{0, 8}, 5, 33, 14));
                  }};
    look.pattern = [](Point at, double size) { return star(at, 4, size * .6, size * .16); };
    // Half the shorter side as corner radius gives fully round ends: a box of 120 x 40 gets radius
    // 20.
    look.lineBox = [](Point middle, double w, double h) { return plate(middle.x - w / 2, middle.y - h / 2, w, h, std::min(w, h) / 2); };
}

}  // namespace art::slot_marrovex

/*
 * Fills in the look of this slot: its symbols, backgrounds, covers, frame and small ornaments.
 * Hardly anything is painted here; the look receives functions that paint when they are called.
 * The covers reuse the mask of the court, and the frame reuses the symbols' sun rays, held still.
 */
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_mornavelle/Symbols.h"

namespace art::slot_mornavelle {

static CoverArt hangingMask(House left, House right) {
    // Both functions of a cover share this drawing. Everything is captured by value because they
    // outlive the call. The first sways a closed mask; the second holds it still and moves the
    // halves 27 apart from the middle by t = .7.
    const auto draw = [=](Figure& figure, double stir, double apart) {
        mask(figure, left, right, stir, apart);
        figure.outline({0x1c0c30, .95});
    };
    return {[=](Figure& figure, double phase) { draw(figure, swing(phase), 0); }, [=](Figure& figure, double t) { draw(figure, 0, 27 * smooth(0, .7, t)); }};
}

void dress(SlotLook& look) {
    look.reelMaterial = reelMaterial::night;
    setCheeringFigures(look);
    look.winScenery = winScenery();
    look.cloth = 0x34248c;
    // A key does not tell what the plate says: iconLogo gets the SCATTER symbol, iconQueen the
    // BONUS one, and both iconWild and iconMornavelle read WILD.
    look.symbols = {{"iconLogo", eclipse},    {"iconWild", comet},     {"iconMornavelle", courtMask}, {"iconQueen", moonQueen},
                    {"iconKing", sunKing},    {"iconSun", sunFace},    {"iconMoon", moonFace},        {"iconPurple", amethystStar},
                    {"iconBlue", sapphireDrop}, {"iconRed", rubyHeart}, {"iconGold", topazSquare}};
    look.scene = scene;
    look.bonusScene = bonusScene;
    look.covers = {hangingMask(House::sun, House::sun), hangingMask(House::moon, House::moon), hangingMask(House::sun, House::moon)};
    look.frame = {.metal = &metal::gold,
                  .enamel = {0x4838c8, 0x241a80, 0x140c48},
                  .glow = 0xffd254,
                  .repeat = 22,
                  .relief = [](double length, int index) { return index % 2 ? crescent({length / 2, 0}, 6, 0, .5) : star({length / 2, 0}, 8, 7, 3.4); },
                  .inlay = {},
                  .corner = [](Figure& figure, Point place, Point) {
                      sunRays(figure, place, 22, 8, 0);
                      pearl(figure, place, 11, 0xd4e0ff);
                  },
                  .crest = [](Figure& figure, Point centre) {
                      sunRays(figure, centre, 40, 12, 0);
                      cabochon(figure, centre, 21, 21, 0x24106a, metal::silver);
                  }};
    look.pattern = [](Point centre, double size) { return together({crescent(centre, size * .7, -.6, .45),
        star(centre + Point{size * .3, -size * .2}, 4, size * .3, size * .1)}); };
    // Sized by the shorter side: a box of 100 by 60 gets a star of radius 31.2 with notches at
    // 25.2.
    look.lineBox = [](Point middle, double w, double h) { return star(middle, 12, std::min(w, h) * .52, std::min(w, h) * .42); };
}

}  // namespace art::slot_mornavelle

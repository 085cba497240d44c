/*
 * Fills the SlotLook a caller passes in with this slot's symbols, scenes, covers and ornaments.
 * Most of them are handed over as functions or lambdas, to be called later with a Figure or a
 * canvas. Each cover comes from stallLamp as a pair of drawings, closed and opening, while the
 * frame's corners and crest share one star motif in two sizes.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_elmaquin/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_elmaquin {

// A lamp that hides a prize. Closed, it rocks; once rubbed, it shrinks beneath the prize, its lid lifts, and smoke
// pours out.
static CoverArt stallLamp(const Tones& metal, Colour stone) {
    // Holds metal by reference, and both drawings below copy this lambda, so the Tones passed in
    // must outlive the look.
    const auto lamp = [&metal, stone](Figure& figure, double lid) {
        oilLamp(figure, metal, stone, lid);
        figure.outline({0x240c10, .95});
    };
    return {[=](Figure& figure, double phase) { lamp(figure, 2 * pulse(phase)); },
            [=](Figure& figure, double t) {
                // The view widens about x = 75, so the lamp shrinks in place: it starts at x 0
                // with width 150 for t = 0 and ends at x -27.5 with width 205 for t = 1, which
                // leaves the lamp about .73 of its size.
                const double width = lerp(150, 205, t);
                figure.view({75 - width / 2, -49 * t}, width);
                // At t = 0 the points all coincide at the spout and the width is 0, so the smoke
                // grows from nothing. The lamp is drawn afterwards, over the root of the smoke.
                smoke(figure, {{14, 60}, {14 - 16 * t, 60 - 16 * t}, {14 - 14 * t, 60 - 31 * t}, {14 + 10 * t, 60 - 39 * t}, {14 + 40 * t, 60 - 36 * t}},
                      36 * t,
                      mix(stone, white, .35));
                lamp(figure, 9 * t);
                figure.view();
            }};
}

static void glazedStar(Figure& figure, Point place, double radius) {
    figure.add(matter::forged(metal::gold, 3), star(place, 8, radius, radius * .76));
    figure.add(matter::enamel, star(place, 8, radius * .76, radius * .56), 0x10b0c0);
    cabochon(figure, place, radius * .3, radius * .3, 0xf02040, metal::gold);
}

void dress(SlotLook& look) {
    look.reelMaterial = reelMaterial::tiles;
    look.symbols = {{"icon_magiclamp", magicLamp}, {"icon_elmaquin", lampMaker}, {"icon_princess", princess}, {"icon_genie", genie},
                    {"icon_monkey", monkey},       {"icon_castle", palace},      {"icon_carpet", carpet},     {"icon_sword", sword},
                    {"icon_money", purse},         {"icon_ring", rubyRing},      {"icon_pot", copperPot},     {"icon_fruit", figs}};
    look.reels = 0x2850c0;
    look.winner = cheering(freedGenie, 0x1c0840);
    look.companion = cheering(delightedPrincess, 0x1c0840);
    look.scene = scene;
    look.winScenery = winScenery();
    look.bonusScene = bonusScene;
    look.covers = {stallLamp(metal::gold, 0xb058f8), stallLamp(metal::silver, 0x18c8d8), stallLamp(metal::copper, 0x38d868),
                   stallLamp(metal::roseGold, 0xff4880)};
    look.frame = {.metal = &metal::gold,
                  .enamel = {0x18b8c8, 0x1468b0, 0x202888},
                  .glow = 0xffb224,
                  .repeat = 18,
                  .relief = [](double length, int index) { return index % 2 ? star({length / 2, 0}, 8, 7.4, 5) : star({length / 2, 0}, 4, 6, 2.4); },
                  .inlay = {},
                  .corner = [](Figure& figure, Point place, Point) { glazedStar(figure, place, 20); },
                  .crest = [](Figure& figure, Point centre) { glazedStar(figure, centre, 28); }};
    look.pattern = [](Point centre, double size) { return star(centre, 8, size * .8, size * .6); };
    look.lineBox = [](Point middle, double w, double h) {
        // The outline spans -.5 to .5 both ways, so w and h are full sizes: 200 by 40 reaches 100
        // to each side of middle.
        return moved(scaled(blob("-.5,0 | -.36,-.3 -.2,-.5 | .2,-.5 | .36,-.3 .5,0 | .36,.3 .2,.5 | -.2,.5 | -.36,.3"), {0, 0}, w, h), middle);
    };
}

}  // namespace art::slot_elmaquin

/*
 * Fills a SlotLook with the colours, symbols, lettering, frame and win scenes of this slot. The
 * drawings are mostly named functions from Symbols.h, and the small lambdas add shapes that only
 * the frame, pattern and line boxes need.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Ranks.h"
#include "media/slots/games/slot_jastrevin/Symbols.h"
#include "media/slots/TallWild.h"

namespace art::slot_jastrevin {

void dress(SlotLook& look) {
    look.base = 0x14487c;
    look.accent = 0x70e0ff;
    look.symbols = {{"S1", snowCrystal}, {"W1", upperThird(whiteBear, metal::silver, 0x142040)}, {"A", seaLion}, {"B", blueWhale},
                    {"C", silverWolf}, {"D", penguin}, {"E", snowyOwl}};
    // Uses the same bear, silver and dark blue as W1 above, so change both together.
    look.standingWild = standing(whiteBear, metal::silver, 0x142040, 0);
    look.reels = 0x2c68c4;
    look.reelMaterial = reelMaterial::ice;
    look.ranks = letters::covered(letters::icy(), matter::paper, {0xffffff, 0xf0f8ff, 0xb8d8f8}, 7);
    look.winner = cheering(bearRoars, 0x142040);
    look.companion = cheering(penguinCheers, 0x0c1028);
    look.winScenery = winScenery();
    look.scene = scene;
    look.frame.enamel = {0xc8f4ff, 0x68c0f0, 0x3888d0};
    look.frame.repeat = 14;
    // Odd pieces reach a depth of 8 and even ones 2, so deep and shallow teeth alternate.
    look.frame.relief = [](double length, int index) { return facet({{1, -8}, {length - 1, -8}, {length / 2, index % 2 ? 8. : 2.}}); };
    look.frame.corner = [](Figure& figure, Point at, Point) { snowflake(figure, at, 24, 0); };
    look.pattern = [](Point centre, double size) { return star(centre, 6, size * .6, size * .14); };
    // The hexagon is one unit wide and high around the origin, so w and h scale it directly before
    // it moves to its place.
    look.lineBox = [](Point at, double w, double h) { return moved(scaled(facet("-.5,0 -.38,-.5 .38,-.5 .5,0 .38,.5 -.38,.5"), {0, 0}, w, h), at); };
}

}  // namespace art::slot_jastrevin

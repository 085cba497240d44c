/*
 * Fills in the look of one slot: dress writes colours, symbol drawings, cheering figures, scenery
 * and frame details into the SlotLook it is given. Many entries are functions to be called later
 * for drawing, so they must not rely on anything local to dress.
 */
#include "media/parts/Cheering.h"
#include "media/slots/games/slot_abrentil/Symbols.h"

namespace art::slot_abrentil {

// The anchor is designed around the origin, about one unit up and down. It has to be scaled before
// it is moved, because the scaling is centred on {0, 0}.
static Shape anchor(Point centre, double size) {
    const Shape whole = together({ring({0, -.72}, .2, .1), wire("0,-.54 0,.8", .13), wire("-.32,-.34 .32,-.34", .12),
                                  wire("-.62,.26 -.4,.66 0,.82 .4,.66 .62,.26", .14)});
    return moved(scaled(whole, {0, 0}, size * .8, size * .8), centre);
}

void dress(SlotLook& look) {
    look.base = 0x14564c;
    look.reels = 0x1a7cb4;
    look.symbols = {{"iconScatter", periscope}, {"iconSub", wildSubmarine}, {"iconShip", galleon}, {"iconParrot", divingParrot},
                    {"iconCannon", coralCannon}, {"iconBox", strongbox}};
    look.reelMaterial = reelMaterial::sheets;
    look.ranks = letters::pipes(metal::copper);
    look.winner = cheering(surfacedParrot, 0x1c0c08);
    look.companion = cheering(breachingSubmarine, 0x1c0c08);
    look.scene = scene;
    look.winScenery = winScenery();
    look.frame.enamel = {0xc8682c, 0x8a3818, 0x5a200c};
    look.frame.metal = &metal::brass;
    look.frame.corner = [](Figure& figure, Point place, Point) { porthole(figure, place, 21); };
    look.pattern = anchor;
    // A corner radius of half the height turns the box's ends into half circles.
    look.lineBox = [](Point middle, double w, double h) { return plate(middle.x - w / 2, middle.y - h / 2, w, h, h / 2); };
}

}  // namespace art::slot_abrentil

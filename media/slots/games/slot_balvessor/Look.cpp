/*
 * Fills in the look of the slot: which drawing belongs to which symbol, and the colours, materials
 * and functions for reels, ranks, frame and celebrations. `dress` mostly stores functions to be
 * called later. The two helpers above it decorate the foot of the ranks and the frame, and share
 * the grain crest with the reels' pattern.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_balvessor/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_balvessor {

// Each stem starts .3 beyond the middle on the other side, so the two cross under the red knot.
// Between 0 and 100 the right ear starts at 35 and ends at 100.
static void riceSheaf(Figure& figure, const Foot& foot) {
    const double middle = (foot.left + foot.right) / 2, sway = 3 * swing(foot.phase, 2);
    for (const double end : {foot.left, foot.right})
        riceEar(figure, {{lerp(middle, end, -.3), foot.y + 7}, {lerp(middle, end, .5), foot.y + 2}, {end, foot.y - 11 + sway}}, 7.4);
    figure.add(matter::silk, oval({middle, foot.y + 5}, 5, 5.4), 0xe82818);
}

static void houseBadge(Figure& figure, Point place, double radius) {
    figure.add(matter::forged(metal::gold, 2), disc(place, radius));
    figure.add(matter::enamel, disc(place, radius - 3), 0xb81810);
    figure.add(matter::cast(metal::gold), crest(place, radius - 4));
}

void dress(SlotLook& look) {
    look.symbols = {{"A", lord}, {"W1", riceBale}, {"B", castle}, {"C", warHorse}, {"D", helmet}, {"E", backBanner}};
    look.reels = 0x3454c4;
    look.reelMaterial = reelMaterial::silk;
    look.ranks = letters::lacquered(0x1c0c10);
    // This must follow the assignment of `ranks`, which replaces the whole object and would drop
    // the foot.
    look.ranks.foot = riceSheaf;
    look.winner = cheering(victoriousLord, 0x200608);
    look.companion = cheering(rearingUnderTheBanner, 0x200608);
    look.scene = scene;
    look.winScenery = winScenery();
    look.frame = {.metal = &metal::gold,
                  .enamel = {0x383040, 0x141018},
                  .glow = 0xf6e4b4,
                  .repeat = 13,
                  .relief = [](double length, int) { return together({oval({length / 2, -3.4}, 5.6, 2.4, -.5), oval({length / 2, 3.4}, 5.6, 2.4, .5)}); },
                  .inlay = {},
                  .corner = [](Figure& figure, Point place, Point inward) { houseBadge(figure, place + Point{0, inward.y * 28}, 14); },
                       // the badge stays clear of the text above the reels
                  .crest = [](Figure& figure, Point centre) { houseBadge(figure, centre, 24); }};
    look.pattern = [](Point centre, double size) { return crest(centre, size * .8); };
}

}  // namespace art::slot_balvessor

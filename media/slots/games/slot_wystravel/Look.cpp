/*
 * Fills in the look of the slot: which function draws which symbol, and how the reels, ranks,
 * covers, frame and backgrounds appear. dress stores functions and small lambdas to be called
 * later with a figure and a phase or a place, so whatever they capture must outlive dress itself.
 * ironNails is such a function, called for the foot of a rank.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Fittings.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_wystravel/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_wystravel {

static void ironNails(Figure& figure, const Foot& foot) {
    // Odd and even ranks slope in opposite ways. The nails follow the board: for an odd rank the
    // right one sits 3 * .7 = 2.1 higher and the left one as much lower.
    const double middle = (foot.left + foot.right) / 2, tilt = foot.rank % 2 ? 3 : -3;
    plank(figure, facet({{foot.left + 2, foot.y - 7 + tilt}, {foot.right - 2, foot.y - 7 - tilt}, {foot.right - 5, foot.y - tilt},
                         {foot.right - 1, foot.y + 8 - tilt}, {foot.left + 3, foot.y + 8 + tilt}}), 0xc88c48);
    for (const double side : {-1., 1.})
        rivet(figure, {middle + side * (foot.right - middle - 12), foot.y - side * tilt * .7}, 4.4 + pulse(foot.phase, 2), metal::steel);
}

void dress(SlotLook& look) {
    look.symbols = {{"S1", signpost}, {"W1", wildNugget}, {"A", prospector}, {"B", mule}, {"C", pan}, {"D", minersLamp}, {"E", kettle}};
    look.reels = 0x1470a0;
    look.reelMaterial = reelMaterial::water;
    look.ranks = letters::carved(0xc89860);
    // This must follow the assignment above, which replaces the whole of ranks and would drop the
    // foot again.
    look.ranks.foot = ironNails;
    look.winner = cheering(prospectorCheers, 0x240c04);
    look.companion = cheering(muleCheers, 0x140c20);
    look.winScenery = winScenery();
    look.scene = scene;
    look.bonusScene = bonusScene;
    // The lambdas run after the loop has ended, so they hold kind by value.
    for (int kind = 0; kind < 5; kind++)
        look.covers.push_back({[kind](Figure& figure, double phase) {
                                   boulder(figure, 0, kind);
                                   figure.mark(star({42, 74}, 4, 1 + 15 * pulse(phase), 2), white);
                               },
                               [kind](Figure& figure, double t) { boulder(figure, smooth(0, 1, t), kind); }});
    look.frame = {.metal = &metal::copper,
                  .enamel = {0xc08848, 0x885028, 0x583018},
                  .glow = 0xffca3a,
                  .repeat = 34,
                  .relief = [](double length, int) { return disc({length / 2, 0}, 3.6); },
                  .inlay = {},
                  .corner = [](Figure& figure, Point place, Point inward) { nugget(figure, place, 21, inward.x * .4); },
                  .crest = [](Figure& figure, Point centre) { nugget(figure, centre, 26); }};
    // The arrow is scaled about the origin first and moved afterwards; the other way round its
    // centre would be scaled too. At size 20 the tip lies 15 right of the centre.
    look.pattern = [](Point centre, double size) { return moved(scaled(facet("-.7,-.3 .4,-.3 .75,0 .4,.3 -.7,.3"), {0, 0}, size, size), centre); };
}

}  // namespace art::slot_wystravel

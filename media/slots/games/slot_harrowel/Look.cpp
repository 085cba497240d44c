/*
 * Gives the machine its look for this game by filling in a SlotLook. It names the drawing for each
 * symbol, sets the colours and materials, and hands over functions for the backgrounds, the frame
 * and the cheering figures. The rank letters are built first and then wrapped, so that a flame is
 * added to the finish they already have.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Flames.h"
#include "media/slots/games/slot_harrowel/Symbols.h"
#include "media/slots/Machine.h"

namespace art::slot_harrowel {

void dress(SlotLook& look) {
    look.base = 0x481868;
    look.face = typeface::history;  // capitals in the blackletter of the game's tile are hard to read
    look.symbols = {{"S1", midnightClock}, {"W1", butler}, {"A", blackCat}, {"B", raven}, {"C", mirror}, {"D", armchair}, {"E", spiderBrooch}};
    look.reels = 0x145c50;
    look.reelMaterial = reelMaterial::silk;
    look.ranks = letters::covered(letters::waxen(), matter::wax, {0xfffffa, 0xf6ecd8, 0xd0c4c0}, 5, 19);
    // A wick burns on each letter.
    look.ranks.finish = [wax = look.ranks.finish](Figure& figure, const RankLetter& letter) {
        // This is a copy of the finish that covered had set, taken before the new one replaces it.
        // Reading look.ranks.finish here instead would make the function call itself.
        wax(figure, letter);
        // Rank 0 has no flame. For ink 40 wide, the flame is 28.8 from the left on rank 3 and 9.6
        // on the others.
        if (letter.rank > 0) flame(figure, {letter.ink.x + letter.ink.w * (letter.rank == 3 ? .72 : .24), letter.ink.y + 5}, 19, .3);
    };
    look.winner = cheering(butlerCheers, 0x140624);
    look.companion = cheering(catCheers, 0x140624);
    look.winScenery = winScenery();
    look.scene = scene;
    look.frame = {.metal = &metal::silver,
                  .enamel = {0x682898, 0x381058, 0x240838},
                  .glow = 0xff9a2e,
                  .repeat = 34,
                  .relief = [](double length, int) { return batShape({length / 2, 0}, 14); },
                  .inlay = {},
                  .corner = [](Figure& figure, Point place, Point) {
                      figure.add(matter::cast(metal::silver), oval(place + Point{0, 8}, 17, 7));
                      candle(figure, place + Point{0, 6}, 20, 12);
                  },
                  .crest = [](Figure& figure, Point centre) { figure.add(matter::cast(metal::silver), batShape(centre, 50)); }};
    look.pattern = [](Point centre, double size) { return batShape(centre, size * .8); };
    look.lineBox = [](Point middle, double w, double h) { return moved(scaled(blob("-.5,.5 | -.5,-.1 0,-.56 | .5,-.1 .5,.5 |"), {0, 0}, w * .66, h),
        middle); };
    look.more = addCounterRibbon;
}

}  // namespace art::slot_harrowel

// The bonus stage: closed shells on ledges of a reef, from which the player picks.
#include "media/parts/Motion.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_dormelin/Symbols.h"

namespace art::slot_dormelin {

// Adds three covers to the look, two clams in different colours and a whelk, and sets the scene
// behind them.
void dressStage(SlotLook& look) {
    look.bonusScene = bonusScene;
    using Shell = void(Figure&, Colour, double open);
    // Each cover pairs a drawing of the waiting shell, driven by phase, with one of the opening
    // shell, driven by t. The shell is captured by reference, which is sound because it names a
    // function and not a local object.
    const auto cover = [&](Shell& shell, Colour colour) {
        look.covers.push_back({[colour, &shell](Figure& figure, double phase) {
                                   shell(figure, colour, .07 * pulse(phase));
                                   figure.outline({0x3c0830, .95});
                                   // The bubble climbs from y 56 at phase 0 to y 10 at phase 1.
                                   if (pulse(phase) > .1) bubble(figure, {122, 56 - 46 * phase}, 6 * pulse(phase));
                               },
                               [colour, &shell](Figure& figure, double t) {
                                   shell(figure, colour, smooth(0, 1, t));
                                   figure.shine({75, 68}, 60, {0xffffff, .7 * pulse(t)});
                                   figure.outline({0x3c0830, .95});
                               }});
    };
    cover(clam, 0xff68a8);
    cover(clam, 0xff9a38);
    cover(whelk, 0x9a70ff);
}

}  // namespace art::slot_dormelin

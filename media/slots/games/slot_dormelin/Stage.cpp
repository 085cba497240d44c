// Closed shells on a sandbank.
#include "media/parts/Motion.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_dormelin/Symbols.h"

namespace art::slot_dormelin {

void dressStage(SlotLook& look) {
    look.bonusScene = shellBank;
    for (const Colour colour : {0xff68a8, 0xff9a38, 0x9a70ff})
        look.covers.push_back({[colour](Figure& figure, double phase) {
                                   clam(figure, colour, .07 * pulse(phase));
                                   figure.outline({0x3c0830, .95});
                                   if (pulse(phase) > .1) bubble(figure, {122, 56 - 46 * phase}, 6 * pulse(phase));
                               },
                               [colour](Figure& figure, double t) {
                                   clam(figure, colour, smooth(0, 1, t));
                                   figure.shine({75, 68}, 60, {0xffffff, .7 * pulse(t)});
                                   figure.outline({0x3c0830, .95});
                               }});
}

}  // namespace art::slot_dormelin

/*
 * Gives a look its two cheering figures, both mirrored: a pilot in flight as winner and the moth
 * as companion.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Lamplighters.h"
#include "media/slots/games/slot_marrovex/Symbols.h"

namespace art::slot_marrovex {

void setCheeringFigures(SlotLook& look) {
    look.winner = mirrored(cheering([](Figure& figure) {
        figure.view({-14, -30}, 268);
        // With equal points and a scale of 1, the call serves for its last value, the tilt of -.3.
        zoomed(figure, {150, 120}, {150, 120}, 1, [](Figure& figure) { inFlight(figure, marrovex, {.flap = -.5, .aims = 1, .trail = -1.4}); }, -.3);
    }), 150);
    look.companion = mirrored(cheering([](Figure& figure) {
        figure.view({-9, -58}, 190);
        cheeringMoth(figure);
    }, 0x10205c), 150);
}

}  // namespace art::slot_marrovex

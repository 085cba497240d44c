/*
 * Gives a look its two cheering figures, a pilot as winner and the moth as companion, with a view
 * for each; only the companion is mirrored.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Lamplighters.h"
#include "media/slots/games/slot_marrovex/Symbols.h"

namespace art::slot_marrovex {

void cheer(SlotLook& look) {
    look.winner = cheering([](Figure& figure) {
        figure.view({82, -18}, 172);
        cheering(figure, marrovex);
    });
    look.companion = mirrored(cheering([](Figure& figure) {
        figure.view({-9, -58}, 190);
        cheeringMoth(figure);
    }, 0x10205c), 150);
}

}  // namespace art::slot_marrovex

#include "media/parts/Lamplighters.h"
#include "media/slots/Triumph.h"
#include "media/slots/games/slot_marrovex/Symbols.h"

namespace art::slot_marrovex {

void cheer(SlotLook& look) {
    look.winner = winner([](Figure& figure) { cheering(figure, marrovex); }, 0x2a1008, {98, -18, 152, 172.3});
    look.companion = companion(cheeringMoth, 0x10205c, {2, -58, 168, 190});
}

}  // namespace art::slot_marrovex

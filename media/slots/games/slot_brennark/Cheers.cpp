// The figures that cheer beside the amount won: Tessalin, and Corbaxe with a drinking horn.
#include "media/parts/Cheering.h"
#include "media/slots/games/slot_brennark/Symbols.h"

namespace art::slot_brennark {

void cheeringTessalin(Figure& figure) {
    zoomed(figure, {75, 20}, {116, 74}, 1.16, [](Figure& her) { tessalin(her, {.blade = -1.4, .smile = 1, .raised = 1}); });
}

void cheeringCorbaxe(Figure& figure) {
    zoomed(figure, {75, 20}, {184, 64}, 1.1, [](Figure& him) { corbaxe(him, {.blade = -.3, .smile = 1, .raised = 1}); });
}

}  // namespace art::slot_brennark

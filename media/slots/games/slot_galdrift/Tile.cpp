// The round gate with its four lights.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/games/slot_galdrift/Symbols.h"

namespace art::slot_galdrift {

static void litGate(Figure& figure) {
    figure.stamp(placed([](cairo_t* c) {
        Figure gate(c, Area{260, 65, 440, 440});
        roundGate(gate, 1);
        gate.canvas.put(c);
    }, {90 - 480 * .31, 65 - 285 * .31}, .31));
}

GameLook tile() { return {"slot_galdrift", "Four Against Fog", 0x0d5a6a, 0xffe9b8, metal::copper, litGate, typeface::saloon, "雾中四侠"}; }

}  // namespace art::slot_galdrift

// The game's tile in the lobby: a diver with a pearl, between the halves of a giant clam.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/games/slot_quillomar2/Symbols.h"

namespace art::slot_quillomar2 {

static void tilePicture(Figure& figure) {
    figure.view({-24, -2}, 248);
    giantClam(figure, 1, false);
    figure.view();
    figure.stamp(placed([](cairo_t* c) { drawnSymbol(c, helmetDiver).put(c); }, {20, 2}, .96));
}

TileLook tile() { return {"slot_quillomar2", "Manta Pearl Fever", 0x0a68b0, 0xffd0e0, metal::seaSilver, tilePicture, typeface::sport, "蝠鲼珍珠"}; }

}  // namespace art::slot_quillomar2

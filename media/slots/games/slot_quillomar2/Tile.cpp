// A giant clam with a shining pearl.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_quillomar2/Symbols.h"

namespace art::slot_quillomar2 {

static void clamAndPearl(Figure& figure) {
    figure.view({-10, 2}, 220);
    giantClam(figure, 1, true);
    for (const Point at : {Point{28, 70}, {20, 50}, {174, 66}, {182, 44}, {166, 40}}) bubble(figure, at, 6);
    figure.view();
}

GameLook tile() { return {"slot_quillomar2", "Manta Pearl Fever", 0x0a68b0, 0xffd0e0, metal::seaSilver, clamAndPearl, typeface::sport, "蝠鲼珍珠"}; }

}  // namespace art::slot_quillomar2

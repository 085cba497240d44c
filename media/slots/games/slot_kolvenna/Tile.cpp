// The game's tile in the lobby: a nesting doll with smaller dolls.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/games/slot_kolvenna/Symbols.h"

namespace art::slot_kolvenna {

static void tilePicture(Figure& figure) {
    nestingDoll(figure, {34, 126}, .66, 0x189048, 0xffb820, -.12, 0, DollKind::aunt);
    nestingDoll(figure, {146, 126}, .52, 0xffb820, 0xa040d0, .12, 0, DollKind::singer);
    nestingDoll(figure, {90, 128}, 1.12, 0x1858c8, 0x28c0d8, 0, 10, DollKind::mother);
}

TileLook tile() { return {"slot_kolvenna", "Nesting Doll Fair", 0xa8142e, 0x4cd8e4, metal::gold, tilePicture, typeface::fairground, "套娃集市"}; }

}  // namespace art::slot_kolvenna

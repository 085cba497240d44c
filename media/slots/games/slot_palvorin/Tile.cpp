// The game's tile in the lobby: a toy bear with a camera.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/games/slot_palvorin/Symbols.h"

namespace art::slot_palvorin {

static void tilePicture(Figure& figure) {
    figure.add(matter::fur, oval({90, 96}, 46, 32), 0xd88434);
    bearsHead(figure, {90, 42}, 1.1);
    camera(figure, {90, 103}, .76);
    for (const double x : {49., 131.}) figure.add(matter::fur, oval({x, 100}, 11, 14), 0xf0a850);
    figure.add(matter::pearl, star({146, 60}, 8, 24, 10), around({146, 60}, 24, {0xffffff, 0xffe858}));
}

TileLook tile() { return {"slot_palvorin", "Toyshop Snapshot", 0xa82a62, 0x7ff0d0, metal::seaSilver, tilePicture, typeface::sweet, "玩具店留影"}; }

}  // namespace art::slot_palvorin

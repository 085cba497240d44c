// The game's tile in the lobby: an owl that flies down from the moon.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Cheering.h"
#include "media/slots/games/slot_velmoriad/Symbols.h"

namespace art::slot_velmoriad {

static void tilePicture(Figure& figure) {
    figure.add(matter::pearl, disc({96, 52}, 50), around({84, 40}, 70, {0xfffbe8, 0xffeab0, 0xe8b868}));
    pasted(figure, {300, 340}, {93, 85}, .68, swoopingOwl);
    figure.outline({0x120a2a, .95});
}

TileLook tile() {
    return {"slot_velmoriad", "Owlmoon Grove", 0x1a3a86, 0x7cf8b8, metal::gold, tilePicture, typeface::myth, "月夜鸮林"};
}

}  // namespace art::slot_velmoriad

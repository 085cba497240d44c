// The game's tile in the lobby: a signpost with three arms and a nugget on top.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Fittings.h"
#include "media/slots/games/slot_wystravel/Symbols.h"

namespace art::slot_wystravel {

static void tilePicture(Figure& figure) {
    figure.add(matter::wood, plate(82, 24, 16, 106, 3), 0x9c6030);
    for (int kind = 1; kind <= 3; kind++) {
        const double y = 20. + kind * 30, side = kind == 2 ? -1 : 1;
        plank(figure, moved(scaled(turned(facet("-40,-13 52,-13 70,0 52,13 -40,13 -35,0"), {0, 0}, -.07), {0, 0}, side, 1), {90, y}),
              kind == 2 ? 0xffe0a8 : 0xf0b868);
        rivet(figure, {90, y}, 3.4, metal::iron);
        signEmblem(figure, kind, {90 + side * 36, y - 3}, .44);
    }
    nugget(figure, {90, 21}, 22);
}

TileLook tile() { return {"slot_wystravel", "Three Sign Creek", 0x4c4438, 0xffca3a, metal::copper, tilePicture, typeface::saloon, "三牌溪谷"}; }

}  // namespace art::slot_wystravel

// The game's tile in the lobby: a helmet with a crescent above an iron mask, between ears of rice.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/games/slot_balvessor/Symbols.h"

namespace art::slot_balvessor {

static void tilePicture(Figure& figure) {
    for (const double side : {-1., 1.})
        for (const double y : {50., 84.}) riceEar(figure, {{90 + side * 30, 128}, {90 + side * 54, y + 10}, {90 + side * 68, y}, {90 + side * 79, y + 20}}, 8);
    figure.stamp(placed([](cairo_t* c) { drawnSymbol(c, helmet).put(c); }, {15, 0}));
}

TileLook tile() { return {"slot_balvessor", "Ricegold Banner", 0xa43012, 0xf6e4b4, metal::gold, tilePicture, typeface::history, "金稻丰年"}; }

}  // namespace art::slot_balvessor

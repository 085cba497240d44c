// The game's tile in the lobby: the head of a lion costume, with an open mouth.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/games/slot_orvissant/Symbols.h"

namespace art::slot_orvissant {

static void tilePicture(Figure& figure) {
    for (const double x : {17., 163.}) lantern(figure, {x, 100}, 14);
    figure.stamp(placed([](cairo_t* c) { drawnSymbol(c, lionHead, .25).put(c); }, {15, 4}));
}

TileLook tile() { return {"slot_orvissant", "Lion Noodle Street", 0xac101a, 0xffd436, metal::gold, tilePicture, typeface::brush, "醒狮面街"}; }

}  // namespace art::slot_orvissant

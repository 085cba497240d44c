// The game's tile in the lobby: a low racing car that drifts out of its own smoke.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/games/slot_gorsaline/Symbols.h"

namespace art::slot_gorsaline {

static void tilePicture(Figure& figure) {
    for (Point at : Line("22,62 44,44 18,88 70,40 40,100")) figure.add(matter::wax, disc(at, 15 + int(at.x) % 5), down(20, 120, {0xffffff, 0xff9ae4}));
    figure.add(matter::glass, strand("14,120 90,116 170,102", 2, 7), neonBlue);
    const SymbolArt hero = [](Figure& car, double) { carFromSide(car, {0x8ae0ff, 0x1c78f8, 0x0c2ca0}, 0); };
    figure.stamp(placed([&](cairo_t* c) { drawnSymbol(c, hero).put(c); }, {8, -14}, 1.13));
}

TileLook tile() { return {"slot_gorsaline", "Neon Gearshift", 0x161f33, 0xff2ecb, metal::chrome, tilePicture, typeface::speed, "霓虹飞车"}; }

}  // namespace art::slot_gorsaline

// The game's tile in the lobby: three of the game's four heroes, who look out of a gate.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/games/slot_galdrift/Symbols.h"

namespace art::slot_galdrift {

static void tilePicture(Figure& figure) {
    figure.stamp(placed([](cairo_t* c) {
        Figure gate(c, Area{260, 65, 440, 440});
        roundGate(gate, 1);
        gate.canvas.put(c);
    }, {90 - 480 * .31, 65 - 285 * .31}, .31));
    for (const auto& [hero, at, size] : {std::tuple{Hero::ivrendal, Point{144, 48}, .74}, {Hero::brandeval, {34, 50}, .74}, {Hero::solmere, {90, 74}, .84}})
        figure.stamp(placed([&](cairo_t* c) { drawnSymbol(c, portraitOf(hero)).put(c); }, at - Point{73, 67} * size, size));
}

TileLook tile() { return {"slot_galdrift", "Four Against Fog", 0x0d5a6a, 0xffe9b8, metal::copper, tilePicture, typeface::saloon, "雾中四侠"}; }

}  // namespace art::slot_galdrift

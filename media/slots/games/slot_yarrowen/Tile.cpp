// A red paper umbrella, seen from above.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_yarrowen/Symbols.h"

namespace art::slot_yarrowen {

static void umbrellaInRain(Figure& figure) {
    figure.add(matter::wood, wire("90,70 152,122", 7), 0xe0b868);
    umbrellaTop(figure, {88, 70}, 60, 0xe82c28);
    for (const Point at : Line("20,24 158,20 14,84 164,66 140,6")) drop(figure, at, 17, 0x78d8ff);
}

GameLook tile() { return {"slot_yarrowen", "Summer Rain Garden", 0x2a6454, 0xff6a5c, metal::seaSilver, umbrellaInRain, typeface::history, "夏雨花园"}; }

}  // namespace art::slot_yarrowen

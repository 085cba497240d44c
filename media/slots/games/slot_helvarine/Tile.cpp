// The marmot blows his horn before a peak.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/games/slot_helvarine/Symbols.h"

namespace art::slot_helvarine {

static void marmotBeforePeak(Figure& figure) {
    figure.add(matter::stone, facet("50,124 96,34 106,40 122,10 176,124"), 0x7894c8,
               painted(facet("80,0 160,0 146,58 132,48 122,62 110,50 96,64 84,54"), white));
    figure.stamp(placed([](cairo_t* c) { drawnSymbol(c, marmot).put(c); }, {12, -1}));
}

GameLook tile() { return {"slot_helvarine", "Marmot Horn Meadow", 0x347a34, 0xff5a4c, metal::seaSilver, marmotBeforePeak, typeface::fairground, "旱獭号角"}; }

}  // namespace art::slot_helvarine

// The submarine leaps out of the gold.
#include "media/parts/Cheering.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_abrentil/Symbols.h"

namespace art::slot_abrentil {

void breachingSubmarine(Figure& figure) {
    zoomed(figure, {80, 70}, {208, 210}, 1.3, [](Figure& boat) { submarine(boat, 0); }, -.3);
    for (const Point at : Line("140,170 284,140 258,300 128,264 290,260 196,318 160,120")) drop(figure, at, 19, 0xa8fff0);
}

}  // namespace art::slot_abrentil

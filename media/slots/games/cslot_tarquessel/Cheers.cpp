// The badger that cheers beside the amount won, and throws a mushroom.
#include "media/parts/Cheering.h"
#include "media/slots/games/cslot_tarquessel/Symbols.h"

namespace art::cslot_tarquessel {

void joyfulBadger(Figure& figure) {
    pasted(figure, {170, 160}, {112, 206}, 1.52, [](Figure& him) { badgerWithBasket(him, .25); });
}

}  // namespace art::cslot_tarquessel

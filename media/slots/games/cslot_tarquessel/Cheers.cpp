// The badger hugs the largest mushroom of the year, and the small dragon flies around him.
#include "media/parts/Cheering.h"
#include "media/parts/Fur.h"
#include "media/slots/games/cslot_tarquessel/Symbols.h"

namespace art::cslot_tarquessel {

void joyfulBadger(Figure& figure) {
    pasted(figure, {170, 160}, {112, 206}, 1.52, [](Figure& him) { badgerWithBasket(him, .25); });
}

void flyingDragon(Figure& figure) {
    pasted(figure, {150, 112}, {212, 212}, 1.56, [](Figure& friendly) { dragonCub(friendly, .1); });
}

}  // namespace art::cslot_tarquessel

#include "media/lobby/Catalogue.h"
#include "media/parts/Coins.h"

namespace art {

void addAwards(Catalogue& all) {
    all.clips["jackpot_coin_"] = {12, [](cairo_t* c, const Order& o, int frame) { turningCoin(c, frame, 12, o.size); }};
}

}  // namespace art

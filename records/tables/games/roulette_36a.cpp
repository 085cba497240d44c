// Roulette on blue marble, on a terrace by the bay.
#include "records/tables/usualRoulettes.h"

namespace tables::roulette_36a {

TableSpec spec() { return raisedRouletteTable("roulette_36a"); }

}  // namespace tables::roulette_36a

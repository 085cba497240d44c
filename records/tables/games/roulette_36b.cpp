// Roulette on rosewood, in a library.
#include "records/tables/usualRoulettes.h"

namespace tables::roulette_36b {

TableSpec spec() {
    TableSpec table = raisedRouletteTable("roulette_36b");
    std::erase_if(table.settlement, [](const Step& step) { return step.sound == "roulette_win"; });
    return table;
}

}  // namespace tables::roulette_36b

// The roulette of the salon.
#include "records/tables/usualRoulettes.h"

namespace tables::roulette_36 {

TableSpec spec() {
    TableSpec table = rouletteTable("roulette_36");
    table.versions = {"5001003"};
    return table;
}

}  // namespace tables::roulette_36

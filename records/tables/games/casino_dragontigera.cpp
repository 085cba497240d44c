// Dragon tiger in ink.
#include "records/tables/usualCards.h"

namespace tables::casino_dragontigera {

TableSpec spec() {
    TableSpec table = dragonTigerTable("casino_dragontigera");
    table.versions = {"5001002"};
    std::get<RoadSpec>(table.history).onFelt = false;
    return table;
}

}  // namespace tables::casino_dragontigera

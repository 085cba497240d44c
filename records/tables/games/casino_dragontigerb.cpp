// Dragon tiger in front of a bronze door.
#include "records/tables/usualCards.h"

namespace tables::casino_dragontigerb {

TableSpec spec() {
    TableSpec table = dragonTigerTable("casino_dragontigerb");
    table.versions = {"5001002"};
    return table;
}

}  // namespace tables::casino_dragontigerb

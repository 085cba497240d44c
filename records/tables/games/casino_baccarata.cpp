// Baccarat among blue and white porcelain.
#include "records/tables/usualCards.h"

namespace tables::casino_baccarata {

TableSpec spec() {
    TableSpec table = baccaratTable("casino_baccarata");
    table.versions = {"5001002"};
    return table;
}

}  // namespace tables::casino_baccarata

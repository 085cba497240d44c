// Baccarat on plum silk.
#include "records/tables/usualCards.h"

namespace tables::casino_baccaratb {

TableSpec spec() {
    TableSpec table = baccaratTable("casino_baccaratb");
    table.versions = {"5001002"};
    return table;
}

}  // namespace tables::casino_baccaratb

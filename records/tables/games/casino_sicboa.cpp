// Sic bo among paper lanterns.
#include "records/tables/usualDice.h"

namespace tables::casino_sicboa {

TableSpec spec() {
    TableSpec table = sicBoTable("casino_sicboa");
    table.versions = {"5001002"};
    return table;
}

}  // namespace tables::casino_sicboa

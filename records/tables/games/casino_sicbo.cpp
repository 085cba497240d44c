// Sic bo.
#include "records/tables/usualDice.h"

namespace tables::casino_sicbo {

TableSpec spec() { return sicBoTable("casino_sicbo"); }

}  // namespace tables::casino_sicbo

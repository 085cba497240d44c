// Baccarat in the salon.
#include "records/tables/usualCards.h"

namespace tables::casino_baccarat {

TableSpec spec() { return baccaratTable("casino_baccarat"); }

}  // namespace tables::casino_baccarat

// Dragon tiger.
#include "records/tables/usualCards.h"

namespace tables::casino_dragontiger {

TableSpec spec() { return dragonTigerTable("casino_dragontiger"); }

}  // namespace tables::casino_dragontiger

// What the card tables have alike; a table's record starts from these.
#pragma once

#include "records/tables/TableSpec.h"

namespace tables {

TableSpec baccaratTable(Text id);
TableSpec dragonTigerTable(Text id);

}  // namespace tables

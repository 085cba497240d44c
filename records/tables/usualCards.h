// What the card tables have alike; a table's record starts from these.
#pragma once

#include "records/tables/TableSpec.h"

namespace tables {

TableSpec baccaratTable(Name id);
TableSpec dragonTigerTable(Name id);

}  // namespace tables

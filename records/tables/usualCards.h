// What card tables have in common. The record of each table starts from these functions.
#pragma once

#include "records/tables/TableSpec.h"

namespace tables {

TableSpec baccaratTable(Name id);
TableSpec dragonTigerTable(Name id);

}  // namespace tables

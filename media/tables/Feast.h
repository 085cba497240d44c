// Where a table shows a prize: in a hall in its own colours, between what its players play with.
#pragma once

#include "media/tables/TableArt.h"

namespace art {

void addFeast(Gallery&, const TableGame&);

}  // namespace art

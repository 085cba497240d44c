// How places on a table lie to each other.
#pragma once

#include "records/skins/Picture.h"

namespace tables {

bool overlap(const Area&, const Area&);
Area around(const Area&, const Area&);  // the least that holds both

}  // namespace tables

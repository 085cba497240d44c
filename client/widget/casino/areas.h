// Functions that compare and combine areas on a table.
#pragma once

#include "records/skins/Picture.h"

namespace tables {

bool overlap(const Area&, const Area&);
Area unionOf(const Area&, const Area&);  // the smallest area that holds both

}  // namespace tables

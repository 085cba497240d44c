// The bones of a head alone, for what is modelled around it.
#pragma once

#include "media/parts/Faces.h"
#include "media/sculpt/Sculpture.h"

namespace art {

Joint jointOf(const Face& face);  // in units, not in half widths of the face
void skull(Mass& skin, const Face& face);

}  // namespace art

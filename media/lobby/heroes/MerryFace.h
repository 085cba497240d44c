// A face to be liked at first sight: large eyes, a small nose and an honest laugh. It lies where any `Face` lies.
#pragma once

#include "media/parts/Faces.h"

namespace art {

void merryFace(Figure& figure, const Face& face);

}  // namespace art

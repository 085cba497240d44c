// The long silk that singers throw from their wrists.
#pragma once
#include "media/paint/Figure.h"

namespace art {

void waterSleeve(Figure& figure, const Line& silk, double atWrist, double atHem, Colour hem);

}  // namespace art

// A leg in a boot up to below the knee, for heroes who run, lunge and leap.
#pragma once

#include "media/parts/Strides.h"

namespace art {

void bootedLeg(Figure& figure, const Actor& who, const Stride& stride, const Hue& cloth, const Hue& leather);

}  // namespace art

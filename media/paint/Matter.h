// How surfaces take the light. Start from one of these and change a field where a part needs it.
#pragma once
#include "media/paint/Toolkit.h"

namespace art {

namespace matter {
Mat fur();
Mat hide();      // thick, wrinkled skin
Mat skin();      // human
Mat feather();
Mat petal();
Mat leaf();
Mat cloth();
Mat silk();
Mat glass();
Mat pearl();
Mat horn();
Mat wood();
Mat stone();
Mat wax();
Mat metal(const Stops& curve, double bevel = 0);  // bevel 0: round like wire or a ball
Mat enamel();
}  // namespace matter

// The steps of the gold curve between three colours: any metal shines like our gold does.
Stops metalCurve(C shadow, C body, C light);

extern const Stops COPPER, ROSE_GOLD, BRONZE_OAR, SILVER_SEA, BRASS, IRON, CHROME;

}  // namespace art

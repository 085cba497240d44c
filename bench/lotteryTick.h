// Measures a tick of the 4D lottery while its form slides in or out. This includes drawing, but not the graphics
// driver.
#pragma once

#include "bench/tableTick.h"

double lotteryTickTime(const MeasureTick&);

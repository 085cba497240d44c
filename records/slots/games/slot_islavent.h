#pragma once

#include "records/slots/fiftyLines.h"

namespace slots::islavent {

extern const FiftySpec wilds;

}  // namespace slots::islavent

#pragma once

#include "records/slots/fiftyLines.h"

namespace slots::kolvenna {

extern const FiftySpec wilds;

}  // namespace slots::kolvenna

#pragma once

#include "records/slots/fiftyLines.h"

namespace slots::rasventh {

extern const FiftySpec wilds;

}  // namespace slots::rasventh

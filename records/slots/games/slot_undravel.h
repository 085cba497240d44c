#pragma once

#include "records/slots/fiftyLines.h"

namespace slots::undravel {

extern const FiftySpec wilds;

}  // namespace slots::undravel

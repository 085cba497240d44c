#pragma once

#include "records/slots/fiftyLines.h"

namespace slots::esquavar {

extern const FiftySpec wilds;

}  // namespace slots::esquavar

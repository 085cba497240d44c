#pragma once

#include "records/slots/fiftyLines.h"

namespace slots::nellovar {

extern const FiftySpec wilds;

}  // namespace slots::nellovar

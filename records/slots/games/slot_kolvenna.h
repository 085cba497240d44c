#pragma once

#include "records/slots/fiftyLines.h"

namespace slots {

extern const FiftySpec slot_kolvennaWilds;

}  // namespace slots

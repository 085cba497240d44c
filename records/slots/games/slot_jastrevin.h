#pragma once

#include "records/slots/fiftyLines.h"

namespace slots {

extern const FiftySpec slot_jastrevinWilds;

}  // namespace slots

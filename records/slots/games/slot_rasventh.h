#pragma once

#include "records/slots/fiftyLines.h"

namespace slots {

extern const FiftySpec slot_rasventhWilds;

}  // namespace slots

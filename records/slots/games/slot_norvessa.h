#pragma once

#include "records/slots/fiftyLines.h"

namespace slots {

extern const FiftySpec slot_norvessaWilds;

}  // namespace slots

// What a row of equal symbols is worth. The operator pays by it and the guide's pages promise it.
#pragma once

#include "records/slots/SlotSpec.h"

namespace slots {

// For `count` equal symbols from the left, as a multiple of the stake on the line; for scatters, which may lie
// anywhere, of the whole bet.
int pays(const SlotSpec& spec, Text symbol, int count);

}  // namespace slots

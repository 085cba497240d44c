// What a row of equal symbols is worth. The operator pays by it and the guide's pages promise it.
#pragma once

#include "records/slots/SlotSpec.h"

namespace slots {

inline constexpr int mostFreeGames = 150;  // when one spin has brought this many, no more are won

bool isWild(Name code);        // "W1", "W2" …
Name scatterOf(const SlotSpec&);  // the code that pays anywhere; never a wild's
// Scatters and bonus symbols, "S1", "B1" …: on no line, and no wild stands for them.
bool liesAnywhere(const SlotSpec&, Name code);

std::vector<Name> plainSymbols(const SlotSpec&);  // all others, the most valuable first

// For `count` equal symbols from the left, as a multiple of the stake on the line; for scatters, of the whole bet.
int pays(const SlotSpec& spec, Name symbol, int count);

}  // namespace slots

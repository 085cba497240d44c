// The payouts for rows of equal symbols. The operator pays them, and the pages of the rules show them.
#pragma once

#include "records/slots/SlotSpec.h"

namespace slots {

// The highest number of free games that a single spin can bring, including further games that are won in them.
inline constexpr int mostFreeGames = 150;

bool isWild(Name code);           // the codes of wilds are "W1", "W2" and so on
Name scatterOf(const SlotSpec&);  // the code of the scatter, which pays anywhere on the reels; it is never a wild
// Whether the symbol is a scatter or a bonus symbol ("S1", "B1" and so on). Such symbols lie on no line, and wilds
// don't replace them.
bool liesAnywhere(const SlotSpec&, Name code);

std::vector<Name> plainSymbols(const SlotSpec&);  // all except wilds, scatters and bonus symbols; the dearest first

// The payout for `count` equal symbols from the left: a multiple of the stake on the line or, for scatters, of the
// whole bet.
int pays(const SlotSpec& spec, Name symbol, int count);

}  // namespace slots

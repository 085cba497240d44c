// The strips of a slot's reels: which symbols are on them, and in which order.
#pragma once

#include "records/slots/SlotSpec.h"

#include <functional>
#include <vector>

namespace standin {
using Strips = std::vector<std::vector<int>>;  // for each column, a ring of symbols, as indexes into the record's list

struct StripPlace {
    std::size_t set;
    int column;  // from 0
};

// How often a symbol is on a strip, before the extra cheap symbols of the record's `payback` are added.
using Copies = std::function<int(const slots::SlotSpec&, Name code, StripPlace)>;
int usualCopies(const slots::SlotSpec&, Name code, StripPlace);
// For games with few symbols, where wilds would otherwise be too frequent.
int moreCopies(const slots::SlotSpec&, Name code, StripPlace);
int moreWildsInFree(const slots::SlotSpec&, Name code, StripPlace);

// Creates the strips for each of the record's sets, always the same for the same record. As far as their number allows,
// equal symbols never touch, and no window shows the same wild, scatter or bonus symbol twice in a column.
std::vector<Strips> stripsOf(const slots::SlotSpec&, const Copies&);
}  // namespace standin

// The strips of a slot's reels: which symbols are on them, and in which order.
#pragma once

#include "records/slots/SlotSpec.h"

#include <functional>
#include <vector>

namespace standin {
using Strips = std::vector<std::vector<int>>;  // a ring for each column, of places in the record's list of symbols

struct StripPlace {
    std::size_t set;
    int column;  // from 0
};

// How often a symbol is on a strip, before the cheap symbols are added that the record's `payback` asks for.
using Copies = std::function<int(const slots::SlotSpec&, Name code, StripPlace)>;
int usualCopies(const slots::SlotSpec&, Name code, StripPlace);
// For games with few symbols, where wilds would come too often otherwise.
int moreCopies(const slots::SlotSpec&, Name code, StripPlace);
int moreWildsInFree(const slots::SlotSpec&, Name code, StripPlace);

// The strips for each of the record's sets. Equal symbols never touch, and no window shows a wild, scatter or bonus
// symbol twice in a column, unless there are too many for that. A record always gets the same strips.
std::vector<Strips> stripsOf(const slots::SlotSpec&, const Copies&);
}  // namespace standin

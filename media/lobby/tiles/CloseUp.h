// Heroes' heads, seen from near.
#pragma once

#include "media/lobby/heroes/heroes.h"

namespace art {

// Half a face wide is `half`; it looks to the left or to the right. Who is too small to reach `floor` stands on it.
Drawing closeUp(greeter::Hero& who, Point middle, double half, bool left, double floor = 0);

greeter::Hero& partnerOf(greeter::Hero& host);  // who plays against a brand's host, and cheers beside him

// The host above an edge that hides all below `chin`, or his partner, if that one's hat, hands or wings need less room.
Drawing lookingOver(greeter::Hero& host, Point middle, double half, double chin, const Area& room);

}  // namespace art

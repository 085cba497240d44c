// Heroes' heads, seen from near.
#pragma once

#include "media/lobby/heroes/heroes.h"

namespace art {

// A hero's head, seen from near. `half` is half the face's width; `left` says whether the hero looks to the left. A
// hero who is too small to reach down to `floor` stands on that height.
Drawing closeUp(greeter::Hero& who, Point middle, double half, bool left, double floor = 0);

greeter::Hero& partnerOf(greeter::Hero& host);  // the hero who plays against a brand's host, and cheers beside the host

// The host looks over an edge that hides all below `chin`. If his hat, hands or wings need much more room than his
// partner's, the partner looks over the edge instead.
Drawing lookingOver(greeter::Hero& host, Point middle, double half, double chin, const Area& room);

}  // namespace art

// The heads of the brands' figures ("heroes"), seen from near.
#pragma once

#include "media/lobby/heroes/heroes.h"

namespace art {

// A hero's head, seen from near. `half` is half the width of the face, and `left` says whether the hero looks to the
// left. If a hero is too small to reach down to `floor`, it is drawn standing at that height.
Drawing closeUp(greeter::DrawHero& who, Point middle, double half, bool left, double floor = 0);

// Returns the hero who plays against a brand's host, and cheers beside the host.
greeter::DrawHero& partnerOf(greeter::DrawHero& host);

// The host looks over an edge that hides everything below `chin`. If the host's hat, hands or wings need much more room
// than those of the partner, the partner looks over the edge instead.
Drawing lookingOver(greeter::DrawHero& host, Point middle, double half, double chin, const Area& room);

}  // namespace art

// Dragons without wings, long as a river: a body along any line, a comb on its back, and a face in a mane.
#pragma once

#include "media/sculpt/Sculpture.h"

namespace art {

struct RiverDragon {
    Colour hide, edge, belly;  // `edge` is that of its scales
    Colour flame = 0xf04a1c, ember = 0xffb02c;  // of comb and mane, in turns
    Colour fold = 0xa85818;    // between the plates of its belly
    Finish skin{.gloss = .5, .focus = 24, .fuzz = .2, .flesh = .15};
};

// From the neck on; the comb stands on the left, as it looks ahead, or on the right for -1.
void riverBody(Sculpture& sculpture, const RiverDragon& look, const std::vector<Mass::Bead>& spine, double back);

// `size` is half the head's width.
void riverHead(Sculpture& sculpture, const RiverDragon& look, const Joint& head, double size, double gape, double closed = 0);

}  // namespace art

// Somebody who cheers, from the hips up, both arms in the air.
#pragma once

#include "media/parts/Faces.h"
#include "media/parts/Hair.h"

namespace art {

struct Reveller {
    Face face;
    Hair hair;
    Hue coat;
    Point left, right;   // where the hands end up, as the player sees them
    Colour trim = white;  // of collar, cuffs and belt
    double foot = 340;    // where the drawing ends
    double sway = 0;      // of the hips, to the right
    double sleeve = 1;    // its width at the wrist, as a share of that at the shoulder; 0 leaves the arms bare
    double hand = 1;      // 0 where something else is drawn around a grip
    Drawing dress = {};   // on the trunk, beneath the head
    std::function<void(Figure&)> head = {};  // one of its own
};

// Trunk, arms and head; a hat and what hands hold come after.
void reveller(Figure& figure, const Reveller& who);

// On the trunk: (0, 0) is the pit of the neck, (0, 1) the hips.
Point onTrunk(const Reveller& who, double x, double y);

// A party guest, for a slot's look.
Drawing guest(std::function<void(Figure&)> who);

// Adds what is drawn on a symbol's units, so that its point `of` comes to lie at `to`.
void zoomed(Figure& figure, Point of, Point to, double zoom, const std::function<void(Figure&)>& draw,
            double turn = 0);

}  // namespace art

// The bones of a head alone, for what is modelled around it.
#pragma once

#include "media/parts/Faces.h"
#include "media/sculpt/Sculpture.h"

namespace art {

constexpr Finish skinFinish{.gloss = .16, .focus = 14, .fuzz = .12, .flesh = .9, .glow = .1};
// Faces want a lamp that stands higher before them than before beasts, and warm light from below.
constexpr Lamp3 portraitLamp{.key = {-.46, -.5, .8}, .keyColour = 0xffe2c0, .sky = 0xd4b4c4, .ground = 0xe0947c, .rim = 0xb8d0ff, .strength = .88};

Joint jointOf(const Face& face);  // in units, not in half widths of the face
void skull(Mass& skin, const Face& face);

struct Jaw {  // its right corner, and the right end of the chin, in half widths of the face
    Vec corner, chin;
};
Jaw jawOf(const Face& face);

// What tells two people apart although nobody asked for it: between -1 and 1, and the same whenever they are drawn.
double birthmark(const Face& face, int feature);
double yearsOf(const Face& face);  // 0 for the young, 1 for those whose lashes have turned grey

}  // namespace art

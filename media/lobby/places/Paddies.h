// Rice fields in steps, which reach down to the viewer. Each is still water behind a green rim, with young rice in
// rows.
#pragma once

#include "media/paint/Figure.h"

namespace art {

struct Paddies {
    double top, bottom;  // the heights of the farthest and the nearest rim
    Tones water;         // the water's colours, from a field's far side to its near one
    Hue rim;
    Colour haze;  // lies over the farthest fields
    Point sun;
    Colour glint;
};

struct Volcano {
    // The middle of the volcano's foot. At size 1 the volcano is 570 wide and 195 high.
    Point foot;
    double size;
    Tones slope;  // the slope's colours, from the crater down
    Colour light, shade;
};

void paddies(Layer& picture, const Paddies& look);
void volcano(Layer& picture, const Volcano& look);
void stiltHut(Figure& figure, Point foot, double size);

}  // namespace art

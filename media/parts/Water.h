// Draws waves, foam, bubbles and drops.
#pragma once
#include "media/paint/Figure.h"

namespace art {

void bubble(Figure& figure, Point centre, double radius, Colour tint = 0x9feaff);
void drop(Figure& figure, Point tip, double length, Colour colour);

// Foam: white balls along a line. The largest are in the line's middle.
void foam(Figure& figure, const Line& line, double size, int seed = 1);

// The curling end of a wave. It begins at `root` and is turned by `angle`.
void foamClaw(Figure& figure, Point root, double angle, double length, bool clockwise = true);

// Draws a mirror image below the water line at `height`, broken by ripples `ripple` high.
void reflect(Layer& picture, double height, double strength, double ripple);

// One wave of an ornamental border, from (0, 0) to (length, 0), `height` high.
Shape waveScroll(double length, double height);

}  // namespace art

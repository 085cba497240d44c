// Waves, foam, bubbles and drops.
#pragma once
#include "media/paint/Matter.h"
#include "media/paint/Shape.h"

namespace art {

void bubble(Figure& figure, P centre, double radius, C tint = hex(0x9feaff));
void drop(Figure& figure, P tip, double length, C colour);

// Foam: white balls along a line, larger in its middle.
void foam(Figure& figure, const std::vector<Node>& line, double size, int seed = 1);

// The curling end of a wave: a claw of foam from `root`, turned by `angle`.
void foamClaw(Figure& figure, P root, double angle, double length, bool clockwise = true);

// The running-wave border: one wave from (0, 0) to (length, 0), `height` high.
Shape waveScroll(double length, double height);

}  // namespace art

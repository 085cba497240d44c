// Draws Ivrendal, a giant in knitted clothes.
#pragma once
#include "media/paint/Figure.h"

namespace art {

// Ivrendal stands and waves, 150 units wide and 402 high.
void ivrendal(Figure& figure, double phase);

// Ivrendal as he towers over the player: large boots, a coat with buttons, and a ball of wool between his hands. His
// soles stand at y = 340.
void ivrendalTowering(Figure& figure, double phase);

// Ivrendal with his arms spread, 440 units wide.
void ivrendalEmbracing(Figure& figure, double phase);

void woollenCuff(Figure& figure, Point wrist, double width, double turn, const Hue& yarn);
void woollenHand(Figure& figure, Point wrist, double size, double turn, bool mirror = false);

}  // namespace art

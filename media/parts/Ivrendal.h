// Ivrendal, the giant in wool.
#pragma once
#include "media/paint/Figure.h"

namespace art {

// On foot, 150 units wide and 402 high. He waves.
void ivrendal(Figure& figure, double phase);

// From below, as the town sees him: boots, buttons, and a hand that reaches down. His soles stand at 340.
void ivrendalTowering(Figure& figure, double phase);

// Ivrendal with his arms spread, 440 units wide.
void ivrendalEmbracing(Figure& figure, double phase);

void woollenCuff(Figure& figure, Point wrist, double width, double turn, const Hue& yarn);
void woollenHand(Figure& figure, Point wrist, double size, double turn, bool mirror = false);

}  // namespace art

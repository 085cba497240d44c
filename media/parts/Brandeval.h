// Draws Brandeval, a drummer with a blue wooden mask, who calls the weather.
#pragma once
#include "media/paint/Figure.h"

namespace art {

void brandeval(Figure& figure, double phase);  // as large as a symbol on the reels

// Brandeval at his great drum, on 300 x 280 units. Each stick strikes once while the phase runs from 0 to 1.
void brandevalDrumming(Figure& figure, double phase);

// The mask without its hair. `size` is half its width.
void woodenMask(Figure& figure, Point middle, double size, const Hue& wood, double glow = 0);
void drumstick(Figure& figure, Point hand, Point head, double width = 8);

}  // namespace art

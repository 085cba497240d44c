// Brandeval, who drums up the weather behind a blue wooden mask.
#pragma once
#include "media/paint/Figure.h"

namespace art {

void brandeval(Figure& figure, double phase);  // as large as a symbol

// At his great drum, on 300 x 280 units; with the phase each stick strikes once.
void brandevalDrumming(Figure& figure, double phase);

// Without its hair. `size` is half its width.
void woodenMask(Figure& figure, Point middle, double size, const Hue& wood, double glow = 0);
void drumstick(Figure& figure, Point hand, Point head, double width = 8);

}  // namespace art

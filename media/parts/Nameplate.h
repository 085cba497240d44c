// Draws the plate with a name at the foot of scatter and wild symbols.
#pragma once
#include "media/paint/Figure.h"

namespace art {

extern const Hue wildGreen, scatterViolet;

void nameplate(Figure& figure, const std::string& text, const Hue& colours, const Tones& metal,
               Point middle = {75, 115});

}  // namespace art

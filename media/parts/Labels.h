// The name plate under scatters and wilds.
#pragma once
#include "media/paint/Figure.h"

namespace art {

extern const Hue wildGreen, scatterViolet;

void nameplate(Figure& figure, const std::string& text, const Hue& colours, const Tones& metal,
               Point middle = {75, 115});

}  // namespace art

// The name plate under scatters and wilds.
#pragma once
#include "media/paint/Matter.h"
#include "media/paint/Shape.h"

namespace art {

struct LabelColours { C light, body, deep; };
extern const LabelColours wildGreen, scatterViolet;

void nameplate(Figure& figure, const std::string& text, const LabelColours& colours, const Stops& metal, P middle = {75, 115});

}  // namespace art

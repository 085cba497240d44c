// The long silk that singers throw from their wrists.
#pragma once
#include "media/paint/Figure.h"

namespace art {

// It turns over as it flies, and shows its other side.
void flyingSilk(Figure& figure, const Line& way, double width, Colour hem, double turns = 2);

}  // namespace art

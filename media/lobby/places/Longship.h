// The shields that raiders carry.
#pragma once

#include "media/paint/Figure.h"

namespace art {

void roundShield(Figure& figure, Point middle, double radius, int kind);  // red, blue, golden

}  // namespace art

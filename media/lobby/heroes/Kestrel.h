// Birds of prey for their keepers.
#pragma once

#include "media/paint/Figure.h"

namespace art::greeter {

void perchedKestrel(Figure& figure, Point perch, double size);  // looks to the right; its wings folded
void kestrelClaws(Figure& figure, Point perch, double size);    // over what it stands on

}  // namespace art::greeter

// Birds of prey for their keepers.
#pragma once

#include "media/paint/Figure.h"

namespace art::greeter {

void perchedKestrel(Figure& figure, Point perch, double size);  // looks to the right; 150 high with its wings up
void kestrelClaws(Figure& figure, Point perch, double size);    // over what it stands on

}  // namespace art::greeter

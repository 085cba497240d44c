// Toads, frogs and salamanders in space: wide mouths under eyes that stand out.
#pragma once

#include "media/parts/Eyeballs.h"

namespace art {

struct AmphibianHead {
    Joint joint;
    double size = 1;  // the head is 94 units wide at 1
    Colour skin, throat, spots, iris = 0xff9c10;
    double closed = 0, laugh = .3;
    Finish finish = finish::wet;
};
Mass& amphibianHead(Sculpture& sculpture, const AmphibianHead& beast);

void webbedFoot(Sculpture& sculpture, const std::vector<Mass::Bead>& leg, Vec way, Colour skin, const Finish& finish = finish::wet);  // with its leg

}  // namespace art

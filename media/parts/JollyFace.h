// The face of a thing that isn't supposed to have one: fruit, kettles, boats.
#pragma once
#include "media/parts/Eyeballs.h"

namespace art {

struct JollyFace {
    Point middle;
    double size;  // half its width
    Colour blush = 0xff6a50;
    double closed = 0;  // the eyes
    double laughs = 0;  // from 0, a smile, to 1
};

void jollyFace(Figure& figure, const JollyFace& face);
void jollyFace(Sculpture& sculpture, Mass& body, const Joint& joint, const JollyFace& face, Colour lid);  // cut into a modelled thing

}  // namespace art

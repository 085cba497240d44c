// Wings of modelled birds, feather by feather.
#pragma once

#include "media/sculpt/Sculpture.h"

namespace art {

// Quills fan out from the wrist and along the arm; rows of shorter ones lie over them, towards the viewer.
struct WingOfPlumes {
    Vec shoulder, wrist;       // on the joint
    double from, to;           // the feathers' ways, as on a dial: of the farthest, and of the one at the shoulder
    double length, width;      // of the farthest
    std::vector<Colour> rows;  // from the quills to the arm
    int count = 9;             // in a row
    Colour tips{0, 0};         // of the quills
};
void wingOfPlumes(Sculpture& sculpture, const Joint& joint, const WingOfPlumes& wing);

}  // namespace art

// Wings and fleeces of modelled beasts, piece by piece.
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

// Short feathers like tiles on a bird's breast, where its body is whole already; `within` is an oval on the joint.
struct Breast {
    Area within;
    double width;  // of one of them
    Colour above, below;
};
void breast(Sculpture& sculpture, const Mass& body, const Joint& joint, const Breast& breast);

// Curls of that size all over a ball.
constexpr Finish curly{.gloss = .02, .fuzz = .5, .flesh = .35, .relief = .8, .width = 3, .length = 3};
void curls(Mass& fleece, Vec middle, Vec radii, double size, Colour colour);

}  // namespace art

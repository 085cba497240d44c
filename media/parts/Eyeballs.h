// Eyes in a modelled head: a ball in its socket, lids that open as far as somebody feels, and a look.
#pragma once

#include "media/sculpt/Sculpture.h"

namespace art {

struct Eyeball {
    Vec at;              // on the head's joint; the other eye is its mirror image
    double radius;
    Colour iris, lid;
    Point gaze = {};     // to the right and down, from -1 to 1
    double open = .8;    // of the upper lid; 0 is shut
    double lower = .75;  // of the lower one: less when somebody smiles
    double stern = 0;    // how far the lids fall towards the nose; below 0 they are sad
    double wide = 1.1;   // half of the opening, in radii
    double size = .6;    // of the iris, in radii
    double slit = 1;     // of the pupil: 1 is round, .3 a cat's
    Colour lashes = 0x1c0c12;
    double wing = 0;     // of her lashes at the outer end
};

void eye(Sculpture& sculpture, Mass& head, const Joint& joint, const Eyeball& eye, double side);
void eyes(Sculpture& sculpture, Mass& head, const Joint& joint, const Eyeball& eye);  // both; the head must be whole before

}  // namespace art

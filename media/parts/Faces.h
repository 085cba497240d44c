// Human faces, seen from the front. Hair, hats and masks are laid over them by the figure they belong to.
#pragma once
#include "media/paint/Matter.h"
#include "media/paint/Shape.h"

namespace art {

struct Face {
    P      centre;                 // between the eyes and the nose
    double size;                   // half the width of the face
    C      skin = hex(0xffcfa6);
    C      blush = hex(0xff7a70);
    C      lips = hex(0xd83850);
    C      iris = hex(0x2f9ae0);
    C      lashes = hex(0x2a1018);
    C      lidColour = hex(0xb87888);
    double eyeSize = 1;
    double closed = 0;             // both eyes
    double smile = .5;             // 0 calm, 1 broad
    bool   man = false;            // stronger jaw and brows, no colour on lids and lips
};

Shape headShape(const Face& face);
void face(Figure& figure, const Face& face);
void neck(Figure& figure, const Face& face, double shoulderY, double width);

}  // namespace art

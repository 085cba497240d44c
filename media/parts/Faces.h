// Human faces, seen from the front. Hair, hats and masks are laid over them by the figure they belong to.
#pragma once
#include "media/paint/Figure.h"

namespace art {

struct Face {
    Point centre;  // between the eyes and the nose
    double size;   // half the width of the face
    Colour skin = 0xffcfa6;
    Colour blush = 0xff7a70;
    Colour lips = 0xd83850;
    Colour iris = 0x2f9ae0;
    Colour lashes = 0x2a1018;
    Colour lidColour = 0xb87888;
    double eyeSize = 1;
    double closed = 0;  // both eyes
    double smile = .5;  // 0 calm, 1 broad
    bool man = false;   // stronger jaw and brows, no colour on lids and lips
};

Shape headShape(const Face& face);
void face(Figure& figure, const Face& face);
void neck(Figure& figure, const Face& face, double shoulderY, double width);

}  // namespace art

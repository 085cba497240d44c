// Human faces, lit from the left. Hair, hats and masks are laid over them by the figure they belong to.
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
    double smile = .5;  // 0 calm, from .6 on with teeth, 1 broad
    bool man = false;   // stronger jaw and brows, no colour on lids and lips

    // What tells one person from another.
    double jaw = 1;     // its width
    double chin = 0;    // how much longer it is, in half widths of the face
    double slant = 0;   // likewise, how much higher the eyes end than they begin
    double brows = 1;   // how far they arch
    double mouth = 1;   // its width
    double turn = .09;  // how far the features move to the right, as the head turns there
};

Shape headShape(const Face& face);
void face(Figure& figure, const Face& face);
void neck(Figure& figure, const Face& face, double shoulderY, double width);

// A soft spot of colour: how a painter's brush lays light, shade and blush on skin.
Drawing dab(Point at, double halfWidth, double halfHeight, Colour colour, double turn = 0);

}  // namespace art

// Trees and herds of the plain, lit as the `TimeOfDay` of the day says.
#pragma once

#include "media/paint/Light.h"
#include "media/paint/Noise.h"
#include "media/paint/Shape.h"

namespace art::slot_cadrivex {

struct TimeOfDay {
    Point sunAt;
    double sunRadius;
    Tones sky;
    Colour halo, sunCore, cloud;
    Colour far, plain, near;  // colours of hills, grassland, and silhouettes in front
    Colour leafDark, leafLight;
    Tones water;
    Colour grassTip, grassFoot;
    Light lamp;  // light on the drums in front
    double vignette;
};

extern const TimeOfDay dusk;

// An acacia: flat crowns on limbs that bend outwards. `haze`, from 0 to 1, makes it look far away.
void acaciaTree(cairo_t* c, SeededRandom& random, Point foot, double height, const TimeOfDay& hour, double haze);

// Animals far away, standing at `foot`; they look to the right unless mirrored.
struct FarAnimal {
    Point foot;
    double height;
    bool mirrored = false;
};

Drawing elephantFar(const FarAnimal& guest, Colour top, Colour low, Colour ivoryTone);

}  // namespace art::slot_cadrivex

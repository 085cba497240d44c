// Draws horses, whole or in parts.
#pragma once

#include "media/paint/Figure.h"

namespace art {

struct Horse {
    Hue coat, mane;
    Colour muzzle = 0x5c444c;
    double gape = 0;  // how far the mouth is open, from 0 to 1
    double wind = 0;  // how far the mane blows, from -1 to 1
};

// Places a drawing that is laid out around (0, 0) and faces right.
struct Placement {
    Point at;
    double size = 1, turn = 0;
    bool mirrored = false;

    Point operator()(double x, double y) const;
    Shape operator()(const Shape& shape) const;
};

// `poll` is the place between the horse's ears.
void horseHead(Figure& figure, const Horse& horse, const Placement& poll);  // includes the neck; 100 units long at size 1
void horsesFace(Figure& figure, const Horse& horse, const Placement& poll);  // the head without the neck
void bridle(Figure& figure, const Placement& poll, Colour leather, const Tones& metal);

// A rearing horse on 150 x 134 units. `markings` are cut off at the body's edge.
void rearingHorse(Figure& figure, const Horse& horse, const Placement& corner, const Drawing& markings = {});

}  // namespace art

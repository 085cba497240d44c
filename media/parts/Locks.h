// Hair as a volume of few solids. Its strands are colours that run along them, so they cost nothing.
#pragma once

#include "media/parts/Faces.h"
#include "media/sculpt/Sculpture.h"

namespace art {

// In the hair's own unit: `across` tells one strand from the next, `along` how far it has come.
struct Strand {
    double across, along;
};
using Flow = std::function<Strand(Vec)>;

class Locks {
public:
    Locks(const Face& face, const Hue& hue);                      // on a head, which is behind it; in half widths of the face
    Locks(const Joint& joint, double unit, const Hue& hue);       // hangs free

    struct Place {
        double x, y, z, thick;
    };
    Locks& lock(const std::vector<Place>& places, double side = 1);
    Locks& ball(Vec at, Vec radii, double tilt = 0);
    Locks& limb(Place from, Place to, double side = 1);
    Locks& plate(const Shape& shape, double thick, double z = 0, double curl = 0);  // in the picture's units
    Locks& hollow(Vec at, Vec radii);
    Locks& blend(double width);

    // Its gloss lies where the strands have come so far.
    void put(Figure& figure, const Flow& flow, double gleamAt = -.95);

private:
    const double unit;
    const Hue hue;
    Sculpture whole;
    Mass& mass;
};

}  // namespace art

// Looks at a sculpture from the front, pixel by pixel: what is seen there, and how much light reaches it.
#pragma once

#include "media/sculpt/Solids.h"

namespace art {

class Tracer {
public:
    Tracer(const Sculpture& sculpture, cairo_t* under);
    Layer picture();

private:
    // The solids of a mass that matter somewhere.
    struct Part {
        int index;
        const Mass* mass;
        Group solids;
    };
    using Parts = std::vector<Part>;

    struct Ball {
        Vec3 centre;
        float reach;
    };

    struct Tile {
        Parts close, wide, before;  // what can be seen in it; what darkens its creases; what can stand before the lamp
        float front, back;
    };

    struct Sample {
        int mass = -1;  // none
        float depth = 0;
        Vec3 colour;
        float covered = 1;
    };

    struct Surface {
        const Part* part = nullptr;
        Vec3 place = {}, colour = {}, grain = {};
        const Solid* nearest = nullptr;
    };

    Tile tileAt(Point middle, float half) const;
    Sample look(const Tile& tile, Point at) const;
    float distance(const Parts& parts, Vec3 place, const Part** nearest = nullptr) const;
    Sample caught(const Tile& tile, const Part& part, Vec3 place, Vec3 normal) const;
    Vec3 normal(const Group& solids, Vec3 place) const;
    Surface surfaceAt(const Part& part, Vec3 place) const;
    float shadow(const Parts& parts, Vec3 place) const;
    float occlusion(const Parts& parts, Vec3 place, Vec3 way) const;
    Vec3 shaded(const Finish& finish, const Surface& surface, Vec3 normal, float sun, float open) const;

    const Sculpture& sculpture;
    Layer sheet;
    std::vector<Ball> balls;  // around each mass
    float size = 1, pixel;    // the whole's radius, and a pixel's width, in units
    float deepest = 0, nearest = 0;
    Vec3 key, back, backLeft, half;
    Vec3 keyColour, sky, ground, rim, glow;
};

}  // namespace art

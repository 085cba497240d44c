// Looks at a sculpture from the front, pixel by pixel: what is seen there, and how much light reaches it.
#pragma once

#include "media/sculpt/Solids.h"

namespace art {

class Tracer {
public:
    Tracer(const Sculpture& sculpture, cairo_t* under);
    Layer picture();

private:
    Area seen(cairo_t* under);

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
        Parts close;                  // what can be seen in it
        Parts creases, before;        // what darkens its creases; what can stand before the lamp
        Parts ghostCreases, ghostBefore;  // the same for what is unseen: without others of its kind
        float back = 1e9f;
    };

    struct Sight {
        const Part* part = nullptr;  // none: one sees past everything
        Vec3 place = {}, normal = {};

        bool continues(const Sight& other, float within) const;  // on the same piece of surface
    };
    struct Shade {
        float sun = -1, open = 1;  // how much of the lamp is seen from there, and of the sky; below 0 nobody has looked yet
    };
    struct Sample {
        Vec3 colour = {};
        float covered = 0;
    };
    struct Surface {
        Vec3 colour = {}, grain = {};
        const Solid* nearest = nullptr;
    };

    Tile tileAt(Point middle, float half) const;
    const Tile& tileOf(int x, int y) const;
    float distance(const Parts& parts, Vec3 place, const Part** nearest = nullptr) const;
    Vec3 normal(const Group& solids, Vec3 place) const;
    Sight look(const Tile& tile, Point at) const;

    Shade shadeAt(const Tile& tile, const Sight& sight) const;
    Shade shadeOf(int x, int y);
    float shadow(const Parts& parts, Vec3 place) const;
    float occlusion(const Parts& parts, Vec3 place, Vec3 way) const;

    Surface surfaceAt(const Part& part, Vec3 place) const;
    Sample sample(const Sight& sight, const Shade& shade) const;
    Vec3 shaded(const Finish& finish, const Surface& surface, Vec3 normal, const Shade& shade) const;
    Sample closer(int x, int y, Point at);

    std::size_t index(int x, int y) const { return std::size_t(y) * std::size_t(columns) + std::size_t(x); }

    const Sculpture& sculpture;
    std::vector<Ball> balls;  // around each mass
    Vec3 low, high;           // the corners of a box around all
    Layer sheet;
    int columns, rows;
    float size, pixel;        // the whole's radius, and a pixel's width, in units
    Vec3 key, back, backLeft, half;
    Vec3 keyColour, sky, ground, rim, glow;
    std::vector<Tile> tiles;
    std::vector<Sight> sights;  // of each pixel
    std::vector<Shade> shades;
};

}  // namespace art

// Bodies modelled in space: balls, limbs and plates that flow into each other, under one lamp with all its shadows.
//
//     Sculpture fox;
//     const Joint head({0, -80, 0}, {.turn = -.3});
//     fox.mass(finish::fur, 12).on(head)
//         .ball({0, 0, 0}, {56, 50, 48}, orange)
//         .limb({0, 12, 34}, 26, {0, 20, 74}, 12, orange)   // its muzzle
//         .dye({0, 40, 50}, {30, 20, 40}, white);
//     fox.put(figure);
//
// Every picture can be modelled so; whoever draws one needs no other header than this and what the parts beside it offer.
#pragma once

#include <deque>
#include <functional>
#include <memory>

#include "media/paint/Figure.h"
#include "media/sculpt/Finish.h"
#include "media/sculpt/Space.h"

namespace art {

struct Solid;  // see Solids.h
struct Dye;

// One body of one finish. Its colours flow into each other where its parts do.
class Mass {
public:
    Mass(const Finish& finish, double blend);
    ~Mass();
    Mass(const Mass&) = delete;
    Mass& operator=(const Mass&) = delete;

    // For all that follows.
    Mass& on(const Joint& joint);
    Mass& blend(double width);  // how softly parts flow into those before them, in units; 0 is a sharp edge

    Mass& ball(Vec at, Vec radii, Colour colour, double tilt = 0);
    Mass& ball(Vec at, double radius, Colour colour) { return ball(at, {radius, radius, radius}, colour); }
    Mass& limb(Vec from, double radius, Vec to, double radiusThere, Colour colour);

    struct Bead {
        Vec at;
        double radius;
    };
    Mass& chain(const std::vector<Bead>& beads, Colour colour);  // a limb that bends smoothly through all of them

    // Cut from a sheet that faces the viewer. `round` is the radius of its edges; `curl` is how far its sides, and its
    // upper and lower ends, come forwards.
    Mass& plate(const Shape& shape, double z, double thickness, double round, Colour colour, Point curl = {});
    // Turned on a lathe: the shape's right half, around the upright axis at `at`, where its x is 0.
    Mass& turnery(const Shape& profile, Vec at, Colour colour);
    Mass& ring(Vec at, double radius, double thickness, Colour colour);  // faces the viewer

    // Cut out of what is there: a ball, or a shape as deep as from `near` to `far`.
    Mass& hollow(Vec at, Vec radii, Colour inside, double tilt = 0);
    Mass& hollow(const Shape& shape, double near, double far, Colour inside);

    // Colours the surface inside a ball.
    Mass& dye(Vec at, Vec radii, Colour colour, double softness = .3, double tilt = 0);
    // The same by a rule of one's own: stripes, scales, a pattern on cloth. It gets the place on the joint.
    Mass& pattern(std::function<Colour(Vec place, Colour before)> rule);

    Mass& picture(const Drawing& drawing, const Area& within);  // painted on it from the front

    // It isn't painted, but hides what is behind it and catches the others' shades: for hair and hats that are laid on a
    // head that is drawn already.
    Mass& unseen();

    Vec front(Point at) const;  // where the joint's z meets the surface: what lies on a body starts there

private:
    friend class Tracer;
    Solid& add(Solid solid, const Joint& where, Vec middle, double reach);

    Finish finish;
    Joint joint;
    double flow;
    bool ghost = false;
    std::vector<Solid> solids;
    std::vector<Dye> dyes;
};

// Where the light comes from, on the screen: a figure that leans or is mirrored keeps it.
struct Lamp3 {
    Vec key{-.55, -.62, .62};
    Colour keyColour = 0xfff3dc, sky = 0xaec4f0, ground = 0xb08890, rim = 0x9fd0ff;
    double strength = 1, rimStrength = 1;
};

class Sculpture {
public:
    Mass& mass(const Finish& finish, double blend = 6) { return masses.emplace_back(finish, blend); }

    Layer render(cairo_t* under) const;  // a sheet for that one's pixels
    void put(Figure& figure) const { figure.stand(render(figure.canvas)); }

    Lamp3 lamp;

private:
    friend class Tracer;
    std::deque<Mass> masses;  // references to them stay true
};

}  // namespace art

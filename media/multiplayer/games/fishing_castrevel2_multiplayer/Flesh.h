// What the hall's swimmers are modelled of. All of them look to the right.
#pragma once

#include "media/parts/Eyeballs.h"

namespace art::fishing_castrevel2_multiplayer {

constexpr Finish sleek{.gloss = .6, .focus = 28, .fuzz = .3, .flesh = .3};
constexpr Finish film{.gloss = .5, .focus = 20, .fuzz = .4, .flesh = .4, .glow = .14};  // fins, which light shines through

struct SideEye {
    Vec at;
    double radius;
    Colour iris, lid;
    double stern = 0, closed = 0, slit = 1;
};
void sideEye(Sculpture& sculpture, Mass& body, const SideEye& eye);

void paddle(Mass& mass, Vec root, Vec tip, double width, Colour colour);  // a broad, flat fin

// Half a ring round a body that lies along x, on the side that is seen.
void girdle(Mass& mass, Vec middle, double radius, double thickness, Colour colour);

// Teeth from one corner of a jaw to the other, on the body's surface; they point down, or up where they are below 0.
void fangs(Sculpture& sculpture, const Mass& body, Point from, Point to, int count, double length);

}  // namespace art::fishing_castrevel2_multiplayer

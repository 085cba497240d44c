// What all kinds of modelled creatures have: mouths that laugh, rings along trunks and tails, suckers and scutes.
#pragma once

#include "media/parts/Eyeballs.h"

namespace art {

struct Grin {
    Point at;            // middle of the upper lip, as the joint sees it from the front
    double half;         // of its width
    double open = .6;    // height in widths of half the mouth; 0 is a closed smile
    double teeth = 0;    // length of pointed ones, in units
    double deep = .5;    // in half widths
    Colour inside = 0x6a1020;
};
void grin(Sculpture& sculpture, Mass& face, const Joint& joint, const Grin& grin);

// Rings around a line on the mass's joint, as a `pattern`; it colours what is nearer than `reach`.
std::function<Colour(Vec place, Colour before)> ringed(std::vector<Vec> line, double width, double reach, Colour fold, double strength = .75);

// Eyes that look outwards by `turn`, as those of fish and reptiles do.
void sideEyes(Sculpture& sculpture, Mass& head, const Joint& joint, Eyeball eye, double turn);

}  // namespace art

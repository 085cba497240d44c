// Heads of birds in space, with their wings and feathers: swan or parrot, heron or raven is a matter of a few numbers.
#pragma once

#include "media/parts/Eyeballs.h"

namespace art {

// Lengths are in half widths of the head.
struct FowlHead {
    Joint joint;                  // its middle
    double size;                  // half its width, in units
    Colour plumage, face{0, 0};   // the face lies around the eyes
    Colour beak = 0xffa820, tip{0, 0};
    double length = .8, deep = .34;  // of the beak; `deep` where it grows out of the head
    double hook = 0;              // how far its point bends down
    double open = .3;
    Colour iris = 0xe8a020;
    double eye = 1, closed = 0, stern = 0;
    Point gaze = {};
    Finish plumes = finish::feather;
};

// The mass of its plumage, so that more can be added: a crest, a neck, a body.
Mass& fowlHead(Sculpture& sculpture, const FowlHead& bird);

struct FowlWing {
    Vec shoulder;         // on the joint
    double length, side;  // -1 is the wing at the player's left
    double angle;         // of its foremost feather: 0 points outwards, pi / 2 up
    double spread = 1.3;  // of the others, from there down
    Colour near, middle, far;  // from the shoulder to the tips
    int feathers = 7;
    Finish plumes = finish::feather;
};
void fowlWing(Sculpture& sculpture, const Joint& joint, const FowlWing& wing);

// Small feathers over each other, `size` wide, on all that follows from the front; `edge` is the colour between them.
void plumage(Mass& bird, double size, Colour edge, std::function<bool(Vec place)> covers = {});

}  // namespace art

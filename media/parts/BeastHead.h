// Heads of furry beasts in space: fox or bear, rabbit or tiger is a matter of a few numbers.
#pragma once

#include "media/parts/Eyeballs.h"

namespace art {

enum class Ears { none, pointed, round, tall, hanging };

// Lengths are in half widths of the head.
struct BeastHead {
    Joint joint = {};              // its middle
    double size = 50;              // half its width, in units
    Colour coat = white, mask = white;  // the mask lies around the mouth and on the cheeks
    Colour nose = 0x2a1a20, iris = 0x3a9a3a;
    double muzzle = .45;           // how far it stands out
    double broad = 1, high = 1;    // of the muzzle
    double cheeks = .3;            // their tufts
    Ears ears = Ears::pointed;
    double ear = 1;                // its size
    Colour within = 0xf0a898, tip{0, 0};  // of the ears
    double eye = 1;
    Point gaze = {};
    double closed = 0, stern = 0;  // shut eyes laugh
    double wink = 0;               // of the eye on the right
    double laugh = .5;             // 0: the mouth is shut
    double jaw = 0;                // how much heavier than others' it is: for a wide laugh
    double fangs = 0;
    Finish fur = finish::fur;
};

// The mass of its fur, so that more can be added: a mane, stripes, horns' roots.
Mass& beastHead(Sculpture& sculpture, const BeastHead& beast);

struct Paw {
    Vec from, elbow, to;  // shoulder, elbow and the middle of the paw, on the joint
    double width;         // of the arm
    Colour coat, foot;    // of arm and paw
    Vec way = {0, -1, 0}; // its toes point there
    bool claws = false;
};
void toes(Mass& fur, Vec palm, Vec way, double radius, Colour foot);
Mass& paw(Sculpture& sculpture, const Joint& joint, const Paw& paw, const Finish& fur = finish::fur);
void pads(Sculpture& sculpture, const Joint& joint, const Paw& paw, Colour colour);  // where it shows its palm

}  // namespace art

// Parts for drawing animals that laugh with the player: eyes, mouths, wings, paws and wool.
#pragma once

#include "media/parts/Shades.h"
#include "media/paint/Clay.h"
#include "media/parts/Eyes.h"

namespace art {

struct MerryEye {
    Point at;
    double size;        // half the eye's height
    Colour iris, lid;
    Point gaze = {};     // where the eye looks, as shares of its size
    double hooded = .2;  // how far the lid comes down; at 1 only an arc is left, as in a laughing face
    double lean = 0;     // how much lower the lid is at its right end
};
void merryEye(Figure& figure, const MerryEye& eye);

// An open mouth below the line `lip`.
struct Laugh {
    Line lip;
    double depth;
    double teeth = .2;   // how high the teeth are, as a share of the depth
    bool fangs = false;
    Colour tongue = 0xff6a80;
};
void laugh(Figure& figure, const Laugh& mouth);

// A wing that beats the air: long quills from its wrist and along its arm, with rows of smaller ones over them.
struct RaisedWing {
    Point root, wrist;
    double from, to;  // the directions of the farthest quill and of the one at the body
    double length;
    std::vector<Colour> rows;  // the feathers' colours, from the quills' tips to the arm
    Hue arm;
};
void raisedWing(Figure& figure, const RaisedWing& wing);

// A paw that lies on something or holds it. `angle` is the direction of the toes.
void laidPaw(Figure& figure, Point palm, double size, double angle, const Hue& coat);

// Wool whose curls have the radius `curl`.
void fleece(Figure& figure, Point middle, double across, double high, double curl, const Hue& wool);

void musicNote(Figure& figure, Point at, double lean, double zoom);  // a note that a beast sings

// Draws a part of an animal so that its `pivot` lies at `to`, and the part leans to the right.
void posed(Figure& figure, const std::function<void(Figure&)>& part, Point pivot, Point to, double lean, double zoom = 1);

}  // namespace art

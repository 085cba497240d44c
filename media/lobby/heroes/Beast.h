// What makes beasts laugh with the player.
#pragma once

#include "media/parts/Shades.h"
#include "media/paint/Clay.h"
#include "media/parts/Eyes.h"

namespace art {

struct MerryEye {
    Point at;
    double size;        // half its height
    Colour iris, lid;
    Point gaze = {};    // as shares of its size
    double hooded = .2;  // how far the lid comes down; 1 is a laughing bow
    double lean = 0;     // of the lid, downwards to the right
};
void merryEye(Figure& figure, const MerryEye& eye);

// An open mouth below that lip.
struct Laugh {
    Line lip;
    double depth;
    double teeth = .2;   // as a share of the depth
    bool fangs = false;
    Colour tongue = 0xff6a80;
};
void laugh(Figure& figure, const Laugh& mouth);

// A wing that beats the air: long quills from its wrist and along its arm, and rows of smaller ones over them.
struct RaisedWing {
    Point root, wrist;
    double from, to;  // the quills' ways, from the farthest to the one at the body
    double length;
    std::vector<Colour> rows;  // from the quills' tips to the arm
    Hue arm;
};
void raisedWing(Figure& figure, const RaisedWing& wing);

// Around something, or laid on it; its toes point that way.
void laidPaw(Figure& figure, Point palm, double size, double way, const Hue& coat);

void fleece(Figure& figure, Point middle, double across, double high, double curl, const Hue& wool);  // in curls of that radius

void musicNote(Figure& figure, Point at, double lean, double zoom);  // of what they sing

// Draws a part of a beast so that its `pivot` lies at `to`, leaning to the right.
void posed(Figure& figure, const std::function<void(Figure&)>& part, Point pivot, Point to, double lean, double zoom = 1);

}  // namespace art

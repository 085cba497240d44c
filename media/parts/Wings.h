// Feathers, bird wings and insect wings.
#pragma once
#include "media/paint/Matter.h"
#include "media/paint/Shape.h"

namespace art {

struct Feather {
    P      quill, tip;
    double halfWidth;
    C      dark, light;   // at the quill and at the tip
    double bend = 0;
};

void feather(Figure& figure, const Feather& feather);

struct Wing {
    P      shoulder;
    double angle;          // of the longest feather
    double spread;         // angle between the first and the last one
    double length;
    int    feathers = 7;   // in each row
    std::vector<C> rows;   // from the long outer feathers to the short covering ones
};

void birdWing(Figure& figure, const Wing& wing);

// Thin and veined: bees, dragonflies, moths. Drawn from the joint to the tip.
void insectWing(Figure& figure, P joint, P tip, double halfWidth, C colour);

// Rows of rounded feathers like roof tiles, as details of a painted shape.
Draw plumage(P from, P to, double width, double height, std::function<C(P)> colour);

}  // namespace art

// Feathers, bird wings and insect wings.
#pragma once
#include "media/paint/Figure.h"

namespace art {

struct Feather {
    Point quill, tip;
    double halfWidth;
    Colour dark, light;  // at the quill and at the tip
    double bend = 0;
};

void feather(Figure& figure, const Feather& feather);

struct Wing {
    Point shoulder;
    double angle;   // of the longest feather
    double spread;  // angle between the first and the last one
    double length;
    int feathers = 7;          // in each row
    std::vector<Colour> rows;  // from the long outer feathers to the short covering ones
};

void birdWing(Figure& figure, const Wing& wing);

// Thin and veined: bees, dragonflies, moths. Drawn from the joint to the tip.
void insectWing(Figure& figure, Point joint, Point tip, double halfWidth, Colour colour);

// Rows of rounded feathers like roof tiles, as details of a painted shape.
Drawing plumage(Point from, Point to, double width, double height, std::function<Colour(Point)> colour);

}  // namespace art

// Draws hair and fur: short coats, long locks, tufted edges.
#pragma once
#include "media/paint/Figure.h"

namespace art {

struct Coat {
    Tones colours;  // each hair takes one of these colours
    double length = 6, thickness = .35, strength = .4;
    std::function<double(Point)> direction;
};

// Draws hairs over the given area. Use it as details of a painted shape.
Drawing hairs(int count, Point from, Point to, Coat coat, int seed = 1);

std::function<double(Point)> awayFrom(Point centre, double flatten = 1);

struct Lock {
    Point root, tip;
    double halfWidth;
    double bend = 0;
    Colour rootColour, tipColour;
};

void lock(Figure& figure, const Lock& lock);

struct Mane {
    Point centre;
    double width, top, bottom;  // distances of the tips from the centre: sideways, upwards, downwards
    double inner = .5;          // where the locks start, as a share of those distances
    int count = 20;
    double halfWidth = 8;
    double offset = 0;  // turns the ring of locks by this share of one lock
    Colour rootColour, tipColour;
    double sway = 0;  // bends all tips sideways, in units
};

void mane(Figure& figure, const Mane& mane);

}  // namespace art

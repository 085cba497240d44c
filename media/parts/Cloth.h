// Ribbons, bows, ruffles and folds.
#pragma once
#include "media/paint/Figure.h"
#include "media/sculpt/Finish.h"
#include "media/sculpt/Space.h"

namespace art {

class Mass;

void ribbon(Figure& figure, const Line& line, double width, Colour colour);
void bow(Figure& figure, Point knot, double size, Colour colour, double flutter = 0);
void ruffle(Figure& figure, const Line& line, double depth, Colour colour);  // hangs from the line

// Folds that fall from one point or line: light and dark streaks, as details of a painted shape.
Drawing folds(Point from, double spread, double length, int count, Colour shadow, Colour light);

// A trunk in its clothes, which end where the shape does; the paint has no light of its own.
struct Torso {
    Point neck, hips;  // the pit of the neck, and the middle between the hips
    double size;       // half the width of the face
    bool man;
};
void torso(Mass& body, const Torso& who, const Shape& shape, Colour colour, double wide);
void clothe(Figure& figure, const Torso& who, const Matter& of, const Shape& shape, const Paint& paint, const Drawing& details = {});

// For modelled clothes: what they are made of, and its colour; and what is painted on them, as a pattern of their mass.
Finish finishOf(const Matter& weave);
Colour plain(const Matter& weave);
using Print = std::function<Colour(Vec place, Colour before)>;
Print printed(const Figure& figure, const Drawing& print);
void fold(Mass& cloth, const Print& print, Point from, Point to, double width);  // pressed into what is there

}  // namespace art

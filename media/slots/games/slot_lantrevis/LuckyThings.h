// Lucky things that several of this game's pictures show.
#pragma once

#include "media/paint/Figure.h"

namespace art::slot_lantrevis {

Drawing rainbow(Point centre, double radius, double width);
void clover(Figure& figure, Point centre, double radius, int leaves, double turn = 0);
void pot(Figure& figure, Point mouth, double halfWidth, const Tones& metal);
void goldHeap(Figure& figure, Point mouth, double halfWidth, double risen = 1);
void greenHat(Figure& figure, Point brim, double halfWidth, double tilt);

}  // namespace art::slot_lantrevis

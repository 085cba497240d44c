// Draws metal fittings: discs, rings, rivets, bands, chains.
#pragma once
#include "media/paint/Figure.h"

namespace art {

void rivet(Figure& figure, Point centre, double radius, const Tones& metal);
void ring(Figure& figure, Point centre, double radius, double thickness, const Tones& metal);
void band(Figure& figure, const Line& line, double width, const Tones& metal);  // a rounded metal strip
void chain(Figure& figure, const Line& line, double link, const Tones& metal);
// A stone with rays around it.
void sunDisc(Figure& figure, Point centre, double radius, const Tones& metal, Colour heart);

}  // namespace art

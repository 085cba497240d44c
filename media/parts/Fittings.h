// Metal fittings: discs, rings, rivets, bands, chains, hinges.
#pragma once
#include "media/paint/Matter.h"
#include "media/paint/Shape.h"

namespace art {

void rivet(Figure& figure, P centre, double radius, const Stops& metal);
void ring(Figure& figure, P centre, double radius, double thickness, const Stops& metal);
void band(Figure& figure, const std::vector<Node>& line, double width, const Stops& metal);  // a rounded metal strip
void chain(Figure& figure, const std::vector<Node>& line, double link, const Stops& metal);
void hinge(Figure& figure, P centre, double width, double turn, const Stops& metal);
void keyhole(Figure& figure, P centre, double size, const Stops& metal);
void sunDisc(Figure& figure, P centre, double radius, const Stops& metal, C heart);  // rays around a stone

}  // namespace art

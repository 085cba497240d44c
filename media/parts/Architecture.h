// Pieces of buildings for backgrounds: columns, lamps, chandeliers, windows.
#pragma once
#include "media/paint/Matter.h"
#include "media/paint/Shape.h"

namespace art {

struct Column { P foot; double height, width; C light, dark; const Stops* metal; };
void column(Figure& figure, const Column& column);               // fluted, with metal rings

void lampPost(Figure& figure, P foot, double height, const Stops& metal, C glow);
void candelabra(Figure& figure, P foot, double height, const Stops& metal, double flicker = 0);
void chandelier(Figure& figure, P hook, double drop, double width, const Stops& metal);

// A round church window of coloured glass.
void roseWindow(Figure& figure, P centre, double radius, const std::vector<C>& glass, const Stops& metal);

void curtain(Figure& figure, double left, double right, double top, double bottom, C colour, bool tiedRight);

}  // namespace art

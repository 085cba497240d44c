// Draws pieces of buildings for backgrounds: columns, lamps, chandeliers, windows, curtains.
#pragma once
#include "media/paint/Figure.h"

namespace art {

struct Column {
    Point foot;
    double height, width;
    Colour light, dark;
    const Tones* metal;
};
void column(Figure& figure, const Column& column);  // fluted, with metal rings

void lampPost(Figure& figure, Point foot, double height, const Tones& metal, Colour glow);
void candelabra(Figure& figure, Point foot, double height, const Tones& metal, double flicker = 0);
void chandelier(Figure& figure, Point hook, double drop, double width, const Tones& metal);

// A round church window of coloured glass.
void roseWindow(Figure& figure, Point centre, double radius, const std::vector<Colour>& glass, const Tones& metal);

void curtain(Figure& figure, double left, double right, double top, double bottom, Colour colour, bool tiedRight);

}  // namespace art

// A picture on the reels, drawn on 150 x 134 units with its middle at (75, 67).
#pragma once
#include "media/paint/Toolkit.h"

namespace art {

constexpr double symbolWidth = 150, symbolHeight = 134;

// `scale` is pixels per unit. `phase` runs once from 0 to 1 while the symbol celebrates a win; both ends are the symbol at rest.
using SymbolArt = std::function<Layer(double scale, double phase)>;

struct Symbol {
    std::string texture;
    SymbolArt   draw;
};

// The part of the drawing that fills the cell. A drawing that has grown too large or stands
// too high is moved by its view, not point by point.
struct View { double left = 0, top = 0, width = symbolWidth; };

Figure cellFigure(double scale, View view = {}, int rows = 1);  // three rows for a figure that fills a reel
void backToCell(Figure& figure, int rows = 1);  // from here on the cell's own coordinates count again

// Head and shoulders of such a tall figure; it ends where the name plate will cover it.
void bustFrom(Figure& cell, const Figure& tall);

// Glow around a symbol throws no shadow on the reel, only its body does.
void shadowOnReel(cairo_t* c, const Layer& symbol);

}  // namespace art

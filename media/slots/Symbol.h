// Draws symbols, the pictures on the reels. A symbol is drawn on 150 x 134 units, with its middle at (75, 67).
#pragma once

#include "media/paint/Figure.h"

namespace art {

constexpr double symbolWidth = 150, symbolHeight = 134;

// `phase` runs once from 0 to 1 while the symbol celebrates a win; both ends are the symbol at rest.
using SymbolArt = std::function<void(Figure& figure, double phase)>;

struct Symbol {
    std::string texture;
    SymbolArt draw;
};

// Returns a symbol as a picture that can be put on `under`. `rows` is 3 for a symbol that fills a reel.
Layer drawnSymbol(cairo_t* under, const SymbolArt& draw, double phase = 0, int rows = 1);

// Draws head and shoulders of a figure that is taller than the cell, down to where the name plate will cover it.
void bust(Figure& cell, const std::function<void(Figure&)>& drawTall);

constexpr int winFrames = 12;  // pictures of a symbol's celebration

// Draws a symbol as it lies on a reel, with its shadow, as large as fits into `size`.
void symbolAt(cairo_t* c, const SymbolArt& draw, double phase, Size size, int rows = 1);

// Draws a symbol that moves so fast that it is smeared over `length`. `size` includes this length.
void smeared(cairo_t* c, const SymbolArt& draw, Size size, double length);

}  // namespace art

// The categories of a lobby: upright tiles of 190 x 270 and the titles above their game lists.
#pragma once

#include "media/lobby/BrandLook.h"
#include "media/lobby/tiles/Board.h"
#include "media/paint/Figure.h"
#include "media/paint/Words.h"

#include <span>

namespace art {

struct Category {
    const char* key;  // "gameType_" and "title_" go before it
    Hue hue;
    void (*motif)(Figure&, const Host&);  // on a field of 190 x 200 with its foot at y = 192
};

std::span<const Category> categories();
const Category& categoryToCome();

// What a brand frames them with, and who plays there.
struct Trim {
    const Tones& metal;
    Drawing ornament;  // around 0,0, as it is seen in the upper left corner
    const BrandLook& brand;
};
Trim trimOf(const BrandLook& brand);

Drawing glimpse(const BrandLook&, const Area&, const Area& seen, double sharpness);  // a piece of what lies behind its login

// A lit stage in one colour, in such a frame. What stands on it is larger, and steps out over the frame.
void stage(cairo_t* c, const Board&, const Hue&, const Trim&);

void categoryMotif(cairo_t* c, const Category&, Point corner, Size size, double drop, const Host& host = {});
void categoryTile(cairo_t* c, const Category&, const Words&, const Trim&, Size size);
void categoryMedallion(cairo_t* c, const Category&, const Words&, const Trim&, Size size);  // 220 x 170
void categoryName(cairo_t* c, const Category&, const Words&, const Trim&);                  // at its foot
void categoryTitle(cairo_t* c, const Category&, const Words&, const Typeface&, Size size);

}  // namespace art

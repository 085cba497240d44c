// The categories of a lobby: upright tiles of 190 x 270, and the titles above their lists of games.
#pragma once

#include "media/lobby/BrandLook.h"
#include "media/lobby/tiles/Board.h"
#include "media/paint/Figure.h"
#include "media/paint/Words.h"

#include <span>

namespace art {

struct Category {
    const char* key;  // the words' keys are "gameType_" and "title_", each followed by this
    Hue hue;
    // Draws on a field of 190 x 200. The picture's lower end lies at y = 192.
    void (*motif)(Figure&, const Host&);
};

std::span<const Category> categories();
const Category& categoryToCome();

// How a brand frames its categories.
struct Trim {
    const Tones& metal;
    Drawing ornament;  // lies around 0,0, as it is seen in the upper left corner
    const BrandLook& brand;
};
Trim trimOf(const BrandLook& brand);

// A part of the scenery behind the brand's login.
Drawing glimpse(const BrandLook&, const Area&, const Area& seen, double sharpness);

// A lit stage in one colour, in the brand's frame. The caller draws a picture on it that is larger than the stage, so
// that the picture reaches over the frame.
void stage(cairo_t* c, const Board&, const Hue&, const Trim&);

void categoryMotif(cairo_t* c, const Category&, Point corner, Size size, double drop, const Host& host = {});
void categoryTile(cairo_t* c, const Category&, const Words&, const Trim&, Size size);
void categoryMedallion(cairo_t* c, const Category&, const Words&, const Trim&, Size size);  // drawn on 220 x 170 units
// The name in the lower part of the medallion.
void categoryName(cairo_t* c, const Category&, const Words&, const Trim&);
void categoryTitle(cairo_t* c, const Category&, const Words&, const Typeface&, Size size);

}  // namespace art

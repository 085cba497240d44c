// Building blocks for the scenes, boards and grounds of a `WinScenery`.
#pragma once

#include "media/slots/Symbol.h"
#include "media/slots/WinScenery.h"

namespace art {

constexpr Area winStage{0, 0, 960, 640};
constexpr Point winLight{480, 336};  // where the amount stands

// Draws a scene made for the 960 x 570 units behind the reels, enlarged to `winStage`.
void enlargedScene(Layer& scene, const std::function<void(Layer&)>& draw);

// One of the reels' symbols, the middle of its lower edge at `foot`; a negative zoom mirrors it.
Drawing standing(const SymbolArt& symbol, Point foot, double zoom);

std::function<void(cairo_t* c, const Area& field)> boardOf(std::function<void(Figure& board, const Area& field)> draw, Colour line = 0x100810);
Paint darkerAtEdges(const Area& field, Colour tone);  // `tone`, darker towards the edge of `field`

Shape slope(double high);  // outline of `WinScenery::ground`: `high` at its left end, 0 at its right one

}  // namespace art

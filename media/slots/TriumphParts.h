// What the places, boards and grounds of triumphs are made of.
#pragma once

#include "media/slots/Symbol.h"
#include "media/slots/Triumph.h"

namespace art {

constexpr Area triumphStage{0, 0, 960, 640};
constexpr Point triumphLight{480, 336};  // where the amount stands

// What lies behind the reels, 960 x 570 units, stretched over the stage.
void likeBehindReels(Layer& scene, const std::function<void(Layer&)>& draw);

// One of the reels' pictures, the middle of its lower edge at `foot`; a zoom below 0 turns it round.
Drawing standing(const SymbolArt& symbol, Point foot, double zoom);

std::function<void(cairo_t* c, const Area& field)> boardOf(std::function<void(Figure& board, const Area& field)> draw, Colour line = 0x100810);
Paint calm(const Area& field, Colour tone);  // dark towards its edge

Shape slope(double high);  // of a ground, whose right end runs out

}  // namespace art

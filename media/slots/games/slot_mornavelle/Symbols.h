// Drawings for the slot Eclipse Court Masks, which is set at the court of Sun and Moon.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_mornavelle {

void eclipse(Figure& figure, double phase);
void comet(Figure& figure, double phase);
void courtMask(Figure& figure, double phase);
void moonQueen(Figure& figure, double phase);
void sunKing(Figure& figure, double phase);
void sunFace(Figure& figure, double phase);
void moonFace(Figure& figure, double phase);
void amethystStar(Figure& figure, double phase);
void sapphireDrop(Figure& figure, double phase);
void rubyHeart(Figure& figure, double phase);
void topazSquare(Figure& figure, double phase);

enum class House { sun, moon };
void mask(Figure& figure, House left, House right, double stir, double apart = 0);  // as large as a symbol
// `turn`: 1 turns the rays by one ray.
void sunRays(Figure& figure, Point centre, double radius, int count, double turn);
void glint(Figure& figure, Point centre, double radius);

void heavens(Layer& scene, bool eclipsed, Point sun, double radius);
void scene(cairo_t* c, bool freeGames);
void bonusScene(cairo_t* c);

// The jester and the king who cheer, on 300 x 340 units or, with their feet, on 300 x 480.
void courtJester(Figure& figure);
void laughingKing(Figure& figure);
void setCheeringFigures(SlotLook& look);  // sets the figures that cheer beside the amount won
WinScenery winScenery();

}  // namespace art::slot_mornavelle

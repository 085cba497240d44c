// Drawings for the slot Porcelain Aviary, with songbirds made of painted porcelain.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_ovanthe {

constexpr Colour cobalt = 0x2040c8;

void jewelledEgg(Figure& figure, double phase);
void nightingale(Figure& figure, double phase);
void windingKey(Figure& figure, double phase);
void parrotTeapot(Figure& figure, double phase);
void swanBowl(Figure& figure, double phase);
void hummingbirdCup(Figure& figure, double phase);
void birdcage(Figure& figure, double phase);
void paintedFeather(Figure& figure, double phase);

void windUpBird(Figure& figure, Point breast, double size, double phase);  // facing left, 130 units long at size 1
void cage(Figure& figure, Point hook, double size, bool open, double turn = 0);  // 122 units high at size 1
Drawing paintedFlower(Point centre, double radius, Colour colour = cobalt);

void scene(cairo_t* c, bool sunset);

void setCheeringFigures(SlotLook& look);  // sets the figures that cheer beside the amount won
WinScenery winScenery();

}  // namespace art::slot_ovanthe

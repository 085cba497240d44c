// Drawings for the slot Neon Gearshift: night races through a harbour city.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_gorsaline {

constexpr Colour neonPink = 0xff2ecb, neonBlue = 0x28e0ff;

void trafficLight(Figure& figure, double phase);
void driver(Figure& figure, double phase);
void blueRacer(Figure& figure, double phase);
void mechanic(Figure& figure, double phase);
void goldenRacer(Figure& figure, double phase);
void lemonade(Figure& figure, double phase);

void driverCheers(Figure& figure);  // shown beside the amount won
void mechanicCheers(Figure& figure);

// Cars, each as wide as a symbol.
void carFromSide(Figure& figure, const Hue& paint, double phase);
void carFromFront(Figure& figure, const Hue& paint, double phase);
void roadster(Figure& figure, const Hue& paint);   // small and round
void muscleCar(Figure& figure, const Hue& paint);  // with a blower on its bonnet
Drawing chequers(Area area, double square);
// Neon signs, each drawn around its middle.
Shape flamingo(Point at, double size);
Shape cocktail(Point at, double size);
void neonTube(cairo_t* c, const Shape& path, Colour colour, double width);

void scene(cairo_t* c, bool freeGames);
void bonusScene(cairo_t* c);

WinScenery winScenery();

}  // namespace art::slot_gorsaline

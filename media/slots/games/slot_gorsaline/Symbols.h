// Neon Gearshift: night races through a harbour city.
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

// Each as wide as a symbol.
void carFromSide(Figure& figure, const Hue& paint, double phase);
void carFromFront(Figure& figure, const Hue& paint, double phase);
Drawing chequers(Area area, double square);

void scene(cairo_t* c, bool freeGames);
void harbourQuay(cairo_t* c);

}  // namespace art::slot_gorsaline

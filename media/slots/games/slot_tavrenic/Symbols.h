// Drawings for the slot Stormdrum Valley. Drummers call the weather for a valley of rice farmers.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_tavrenic {

constexpr int weatherCount = 5;  // wind, cloud, rain, hail, lightning
extern const Hue weatherHues[weatherCount];
void weather(Figure& figure, int kind, double phase);  // a medallion that shows one kind of weather, on 150 x 134 units
SymbolArt weatherSymbol(int kind);                     // with the name plate

void drumstick(Figure& figure, double phase);
void thunderDrum(Figure& figure, double phase);
void cymbals(Figure& figure, double phase);
void flute(Figure& figure, double phase);
void kite(Figure& figure, double phase);
void strawCape(Figure& figure, double phase);
void rainJar(Figure& figure, double phase);
void rooster(Figure& figure, double phase);
void riceBowl(Figure& figure, double phase);

void drummer(Figure& figure, bool sister, double raised);  // `raised` from 0 to 1: how high the arms are

void sky(cairo_t* under, bool storm);
void valley(cairo_t* under, bool storm);  // the rice terraces, drawn in front of the sky
void sisterCheers(Figure& figure);  // at the left of the amount won
void brotherCheers(Figure& figure);  // at the right of the amount won

void scene(cairo_t* under, bool storm);

WinScenery winScenery();

}  // namespace art::slot_tavrenic

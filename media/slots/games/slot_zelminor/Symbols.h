// Drawings for the slot Midnight Gate Drums: drums, firecrackers and lucky charms before a city's gate at New Year.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_zelminor {

void gateSymbol(Figure& figure, double phase);
void goldFa(Figure& figure, double phase);
void silverFa(Figure& figure, double phase);
void redGod(Figure& figure, double phase);
void blueGod(Figure& figure, double phase);
void cymbalPlayer(Figure& figure, double phase);
void ribbonDancer(Figure& figure, double phase);
void drum(Figure& figure, double phase);
void jadePlaque(Figure& figure, double phase);
void firecrackers(Figure& figure, double phase);
void ingots(Figure& figure, double phase);

void luckSign(Figure& figure, Point middle, double size, const Tones& metal, Colour enamel);  // the character 發

// A wing of the gate with its rows of golden studs. `corners` run clockwise from the upper left.
void door(Figure& figure, const Line& corners, int columns, Colour lacquer);
void doorLion(Figure& figure, Point middle, double size);  // `size`: half the width of his mane
void goldenBat(Figure& figure, Point middle, double halfWidth, double beat);  // `beat` moves its wings, from -1 to 1

void blueGodCheers(Figure& figure);  // at the left of the amount won
void dancerCheers(Figure& figure);  // at the right of the amount won and, down to her feet, beside the reels

void scene(cairo_t* under, bool freeGames);
void goldenCrown(Layer& scene, Point middle, double radius, int trails, const Tones& light);  // a firework

WinScenery winScenery();

}  // namespace art::slot_zelminor

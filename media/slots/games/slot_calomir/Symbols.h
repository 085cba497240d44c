// Drawings for the slot Hundred Bat Bowl: treasures of jade and of gold, and the bats that bring luck.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_calomir {

void moonPearl(Figure& figure, double phase);
void redBat(Figure& figure, double phase);
void laughingBat(Figure& figure, double phase);  // without its name plate
void batCoin(Figure& figure, double phase);

struct Finish {  // the materials and colours of a treasure
    Hue hue;
    const Tones& metal;
    Colour inlay;
};
extern const Finish inJade, inGold;

SymbolArt treasure(std::string_view code, const Finish& finish);  // `code` is "A" to "D"
void phoenix(Figure& figure, double phase, const Finish& finish);  // in flight, on 300 x 340 units

Shape batShape(Point middle, double halfWidth, double beat = 0);
Shape cloudScroll(Point middle, double size);
void flyingBat(Figure& figure, Point middle, double halfWidth, double beat);
void batMedal(Figure& figure, Point middle, double radius, double beat = 0);
void wishingBowl(Figure& figure, int fullness, double closed, double tilt = 0);  // on 164 x 140 units, from y 40 down
void bonusScene(cairo_t* c);

void scene(cairo_t* c, bool freeGames);

void risingPhoenix(Figure& figure);
void luckyBat(Figure& figure);

WinScenery winScenery();

}  // namespace art::slot_calomir

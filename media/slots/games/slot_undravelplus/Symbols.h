// Drawings for the slot Opera of Sleeves: Undravel's theatre company in stage dress, and the things that they use on
// stage.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_undravelplus {

void inn(Figure& figure, double phase);
void plaque(Figure& figure, double phase);
void singer(Figure& figure, double phase);
void matchmaker(Figure& figure, double phase);
void painter(Figure& figure, double phase);
void storyteller(Figure& figure, double phase);
void wineJar(Figure& figure, double phase);
void shoes(Figure& figure, double phase);
void foldingFan(Figure& figure, double phase);
void hairpin(Figure& figure, double phase);

// The costume of `dancer`, which draws Undravel from the chest up, on 240 x 86 units. `wild` says how wildly her
// sleeves fly.
struct Costume {
    Tones robe;
    Colour sash;
};
extern const Costume silkRose, silkJade;
void dancer(Figure& figure, const Costume& costume, double phase, double wild);

void curtainHalf(cairo_t* under, Size size, bool right);
void crownedHead(Figure& figure, double turn);  // Undravel in her pearl headdress
void scholarHead(Figure& figure, double turn);
void starCheers(Figure& figure);  // down to her feet, beside the reels and at the left of the amount won
void scholarCheers(Figure& figure);  // at the right of the amount won

void scene(cairo_t* under, bool painted);
void phoenixWing(Figure& figure, Point shoulder, double side, double length, double spread);

WinScenery winScenery();

}  // namespace art::slot_undravelplus

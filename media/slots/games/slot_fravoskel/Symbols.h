// Drawings for the slot Telegraph Gulch: a frontier town at high noon.
#pragma once

#include "media/parts/Horses.h"
#include "media/slots/SlotLook.h"

namespace art::slot_fravoskel {

// The drawings that take a figure and a phase can be handed on as values: the lobby tile passes
// sheriff to fillTile, and the win scenery passes horseshoe to standing.
void revolver(Figure& figure, double phase);
void sheriff(Figure& figure, double phase);
void barrel(Figure& figure, double phase);
void dynamite(Figure& figure, double phase);
void brassSeven(Figure& figure, double phase);
void telegraphKey(Figure& figure, double phase);
void hat(Figure& figure, double phase);
void wagonWheel(Figure& figure, double phase);
void campfire(Figure& figure, double phase);
void horseshoe(Figure& figure, double phase);
void moneyBag(Figure& figure, double phase);
void mustang(Figure& figure, double phase);
void pinto(Figure& figure, const Placement& placed, double gape, double wind);

void sheriffsStar(Figure& figure, Point centre, double radius);
void sheriffsHat(Figure& figure, Point brim, double size);  // 140 units wide at size 1
// The win scenery passes three tones for inwards, running from dark to light.
void canyonWalls(Layer& scene, const Tones& inwards, Colour light, Colour shade);
// The win scenery plants two, at sizes .82 and .5, which makes them about 98 and 60 units high.
void saguaro(Figure& figure, Point foot, double size, Colour green);  // 120 units high at size 1
void scene(cairo_t* c, bool freeGames);

void cheeringSheriff(Figure& figure);
void telegraphist(Figure& figure);

WinScenery winScenery();

}  // namespace art::slot_fravoskel

// Drawings for the slot Saffron Smoke Bazaar: a lamp-maker, her customers and the wares of her market.
#pragma once

#include "media/slots/Symbol.h"
#include "media/slots/WinScenery.h"

namespace art::slot_elmaquin {

void magicLamp(Figure& figure, double phase);
void lampMaker(Figure& figure, double phase);
void princess(Figure& figure, double phase);
void genie(Figure& figure, double phase);
void monkey(Figure& figure, double phase);
void palace(Figure& figure, double phase);
void carpet(Figure& figure, double phase);
void sword(Figure& figure, double phase);
void purse(Figure& figure, double phase);
void rubyRing(Figure& figure, double phase);
void copperPot(Figure& figure, double phase);
void figs(Figure& figure, double phase);

void oilLamp(Figure& figure, const Tones& metal, Colour stone, double lid = 0);  // its spout at (14, 60)
void smoke(Figure& figure, const Line& path, double width, Colour colour);
Shape onionDome(Point foot, double radius);

void town(Layer& scene, bool night);  // the roofs around the bazaar
void scene(cairo_t* c, bool freeGames);
void bonusScene(cairo_t* c);

void freedGenie(Figure& figure);
void delightedPrincess(Figure& figure);

WinScenery winScenery();

}  // namespace art::slot_elmaquin

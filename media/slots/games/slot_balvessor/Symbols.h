// Drawings for the slot Ricegold Banner: a castle lord who counts his wealth in rice.
#pragma once

#include "media/slots/Symbol.h"
#include "media/slots/WinScenery.h"

namespace art::slot_balvessor {

void lord(Figure& figure, double phase);
void riceBale(Figure& figure, double phase);
void castle(Figure& figure, double phase);
void warHorse(Figure& figure, double phase);
void helmet(Figure& figure, double phase);
void backBanner(Figure& figure, double phase);

// A helmet. `brow` is the middle of the wearer's forehead. `wearer` draws the head, between the helmet's neck guard and
// its bowl.
void crescentHelmet(Figure& figure, Point brow, double size, const Tones& lacquer, Colour lacing, const std::function<void()>& wearer);
void riceEar(Figure& figure, const Line& stalk, double grain);                          // the grains hang on its far half
Shape crest(Point centre, double radius);                                               // the castle's crest: five grains in a ring
void whiteCastle(Figure& figure, Point foot, double size, Colour wall, Colour window);  // 112 units high at size 1

void scene(cairo_t* c, bool courtyard);

void armouredLord(Figure& figure, Point face, double size);  // `size`: half his face's width, 1/16 of his height
void victoriousLord(Figure& figure);
void rearingUnderTheBanner(Figure& figure);

WinScenery winScenery();

}  // namespace art::slot_balvessor

// Drawings for the slot Bathtub Downhill Cup: home-made carts, and the things that are needed to race them.
#pragma once

#include "media/slots/Symbol.h"
#include "media/slots/WinScenery.h"

namespace art::slot_zorvandel {

void greenFlag(Figure& figure, double phase);
void goldenCup(Figure& figure, double phase);
void goldenCupAlone(Figure& figure, double phase);  // without its name plate
using Trophy = std::function<void(Figure& figure, Point hand)>;
void racingTub(Figure& figure, double phase, const Trophy& trophy);  // its driver holds the trophy up
void barrelWaving(Figure& figure, double phase, const Trophy& trophy);
void bathtubCart(Figure& figure, double phase);
void barrelCart(Figure& figure, double phase);
void helmet(Figure& figure, double phase);
void pramWheel(Figure& figure, double phase);
void spanner(Figure& figure, double phase);

void spokedWheel(Figure& figure, Point hub, double radius, double turn);
void toolBox(cairo_t* c, bool open);  // on 191 x 116 units or, when open, 198 x 180
Drawing chequers(Area over, double size);

void tubRaces(Figure& figure);  // at the left of the amount won
void barrelRaces(Figure& figure);  // at the right of the amount won

void scene(cairo_t* c, bool freeGames);
void bonusScene(cairo_t* c);
void street(Layer& scene, bool evening);
void house(Figure& figure, Point foot, double size, Colour wall);

WinScenery winScenery();

}  // namespace art::slot_zorvandel

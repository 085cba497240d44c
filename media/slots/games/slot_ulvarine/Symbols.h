// Drawings for the slot Floodlight Keeper, which is set at a cup final in a full football stadium.
#pragma once

#include "media/slots/Symbol.h"
#include "media/slots/WinScenery.h"

namespace art::slot_ulvarine {

void whistle(Figure& figure, double phase);
void goldenBall(Figure& figure, double phase);
void striker(Figure& figure, double phase);
void boots(Figure& figure, double phase);
void gloves(Figure& figure, double phase);
void scarf(Figure& figure, double phase);
void trumpet(Figure& figure, double phase);

void football(Figure& figure, Point centre, double radius, Colour leather, Colour patches, double turn = 0);
void goldenBallAlone(Figure& figure, double phase);  // without its name plate
void matchBall(Figure& figure, double phase);

constexpr int diveFrames = 5;
// The goalkeeper dives to the right, on 300 x 190 units; in the first frame he still stands.
void keeperDives(cairo_t* c, int frame);
void keeperInTheAir(Figure& figure);      // for the game's tile in the lobby

void strikerCheers(Figure& figure);  // at the left of the amount won
void keeperCheers(Figure& figure);  // at the right of the amount won

void scene(cairo_t* c, bool freeGames);
void bonusScene(cairo_t* c);
void stadium(Layer& scene, bool night, double roof, double touchline);
void floodlight(Layer& scene, Point at, double foot, double strength);

WinScenery winScenery();

}  // namespace art::slot_ulvarine

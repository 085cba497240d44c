// Drawings for the slot Teakettle Express, which is set on a steam railway in autumn hills.
#pragma once

#include "media/parts/Faces.h"
#include "media/slots/SlotLook.h"

namespace art::slot_quenmarel {

void signalLamp(Figure& figure, double phase);
void wildEngine(Figure& figure, double phase);
void stationmistress(Figure& figure, double phase);
// `body` is called to draw her body, over the hair behind it.
void stationmistressHead(Figure& figure, const Face& her, const std::function<void()>& body);
void stationClock(Figure& figure, double phase);
void suitcase(Figure& figure, double phase);
void teaTrolley(Figure& figure, double phase);
void ticketPunch(Figure& figure, double phase);

void kettleEngine(Figure& figure, double phase);  // head-on, without its name plate
void steam(Figure& figure, Point centre, double radius);
void wholeTrain(Figure& figure, double phase);  // from the side, facing right, on 400 x 213 units
void ticket(Figure& figure, Point middle, double turn, Colour colour);
void scene(cairo_t* c, bool freeGames);

void roaringEngine(Figure& figure);        // on 300 x 340 units
void gladStationmistress(Figure& figure);  // on 300 x 480 units, down to her feet
void setCheeringFigures(SlotLook& look);   // sets the figures that cheer beside the amount won
WinScenery winScenery();

}  // namespace art::slot_quenmarel

// Drawings for the slot Seafront Carousel, which is set on a funfair on a pier.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_rostavel {

void ticket(Figure& figure, double phase);
void carouselHorse(Figure& figure, double phase);
void balloonDog(Figure& figure, double phase);
void candyFloss(Figure& figure, double phase);
void toffeeApple(Figure& figure, double phase);
void popcorn(Figure& figure, double phase);
void tinDuck(Figure& figure, double phase);

void leapingHorse(Figure& figure, double phase);  // without its name plate

// Three cheering figures, each on 300 x 340 units.
void neighingHorse(Figure& figure);
void carouselKeeper(Figure& figure);
void sailor(Figure& figure);
void scene(cairo_t* c, bool freeGames);
void bonusScene(cairo_t* c);

void setCheeringFigures(SlotLook& look);  // sets the figures that cheer beside the amount won
WinScenery winScenery();

}  // namespace art::slot_rostavel

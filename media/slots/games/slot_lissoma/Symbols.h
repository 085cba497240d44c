// Drawings for the slot Heartlock Waltz: keepsakes of a masked ball. Each carries a heart.
#pragma once
#include "media/slots/Symbol.h"
#include "media/slots/WinScenery.h"

namespace art::slot_lissoma {

void sealedLetter(Figure& figure, double phase);
void dancer(Figure& figure, double phase);          // head and shoulders
void dancerStanding(Figure& figure, double phase);  // fills a reel: 150 x 402
void dancerCheers(Figure& figure);                  // shown beside the amount won
void partnerCheers(Figure& figure);
void swans(Figure& figure, double phase);
void bouquet(Figure& figure, double phase);
void perfume(Figure& figure, double phase);
void musicBox(Figure& figure, double phase);
void fan(Figure& figure, double phase);

void couple(cairo_t* c, Point foot, double height, double lean, Colour gown);  // a couple that waltzes
void scene(cairo_t* c, bool freeGames);

WinScenery winScenery();

}  // namespace art::slot_lissoma

// Heartlock Waltz: keepsakes of a masked ball. Each carries a heart.
#pragma once
#include "media/slots/Symbol.h"
#include "media/parts/Ranks.h"

namespace art::lissoma {

Layer sealedLetter(double scale, double phase);
Layer dancer(double scale, double phase);          // head and shoulders
Layer dancerStanding(double scale, double phase);  // fills a reel: 150 x 402
Layer swans(double scale, double phase);
Layer bouquet(double scale, double phase);
Layer perfume(double scale, double phase);
Layer musicBox(double scale, double phase);
Layer fan(double scale, double phase);

void ribbonAndBow(Figure& figure, const Foot& foot);  // the ornament of the letters

Layer scene(bool freeGames);

}  // namespace art::lissoma

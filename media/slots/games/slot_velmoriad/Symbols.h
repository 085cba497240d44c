// Drawings for the slot Owlmoon Grove: the animals and flowers of a forest by night.
#pragma once

#include "media/paint/Noise.h"
#include "media/parts/Ranks.h"
#include "media/slots/Symbol.h"
#include "media/slots/WinScenery.h"

namespace art::slot_velmoriad {

void portal(Figure& figure, double phase);
void spirit(Figure& figure, double phase);
void spiritInLeaves(Figure& figure, double phase);  // without her name plate
void owl(Figure& figure, double phase);
void swoopingOwl(Figure& figure);
void fox(Figure& figure, double phase);
void butterfly(Figure& figure, double phase);
void blueFlower(Figure& figure, double phase);
void redFlower(Figure& figure, double phase);

// The spirit's head and hair, down to the locks on her shoulders.
void spiritHead(Figure& figure, double phase, double smile, double turn, bool antlered = true);
void spiritCheers(Figure& figure);  // shown beside the reels
void foxCheers(Figure& figure);     // at the right of the amount won

void scene(cairo_t* c, bool freeGames);
void vineAndBloom(Figure& figure, const Foot& foot);  // the ornament of the letters
void mushroom(Figure& figure, Point foot, double size, const Tones& cap, double lean);
// A bough that forks `forks` times. It adds the ends of all its branches to `tips`, where leaves can grow.
void limb(cairo_t* c, SeededRandom& random, Point from, double angle, double length, double width, Colour wood, int forks, std::vector<Point>& tips);

WinScenery winScenery();

}  // namespace art::slot_velmoriad

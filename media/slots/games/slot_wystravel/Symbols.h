// Drawings for the slot Three Sign Creek, which is set in a camp of gold prospectors in the mountains.
#pragma once

#include "media/paint/Noise.h"
#include "media/slots/Symbol.h"
#include "media/slots/WinScenery.h"

namespace art::slot_wystravel {

void signpost(Figure& figure, double phase);
void wildNugget(Figure& figure, double phase);
void prospector(Figure& figure, double phase);
void muleAlone(Figure& figure, double phase);
void mule(Figure& figure, double phase);  // with his hooves
void pan(Figure& figure, double phase);
void minersLamp(Figure& figure, double phase);
void kettle(Figure& figure, double phase);

// A sign with a question mark, which turns into the emblem of the free games that were won: 1 an ore cart, 2 a
// thermometer, 3 a pickaxe.
void turnedSign(Figure& figure, int kind, double t);
void signEmblem(Figure& figure, int kind, Point centre, double size);  // 60 units high at size 1
void nugget(Figure& figure, Point centre, double radius, double turn = 0);
void plank(Figure& figure, const Shape& shape, Colour wood);
// `split` goes from 0 for a whole rock to 1; there are five kinds.
void boulder(Figure& figure, double split, int kind);

void prospectorHead(Figure& figure, double phase, double turn);
void oreCart(Figure& figure);           // full of gold; its wheels stand at (193, 307)
void prospectorCheers(Figure& figure);  // at the left of the amount won
void muleCheers(Figure& figure);        // at the right of the amount won

void scene(cairo_t* c, bool mine);
void bonusScene(cairo_t* c);  // the background of the bonus, in which rocks are broken
void fir(Layer& scene, Point foot, double height, Colour green, SeededRandom& random);
void vein(Layer& scene, const Line& path, double width, int seed);  // a seam of gold

WinScenery winScenery();

}  // namespace art::slot_wystravel
